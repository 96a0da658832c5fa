#pragma once

#include "game/Game.h"

namespace game {

/// Where a calendar's event stands. The save keeps its name.
enum class EventState { NONE, INACTIVE, PREVIEW, ACTIVE };

ENUM_NAMES(EventState, NONE, INACTIVE, PREVIEW, ACTIVE);

/// Has the last word before an event starts.
class IEventConditionsChecker : public virtual Object {
public:
    /// Calls one of the two, now or later. `onConditionMet` is given the start.
    virtual void CheckEventStartActiveConditions(const Action<int>& onConditionMet, const Action<>& onNotConditionMet,
                                                 int startActiveTimestamp) = 0;
};

/// The calendars' clock, in the server's seconds.
class IEventsCalendarTimeProvider : public virtual Object {
public:
    virtual int GetCurrentTimeStamp() const = 0;
};

} // namespace game
