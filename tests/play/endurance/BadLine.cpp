/*
 * Stands between the game and the built-in server and spoils some of the requests, by chance.
 * Answer picks the mishap, and Deliver is the one way to the server, for first arrivals, copies
 * and late requests alike. There each copy is compared with the player's state before it.
 */
#include "play/endurance/BadLine.h"

#include "engine/core/Text.h"
#include "platform/device/Preferences.h"

#include <gtest/gtest.h>

namespace support {

using engine::Json;
using platform::HttpRequest;
using platform::HttpResponse;

constexpr int TriesOfACall = 3;
constexpr int MostOthersBefore = 40;

// The line keeps references to both arguments, so they must outlive it.
std::shared_ptr<BadLine> BadLine::Install(backend::GameServer& server, std::mt19937& chance) {
    const auto line = std::make_shared<BadLine>(server, chance);
    platform::Http::SetTransport(line);
    return line;
}

Json BadLine::PlayerState() const {
    const auto player = _server.Store().FindById(platform::Preferences::GetString("lpid"));
    return player ? player->State() : Json();
}

HttpResponse BadLine::Answer(const HttpRequest& request) {
    DeliverLateOnes();
    if (request.url.ends_with("User/Login") && !std::exchange(_hasDelayedLogin, true)) {
        _mishap = Mishap::ArrivesLate;
        _failuresLeft = 1;
    } else if (_failuresLeft == 0 && _chance() % 5 == 0) {
        _mishap = static_cast<Mishap>(_chance() % 4);
        // A failure lasts for one request or for three in a row. A request that arrives twice
        // still gets its reply, so it never starts a series.
        _failuresLeft = _mishap != Mishap::ArrivesTwice && _chance() % 2 == 0 ? TriesOfACall : 1;
    }
    if (_failuresLeft == 0) {
        return Deliver(request);
    }
    --_failuresLeft;
    if (_mishap == Mishap::ArrivesTwice) {
        Deliver(request);
        return Deliver(request);
    }
    if (_mishap == Mishap::ReplyIsLost) {
        Deliver(request);
    } else if (_mishap == Mishap::ArrivesLate) {
        _late.Add({request, static_cast<int>(_chance() % MostOthersBefore)});
    }
    return {.connectionError = "The line is bad"};
}

void BadLine::DeliverLateOnes() {
    // With othersBefore at 2, two more requests are answered first and this one arrives just ahead
    // of the third. It then stands at -1 and is removed below.
    for (LateRequest& late : _late) {
        if (late.othersBefore-- == 0) {
            Deliver(late.request);
        }
    }
    _late.RemoveAll([](const LateRequest& late) { return late.othersBefore < 0; });
}

HttpResponse BadLine::Deliver(const HttpRequest& request) {
    const std::string path = request.url.substr(request.url.find('/', std::strlen("https://")));
    std::string call = path + (request.form ? request.form->front().second : "");
    // A running game's sign of life starts no session and belongs to none. After the next login it is a new one, and
    // notes what is due by then.
    if (path.ends_with("User/Login") && !engine::Contains(call, R"("lang")")) {
        call += std::to_string(_logins);
    }
    // Requests without a form are never taken for copies.
    const bool isRepeat = request.form && !_arrived.insert(std::hash<std::string>()(call)).second;
    const Json before = isRepeat ? PlayerState() : Json();
    const HttpResponse response = _server.Handle({path, request.form});
    _logins += engine::Contains(response.body, R"("session":)") ? 1 : 0;
    if (isRepeat) {
        EXPECT_EQ(PlayerState().ToString(), before.ToString()) << "a copy of " << path;
    }
    return response;
}

} // namespace support
