/*
 * Ties a player's event researches to one run through the "eventID" on their records. Stamp writes
 * the current run's id there, or a marker once that run is over; BeginRun turns the marker into
 * the new run's id and empties what older runs left. HasPass counts a level only under the run
 * asked about.
 */
#include "backend/events/EventResearches.h"

#include "backend/events/EventSchedule.h"
#include "backend/prizes/Prizes.h"

namespace backend {
namespace {

constexpr const char* Researches = "premiumResearches";

/// Marks what was gained after a run had ended, until the next one begins.
constexpr const char* NextRun = "NEXT";

} // namespace

void EventResearches::Stamp(Request& request, const std::string& researchId) {
    if (!FlagOf(request.tables[Researches][researchId]["rotating_event"])) {
        return;
    }
    const std::optional<EventRun> run = EventSchedule::Current(request.GetPlayer());
    Require(run.has_value(), Code::BadParameters, "there is no event");
    // Current still returns a run after its finish, until Refresh replaces it, so the clock
    // decides here.
    const bool hasEnded = request.now >= run->finishTimestamp;
    request.GetPlayer().EditRecord(Researches, researchId).Set("eventID", hasEnded ? NextRun : run->id);
}

void EventResearches::BeginRun(Player& player, const std::string& runId) {
    // Held by value, since the loop edits the records it walks.
    const Json owned = player.DynamicData()[Researches];
    for (const auto& [id, research] : owned.Members()) {
        if (research["eventID"] == NextRun) {
            player.EditRecord(Researches, id).Set("eventID", runId);
        } else if (!TextOf(research["eventID"]).empty()) {
            // Records with no stamp do not get here and keep their level.
            player.EditRecord(Researches, id).Set("level", 0);
            player.EditRecord(Researches, id).Set("tokens", 0);
        }
    }
}

bool EventResearches::HasPass(const Player& player, const std::string& runId) {
    const Json& pass = player.DynamicData()[Researches]["ROTATING_EVENT_PREMIUM_PASS"];
    return IntOf(pass["level"]) > 0 && pass["eventID"] == runId;
}

void EventResearches::BuyLevel(Request& request, const Json& article) {
    EventSchedule::Running(request);
    const std::string id = TextOf(article["research"]);
    const int level = IntOf(request.GetPlayer().DynamicData()[Researches][id]["level"]);
    // At level 2 only an article of level 3 passes, which fits the single level granted below.
    Require(IntOf(article["research_level"]) == level + 1, Code::BadParameters, "that is not the next level");
    GrantPrize(request, {"RESEARCH", id, 1});
}

} // namespace backend
