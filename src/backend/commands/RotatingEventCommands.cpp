// The prizes of the rotating events. Points and rivals live in the park's save, so the server cannot check them: it
// sees to it that only what is on offer is paid, and only once.
#include "backend/events/EventResearches.h"
#include "backend/events/EventSchedule.h"
#include "backend/prizes/Prizes.h"
#include "backend/storage/PlayerStore.h"
#include "engine/core/Text.h"

namespace backend {
namespace {

constexpr const char* Rewards = "rotatingEventsRewards";
constexpr int ListedPlaces = 100;

/// The note of a run that has paid all that it owed. Its name is from when that was only the ranking's prizes.
constexpr const char* IsSettled = "isRankingClaimed";

/// One of the two rows of rewards along an event's goals.
struct Track {
    const char* column;  ///< Of the event's template.
    const char* claimed; ///< In the player's profile.
};

constexpr Track FreeTrack = {"rewards", "rotating_events_claimed_rewards"};
constexpr Track PremiumTrack = {"rewards_premium", "rotating_events_claimed_premium_rewards"};

/// The parameter is the JSON text of a list.
List<std::string> RewardIds(const Request& request, const std::string& parameter = "reward_ids") {
    Json ids;
    try {
        ids = Json::Parse(request.Text(parameter));
    } catch (const Error&) {
        throw Refusal(Code::BadParameters, parameter + " is not JSON");
    }
    Require(ids.IsArray() && ids.Items().All(std::mem_fn(&Json::IsText)), Code::BadParameters,
            parameter + " is not a list of texts");
    return ids.Items().Select(TextOf);
}

void Pay(Request& request, const std::string& rewardId) {
    const Json& reward = request.tables.Row(Rewards, rewardId);
    if (!EqualsIgnoreCase(TextOf(reward["type"]), "NONE")) {
        GrantReward(request, TextOf(reward["type"]), TextOf(reward["internal_id"]), IntOf(reward["amount"]));
    }
}

EventRun NamedCurrentRun(Request& request) {
    const std::optional<EventRun> run = EventSchedule::Current(request.GetPlayer());
    Require(run && run->id == request.Text("event_id"), Code::BadParameters, "that is another event");
    Require(!FlagOf(EventSchedule::NotesOf(request.GetPlayer(), run->id)[IsSettled]), Code::BadParameters,
            "the event is settled");
    return *run;
}

void ClaimFrom(Request& request, const EventRun& run, const Track& track) {
    const Json& offered = request.tables.Row("rotatingEvents", run.templateId)[track.column];
    List<std::string> claimed = SplitWords(TextOf(request.GetPlayer().Profile()[track.claimed]), ",");
    for (const std::string& id : RewardIds(request)) {
        Require(offered.Items().Contains(Json(id)), Code::BadParameters, "the track has no such reward");
        Require(!claimed.Contains(id), Code::BadParameters, "the reward has been claimed");
        claimed.Add(id);
        Pay(request, id);
    }
    request.GetPlayer().EditProfile().Set(track.claimed, Join(claimed, ","));
}

void ClaimRewards(Request& request) {
    ClaimFrom(request, NamedCurrentRun(request), FreeTrack);
}

void ClaimPremiumPrize(Request& request) {
    const EventRun run = NamedCurrentRun(request);
    Require(EventResearches::HasPass(request.GetPlayer(), run.id), Code::BadParameters, "the player has no pass");
    ClaimFrom(request, run, PremiumTrack);
}

// The end of an event, and its ranking.

/// Pays what the player had reached on the tracks of the ended run, as the game tells, and had not claimed. A reward
/// that the event has for nobody any more must not cost the player the ranking's prizes, so it is passed over.
void PayUnclaimed(Request& request, const Json& run) {
    if (!request.Has("unclaimed_ids")) {
        return; // An older game asks only for the ranking.
    }
    const Json& event = request.tables.Row("rotatingEvents", TextOf(run["template"]));
    List<std::string> claimed = SplitWords(TextOf(run["claimed"]), ",");
    for (const std::string& id : RewardIds(request, "unclaimed_ids")) {
        const bool isFree = event[FreeTrack.column].Items().Contains(Json(id));
        const bool isOfPass = FlagOf(run["hasPass"]) && event[PremiumTrack.column].Items().Contains(Json(id));
        if ((isFree || isOfPass) && !claimed.Contains(id)) {
            claimed.Add(id);
            Pay(request, id);
        }
    }
}

/// Marks the named run as paid, pays what was left on its tracks, and answers its template.
std::string Settle(Request& request) {
    EventSchedule::NoteClaims(request.GetPlayer());
    Json& run = EventSchedule::NotesOf(request.GetPlayer(), request.Text("event_id"));
    Require(request.now >= run["finish"].AsInt64(), Code::BadParameters, "the event has not finished");
    Require(!FlagOf(run[IsSettled]), Code::BadParameters, "the ranking has been claimed");
    run.Set(IsSettled, true);
    const Json settled = run; // A payment may move the notes.
    PayUnclaimed(request, settled);
    return TextOf(settled["template"]);
}

/// Null for a place in no tier. The winner's is 0.
Json TierOf(const Tables& tables, const std::string& templateId, int place) {
    for (const Json& id : tables.Row("rotatingEvents", templateId)["solo_ranking_reward_tiers"].Items()) {
        const Json& tier = tables["rotatingEventsSoloRewards"][TextOf(id)];
        const List<Json>& range = tier["position_range"].Items();
        if (range.Count() == 2 && IntOf(range[0]) <= place && place <= IntOf(range[1])) {
            return tier;
        }
    }
    return {};
}

/// A tier with a choice pays its gems to a player who has made none.
void PayTier(Request& request, const Json& tier, const List<std::string>& choices) {
    const std::string prefix = TextOf(tier["selectable_reward_prefix"]);
    const auto isOffered = [&](const std::string& id) { return !prefix.empty() && id.starts_with(prefix + "_"); };
    Require(choices.Count() <= 1 && choices.All(isOffered), Code::BadParameters, "the place has no such choice");

    if (!prefix.empty()) {
        Pay(request, choices.IsEmpty() ? prefix + "_GEMS" : choices.First());
    }
    for (const Json& id : tier["rewards"].Items()) {
        Pay(request, TextOf(id));
    }
}

void ClaimRankingRewardsClient(Request& request) {
    PayTier(request, TierOf(request.tables, Settle(request), request.Amount("position")), RewardIds(request));
}

int PlaceOf(const List<PlayerStore::Score>& scores, const std::string& playerId) {
    return scores.FindIndex([&](const PlayerStore::Score& score) { return score.playerId == playerId; });
}

void ClaimRankingRewards(Request& request) {
    const std::string templateId = Settle(request);
    const int place = PlaceOf(request.store.FindScores(request.Text("event_id")), request.GetPlayer().Id());
    if (place >= 0) {
        PayTier(request, TierOf(request.tables, templateId, place), {});
    }
}

/// A player's id is a credential, so the rows tell only nicks.
void SendRanking(Request& request, const std::string& runId) {
    const List<PlayerStore::Score> scores = request.store.FindScores(runId);
    const int place = PlaceOf(scores, request.GetPlayer().Id());

    Json rows = Json::MakeArray();
    for (int row = 0; row < std::min(scores.Count(), ListedPlaces); ++row) {
        rows.Add(Json::MakeObject({{"nick", scores[row].nick}, {"ranking_score", scores[row].value}}));
    }
    const Json ranking =
        Json::MakeObject({{"ranking", rows}, {"position", place}, {"score", place < 0 ? 0.0 : scores[place].value}});
    request.reply.GetOrAdd("rankingData").GetOrAdd("rankings").Set("rotating_event_solo_" + runId, ranking);
}

void UpdateRanking(Request& request) {
    Player& player = request.GetPlayer();
    const std::string runId = request.Text("event_id");
    const double score = request.Number("score");
    Require(!FlagOf(EventSchedule::NotesOf(player, runId)[IsSettled]), Code::BadParameters,
            "the ranking has been claimed");
    Require(std::isfinite(score) && score >= 0, Code::BadParameters, "that is no score");

    request.store.StoreScore(runId, {player.Id(), TextOf(player.Profile()["nick"]), score});
    SendRanking(request, runId);
}

void Refresh(Request& request) {
    if (const std::optional<EventRun> run = EventSchedule::Current(request.GetPlayer())) {
        SendRanking(request, run->id);
    }
}

const Commands Registered = {
    {"RotatingEvents/ClaimRewards", ClaimRewards, Access::Claim},
    {"RotatingEvents/ClaimPremiumPrize", ClaimPremiumPrize, Access::Claim},
    {"RotatingEvents/ClaimRankingRewardsClient", ClaimRankingRewardsClient, Access::Claim},
    {"RotatingEvents/ClaimRankingRewards", ClaimRankingRewards, Access::Claim},
    {"RotatingEvents/UpdateRanking", UpdateRanking},
    {"RotatingEvents/Refresh", Refresh},
};

} // namespace
} // namespace backend
