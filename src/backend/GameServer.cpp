/*
 * Answers the game's requests. Route tells files and small queries from signed calls, and
 * ServeCall takes a call through its steps: Open checks and reads it, Commands finds its command,
 * RequireService admits it, and it runs with or without a session. Handler and bookkeeping share
 * one database transaction, in which the reply can be stored as well, so that a call sent again
 * gets its first reply instead of running twice. Refusals and faults travel as exceptions, and
 * ServeCall turns those that reach it into replies.
 */
#include "backend/GameServer.h"

#include "backend/prizes/Claims.h"
#include "backend/storage/ClockMoves.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/core/Time.h"
#include "engine/scene/Assets.h"
#include "platform/device/Crypto.h"

namespace backend {
namespace {

namespace crypto = platform::crypto;
using platform::HttpForm;
using platform::HttpRequest;
using platform::HttpResponse;

constexpr int ResultOk = 1;
constexpr int ResultRefused = 2;
constexpr const char* EventsParameter = "analytics_events";
constexpr const char* EncipheredSuffix = "-v2";
/// The game names 20.
constexpr int MostEarlierLogins = 100;

const HttpResponse Forbidden{403, "Forbidden"};
const HttpResponse NotFound{404, "Not found"};
const HttpResponse TooLarge{413, "Too large"};
const HttpResponse ServerFault{500, "The server has failed"};

/// Removes the prefix when the text has it.
bool Skip(std::string_view& text, std::string_view prefix) {
    const bool hasPrefix = text.starts_with(prefix);
    // The caller's own view moves on when the prefix is there and stays untouched when not, so
    // Route can try one prefix after another. "/files/a" becomes "a".
    text.remove_prefix(hasPrefix ? prefix.size() : 0);
    return hasPrefix;
}

const std::string& FieldOf(const HttpForm& form, const std::string& name) {
    // If a name occurs twice, the first field counts. The result refers into the form, which must
    // outlive it.
    const auto field = std::find_if(form.begin(), form.end(), [&](const auto& field) { return field.first == name; });
    Require(field != form.end(), Code::BadParameters, "the form lacks \"" + name + "\"");
    return field->second;
}

size_t SizeOf(const HttpForm& form) {
    size_t bytes = 0;
    for (const auto& [name, value] : form) {
        bytes += name.size() + value.size();
    }
    return bytes;
}

std::string RefusalText(int code, const std::string& reason) {
    return Json::MakeObject({{"result", ResultRefused}, {"errorCode", code}, {"reason", reason}}).ToString();
}

/// Any call may bring a batch of them along.
void StoreGameEvents(Request& request) {
    const Json& batch = request.parameters[EventsParameter];
    // An empty batch is not worth a record. Without a player the events are stored under an empty
    // id.
    if (batch.IsText() && batch != "[]") {
        request.store.AddReport(request.player ? request.player->Id() : "", request.now, "events", batch.AsText());
    }
}

/// Each login says how many ads the player has watched so far, and so do most calls while the game sends events.
void NoteAdsViewed(Request& request) {
    const char* statistic = "VIEWED_ADS";
    Player& player = request.GetPlayer();
    // The call brings a running total, so only the difference is added: 12 sent and 9 stored add
    // 3. A total that is older or arrives again gives no more than 0 and changes nothing.
    const int more =
        IntOf(request.parameters["ads_viewed"]) - IntOf(player.DynamicData()["statistics"][statistic]["int_value"]);
    if (more > 0) {
        player.AddToStatistic(statistic, more);
    }
}

/// All that a player can earn and spend here.
Json HoldingsOf(const Player& player) {
    const Json& records = player.DynamicData();
    // Carry compares this before and after a handler. A new kind of holding has to be added here,
    // or moving it goes unnoticed.
    return Json::MakeArray(
        {player.Profile()["resources"], records["items"], records["premiumResearches"], records["tokenEntities"]});
}

/// What the handler has put into the reply's dynamic data itself stays as it is.
void AddPlayerToReply(Request& request) {
    request.reply.Set("player", request.GetPlayer().Profile());
    // Only the records that this call has edited are sent, whereas the profile goes out whole each
    // time.
    const Json edited = request.GetPlayer().EditedDynamicData();
    for (const auto& [member, value] : edited.Members()) {
        if (!request.reply["dynamicData"].Has(member)) {
            request.reply.GetOrAdd("dynamicData").Set(member, value);
        }
    }
}

} // namespace

GameServer::GameServer(const std::filesystem::path& dataFolder)
    : _settings(New<ServerSettings>(*Assets::Settings<ServerSettings>())),
      _protocol(Protocol::Load()),
      _store(dataFolder / DatabaseFile) {}

HttpResponse GameServer::Handle(const HttpRequest& request) {
    // Stands unless Route returns: if it throws, the assignment below never happens and the answer
    // remains a 500.
    HttpResponse response = ServerFault;
    Guarded("server", [&] { response = Route(request); });
    return response;
}

HttpResponse GameServer::Route(const HttpRequest& request) {
    std::string_view path = request.url;
    // Counted before the form is looked at any further, so an oversized one is neither deciphered
    // nor parsed.
    if (request.form && SizeOf(*request.form) > LargestRequestBytes) {
        return TooLarge;
    }
    if (Contains(path, "..")) {
        return Forbidden;
    }
    if (!request.form && Skip(path, "/files/")) {
        return ServeFile(path);
    }
    // What remains is the command's path: with this prefix taken off, "Kart/Buy" is left to be
    // looked up.
    if (!Skip(path, "/" + _protocol.entryPoint + ".php/")) {
        return NotFound;
    }
    // From here on a request with a form is a signed call, and one without is a query that must
    // bring the token.
    if (request.form) {
        return ServeCall(path, *request.form);
    }
    if (Skip(path, "ABTests/GetData?p=")) {
        return ServeABTests(path);
    }
    return Skip(path, "geoip/country?q=") ? ServeCountry(path) : NotFound;
}

HttpResponse GameServer::ServeCountry(std::string_view token) const {
    if (!crypto::AreEqual(token, _protocol.geoIpToken)) {
        return Forbidden;
    }
    return {HttpResponse::Ok, Json::MakeObject({{"country", _settings->country}}).ToString()};
}

/// For the testers' menu: "test/variant,test/variant".
HttpResponse GameServer::ServeABTests(std::string_view token) const {
    if (!_settings->allowsCheats || !crypto::AreEqual(token, _protocol.geoIpToken)) {
        return Forbidden;
    }
    List<std::string> entries;
    for (const auto& [test, variants] : _tables["abTests"].Members()) {
        for (const JsonMember& variant : variants.Members()) {
            entries.Add(test + "/" + variant.key);
        }
    }
    return {HttpResponse::Ok, Join(entries, ",")};
}

HttpResponse GameServer::ServeFile(std::string_view path) {
    if (path == _tables.BundleName()) {
        return {HttpResponse::Ok, _tables.BundleText()};
    }
    // The same tables under a second name, for a game that wants them enciphered.
    if (path == _tables.BundleName() + EncipheredSuffix) {
        return {HttpResponse::Ok, _protocol.Encrypt(_tables.BundleText())};
    }
    if (!Skip(path, _protocol.entryPoint + "/user_data/") && !Skip(path, _protocol.entryPoint + "/test_user_data/")) {
        return NotFound;
    }
    // Four folders that are named after the start of the id come before the id and the save's name.
    const List<std::string> pieces = Split(path, '/');
    // In a/b/c/d/ID/NAME the id is piece 4 and the save's name piece 5. With any other number of
    // pieces the store is not asked.
    const auto save = pieces.Count() == 6 ? _store.FindSave(pieces[4], pieces[5]) : std::nullopt;
    return save ? HttpResponse{HttpResponse::Ok, *save} : NotFound;
}

HttpResponse GameServer::ServeCall(std::string_view path, const HttpForm& form) {
    try {
        // Comes before the lookup, so that only a signed call learns whether a command exists.
        const Json parameters = Open(form);
        const Command* command = Commands::Find(path);
        Require(command, Code::NotImplemented, "the server has no such command");

        // The time is read once, so that all steps of a call agree on it.
        Request request{parameters, _tables, *_settings, _protocol, _store, FloorToInt(Time::UnixNow())};
        RequireService(*command, request);
        // Made from the data as it was sent, so only an exact copy counts as the same call. The
        // path belongs to it, because the same data sent to another command is another call.
        const std::string digest = crypto::ToHex(crypto::Sha256(std::string(path) + "\n" + FieldOf(form, "data")));
        return Respond(command->access == Access::Anyone ? RunWithoutSession(*command, request, digest)
                                                         : RunInSession(*command, request, digest));
    } catch (const Refusal& refusal) {
        return Refuse(static_cast<int>(refusal.code), refusal.what());
    } catch (const std::exception& error) {
        // Only unexpected errors are reported as faults. The caller gets a general text, while the
        // details stay in the report.
        Faults::Report("server, " + std::string(path), error);
        return Refuse(static_cast<int>(Code::UnexpectedException), "the server has failed");
    }
}

Json GameServer::Open(const HttpForm& form) const {
    std::string body = FieldOf(form, "data");
    const std::string& signature = FieldOf(form, "data2");
    // A body that cannot be deciphered gets the answer of a wrong signature, which tells a forger nothing.
    const Refusal badSign(Code::BadSign, "the signature is wrong");
    try {
        body = _protocol.encryptsCalls ? _protocol.Decrypt(body) : body;
    } catch (const std::runtime_error&) {
        throw badSign;
    }
    // The signature covers the deciphered body followed by the secret, so the deciphering has to
    // come first.
    if (!crypto::AreEqual(signature, crypto::ToHex(crypto::Md5(body + _protocol.signingSecret)))) {
        throw badSign;
    }
    try {
        // The text is parsed only once its signature is right. A reader's error becomes a refusal
        // below, as otherwise ServeCall would report bad input as a fault of the server.
        Json parameters = ParseSent(body);
        Require(parameters.IsObject(), Code::BadParameters, "the data is no JSON object");
        return parameters;
    } catch (const JsonReaderError& error) {
        throw Refusal(Code::BadParameters, error.what());
    }
}

HttpResponse GameServer::Refuse(int code, const std::string& reason) const {
    // To HTTP a refusal is a success, with status Ok. That it failed stands in the result and the
    // error code within the reply.
    return Respond(RefusalText(code, reason));
}

HttpResponse GameServer::Respond(const std::string& reply) const {
    return {HttpResponse::Ok, _protocol.encryptsCalls ? _protocol.Encrypt(reply) : reply};
}

void GameServer::RequireService(const Command& command, const Request& request) const {
    Require(!_settings->isUnderMaintenance, Code::ServerUnderMaintenance, "the server is under maintenance");
    // The same code as for a command that does not exist.
    Require(command.access != Access::Cheat || _settings->allowsCheats, Code::NotImplemented, "cheats are not allowed");

    const Json& required = _tables["config"]["config"]["required_version"];
    // A call that names no version passes, and so does every call when the tables require none.
    if (request.Has("version") && !required.IsNull()) {
        // Both sides are compared as floats. As a double 1.1 is slightly less than the float 1.1,
        // so without the cast a game of exactly the required version would be refused.
        Require(static_cast<float>(request.Number("version")) >= required.AsFloat(), Code::ClientVersionRequireUpdate,
                "the game is too old");
    }
}

std::string GameServer::RunInSession(const Command& command, Request& request, const std::string& digest) {
    request.player = _store.FindBySession(request.OptionalText("session"));
    Require(request.player.has_value(), Code::ResultSessionNotFound, "the session is not known");

    const std::string playerId = request.GetPlayer().Id();
    if (request.Has("given_up")) {
        TakeBackGivenUp(request);
    }
    Transaction transaction(_store.GetDatabase());
    // Leaving here drops the transaction, in which nothing has been written yet.
    if (const std::optional<std::string> firstReply = _store.FindReply(playerId, digest)) {
        return *firstReply;
    }

    std::string reply;
    try {
        reply = Run(command, request);
    } catch (const Refusal& refusal) {
        // Undoes what the handler had stored before it refused. The refusal is then stored like
        // any reply, so a copy of the call is refused alike, even if it would succeed by now.
        // Other exceptions pass through uncommitted, and the call can be tried afresh.
        transaction.Restart();
        reply = RefusalText(static_cast<int>(refusal.code), refusal.what());
    }
    _store.StoreReply(playerId, digest, reply);
    // Keeps the player's changes and the reply together. If only the changes were kept, a repeated
    // call would make them again.
    transaction.Commit();
    return reply;
}

/// Stays, also if the call itself is refused.
void GameServer::TakeBackGivenUp(Request& request) {
    Transaction transaction(_store.GetDatabase());
    Claims(request).TakeBackGivenUp();
    _store.Store(request.GetPlayer());
    // Committed before RunInSession opens its own transaction, whose restart would otherwise undo
    // this too.
    transaction.Commit();
}

/// A login has a name, by which its copies are known however late they arrive. It also names the earlier ones to which
/// the game has had no answer: they may yet arrive, and must not end this one's session.
std::string GameServer::RunWithoutSession(const Command& command, Request& request, const std::string& digest) {
    const std::string login = request.OptionalText("login");
    const std::string caller = request.OptionalText("id_user");

    Transaction transaction(_store.GetDatabase());
    // A named login is looked up by its name, and any other call by its caller and digest.
    if (const auto firstReply = login.empty() ? _store.FindReply(caller, digest) : _store.FindLogin(login)) {
        // An empty reply marks a login that a later one has overtaken, as the loop below stores
        // it.
        Require(!firstReply->empty(), Code::ResultSessionNotFound, "the player has logged in again since");
        return *firstReply;
    }
    // A refusal is not caught here, unlike in RunInSession. It leaves the transaction uncommitted
    // and is not stored, so the same call runs again when it is repeated.
    const std::string reply = Run(command, request);
    const bool startsSession = request.reply.Has("session");
    if (startsSession && !login.empty()) {
        const std::string playerId = request.GetPlayer().Id();
        const List<Json>& earlierLogins = request.parameters["earlier_logins"].Items();
        // Comes after the handler has run, but before the commit, so a refusal here discards the
        // new session as well.
        Require(earlierLogins.Count() <= MostEarlierLogins, Code::BadParameters, "no game remembers so many logins");
        for (const Json& earlier : earlierLogins) {
            _store.StoreLogin(playerId, TextOf(earlier), "");
        }
        _store.StoreLogin(playerId, login, reply);
    } else if (!startsSession && login.empty()) { // An older game's login may look like that of its last run.
        // Thus a reply is stored by login name if it starts a named session, and by digest if it
        // has neither session nor name. In the two mixed cases it is not stored.
        _store.StoreReply(caller, digest, reply);
    }
    transaction.Commit();
    return reply;
}

std::string GameServer::Run(const Command& command, Request& request) {
    request.reply.Set("result", ResultOk);
    request.reply.Set("errorCode", static_cast<int>(Code::None));
    // The two members above are set first, so a handler can still replace them.
    Carry(command, request);

    // Follows the handler, so the events of a call that is refused are not stored, and a copy of
    // an answered call does not store them twice.
    StoreGameEvents(request);
    // Asked only now, because the handler of a call without a session may have found or made the
    // player.
    if (request.player) {
        ClockMoves::NoteTime(request);
        NoteAdsViewed(request);
        // Comes after the notes above, which can change the player and would be lost if it were
        // stored earlier.
        _store.Store(*request.player);
        AddPlayerToReply(request);
    }
    return request.reply.ToString();
}

void GameServer::Carry(const Command& command, Request& request) {
    if (command.access == Access::Session) {
        const Json before = HoldingsOf(request.GetPlayer());
        command.handler(request);
        if (HoldingsOf(request.GetPlayer()) != before) {
            // This is no refusal, so the call ends as a fault and nothing of it is committed. A
            // handler that grants coins under Access::Session thus fails at its first grant,
            // instead of paying again for each new call.
            throw Error("The command {} moves value, and is not registered as a claim", command.path);
        }
        return;
    }
    // Reached by every kind of access but Session. Without a claim's name the handler simply runs.
    Claims claims(request);
    if (claims.Name().empty()) {
        // When the claim was answered before, the next condition fails and the handler is skipped,
        // so nothing is paid twice even if the call's digest is a new one.
        command.handler(request);
    } else if (!claims.TryAnswerAgain()) {
        // Taken before the handler changes the player, since the claim is noted with the state
        // from before it.
        const Json before = request.GetPlayer().State();
        command.handler(request);
        if (command.access == Access::Claim) {
            claims.Note(before);
        }
    }
}

} // namespace backend
