#include "platform/device/Http.h"

#include "engine/core/Engine.h"

namespace platform {
namespace {

using namespace engine;

struct Connection {
    std::shared_ptr<HttpTransport> transport;
    /// Every open request holds a copy.
    std::shared_ptr<bool> token = std::make_shared<bool>();
};

RoutineOf<HttpResponse> Send(HttpRequest request) {
    Connection& connection = PerRun<Connection>();
    if (!connection.transport) {
        connection.transport = HttpTransport::Network();
    }
    const std::shared_ptr<bool> token = connection.token;
    const std::unique_ptr<HttpExchange> exchange = connection.transport->Start(request);
    std::optional<HttpResponse> response;
    while (!response) {
        co_await NextFrame();
        response = exchange->Poll();
    }
    co_return std::move(*response);
}

} // namespace

RoutineOf<HttpResponse> Http::Get(std::string url) {
    return Send({std::move(url)});
}

RoutineOf<HttpResponse> Http::Post(std::string url, HttpForm form) {
    return Send({std::move(url), std::move(form)});
}

void Http::SetTransport(std::shared_ptr<HttpTransport> transport) {
    PerRun<Connection>().transport = std::move(transport);
}

bool Http::IsBusy() {
    return PerRun<Connection>().token.use_count() > 1;
}

} // namespace platform
