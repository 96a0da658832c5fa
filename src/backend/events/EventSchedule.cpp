/*
 * Gives a player one event run after another, worked out from the clock and the player's first
 * session. Refresh keeps the stored run until it finishes, then lets RunAt find the slot for now
 * and Begin store it, once NoteClaims has filed the old run's claims under its id. Running and
 * NotesOf refuse a call that has no fitting run.
 */
#include "backend/events/EventSchedule.h"

#include "backend/events/EventResearches.h"

namespace backend {
namespace {

constexpr int64_t SecondsPerHour = 3600;
constexpr const char* CurrentRun = "rotatingEvent";
constexpr const char* GivenRuns = "rotatingEventRuns";
constexpr const char* ClaimedRewards = "rotating_events_claimed_rewards";
constexpr const char* ClaimedPremiumRewards = "rotating_events_claimed_premium_rewards";

/// The game claims a ranking when it next starts, so only the latest runs are ever asked for.
constexpr int KeptRuns = 16;

int64_t SecondsOf(const Json& event, const char* hours) {
    return IntOf(event[hours]) * SecondsPerHour;
}

/// Nothing when no template lasts any time.
std::optional<EventRun> RunAt(const Json& templates, int64_t origin, int64_t now) {
    int64_t round = 0;
    for (const auto& [id, event] : templates.Members()) {
        round += SecondsOf(event, "hours_end");
    }
    if (round <= 0) {
        return std::nullopt;
    }

    // Integer division skips the whole rounds since the origin, and a clock before the origin
    // counts as round 0. With templates of 48 and 24 hours a round is 259200 seconds: from origin
    // 0, now 450000 gives begin 259200, the first slot ends at 432000, so the second template runs
    // until 518400.
    int64_t begin = origin + std::max<int64_t>(now - origin, 0) / round * round;
    for (const auto& [id, event] : templates.Members()) {
        const int64_t finish = begin + SecondsOf(event, "hours_end");
        if (now < finish) {
            return EventRun{fmt::format("{}_{}", id, begin), id, begin + SecondsOf(event, "hours_show"),
                            begin + SecondsOf(event, "hours_start"), finish};
        }
        begin = finish;
    }
    return std::nullopt;
}

void Begin(Player& player, const EventRun& run) {
    // Must come first: it reads the stored run, the claim fields and the pass, which the lines
    // below change.
    EventSchedule::NoteClaims(player);
    player.EditWhole(CurrentRun) = Json::MakeObject({{"id", run.id},
                                                     {"template_id", run.templateId},
                                                     {"showTimestamp", run.showTimestamp},
                                                     {"startTimestamp", run.startTimestamp},
                                                     {"finishTimestamp", run.finishTimestamp}});
    player.EditProfile().Set("rotating_event_id", run.id);
    player.EditProfile().Set(ClaimedRewards, "");
    player.EditProfile().Set(ClaimedPremiumRewards, "");
    EventResearches::BeginRun(player, run.id);

    Json& runs = player.Notes(GivenRuns);
    runs.Set(run.id, Json::MakeObject({{"template", run.templateId}, {"finish", run.finishTimestamp}}));
    // One run is added per call, so one removal restores the limit. This counts on members keeping
    // the order they were added in.
    if (runs.Members().Count() > KeptRuns) {
        runs.Remove(std::string(runs.Members().First().key));
    }
}

} // namespace

void EventSchedule::Refresh(Request& request) {
    Player& player = request.GetPlayer();
    const std::optional<EventRun> current = Current(player);
    if (current && request.now < current->finishTimestamp) {
        return;
    }
    const auto run = RunAt(request.tables["rotatingEvents"], IntOf(player.Profile()["first_session"]), request.now);
    // The id joins template and begin, so the same slot gives the same id, and a run already given
    // is not begun again with blank claims.
    if (run && !player.Notes(GivenRuns).Has(run->id)) {
        Begin(player, *run);
    }
}

// The latest run given, even a finished one, so callers must compare the times themselves.
std::optional<EventRun> EventSchedule::Current(const Player& player) {
    const Json& run = player.DynamicData()[CurrentRun];
    if (run.IsNull()) {
        return std::nullopt;
    }
    return EventRun{TextOf(run["id"]), TextOf(run["template_id"]), run["showTimestamp"].AsInt64(),
                    run["startTimestamp"].AsInt64(), run["finishTimestamp"].AsInt64()};
}

EventRun EventSchedule::Running(Request& request) {
    const std::optional<EventRun> run = Current(request.GetPlayer());
    // The start second counts, the finish second does not.
    const bool isRunning = run && request.now >= run->startTimestamp && request.now < run->finishTimestamp;
    Require(isRunning, Code::BadParameters, "no event is running");
    return *run;
}

Json& EventSchedule::NotesOf(Player& player, const std::string& runId) {
    // Checked first, since GetOrAdd would otherwise add an entry for an unknown id.
    Require(player.Notes(GivenRuns).Has(runId), Code::BadParameters, "the player was never given that event");
    return player.Notes(GivenRuns).GetOrAdd(runId);
}

void EventSchedule::NoteClaims(Player& player) {
    if (const std::optional<EventRun> latest = Current(player)) {
        const Json& profile = player.Profile();
        // Claims "a" and "" become "a,", so a reader must expect empty pieces.
        const std::string claimed = TextOf(profile[ClaimedRewards]) + "," + TextOf(profile[ClaimedPremiumRewards]);
        Json& notes = NotesOf(player, latest->id);
        notes.Set("claimed", claimed);
        notes.Set("hasPass", EventResearches::HasPass(player, latest->id));
    }
}

} // namespace backend
