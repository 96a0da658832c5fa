/*
 * Binds each interface of the rotating events to the class that serves it, then the server calls,
 * then the services that are used under their own type. Code that asks for an interface gets its
 * class from the container, so an implementation is exchanged here and its users stay as they are.
 */
#include "game/base/server/CallFactory.h"
#include "game/features/rotating_events/IRotatingEventsEventListener.h"
#include "game/features/rotating_events/RotatingEventCalls.h"
#include "game/features/rotating_events/RotatingEventPremiumPassService.h"
#include "game/features/rotating_events/RotatingEventsControllerFactory.h"
#include "game/features/rotating_events/RotatingEventsDynamicModelService.h"
#include "game/features/rotating_events/RotatingEventsEnableService.h"
#include "game/features/rotating_events/RotatingEventsEventListener.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/RotatingEventsStaticModelService.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"

namespace game {

void RotatingEventsInstaller::InstallBindings(Container& container) {
    container.Bind<IRotatingEventsStaticModelService>().To<RotatingEventsStaticModelService>();
    container.Bind<IRotatingEventsDynamicModelService>().To<RotatingEventsDynamicModelService>();
    container.Bind<IRotatingEventsEnableService>().To<RotatingEventsEnableService>();
    container.Bind<IRotatingEventsEventListener>().To<RotatingEventsEventListener>();
    container.Bind<IRotatingEventsControllerFactory>().To<RotatingEventsControllerFactory>();
    // This class injects RotatingEventsService, which is bound further down, so the list is not
    // sorted by who needs whom.
    container.Bind<IRotatingEventPremiumPassService>().To<RotatingEventPremiumPassService>();
    // One template argument stands for each server call, and a new call of the events joins this
    // list.
    BindCalls<CallUnlockRotatingEventFreeReward, CallUnlockRotatingEventPremiumReward, CallRefreshRankings,
              CallClaimRankingRewards, CallUpdateRanking>(container);
    // These four have no interface here, so their users depend on the classes themselves.
    container.Bind<RotatingEventsService>();
    container.Bind<RotatingEventRankingService>();
    container.Bind<RotatingEventsRewardsUIService>();
    container.Bind<RotatingEventsUIService>();
}

} // namespace game
