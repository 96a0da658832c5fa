/*
 * Keeps one stored season for each pass: its id, the rewards claimed in it and the tracks that the
 * player owns. The id carries the season's start, and with the length from the tables that start
 * tells a repeated call from a new season. Claims go to the stored season, so StartSeason has to
 * come before them. A track paid for after the season's end waits in the player's notes until
 * StartSeason opens a new season.
 */
#include "backend/events/Seasons.h"

#include "backend/Refusal.h"
#include "backend/ServerSettings.h"
#include "backend/Tables.h"
#include "backend/prizes/Prizes.h"

#include <charconv>

namespace backend {

namespace {

constexpr const char* Records = "seasonPasses";
/// The player's note of the tracks that were paid as a season ended. They are the next season's.
constexpr const char* PaidAhead = "seasonTracksPaidAhead";
constexpr int UsualLocalSeconds = 2592000;
/// The game's clock is the server's, but for the time that a reply takes.
constexpr int ClockSlackSeconds = 60;

/// Empty for an id that is not the pass's, "_" and a time.
std::optional<int> StartOf(const std::string& passId, std::string_view seasonId) {
    if (!seasonId.starts_with(passId + "_")) {
        return std::nullopt;
    }
    const std::string_view digits = seasonId.substr(passId.size() + 1);
    int start = 0;
    std::from_chars(digits.data(), digits.data() + digits.size(), start);
    // from_chars stops at the first character that is no digit, and leaves 0 when it reads nothing
    // or the number overflows. Comparing the number written back refuses spellings such as "0170"
    // or "170x", so a start has just one id.
    return start > 0 && std::to_string(start) == digits ? std::optional(start) : std::nullopt;
}

std::optional<int> StoredStart(Request& request, const std::string& passId) {
    return StartOf(passId, TextOf(request.GetPlayer().DynamicData()[Records][passId]["id"]));
}

int SecondsOfSeason(Request& request, const Json& pass) {
    // A LOCAL season takes its length from a player variable, or thirty days without one. Others
    // take it from their event's row in one of two calendars.
    if (pass["repeatable_type"] == "LOCAL") {
        const Json& variable = request.settings.playerVariables["season_pass_local_duration"];
        return variable.IsNull() ? UsualLocalSeconds : IntOf(variable);
    }
    const char* calendar = pass["repeatable_type"] == "DATE" ? "dateEvents" : "repeatableEvents";
    return IntOf(request.tables[calendar][TextOf(pass["repeatable_event"])]["duration"]);
}

void GrantSeasonReward(Request& request, const Json& reward) {
    static const Map<std::string, std::string> Kinds = {
        {"booster", "ITEM"}, {"items", "ITEM"}, {"research", "RESEARCH"}, {"resources", "RESOURCE"}};
    const std::string type = TextOf(reward["type"]);
    GrantReward(request, Kinds.GetOr(type, type), TextOf(reward["internal_id"]), IntOf(reward["amount"]));
}

} // namespace

void StartSeason(Request& request, const std::string& passId, const std::string& seasonId) {
    const Json& pass = request.tables.Row(Records, passId);
    const std::optional<int> start = StartOf(passId, seasonId);
    Require(start.has_value(), Code::BadParameters, "that is no id of a season of this pass");
    // A start of now + 60 still passes, and now + 61 is refused.
    Require(*start - ClockSlackSeconds <= request.now, Code::BadParameters, "the season has not begun");

    const std::optional<int> stored = StoredStart(request, passId);
    // With a stored start of 1700000000 and a length of 2592000, a start of 1702591999 is the same
    // season and 1702592000 opens a new one. An earlier start gives a negative difference, so it
    // counts as the same season too.
    const bool isSameSeason = stored && *start - *stored < SecondsOfSeason(request, pass);
    Player& player = request.GetPlayer();
    if (!isSameSeason) {
        // The exchange empties the note, so tracks paid ahead go into one season only.
        const Json paid = std::exchange(player.Notes(PaidAhead), Json::MakeObject());
        player.EditRecord(Records, passId) = Json::MakeObject({{"staticId", passId},
                                                               {"prizes", Json::MakeArray()},
                                                               {"premium", FlagOf(paid["premium"])},
                                                               {"elite", FlagOf(paid["elite"])}});
    }
    player.EditRecord(Records, passId).Set("id", seasonId);
}

void ClaimSeasonReward(Request& request, const std::string& passId, const std::string& rewardId) {
    Require(StoredStart(request, passId).has_value(), Code::BadParameters, "the pass has not started");
    Require(request.tables.Row(Records, passId)["prizes"].Items().Contains(Json(rewardId)), Code::BadParameters,
            "the reward is of another pass");
    const Json& reward = request.tables.Row("seasonPassesRewards", rewardId);
    Json& season = request.GetPlayer().EditRecord(Records, passId);
    Require(!season["prizes"].Items().Contains(Json(rewardId)), Code::BadParameters, "the reward has been claimed");
    Require((!FlagOf(reward["is_premium"]) || FlagOf(season["premium"])) &&
                (!FlagOf(reward["is_elite"]) || FlagOf(season["elite"])),
            Code::BadParameters, "the player does not own the reward's track");

    season.GetOrAdd("prizes").Add(rewardId);
    GrantSeasonReward(request, reward);
}

void KeepClaimsOfReplacedRewards(Request& request) {
    const Json& rewards = request.tables["seasonPassesRewards"];
    // The loop walks a copy of the list, because EditRecord below changes the records.
    for (const auto& [passId, season] : List(request.GetPlayer().DynamicData()[Records].Members())) {
        const List<Json>& offered = request.tables[Records][passId]["prizes"].Items();
        const List<Json>& claimed = season["prizes"].Items();
        for (const Json& rewardId : offered) {
            // An old reward matches when the pass no longer offers it and its goal and both track
            // flags are the same. A claimed premium reward at goal 500 thus covers a new premium
            // one at 500, but not a free one there.
            const auto hasItsPlace = [&](const Json& oldId) {
                const Json& reward = rewards[TextOf(rewardId)];
                const Json& old = rewards[TextOf(oldId)];
                return !offered.Contains(oldId) && old["goal"] == reward["goal"] &&
                       old["is_premium"] == reward["is_premium"] && old["is_elite"] == reward["is_elite"];
            };
            if (!claimed.Contains(rewardId) && claimed.Any(hasItsPlace)) {
                request.GetPlayer().EditRecord(Records, passId).GetOrAdd("prizes").Add(rewardId);
            }
        }
    }
}

void OpenSeasonTracks(Request& request, const std::string& productId) {
    List<std::string> started;
    for (const auto& [passId, pass] : request.tables[Records].Members()) {
        if (StoredStart(request, passId)) {
            started.Add(passId);
        }
    }
    if (started.IsEmpty()) {
        return;
    }
    started.SortBy([&](const std::string& passId) { return *StoredStart(request, passId); });
    const std::string& latest = started.Last();
    const Json& pass = request.tables.Row(Records, latest);
    // A season that started at 1700000000 and lasts 2592000 seconds still gets a track at
    // 1702592000. One second later the track goes to the note.
    const bool hasEnded = *StoredStart(request, latest) + SecondsOfSeason(request, pass) < request.now;
    Json& owner = hasEnded ? request.GetPlayer().Notes(PaidAhead) : request.GetPlayer().EditRecord(Records, latest);
    // The track's name gives both the pass's column, such as "premium_in_apps", and the field that
    // is set. A product listed in both columns opens both tracks.
    for (const std::string track : {"premium", "elite"}) {
        if (pass[track + "_in_apps"].Items().Contains(Json(productId))) {
            owner.Set(track, true);
        }
    }
}

} // namespace backend
