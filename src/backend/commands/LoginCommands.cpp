// Becoming a player, starting a session, and the variables and A/B tests that come with it.

#include "backend/Commands.h"
#include "backend/ServerSettings.h"
#include "backend/events/EventSchedule.h"
#include "backend/events/Seasons.h"
#include "backend/events/WeekdayEvents.h"
#include "backend/prizes/Claims.h"
#include "backend/prizes/Prizes.h"
#include "backend/quests/QuestDealer.h"
#include "backend/sales/SaleDealer.h"
#include "backend/storage/ClockMoves.h"
#include "backend/storage/PlayerStore.h"
#include "engine/core/JsonMapper.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "platform/device/Crypto.h"

namespace backend {
namespace {

constexpr size_t UserIdBytes = 16;

/// The game asks a player of this nick to choose another.
constexpr const char* GuestNick = "guest";

/// The id is the player's only credential. The game expects it to begin with the entry point's name.
std::string NewUserId(const Protocol& protocol) {
    return protocol.entryPoint + platform::crypto::ToHex(platform::crypto::SecretBytes(UserIdBytes));
}

/// Whether a building costs, produces or employs the resource.
bool IsUsedByBuildings(const Tables& tables, const std::string& resource) {
    return tables.FindRow("buildings", [&](const Json& building) {
        const auto lists = [&](const char* field) { return building[field].Items().Contains(Json(resource)); };
        return TextOf(building["worker_required"]) == resource || lists("build_resource_1") ||
               lists("build_resource_2") || lists("resource_produced");
    });
}

/// Also serves the players of before such a resource was added to the tables.
void AddMissingResources(Request& request) {
    Json& resources = request.GetPlayer().EditProfile().GetOrAdd("resources");
    for (const auto& [id, resource] : request.tables["resources"].Members()) {
        if (!resources.Has(id) && (FlagOf(resource["premium"]) || IsUsedByBuildings(request.tables, id))) {
            resources.Set(id, IntOf(resource["initial"]));
        }
    }
}

void AddMissingStatistics(Request& request) {
    Player& player = request.GetPlayer();
    for (const auto& [id, value] : request.settings.startingStatistics) {
        if (!player.DynamicData()["statistics"].Has(id)) {
            player.AddToStatistic(id, value);
        }
    }
}

/// Every player has one character of their own, which carries their level.
void AddMainCharacter(Request& request) {
    constexpr const char* Template = "MAIN_PLAYER";
    Player& player = request.GetPlayer();
    const std::string id = fmt::format("{}-{}", Template, TextOf(player.Profile()["id_user"]));
    if (request.tables["characters"].Has(Template) && !player.DynamicData()["characters"].Has(id)) {
        player.EditRecord("characters", id) = Json::MakeObject({{"id", id}, {"templateId", Template}});
        player.EditWhole("main_player_id") = id;
    }
}

/// One of each kind that the table lists, with its items in the first slots. The park has none.
void AddMissingInventories(Request& request) {
    for (const auto& [id, items] : request.tables["startingInventories"].Members()) {
        if (request.GetPlayer().DynamicData()["inventories"].Has(id)) {
            continue;
        }
        Json slots = Json::MakeArray();
        for (const auto& [itemId, amount] : items.Members()) {
            GrantPrize(request, {"ITEM", itemId, IntOf(amount)});
            slots.Add(Json::MakeObject({{"position", slots.Items().Count()}, {"itemId", itemId}}));
        }
        request.GetPlayer().EditRecord("inventories", id) =
            Json::MakeObject({{"id", id}, {"templateId", id}, {"level", 0}, {"slots", slots}});
    }
}

/// Everyone's variables, and over them those of the player's variant of an A/B test. The switch that opens the game's
/// menu of cheats goes out only while cheats are allowed.
void SendVariables(Request& request) {
    const Json& profile = request.GetPlayer().Profile();
    const Json& variant =
        request.tables["abTests"][TextOf(profile["test_ab_current"])][TextOf(profile["test_ab_current_variant"])];
    Json variables = request.settings.playerVariables;
    for (const auto& [name, value] : variant.Members()) {
        variables.Set(name, value);
    }
    Json records = ToVariableRecords(variables);
    if (!request.settings.allowsCheats) {
        records.Remove("enable_hacks");
    }
    request.reply.GetOrAdd("dynamicData").Set("gameVariables", records);
}

/// The game reads a forbidden word as a regular expression between slashes, with one flag behind it.
std::string AsPattern(const std::string& word) {
    return "/" + word + "/i";
}

/// Gives the player what the tables have gained, and what time has brought, since the last session.
void BringUpToDate(Request& request) {
    AddMissingResources(request);
    AddMissingStatistics(request);
    AddMainCharacter(request);
    AddMissingInventories(request);
    QuestDealer::ForgetClosedQuests(request.GetPlayer());
    QuestDealer::RefreshAllGroups(request);
    QuestDealer::AdvanceCalendars(request);
    KeepClaimsOfReplacedRewards(request);
    SaleDealer::Deal(request);
    EventSchedule::Refresh(request);
    WeekdayEvents::Refresh(request);
}

void NoteFirstVersion(Request& request) {
    constexpr const char* Statistic = "FIRST_CLIENT_VERSION";
    Player& player = request.GetPlayer();
    if (request.Has("version") && !player.DynamicData()["statistics"].Has(Statistic)) {
        player.AddToStatistic(Statistic, 0);
        player.EditRecord("statistics", Statistic).Set("float_value", request.Number("version"));
    }
}

void NoteVisit(Request& request) {
    Player& player = request.GetPlayer();
    if (TextOf(player.Profile()["nick"]).empty()) {
        player.EditProfile().Set("nick", GuestNick);
    }
    if (!request.Flag("ignore_session_increase")) {
        player.AddToStatistic("NUM_SESSIONS", 1);
    }
    NoteFirstVersion(request);
    if (request.Has("country")) {
        player.EditProfile().Set("country", request.Text("country"));
    }
    request.reply.Set("first_session_of_day", player.Notes("lastLoginDay") != request.Today());
    player.Notes("lastLoginDay") = request.Today();
}

void StartSession(Request& request) {
    ClockMoves::Follow(request);
    BringUpToDate(request);
    NoteVisit(request);

    Player& player = request.GetPlayer();
    player.Notes("saves").Remove("latestTurn");
    request.reply.Set("session", request.store.StartSession(player));
    request.reply.Set("time_reference", request.now);
    request.reply.Set("invalid_nicks", ToJson(request.settings.invalidNicks.Select(AsPattern)));
    request.reply.Set("gameDataBundle", Json::MakeObject({{"bundleName", request.tables.BundleName()},
                                                          {"crc", request.tables.BundleChecksum()}}));
    request.reply.Set("dynamicData", player.DynamicData());
    SendVariables(request);
}

void CreatePlayer(Request& request, const std::string& id, const std::string& device) {
    request.player.emplace(Json::MakeObject());
    request.GetPlayer().EditProfile() = Json::MakeObject({{"id_user", id},
                                                          {"nick", GuestNick},
                                                          {"device", device},
                                                          {"first_session", request.now},
                                                          {"data_save_time", 0},
                                                          {"resources", Json::MakeObject()}});
}

/// The sign-in account that may come along is not verified, so it opens no earlier player's park.
void Register(Request& request) {
    CreatePlayer(request, NewUserId(request.protocol), request.Text("device"));
    StartSession(request);
}

/// For a game that stays open: what a new day, or the end of an event, brings at a login. Everything is sent, also what
/// an earlier answer has brought, in case that was lost.
void RefreshCalendar(Request& request) {
    QuestDealer::AdvanceCalendars(request);
    EventSchedule::Refresh(request);
    request.GetPlayer().EditWhole("quests");
    request.GetPlayer().EditWhole("questGroups");
    request.GetPlayer().EditWhole("rotatingEvent");
}

/// A login that names no language is the running game's sign of life, and leaves its session alone.
void Login(Request& request) {
    request.player = request.store.FindById(request.Text("id_user"));
    if (!request.player && request.settings.takesUnknownPlayersBack) {
        Log::Warning("The server has lost this device's player, and takes it back as a new one");
        CreatePlayer(request, request.Text("id_user"), "");
    }
    Require(request.player.has_value(), Code::UnableToLoadUser, "there is no such player");
    if (request.Has("lang")) {
        Claims(request).TakeBackUnsaved();
        StartSession(request);
    } else if (request.Flag("refresh_calendar")) {
        RefreshCalendar(request);
    }
}

void RefreshGameData(Request& request) {
    request.reply.Set("gameData", request.tables.GameData());
}

void EnterVariant(Request& request, const std::string& test, const std::string& variant) {
    request.GetPlayer().EditProfile().Set("test_ab_current", test);
    request.GetPlayer().EditProfile().Set("test_ab_current_variant", variant);
    SendVariables(request);
}

/// A player who is already in a test stays in it.
void AssignTest(Request& request) {
    const std::string test = request.Text("abTest");
    const List<JsonMember>& variants = request.tables.Row("abTests", test).Members();
    request.GetPlayer().EditProfile().Set("campaign", request.Text("campaign"));
    if (!request.GetPlayer().Profile().Has("test_ab_current")) {
        EnterVariant(request, test, variants[Random::Range(0, variants.Count())].key);
    }
}

void ForceVariant(Request& request) {
    const std::string test = request.Text("abTest");
    const std::string variant = request.Text("variant");
    Require(request.tables.Row("abTests", test).Has(variant), Code::BadParameters, "the test has no such variant");
    EnterVariant(request, test, variant);
}

void Echo(Request& request) {
    request.reply.Set("message", request.Text("voice"));
}

const Commands Registered = {
    {"User/Register", Register, Access::Anyone},
    {"User/Login", Login, Access::Anyone},
    {"GameData/Refresh", RefreshGameData},
    {"ABTests/AssignClientSide", AssignTest},
    {"ABTests/ForceABTest", ForceVariant, Access::Cheat},
    {"echo", Echo, Access::Anyone},
};

} // namespace
} // namespace backend
