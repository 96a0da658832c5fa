/*
 * Binds the interfaces of the ducks minigame to their implementations in a container. The outer
 * installer hands the container to a local one, which holds the list of bindings.
 */
#include "game/features/minigames/ducks/DucksGameplayModuleInstaller.h"

#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/ducks/DuckActionsPaymentService.h"
#include "game/features/minigames/ducks/DuckColorsService.h"
#include "game/features/minigames/ducks/DucksEventsEmitter.h"
#include "game/features/minigames/ducks/DucksWorldToUIService.h"
#include "game/park/ui/world/IWorldToUIService.h"

namespace game {

namespace {

struct GameplayServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IDuckActionsPaymentService>().To<DuckActionsPaymentService>();
        container.Bind<IDucksEventsEmitter>().To<DucksEventsEmitter>();
        container.Bind<IDuckColorsService>().To<DuckColorsService>();
        // Bound under an id, so that it is told apart from other converters of the same interface;
        // whoever wants this one has to ask with DUCKS_ID.
        container.Bind<IWorldToUIService>().To<DucksWorldToUIService>().WithId(MinigamesConstants::DUCKS_ID);
    }
};

} // namespace

void DucksGameplayModuleInstaller::InstallBindings(Container& container) {
    container.Install<GameplayServicesInstaller>();
}

} // namespace game
