/*
 * Builds event records from the component's fields and feeds them to the real queue, and can also
 * send or print what is queued. `BuildRecord` makes a new record each time, so later edits to the
 * fields do not reach records already queued.
 */
#include "game/base/server/game_events/BiGameEventHacks.h"

#include "game/base/server/CallFactory.h"
#include "game/base/server/game_events/BiGameEventSystem.h"

namespace game {

DESCRIBE(BiGameEventHacks) {
    INJECT(_system, _callFactory);
    FIELDS(_eventName, _values, _params, _customData, _goal, _subGoals, _noAds, _adsViewed, _tags, _resourceKeys,
           _resourceValues);
    METHODS(StoreCustomEvent, EnqueueRandomEvent, CallGameDataEventsSend, PrintAllData);
}

void BiGameEventHacks::StoreCustomEvent() {
    _system->EnqueueEvent(BuildRecord(_eventName));
}

void BiGameEventHacks::EnqueueRandomEvent() {
    constexpr int Repetitions = 3;
    const Ref<BiGameEventModel> record = BuildRecord("TEST_EVENT");
    for (int repetition = 0; repetition < Repetitions; ++repetition) {
        // `TEST_EVENT` is not a mergeable name, so an active system queues this same record three
        // times instead of adding up its values.
        _system->EnqueueEvent(record);
    }
}

void BiGameEventHacks::CallGameDataEventsSend() {
    // The method hides the class of the same name, so the class needs its namespace.
    _callFactory->Create<game::CallGameDataEventsSend>()->Call();
}

void BiGameEventHacks::PrintAllData() {
    _system->PrintAllData();
}

Ref<BiGameEventModel> BiGameEventHacks::BuildRecord(const std::string& name) const {
    const Ref<BiGameEventModel> record = New<BiGameEventModel>();
    record->event_name = name;
    record->event_values = _values;
    record->event_params.AddRange(_params);
    record->custom_event_data = _customData;
    record->current_goal = _goal;
    record->current_subgoals = _subGoals;
    record->noads = _noAds;
    record->ads_viewed = _adsViewed;
    record->player_tags = _tags;
    // Keys and values are paired by index up to the shorter array: three keys with two values give
    // two resources. For a repeated key the first value stays.
    for (int index = 0; index < std::min(_resourceKeys.Count(), _resourceValues.Count()); ++index) {
        if (!record->current_resources.Contains(_resourceKeys[index])) {
            record->current_resources.Add(_resourceKeys[index], _resourceValues[index]);
        }
    }
    return record;
}

} // namespace game
