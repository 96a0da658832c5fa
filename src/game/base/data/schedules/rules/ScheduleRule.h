#pragma once

#include <string>

namespace game {

/// When the events of a schedule run. The game and the server both go by it. All dates are UTC.
struct ScheduleRule {
    static constexpr const char* OneShot = "oneshot";
    static constexpr const char* Weekly = "weekly";
    static constexpr const char* Monthly = "monthly";
    static constexpr const char* Yearly = "yearly";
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
