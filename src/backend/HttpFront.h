#pragma once

#include <chrono>
#include <memory>
#include <string>

namespace backend {

class GameServer;

/// Puts a game server on a port. Threads of its own read and write the connections; the requests themselves are
/// answered by whoever calls `Serve`, so the server and the engine only ever see one thread.
class HttpFront {
public:
    /// Port 0 takes any free one. Throws when the address cannot be had.
    HttpFront(GameServer& server, const std::string& host, int port);
    ~HttpFront();

    int Port() const { return _port; }

    /// Answers the requests that have arrived, after waiting at most this long for the first. Throws once no more can
    /// come.
    void Serve(std::chrono::milliseconds longestWait);

private:
    struct Listener;

    GameServer& _server;
    std::unique_ptr<Listener> _listener;
    int _port;
};

} // namespace backend
