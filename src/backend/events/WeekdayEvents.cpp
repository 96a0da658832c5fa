// Points live in the park's save, so the server cannot check goals: it sees to it that only what is on offer is paid,
// and only once.
#include "backend/events/WeekdayEvents.h"

#include "backend/prizes/Prizes.h"
#include "engine/core/Text.h"

namespace backend {
namespace {

using game::ScheduleRule;

constexpr const char* Events = "scheduledEventsEvents";
constexpr const char* Rewards = "scheduledEventsRewards";

/// The runs that another has followed, by schedule and creation. What was reached in them can still be claimed.
constexpr const char* EndedRuns = "endedScheduledEvents";
// Sixty days, counted from the end of the run.
constexpr int SecondsToClaim = 60 * 24 * ScheduleRule::SecondsPerHour;

/// The game merges a reply into its old record, so the empty lists are sent too.
Json NewRecord(const std::string& eventId, int creation, int play, int end) {
    // The id is that of the event, not of the schedule. "startTimestamp" is when the countdown
    // starts, and play begins only at "countdownEndTimestamp".
    return Json::MakeObject({{"id", eventId},
                             {"premiums", Json::MakeArray()},
                             {"claimedRewards", Json::MakeArray()},
                             {"startTimestamp", creation},
                             {"countdownEndTimestamp", play},
                             {"endTimestamp", end},
                             {"closed", false}});
}

// A run of the schedule "WEEKEND" created at 1700000000 gets the key "WEEKEND@1700000000". The
// creation time tells runs of one schedule apart, and ClaimRewards builds the same key from the
// game's "start_timestamp".
std::string KeyOf(const std::string& scheduleId, int creation) {
    return fmt::format("{}@{}", scheduleId, creation);
}

void KeepEndedRun(Request& request, const std::string& scheduleId, const Json& record) {
    Json& ended = request.GetPlayer().Notes(EndedRuns);
    // Runs too old to claim are dropped here, over a copy of the list because Remove changes the
    // original. The new run is added afterwards, so it stays at least until the next run is kept,
    // however long ago it ended.
    for (const auto& [key, run] : List(ended.Members())) {
        if (IntOf(run["endTimestamp"]) < request.now - SecondsToClaim) {
            ended.Remove(key);
        }
    }
    ended.Set(KeyOf(scheduleId, IntOf(record["startTimestamp"])), record);
}

void RefreshSchedule(Request& request, const std::string& scheduleId, const Json& schedule) {
    Player& player = request.GetPlayer();
    // This is a copy, because the record is still needed for KeepEndedRun and the check of
    // "closed".
    const Json record = player.DynamicData()[WeekdayEvents::Records][scheduleId];
    // A run counts as current up to and including its last second, and also during its countdown,
    // so nothing replaces it before its end.
    const bool isCurrent = !record.IsNull() && request.now <= IntOf(record["endTimestamp"]);
    if (isCurrent || schedule["events"].Items().IsEmpty()) {
        return;
    }

    const ScheduleRule rule = WeekdayEvents::RuleOf(schedule);
    const int play = rule.StartOfPlay(request.now);
    const int end = play + rule.durationHours * ScheduleRule::SecondsPerHour;
    // The rule can give a run that is already over, as a one-shot schedule does once its time has
    // passed. Then there is nothing new to record, and the old record is closed below.
    if (request.now <= end) {
        // With 2 hours of countdown and 48 of play, a run whose play starts at time P is created
        // at P - 7200 and ends at P + 172800.
        const int creation = play - rule.countdownHours * ScheduleRule::SecondsPerHour;
        if (!record.IsNull()) {
            // The old run has to be kept before EditRecord overwrites it, or its unclaimed rewards
            // could no longer be claimed.
            KeepEndedRun(request, scheduleId, record);
        }
        player.EditRecord(WeekdayEvents::Records, scheduleId) =
            NewRecord(TextOf(schedule["events"].Items().First()), creation, play, end);
    } else if (!record.IsNull() && !FlagOf(record["closed"])) {
        // The check of "closed" above keeps later refreshes from editing the record again.
        player.EditRecord(WeekdayEvents::Records, scheduleId).Set("closed", true);
    }
}

// Says nothing of the end or of "closed", so a late claim can still pass. IsOpen adds the check of
// "closed", and callers that care about the end compare it themselves.
bool HasBegun(const Json& record, int now) {
    return !record.IsNull() && IntOf(record["countdownEndTimestamp"]) <= now;
}

bool IsOpen(const Json& record, int now) {
    return HasBegun(record, now) && !FlagOf(record["closed"]);
}

/// The parameter is the JSON text of a list.
List<std::string> RewardIds(const Request& request) {
    Json ids;
    try {
        ids = Json::Parse(request.Text("reward_ids"));
    } catch (const Error&) {
        // The parser's error becomes a refusal, so a malformed list is answered as a bad
        // parameter.
        throw Refusal(Code::BadParameters, "reward_ids is not JSON");
    }
    Require(ids.IsArray() && !ids.Items().IsEmpty() && ids.Items().All(std::mem_fn(&Json::IsText)), Code::BadParameters,
            "reward_ids is not a list of texts");
    return ids.Items().Select(TextOf);
}

/// Marks rewards of a run as claimed, and pays them. A late claim is for what the player had not claimed by the end.
void PayRewards(Request& request, Json& record, bool isLate) {
    const Json& offered = request.tables.Row(Events, TextOf(record["id"]))["rewards"];
    const bool hasPass = record["premiums"].Items().Contains(Json("premium_pass"));
    // The list is set even if no prize follows, as when a late claim names only claimed rewards.
    // GrantPrize appends to it.
    request.reply.Set("prizes", Json::MakeArray());
    for (const std::string& id : RewardIds(request)) {
        Require(offered.Items().Contains(Json(id)), Code::BadParameters, "the event has no such reward");
        // The id is noted below as soon as it is accepted, so an id named twice in one call is
        // caught here as well. An ordinary claim is then refused, while a late one pays it once.
        if (record["claimedRewards"].Items().Contains(Json(id))) {
            Require(isLate, Code::BadParameters, "the reward has been claimed");
            continue; // Its claim was under way when the event ended.
        }
        const Json& reward = request.tables.Row(Rewards, id);
        Require(hasPass || !FlagOf(reward["is_premium"]), Code::BadParameters, "the player has no pass");
        record.GetOrAdd("claimedRewards").Add(id);
        // A perk is only marked as claimed. It never reaches GrantReward and adds no prize to the
        // reply.
        if (!EqualsIgnoreCase(TextOf(reward["type"]), "PERK")) {
            GrantReward(request, TextOf(reward["type"]), TextOf(reward["reward"]), IntOf(reward["amount"]));
        }
    }
}

void ClaimRewards(Request& request) {
    const std::string scheduleId = request.Text("schedule_id");
    // PayRewards changes this copy, and the last line stores it. A refusal on the way therefore
    // leaves the stored record as it was.
    Json record = request.GetPlayer().DynamicData()[WeekdayEvents::Records][scheduleId];
    const int run = request.Has("start_timestamp") ? request.Integer("start_timestamp") : 0;
    // Naming a run other than the recorded one leads to the kept runs, whose entry is changed in
    // place. Without "start_timestamp", or with 0, the claim is for the recorded run.
    if (run != 0 && run != IntOf(record["startTimestamp"])) {
        Json& ended = request.GetPlayer().Notes(EndedRuns);
        const std::string key = KeyOf(scheduleId, run);
        Require(ended.Has(key), Code::BadParameters, "that event is not known");
        PayRewards(request, ended.GetOrAdd(key), /*isLate=*/true);
        return;
    }
    // A claim that names the recorded run passes even when the record is closed, and counts as
    // late. One that names no run needs an open record.
    Require(run != 0 ? HasBegun(record, request.now) : IsOpen(record, request.now), Code::BadParameters,
            "no event of that schedule is open");
    PayRewards(request, record, /*isLate=*/run != 0);
    request.GetPlayer().EditRecord(WeekdayEvents::Records, scheduleId) = record;
}

/// A game that has missed a reply asks again, so this one holds every record.
void RefreshAndSendAll(Request& request) {
    WeekdayEvents::Refresh(request);
    const Json records = request.GetPlayer().DynamicData()[WeekdayEvents::Records];
    for (const JsonMember& record : records.Members()) {
        // EditRecord is called for its effect alone: it puts the unchanged record into the reply.
        request.GetPlayer().EditRecord(WeekdayEvents::Records, record.key);
    }
}

void ForceTestEvent(Request& request) {
    const std::string scheduleId = request.Text("schedule_id");
    const std::string eventId = request.Text("event_id");
    Require(request.tables[WeekdayEvents::Schedules].Has(scheduleId) && request.tables[Events].Has(eventId),
            Code::BadParameters, "there is no such schedule or event");
    // The times come from the call and not from the schedule's rule. The record lasts until its
    // given end, after which Refresh treats it like an ordinary one.
    request.GetPlayer().EditRecord(WeekdayEvents::Records, scheduleId) =
        NewRecord(eventId, request.Integer("start_timestamp"), request.Integer("countdown_end_timestamp"),
                  request.Integer("end_timestamp"));
}

void AddPremium(Request& request, const std::string& eventType, const std::string& premium) {
    const Json records = request.GetPlayer().DynamicData()[WeekdayEvents::Records];
    bool isAdded = false;
    for (const auto& [scheduleId, record] : records.Members()) {
        // The end is compared here because IsOpen does not look at it, and a record can outlast
        // its run until the next refresh.
        const bool isRunning = IsOpen(record, request.now) && request.now <= IntOf(record["endTimestamp"]);
        const bool isOfType = request.tables[Events][TextOf(record["id"])]["type"] == eventType;
        if (isRunning && isOfType && !record["premiums"].Items().Contains(Json(premium))) {
            request.GetPlayer().EditRecord(WeekdayEvents::Records, scheduleId).GetOrAdd("premiums").Add(premium);
            isAdded = true;
        }
    }
    // One running event that takes the premium is enough. If each already has it, the call is
    // refused.
    Require(isAdded, Code::BadParameters, "no running event lacks that premium");
}

const Commands Registered = {
    {"ScheduledEvents/Refresh", RefreshAndSendAll},
    {"ScheduledEvents/ClaimRewards", ClaimRewards, Access::Claim},
    {"ScheduledEvents/ForceTestEvent", ForceTestEvent, Access::Cheat},
};

} // namespace

game::ScheduleRule WeekdayEvents::RuleOf(const Json& schedule) {
    return {TextOf(schedule["start"]), TextOf(schedule["start_time"]), TextOf(schedule["repeat"]),
            IntOf(schedule["countdown_hours"]), IntOf(schedule["duration_hours"])};
}

void WeekdayEvents::Refresh(Request& request) {
    for (const JsonMember& schedule : request.tables[Schedules].Members()) {
        RefreshSchedule(request, schedule.key, schedule.value);
    }
}

void WeekdayEvents::GrantPremium(Request& request, const std::string& packId) {
    // This pack is stored under the shorter name that PayRewards looks for, while the other keeps
    // its own id. Other packs do nothing here and are not refused.
    if (packId == "event_managers_premium_pass") {
        AddPremium(request, "GENERATOR_MANAGERS", "premium_pass");
    } else if (packId == "minigame_points_x2") {
        AddPremium(request, "MINIGAMES", packId);
    }
}

} // namespace backend
