/*
 * Links the quests code to the market's statistics, the current event and the park's tables, with
 * small classes that each forward to one injected service. InstallBindings ties these classes and
 * the events listener to their interfaces, so code that needs one asks the container for the
 * interface and does not depend on the service behind it.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestsPorts.h"

#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/RotatingEventQuestStaticModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsEventsListener.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// On the event's island the market writes a statistic under its name with "EVENT_" before it.
class RotatingEventQuestsGoalChecker : public IRotatingEventQuestsGoalChecker {
public:
    static void Describe(Type<RotatingEventQuestsGoalChecker>& type) { INJECT(_marketSystem); }

    double GetActualValue(const std::string& parameter) const override {
        return _marketSystem->GetStatistic(parameter);
    }

    // The amount is added to the present count. Unlike the count of claimed sets in the reward
    // service, this call does not pass ignoreEvent.
    void IncreaseValue(const std::string& statistic, double amount) override {
        _marketSystem->AddToStatistic(statistic, amount);
    }

private:
    Inject<MarketSystem> _marketSystem;
};
REGISTER(RotatingEventQuestsGoalChecker);

/// Asks the current event.
class RotatingEventQuestsPremiumPassService : public IRotatingEventQuestsPremiumPassService {
public:
    static void Describe(Type<RotatingEventQuestsPremiumPassService>& type) { INJECT(_rotatingEvents); }

    bool HasPremiumPass() const override {
        // The event is checked first, so the controller is reached only while there is one;
        // without an event the answer is no.
        return _rotatingEvents->hasEvent() && _rotatingEvents->eventController()->HasPremiumPass();
    }

private:
    Inject<RotatingEventsService> _rotatingEvents;
};
REGISTER(RotatingEventQuestsPremiumPassService);

/// Reads the park's tables.
class RotatingEventQuestsStaticModelRepository : public IRotatingEventQuestsStaticModelRepository {
public:
    static void Describe(Type<RotatingEventQuestsStaticModelRepository>& type) { INJECT(_staticModel); }

    // The result has to be checked for null, as GenerateQuests does before it deals anything.
    Ref<RotatingEventQuestsGroupStaticModel> GetGroupStaticModel(const std::string& groupId) const override {
        return _staticModel->rotatingEventQuestsGroupStaticModels.GetOr(groupId);
    }

    // Hands over the templates of all tiers and both kinds, unfiltered. Their order matters to
    // DrawTemplate, which takes the first that fits when the carnival revamp is on.
    List<Ref<RotatingEventQuestStaticModel>> GetQuestStaticModels() const override {
        return _staticModel->rotatingEventQuestStaticModels.Values();
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};
REGISTER(RotatingEventQuestsStaticModelRepository);

void RotatingEventQuestsServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IRotatingEventQuestsEventsListener>().To<RotatingEventQuestsEventsListener>();
    container.Bind<IRotatingEventQuestsGoalChecker>().To<RotatingEventQuestsGoalChecker>();
    container.Bind<IRotatingEventQuestsStaticModelRepository>().To<RotatingEventQuestsStaticModelRepository>();
    container.Bind<IRotatingEventQuestsPremiumPassService>().To<RotatingEventQuestsPremiumPassService>();
}

} // namespace game
