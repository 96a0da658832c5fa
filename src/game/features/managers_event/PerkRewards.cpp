/*
 * Tells whether an event reward is a choice of perks by its type, and reads the highest tier from
 * the reward's text as a number.
 */
#include "game/features/managers_event/PerkRewards.h"

#include "game/features/rotating_events/RotatingEventRewardType.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

bool PerkRewards::IsPerk(const IWeekdayEventRewardStaticModel& reward) {
    return ToRewardType(reward.Type()) == RotatingEventRewardType::PERK;
}

int PerkRewards::MaxTier(const IWeekdayEventRewardStaticModel& reward) {
    return ParseInt(reward.Reward()).value_or(0);
}

} // namespace game
