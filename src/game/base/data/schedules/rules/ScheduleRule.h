#pragma once

#include <string>

namespace game {

/// How often a schedule comes round.
struct WeekdayEventConstants {
    static constexpr const char* REPEAT_MODE_ONESHOT = "oneshot";
    static constexpr const char* REPEAT_MODE_WEEKLY = "weekly";
    static constexpr const char* REPEAT_MODE_MONTHLY = "monthly";
    static constexpr const char* REPEAT_MODE_YEARLY = "yearly";
};

/// When the events of a schedule run. The game and the server both go by it. All dates are UTC.
struct ScheduleRule {
    static constexpr int SecondsPerHour = 3600;

    /// When play starts in the occurrence that is under way, or else in the next; a one-shot has only its own.
    /// Throws for a schedule that cannot be read.
    int StartOfPlay(int now) const;

    std::string start;     ///< By `repeat`: "15-04-2025", "monday", "06" or "05/11".
    std::string startTime; ///< "HH:mm:ss".
    std::string repeat;
    int countdownHours = 0;
    int durationHours = 0;
};

} // namespace game
