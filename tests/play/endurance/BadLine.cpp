#include "play/endurance/BadLine.h"

#include "platform/device/Preferences.h"

#include <gtest/gtest.h>

namespace support {

using engine::Json;
using platform::HttpRequest;
using platform::HttpResponse;

constexpr int TriesOfACall = 3;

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
    if (_failuresLeft == 0 && _chance() % 5 == 0) {
        _mishap = static_cast<Mishap>(_chance() % 3);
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
    }
    return {.connectionError = "The line is bad"};
}

HttpResponse BadLine::Deliver(const HttpRequest& request) {
    const std::string path = request.url.substr(request.url.find('/', std::strlen("https://")));
    const bool isRepeat = request.form && std::exchange(_lastForm, request.form) == request.form;
    const Json before = isRepeat ? PlayerState() : Json();
    const HttpResponse response = _server.Handle({path, request.form});
    if (isRepeat) {
        EXPECT_EQ(PlayerState().ToString(), before.ToString()) << "a repeat of " << path;
    }
    return response;
}

} // namespace support
