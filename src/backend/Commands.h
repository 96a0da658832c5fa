#pragma once

#include "backend/Player.h"

namespace backend {

class PlayerStore;
class ServerSettings;
struct Protocol;

/// Reads the JSON that a call has brought. Throws a `JsonReaderError` also for more values than any game sends.
Json ParseSent(const std::string& text);

/// One signed call, as its handler sees it. The handler answers by returning, or refuses with `Require`.
class Request {
public:
    static constexpr size_t LongestTextBytes = 4096;

    // A parameter that is missing or of another kind refuses the call. Whole numbers may come as texts.
    bool Has(const std::string& name) const { return !parameters[name].IsNull(); }
    std::string Text(const std::string& name, size_t longestBytes = LongestTextBytes) const;
    /// Empty when the parameter is missing.
    std::string OptionalText(const std::string& name) const { return Has(name) ? Text(name) : ""; }
    int Integer(const std::string& name) const;
    /// At least 0.
    int Amount(const std::string& name) const;
    /// At least 1.
    int Count(const std::string& name) const;
    double Number(const std::string& name) const;
    /// False when the parameter is missing.
    bool Flag(const std::string& name) const;
    /// A parameter that is a JSON object, or the text of one.
    Json Object(const std::string& name) const;

    /// Whose session the call carries.
    Player& GetPlayer() { return player.value(); }

    /// The midnight, in UTC, that began the server's day.
    int Today() const;

    const Json& parameters;
    const Tables& tables;
    const ServerSettings& settings;
    const Protocol& protocol;
    PlayerStore& store;
    /// Seconds since 1970.
    int now;

    /// Empty in a call that needs no session, until its handler knows who is calling.
    std::optional<Player> player;
    /// The handler's own members of the reply.
    Json reply = Json::MakeObject();
};

/// Who may send a command, and whether it pays or charges the player.
enum class Access {
    Session,
    Claim,   ///< Needs a session and moves value, and so happens once or not at all: see `Claims`.
    Receipt, ///< A claim that was paid for in the store. Its receipt can be sent again, so it is not taken back.
    Anyone,
    Cheat, ///< Needs a session, and the setting that allows cheats.
};

/// A path, without its leading "/", and what answers it.
struct Command {
    const char* path;
    void (*handler)(Request& request);
    Access access = Access::Session;
};

/// Makes a feature's commands known, from the feature's own file:
///
///     const Commands Registered = {{"Kart/Buy", BuyKart}, {"Kart/GiveAll", GiveAllKarts, Access::Cheat}};
struct Commands {
    Commands(std::initializer_list<Command> commands);

    /// Null for an unknown path. Throws when two features have registered it.
    static const Command* Find(std::string_view path);
    static List<const Command*> All();
};

} // namespace backend
