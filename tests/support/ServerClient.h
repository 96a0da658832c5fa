#pragma once

#include "backend/GameServer.h"
#include "platform/device/Crypto.h"

namespace support {

/// Plays the game's part for a test of the server: registers, signs its calls and keeps the session.
class ServerClient {
public:
    using Json = engine::Json;
    using Parameters = std::initializer_list<engine::JsonMember>;

    explicit ServerClient(backend::GameServer& server) : _server(server) {
        const Json reply = Send(
            "User/Register", {{"device", "test"}, {"IDFV", platform::crypto::ToHex(platform::crypto::SecretBytes(8))}});
        id = reply["player"]["id_user"].AsText();
        session = reply["session"].AsText();
    }

    /// Logs an earlier player in, whose save holds none of the claims.
    ServerClient(backend::GameServer& server, const std::string& playerId) : id(playerId), _server(server) {
        session = Send("User/Login",
                       {{"id_user", id}, {"lang", "EN"}, {"claims", Json::MakeArray()}, {"saved_at", 1}})["session"]
                      .AsText();
    }

    /// A new call, with the session.
    Json Call(const std::string& command, Parameters parameters = {}) { return Post(command, Body(parameters)); }

    /// A new call, without it.
    Json Send(const std::string& command, Parameters parameters) {
        Json body = Json::MakeObject(parameters);
        body.Set("ts", ++_callCount);
        return Post(command, body.ToString());
    }

    /// The error code of a call that is refused, and 0 for one that succeeds.
    int ErrorOf(const std::string& command, Parameters parameters = {}) {
        const Json reply = Call(command, parameters);
        return reply["result"] == 1 ? 0 : reply["errorCode"].AsInt();
    }

    std::string Body(Parameters parameters) {
        Json body = Json::MakeObject(parameters);
        body.Set("session", session);
        body.Set("ts", ++_callCount);
        return body.ToString();
    }

    platform::HttpForm Form(const std::string& body) const {
        return {{"data", body},
                {"data2", platform::crypto::ToHex(platform::crypto::Md5(body + _server.GetProtocol().signingSecret))}};
    }

    Json Post(const std::string& command, const std::string& body) {
        return Json::Parse(_server.Handle({"/index.php/" + command, Form(body)}).body);
    }

    backend::Player Stored() const { return _server.Store().FindById(id).value(); }
    int Gems() const { return Stored().AmountOf("gems"); }

    std::string id;
    std::string session;

private:
    backend::GameServer& _server;
    int _callCount = 0;
};

} // namespace support
