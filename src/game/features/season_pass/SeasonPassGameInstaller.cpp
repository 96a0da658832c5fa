/*
 * Wires the season pass feature into the dependency container, so that the rest of the game can
 * ask for its factories, repository and use cases. InstallBindings only records the wiring:
 * interfaces are paired with their classes here, while some types are handed over to Install. The
 * server calls for starting a pass and claiming rewards are bound last.
 */
#include "game/base/server/CallFactory.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/ISeasonPassEventsEmitter.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/SeasonPassCalls.h"
#include "game/features/season_pass/SeasonPassEventController.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/features/season_pass/SeasonPassRepository.h"
#include "game/features/season_pass/quests/SeasonPassQuestsUseCases.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/features/season_pass/rewards/RewardController.h"
#include "game/features/season_pass/rewards/UISeasonPassRewardModel.h"
#include "game/features/season_pass/schedule/SeasonPassEventEnableService.h"

namespace game {

void SeasonPassGameInstaller::InstallBindings(Container& container) {
    container.Bind<IRewardControllerFactory>().To<RewardControllerFactory>();
    container.Install<IUISeasonPassRewardModelFactory>();
    container.Bind<ISeasonPassEventRepository>().To<SeasonPassRepository>();
    container.Bind<ISeasonPassEventModelFactory>().To<SeasonPassModelFactory>();
    container.Bind<ISeasonPassEventControllerFactory>().To<SeasonPassControllerFactory>();
    // Install names just the interface, since ISeasonPassEventsEmitter has a static
    // InstallBindings that picks its class. That class can so stay out of sight here.
    container.Install<ISeasonPassEventsEmitter>();
    container.Install<IUISeasonPassRewardsService>();
    // Bound under its interfaces too, unlike SeasonPassPointsUseCases, which is asked for by its
    // own type.
    container.BindWithInterfaces<SeasonPassBonusUseCase>();
    container.Bind<SeasonPassPointsUseCases>();
    container.Bind<ISeasonPassEventEnableService>().To<SeasonPassEventEnableService>();
    container.Bind<SeasonPassQuestsUseCases>();
    BindCalls<CallStartSeasonPassEvent, CallClaimSeasonPassReward, CallClaimAllSeasonPassRewards>(container);
}

} // namespace game
