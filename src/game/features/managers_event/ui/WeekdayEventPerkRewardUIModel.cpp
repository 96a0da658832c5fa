/*
 * Presents one perk reward of an event to the UI: its id, goal and top tier are copied at
 * construction, while its state is worked out from the event at each call.
 */
#include "game/features/managers_event/ui/WeekdayEventPerkRewardUIModel.h"

#include "game/features/managers_event/PerkRewards.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventPerkRewardUIModel) {
    INJECT(_weekdayEventsSystem);
}

WeekdayEventPerkRewardUIModel::WeekdayEventPerkRewardUIModel(std::string eventId,
                                                             const IWeekdayEventRewardStaticModel& reward)
    : _eventId(std::move(eventId)), _id(reward.Id()), _points(reward.Goal()), _tier(PerkRewards::MaxTier(reward)) {}

void WeekdayEventPerkRewardUIModel::OnInject() {
    _event = _weekdayEventsSystem->Find(_eventId);
}

eQuestRotatingRewardState WeekdayEventPerkRewardUIModel::State() const {
    using enum eQuestRotatingRewardState;
    // The goal itself counts as reached: for a goal of 200, 199 points stop here and 200 go on to
    // the claim check.
    if (_event->Model()->Progress() < _points) {
        return NOT_REACHED;
    }
    return _event->IsRewardClaimed(_id) ? CLAIMED : CLAIMABLE;
}

} // namespace game
