#pragma once

#include "backend/LocalServer.h"
#include "platform/device/Http.h"

#include <random>
#include <set>

namespace support {

/// A line to the built-in server on which one request in five comes to grief. A copy that changes the player a second
/// time, however late it arrives, fails the test.
class BadLine : public platform::ImmediateHttpTransport {
public:
    /// From now on, the requests of the current run take it.
    static std::shared_ptr<BadLine> Install(backend::GameServer& server, std::mt19937& chance);

    BadLine(backend::GameServer& server, std::mt19937& chance) : _server(server), _chance(chance) {}

    /// What the server holds for the player.
    engine::Json PlayerState() const;

protected:
    platform::HttpResponse Answer(const platform::HttpRequest& request) override;

private:
    enum class Mishap { NeverArrives, ReplyIsLost, ArrivesTwice, ArrivesLate };

    /// On its way for as long as so many others arrive.
    struct LateRequest {
        platform::HttpRequest request;
        int othersBefore;
    };

    platform::HttpResponse Deliver(const platform::HttpRequest& request);
    void DeliverLateOnes();

    backend::GameServer& _server;
    std::mt19937& _chance;
    Mishap _mishap = Mishap::NeverArrives;
    int _failuresLeft = 0;
    bool _hasDelayedLogin = false; ///< The first one always arrives late, since few are made.
    std::set<size_t> _arrived;     ///< By their hashes.
    int _logins = 0;
    engine::List<LateRequest> _late;
};

} // namespace support
