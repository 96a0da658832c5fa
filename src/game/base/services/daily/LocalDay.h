#pragma once

#include "game/base/kernel/time/TimeUtils.h"

namespace game {

/// The timestamp of the last midnight in the device's time zone.
inline int StartOfLocalDay(int now) {
    return now - Remainder(static_cast<int64_t>(now) + Time::TimeZoneOffset(), TimeUtils::SECONDS_IN_DAY);
}

/// The day is over once this is below 0.
inline int SecondsLeftOfDay(int dayStart, int now) {
    return ToInt(static_cast<double>(dayStart) + TimeUtils::SECONDS_IN_DAY - now);
}

} // namespace game
