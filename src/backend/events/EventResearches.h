#pragma once

#include "backend/Commands.h"

namespace backend {

/// The premium researches that last for one run of a rotating event: its pass, and the bonuses of its prestige.
/// Their rows say "rotating_event", and their records carry the run's id.
class EventResearches {
public:
    /// Marks a research that the player has just gained with the current run, if it is one of these. One that was paid
    /// as the run ended is kept for the next.
    static void Stamp(Request& request, const std::string& researchId);

    /// Takes those of the run before back to level 0.
    static void BeginRun(Player& player, const std::string& runId);

    static bool HasPass(const Player& player, const std::string& runId);

    /// Grants the "research_level" of the "research" that an article sells. It must be the next, in a running event.
    static void BuyLevel(Request& request, const Json& article);
};

} // namespace backend
