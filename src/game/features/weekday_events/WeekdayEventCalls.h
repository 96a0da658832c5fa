#pragma once

#include "game/base/server/CallBase.h"
#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// Asks for the current record of every schedule.
class CallRefreshWeekdayEvents : public CallBase {
public:
    CallRefreshWeekdayEvents();
};

/// Claims rewards of the event that a schedule runs.
class CallClaimWeekdayEventReward : public CallWithPrizes {
public:
    CallClaimWeekdayEventReward();

    void SetRewards(const std::string& scheduleId, const List<std::string>& rewardIds);

    /// For a run that has ended, and that another may have followed. Runs are told apart by their creation.
    void SetRun(int startTime);
};

/// A cheat: has a schedule run an event at given times.
class CallForceTestWeekdayEvent : public CallBase {
public:
    CallForceTestWeekdayEvent();

    void SetEvent(const std::string& scheduleId, const std::string& eventId);
    void SetTimestamps(int start, int countdownEnd, int end);
};

} // namespace game
