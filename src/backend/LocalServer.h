#pragma once

#include "backend/GameServer.h"

namespace backend {

/// How the server of one run differs from its settings file.
struct LocalServerOptions {
    /// By default, "server" in the run's data folder.
    std::filesystem::path dataFolder;
    bool startsWithoutVariables = false;
    /// Player variables, each as "NAME=VALUE".
    List<std::string> variables;
};

/// The game server inside the game's own process: no port and no set-up, but the same signed forms.
class LocalServer : public platform::ImmediateHttpTransport {
public:
    /// From now on, every web request of the current run comes here, whatever host it names.
    static std::shared_ptr<LocalServer> Install(const LocalServerOptions& options = {});

    explicit LocalServer(const LocalServerOptions& options);

    /// The game is told nothing that a power cut could still undo.
    std::unique_ptr<platform::HttpExchange> Start(const platform::HttpRequest& request) final;

    GameServer& Server() { return _server; }

    // Mishaps for tests. `path` is any piece of an address, such as "User/Login" or "/files/".

    /// While it is down, no request gets through.
    void SetDown(bool isDown) { _isDown = isDown; }
    /// The next requests do not get through. The game gives a call up after three.
    void FailNext(const std::string& path, int count = 3);
    /// The next request is carried out, but its answer is lost, so that the game repeats it.
    void LoseNextReply(const std::string& path);
    void RefuseNext(const std::string& path, int errorCode);
    void AnswerNext(const std::string& path, platform::HttpResponse response);

    /// How many requests have been sent to a path, and the parameters of the last call among them.
    int CountOf(const std::string& path) const;
    Json LastParametersOf(const std::string& path) const;

protected:
    platform::HttpResponse Answer(const platform::HttpRequest& request) override;

private:
    struct Mishap {
        std::string path;
        platform::HttpResponse response;
        bool reachesServer = false;
    };

    struct Traffic {
        int count = 0;
        std::optional<platform::HttpForm> lastForm;
    };

    GameServer _server;
    bool _isDown = false;
    List<Mishap> _mishaps;
    Map<std::string, Traffic> _trafficByPath;
};

} // namespace backend
