/*
 * Turns what happens in the game into named records for the event queue. Enqueue is the usual
 * path: CreateRecord takes a base record from the data provider, fills in name, values and texts,
 * and the queue's EnqueueEvent receives the result. The end of a session and the time spent on a
 * goal go around Enqueue, because the first belongs among the queue's session records and the
 * second needs goal fields of the base record. Without an active queue and a data provider no
 * record is made. The installers at the end bind the queue, its call and these operations.
 */
#include "game/base/server/game_events/BiGameEventUseCases.h"

#include "engine/scene/Scene.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/progress/StatisticsDynamicModel.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/game_events/BiGameEventGameSystem.h"
#include "game/base/server/game_events/BiGameEventSystem.h"

namespace game {
namespace {

// Puts the text that names the subject at index 0, whatever details follow: "coins" with {"shop"}
// gives {"coins", "shop"}, and with an empty list just {"coins"}.
List<std::string> Prepended(const std::string& first, List<std::string> rest) {
    rest.Insert(0, first);
    return rest;
}

} // namespace

DESCRIBE(BiGameEventUseCases) {
    INJECT(_system, _dynamicModel, _serverSettings);
}

void BiGameEventUseCases::EnqueueSessionStart() {
    Enqueue("session_start", {SessionCount()}, {});
}

void BiGameEventUseCases::EnqueueEndSessionEvent(float sessionTime) {
    // This record goes to EnqueueSessionEvent and not through Enqueue, so that repeated calls
    // within one session replace each other instead of piling up.
    if (const Ref<BiGameEventModel> record =
            CreateRecord("playtime", {sessionTime, SessionCount()}, {_serverSettings->session()})) {
        _system->EnqueueSessionEvent(record);
    }
}

void BiGameEventUseCases::EnqueueGoalEvent() {
    Enqueue("goal_reached", {}, {});
}

void BiGameEventUseCases::EnqueueGoalDurationEvent() {
    const Ref<BiGameEventGameSystem> gameSystem = Scenes::FindComponent<BiGameEventGameSystem>();
    // Leaving here skips the reset at the end, so the time tracked until now still counts in a
    // later report.
    if (!gameSystem || !_system->DataProvider()) {
        return;
    }
    ActiveTimeTracker& tracker = gameSystem->GoalSessionActiveTimeTracker();
    if (const auto record = CreateRecord("ingoal_time", {tracker.GetActiveTime(), SessionCount()}, {})) {
        const Array<std::string>& subGoals = record->current_subgoals;
        // Replaces the texts, since they come from the record itself. A missing subgoal leaves an
        // empty entry, so the session stays third: goal g without subgoals gives {g, empty,
        // session}.
        record->event_params = {record->current_goal,
                                subGoals.IsEmpty() ? std::nullopt : std::optional(subGoals.First()),
                                _serverSettings->session()};
        _system->EnqueueEvent(record);
    }
    // Makes the next report cover only the time since this one: with reports after 60 and 100
    // seconds of play, the second says 40. It also runs when the queue is off and no record was
    // made.
    tracker.ResetActiveTime();
}

void BiGameEventUseCases::EnqueueResourceEvent(eResourceEventType eventType, double amount, const std::string& resource,
                                               const Texts& eventParams) {
    // The enum's name in lower case is the event name, so renaming a value renames the event sent.
    // SINK with 50 and "coins" gives the event "sink" with the values {50} and "coins" as the
    // first text.
    Enqueue(ToLower(EnumName(eventType)), {amount}, Prepended(resource, eventParams));
}

void BiGameEventUseCases::EnqueueUniqueObjectiveEvent(const std::string& objectiveName, const List<double>& values,
                                                      const Texts& parameters) {
    // The provider decides by the objective's name alone; values and parameters play no part in
    // it.
    if (_system->DataProvider() && _system->DataProvider()->ShouldStoreUniqueEvent(objectiveName)) {
        Enqueue("unique_objective", values, Prepended(objectiveName, parameters));
    }
}

void BiGameEventUseCases::EnqueueMultipleObjectiveEvent(const std::string& objectiveName, const List<double>& values,
                                                        const Texts& parameters) {
    Enqueue("multiple_objective", values, Prepended(objectiveName, parameters));
}

void BiGameEventUseCases::EnqueueRewardedAdEvent(double price, const Texts& parameters) {
    Enqueue("ad_rewarded", {price}, parameters);
}

void BiGameEventUseCases::EnqueueRewardedNoAdsEvent(const Texts& parameters) {
    Enqueue("noads_ad_claimed", {}, parameters);
}

void BiGameEventUseCases::EnqueueInterstitialAdEvent(double price, const Texts& parameters) {
    Enqueue("ad_interstitial", {price}, parameters);
}

void BiGameEventUseCases::EnqueueBannerAdEvent(double price) {
    Enqueue("ad_banner", {price}, {});
}

void BiGameEventUseCases::EnqueueErrorEvent(const std::string& errorMessage, const std::string& stackTrace,
                                            const std::string& errorType) {
    Enqueue("error", {}, {errorMessage, stackTrace, errorType});
}

Ref<BiGameEventModel> BiGameEventUseCases::CreateRecord(const std::string& name, const List<double>& values,
                                                        const Texts& parameters) {
    // An empty result tells the caller to queue nothing, so whoever calls this must test it before
    // touching the record.
    if (!_system->SystemActive() || !_system->DataProvider()) {
        return nullptr;
    }
    const Ref<BiGameEventModel> record = _system->DataProvider()->CreateDataModelBase();
    record->event_name = name;
    record->event_values = values;
    // Name and values are overwritten above, but the texts are added behind those the provider may
    // have put into the record.
    record->event_params.AddRange(parameters);
    return record;
}

void BiGameEventUseCases::Enqueue(const std::string& name, const List<double>& values, const Texts& parameters) {
    if (const Ref<BiGameEventModel> record = CreateRecord(name, values, parameters)) {
        _system->EnqueueEvent(record);
    }
}

double BiGameEventUseCases::SessionCount() const {
    const Ref<StatisticsDynamicModel> sessions = _dynamicModel->GetStatistic(NUM_SESSIONS);
    // Without the statistic the count is 0. It is returned as a double because it travels in the
    // list of event values.
    return sessions ? sessions->GetIntValue() : 0;
}

void BiGameEventDomainInstaller::InstallBindings(Container& container) {
    BindCalls<CallGameDataEventsSend>(container);
    container.Bind<IBiGameEventSystem>().To<BiGameEventSystem>();
}

void BiGameEventUseCasesInstaller::InstallBindings(Container& container) {
    container.Bind<BiGameEventUseCases>();
}

} // namespace game
