#pragma once

#include "game/Game.h"

namespace game {

class IWeekdayEventRewardStaticModel;

/// How the rewards of an event stand for a choice of perks.
struct PerkRewards {
    static bool IsPerk(const IWeekdayEventRewardStaticModel& reward);
    /// The highest tier on offer; 0 when the reward names no number.
    static int MaxTier(const IWeekdayEventRewardStaticModel& reward);
};

} // namespace game
