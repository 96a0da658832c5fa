#pragma once

#include "backend/Commands.h"

namespace backend {

/// One run of a rotating event. Its times are seconds since 1970.
struct EventRun {
    std::string id;
    std::string templateId;
    int64_t showTimestamp = 0;
    int64_t startTimestamp = 0;
    int64_t finishTimestamp = 0;
};

/// Lays the table "rotatingEvents" end to end for ever, from the player's first session. The three hours of a template
/// count from the end of the run before it.
class EventSchedule {
public:
    /// Gives the player the run that is announced or running. A new one starts without claimed rewards, and without the
    /// researches of the one before.
    static void Refresh(Request& request);

    /// The run that the player was last given, which may have finished since.
    static std::optional<EventRun> Current(const Player& player);

    /// The same for a call that needs it to be running, and is refused otherwise.
    static EventRun Running(Request& request);

    /// What the server remembers of a run that the player was given: "template", "finish" and "isRankingClaimed". The
    /// call is refused for any other.
    static Json& NotesOf(Player& player, const std::string& runId);

    /// Adds to the notes of the player's latest run what was "claimed" of both tracks, and whether there "hasPass".
    /// The profile forgets both when the next run begins.
    static void NoteClaims(Player& player);
};

} // namespace backend
