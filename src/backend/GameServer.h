#pragma once

#include "backend/Commands.h"
#include "backend/ServerSettings.h"
#include "backend/storage/PlayerStore.h"
#include "platform/device/HttpTransport.h"

namespace backend {

/// The game's server, without its network: it answers requests one at a time, on the engine's thread and clock.
///
///     POST /index.php/<command>              a signed call, which happens whole or not at all
///     GET  /index.php/geoip/country?q=...    the player's country
///     GET  /files/<bundle>[-v2]              the game's tables, plain or enciphered
///     GET  /files/index/user_data/...        the copy of a save
class GameServer {
public:
    static constexpr size_t LargestRequestBytes = 1 << 20; // A save after months takes a sixth.

    static constexpr const char* DatabaseFile = "players.sqlite";

    /// The players are kept in a file in this folder.
    explicit GameServer(const std::filesystem::path& dataFolder);

    /// The request's address is its path and query. Whatever it holds, this answers and does not throw.
    platform::HttpResponse Handle(const platform::HttpRequest& request);

    /// The response that refuses a call.
    platform::HttpResponse Refuse(int code, const std::string& reason) const;

    /// A call's parameters, deciphered and with their signature checked.
    Json Open(const platform::HttpForm& form) const;

    ServerSettings& Settings() { return *_settings; }
    const Protocol& GetProtocol() const { return _protocol; }
    PlayerStore& Store() { return _store; }

private:
    platform::HttpResponse Route(const platform::HttpRequest& request);
    platform::HttpResponse ServeCountry(std::string_view token) const;
    platform::HttpResponse ServeABTests(std::string_view token) const;
    platform::HttpResponse ServeFile(std::string_view path);
    platform::HttpResponse ServeCall(std::string_view path, const platform::HttpForm& form);
    platform::HttpResponse Respond(const std::string& reply) const;

    void RequireService(const Command& command, const Request& request) const;
    std::string RunInSession(const Command& command, Request& request, const std::string& digest);
    std::string RunWithoutSession(const Command& command, Request& request, const std::string& digest);
    void TakeBackGivenUp(Request& request);
    std::string Run(const Command& command, Request& request);
    /// Runs the handler, and sees to it that it moves value once or not at all.
    void Carry(const Command& command, Request& request);

    Ref<ServerSettings> _settings;
    Protocol _protocol;
    Tables _tables;
    PlayerStore _store;
};

} // namespace backend
