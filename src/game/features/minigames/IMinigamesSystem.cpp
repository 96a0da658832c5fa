#include "game/features/minigames/IMinigamesSystem.h"

#include "game/features/minigames/MinigameModel.h"
#include "game/features/minigames/MinigamesControllerFactory.h"
#include "game/features/minigames/MinigamesEventsEmitter.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/MinigamesPointsService.h"
#include "game/features/minigames/MinigamesProgressParticlesUseCases.h"
#include "game/features/minigames/MinigamesStaticModelsRepository.h"
#include "game/features/minigames/MinigamesSystem.h"
#include "game/features/minigames/MinigamesUseCases.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"

namespace game {

DESCRIBE(MinigamesSystemPersistentData) {
    FIELDS(minigamesPersistentData);
}

void MinigamesModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IMinigamesSystem>().To<MinigamesSystem>();
    container.Bind<IMinigamesEventsListener>().To<MinigamesEventsListener>();
    container.Bind<IMinigamesControllerFactory>().To<MinigamesControllerFactory>();
    container.Bind<IMinigamesEventsEmitter>().To<MinigamesEventsEmitter>();
    container.Bind<IMinigamesStaticModelsRepository>().To<MinigamesStaticModelsRepository>();
    container.Bind<IMinigamesPointsService>().To<MinigamesPointsService>();
    container.Bind<MinigamesProgressParticlesUseCases>();
    container.Bind<MinigamesUseCases>();
    container.Bind<WeekdayEventMinigameUseCases>();
}

} // namespace game
