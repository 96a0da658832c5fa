/*
 * Registers the services and use cases of the pirates minigame with the container, in two groups
 * that are installed one after the other.
 */
#include "game/features/minigames/pirates/PiratesGameplayModuleInstaller.h"

#include "game/features/minigames/pirates/PiratesActionsPaymentService.h"
#include "game/features/minigames/pirates/PiratesGameEventsEmitter.h"
#include "game/features/minigames/pirates/PiratesParticlesUseCases.h"
#include "game/features/minigames/pirates/PiratesRepository.h"

namespace game {

namespace {

struct PiratesGameplayServicesInstaller {
    static void InstallBindings(Container& container) {
        // These three are bound by interface, which is how the game controller and the model ask
        // for them, so an implementation can be exchanged here alone.
        container.Bind<IPiratesGameEventsEmitter>().To<PiratesGameEventsEmitter>();
        container.Bind<IPiratesActionsPaymentService>().To<PiratesActionsPaymentService>();
        container.Bind<IPiratesRepository>().To<PiratesRepository>();
    }
};

struct PiratesGameplayUseCasesInstaller {
    // Bound as its own class, since the events emitter injects it by that type.
    static void InstallBindings(Container& container) { container.Bind<PiratesParticlesUseCases>(); }
};

} // namespace

void PiratesGameplayModuleInstaller::InstallBindings(Container& container) {
    container.Install<PiratesGameplayServicesInstaller>();
    container.Install<PiratesGameplayUseCasesInstaller>();
}

} // namespace game
