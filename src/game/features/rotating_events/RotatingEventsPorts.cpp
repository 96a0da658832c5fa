/*
 * Connects the rotating events with the rest of the game. Four small adapters answer from the
 * static tables, the data of the login, the market and the pass research, and the installer at the
 * end binds them and the other services to a container. The adapters store nothing but their
 * injected sources and ask them anew at every call, so a change in a source shows in the next
 * answer. Absent entries are passed on as null, and the callers have to test for them.
 */
#include "game/features/rotating_events/RotatingEventsPorts.h"

#include "game/base/server/CallFactory.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/rotating_events/RotatingEventCalls.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/RotatingEventsControllerFactory.h"
#include "game/features/rotating_events/RotatingEventsEventListener.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(RotatingEventsSettings) {
    // The member's name serves as the name in the data too, so renaming it changes what is read.
    FIELDS(checkListWaitTime);
}

/// Reads the park's tables.
class RotatingEventsStaticModelService : public IRotatingEventsStaticModelService {
public:
    static void Describe(Type<RotatingEventsStaticModelService>& type) { INJECT(_staticModel); }

    // The result may be null, and the controller factory relies on that to refuse an unknown
    // template.
    Ref<RotatingEventStaticModel> Find(const std::string& id) const override {
        return _staticModel->GetRotatingEvent(id);
    }

    List<Ref<RotatingEventRewardStaticModel>> FindAllRewards() const override {
        return _staticModel->GetAllRotatingEventRewards();
    }

    // The factory reads a null from here as the end of the usable rewards and stops collecting at
    // that id.
    Ref<RotatingEventRewardStaticModel> FindReward(const std::string& id) const override {
        return _staticModel->GetRotatingEventReward(id);
    }

    Ref<RotatingEventRankingRewardStaticModel> FindRankingReward(const std::string& id) const override {
        return _staticModel->GetRotatingEventRankingReward(id);
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};
// The class is registered next to its definition, while the choice to use it for the interface is
// made in InstallBindings.
REGISTER(RotatingEventsStaticModelService);

/// Reads what came with the login.
class RotatingEventsDynamicModelService : public IRotatingEventsDynamicModelService {
public:
    static void Describe(Type<RotatingEventsDynamicModelService>& type) { INJECT(_dynamicModel); }

    // Gives null when the login brought no event. It is the model's own entry and not a result
    // kept from an earlier call.
    Ref<RotatingEventDynamicModel> Find() const override { return _dynamicModel->rotatingEvent; }

private:
    Inject<MarketGameDynamicModel> _dynamicModel;
};
REGISTER(RotatingEventsDynamicModelService);

/// Asks the island's conditions.
class RotatingEventsEnableService : public IRotatingEventsEnableService {
public:
    static void Describe(Type<RotatingEventsEnableService>& type) { INJECT(_marketSystem); }

    // The feature has no switch of its own here. What can hold a player back is the island check
    // below.
    bool IsEnabled() const override { return true; }
    // There is nothing to prepare, so the other methods do not depend on this call.
    void Initialize() override {}

    bool CheckRotationEventRequirements(const Ref<RotatingEventBaseController>& controller) const override {
        // A null controller means that there is no event and gives false. A controller that is
        // there must already have its model and static model, since neither is tested; the factory
        // fills both before it returns one.
        return controller && _marketSystem->IsIslandUnlocked(controller->model->staticModel->islandID);
    }

private:
    Inject<MarketSystem> _marketSystem;
};
REGISTER(RotatingEventsEnableService);

/// The pass is a premium research that carries its event's id.
class RotatingEventPremiumPassService : public IRotatingEventPremiumPassService {
public:
    static void Describe(Type<RotatingEventPremiumPassService>& type) { INJECT(_dynamicModel, _rotatingEvents); }

    // The answer joins two sources: the pass comes from the login's data, and the running event
    // from the events service.
    bool HasPremiumPass() const override {
        const auto pass = _dynamicModel->GetPremiumResearch(RotatingEventConstants::PREMIUM_PASS_RESEARCH_ID);
        // Held in a local Ref, so the test and the reads below work on the same event.
        const Ref<RotatingEventBaseController> event = _rotatingEvents->eventController();
        // The order of the tests matters, as the last two read through the first two. A pass of
        // level 1 with eventID "e7" counts while the event's data has the id "e7", and no longer
        // when "e8" runs. The id compared is that of the server's data and not the template's.
        return pass && event && pass->level > 0 && pass->eventID == event->model->data->id;
    }

private:
    Inject<MarketGameDynamicModel> _dynamicModel;
    // The service is injected and not the event, because the event can change or be absent while
    // this object lives.
    Inject<RotatingEventsService> _rotatingEvents;
};
REGISTER(RotatingEventPremiumPassService);

// Interfaces come first, each with its class, so the rest of the game can depend on the interface
// alone.
void RotatingEventsInstaller::InstallBindings(Container& container) {
    container.Bind<IRotatingEventsStaticModelService>().To<RotatingEventsStaticModelService>();
    container.Bind<IRotatingEventsDynamicModelService>().To<RotatingEventsDynamicModelService>();
    container.Bind<IRotatingEventsEnableService>().To<RotatingEventsEnableService>();
    container.Bind<IRotatingEventsEventListener>().To<RotatingEventsEventListener>();
    container.Bind<IRotatingEventsControllerFactory>().To<RotatingEventsControllerFactory>();
    container.Bind<IRotatingEventPremiumPassService>().To<RotatingEventPremiumPassService>();
    // The calls to the server are bound together, one template argument for each.
    BindCalls<CallUnlockRotatingEventFreeReward, CallUnlockRotatingEventPremiumReward, CallRefreshRankings,
              CallClaimRankingRewards, CallUpdateRanking>(container);
    // The last four are bound as themselves, and this is the type under which HasPremiumPass gets
    // its events service.
    container.Bind<RotatingEventsService>();
    container.Bind<RotatingEventRankingService>();
    container.Bind<RotatingEventsRewardsUIService>();
    container.Bind<RotatingEventsUIService>();
}

} // namespace game
