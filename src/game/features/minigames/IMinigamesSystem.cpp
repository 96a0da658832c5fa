/*
 * Registers the minigames' classes in the container and describes the record that saves them.
 * MinigamesModuleInstaller is the way in, and runs four small installers, for the settings, the
 * domain, the services and the use cases. Most classes are bound behind an interface, so the code
 * that asks for them does not depend on the implementation.
 */
#include "game/features/minigames/IMinigamesSystem.h"

#include "engine/scene/Assets.h"
#include "game/features/minigames/MinigameModel.h"
#include "game/features/minigames/MinigamesControllerFactory.h"
#include "game/features/minigames/MinigamesEventsEmitter.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/MinigamesPointsService.h"
#include "game/features/minigames/MinigamesProgressParticlesUseCases.h"
#include "game/features/minigames/MinigamesStaticModelsRepository.h"
#include "game/features/minigames/MinigamesSystem.h"
#include "game/features/minigames/MinigamesUseCases.h"
#include "game/features/minigames/ducks/DuckSettings.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"

namespace game {

DESCRIBE(MinigamesSystemPersistentData) {
    FIELDS(minigamesPersistentData);
}

namespace {

struct MinigamesSettingsInstaller {
    // The settings are fetched from the assets while the bindings are being installed, so the
    // assets must be available by then. The other installers only name types.
    static void InstallBindings(Container& container) { container.BindInstance(Assets::Settings<DuckSettings>()); }
};

struct MinigamesDomainInstaller {
    static void InstallBindings(Container& container) {
        // The two bindings here are the module's face to other code: the system itself and the
        // listener for events.
        container.Bind<IMinigamesSystem>().To<MinigamesSystem>();
        container.Bind<IMinigamesEventsListener>().To<MinigamesEventsListener>();
    }
};

struct MinigamesServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IMinigamesControllerFactory>().To<MinigamesControllerFactory>();
        container.Bind<IMinigamesEventsEmitter>().To<MinigamesEventsEmitter>();
        container.Bind<IMinigamesStaticModelsRepository>().To<MinigamesStaticModelsRepository>();
        container.Bind<IMinigamesPointsService>().To<MinigamesPointsService>();
    }
};

struct MinigamesUseCasesInstaller {
    static void InstallBindings(Container& container) {
        // Bound without an interface, so these three are asked for by their own types.
        container.Bind<MinigamesProgressParticlesUseCases>();
        container.Bind<MinigamesUseCases>();
        container.Bind<WeekdayEventMinigameUseCases>();
    }
};

} // namespace

// A binding added to one of the installers above needs no change here, but a new installer takes
// effect only once it is listed.
void MinigamesModuleInstaller::InstallBindings(Container& container) {
    container.Install<MinigamesSettingsInstaller>();
    container.Install<MinigamesDomainInstaller>();
    container.Install<MinigamesServicesInstaller>();
    container.Install<MinigamesUseCasesInstaller>();
}

} // namespace game
