/*
 * Sends requests through the run's transport and waits for the answer, either frame by frame in a
 * routine or by blocking the thread. Both ways start an exchange and poll it until it yields a
 * response. A request that cannot start becomes an exchange that reports the failure, so callers
 * handle it like a lost connection.
 */
#include "platform/device/Http.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"

#include <chrono>
#include <thread>

namespace platform {
namespace {

using namespace engine;

constexpr std::chrono::milliseconds BlockingLimit{10'000};
constexpr std::chrono::milliseconds BlockingPause{5};

struct Connection {
    std::shared_ptr<HttpTransport> transport;
    /// Every open request holds a copy.
    std::shared_ptr<bool> token = std::make_shared<bool>();
};

class FailedExchange : public HttpExchange {
public:
    explicit FailedExchange(std::string reason) : _reason(std::move(reason)) {}

    std::optional<HttpResponse> Poll() override { return HttpResponse{.connectionError = _reason}; }

private:
    std::string _reason;
};

/// Throws nothing: a request that the system lets nobody send, as for want of a thread, is a lost connection.
std::unique_ptr<HttpExchange> Start(const HttpRequest& request) {
    try {
        Connection& connection = PerRun<Connection>();
        // The network is set up at the first request, unless a transport has been set before.
        if (!connection.transport) {
            connection.transport = HttpTransport::Network();
        }
        return connection.transport->Start(request);
    } catch (const std::exception& error) {
        Log::Warning(fmt::format("A request could not be sent: {}", error.what()));
        return std::make_unique<FailedExchange>(error.what());
    }
}

RoutineOf<HttpResponse> Send(HttpRequest request) {
    // The copy lives in the routine's frame, so it goes away when the routine ends or is
    // destroyed. That is how a request stops counting as open.
    const std::shared_ptr<bool> token = PerRun<Connection>().token;
    const std::unique_ptr<HttpExchange> exchange = Start(request);
    std::optional<HttpResponse> response;
    while (!response) {
        // Waits before the first poll, so even an answer that is ready at once arrives a frame
        // later.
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

HttpResponse Http::GetNow(std::string url) {
    const std::unique_ptr<HttpExchange> exchange = Start({std::move(url)});
    // 10,000 ms in pauses of 5 ms make at most 2000 polls. On giving up, the exchange is destroyed
    // with this call.
    for (std::chrono::milliseconds waited{}; waited < BlockingLimit; waited += BlockingPause) {
        if (std::optional<HttpResponse> response = exchange->Poll()) {
            return std::move(*response);
        }
        std::this_thread::sleep_for(BlockingPause);
    }
    return {.connectionError = "The request took too long"};
}

void Http::SetTransport(std::shared_ptr<HttpTransport> transport) {
    // Affects requests started from now on. A null transport brings back the network at the next
    // request.
    PerRun<Connection>().transport = std::move(transport);
}

bool Http::IsBusy() {
    // The connection itself holds one reference, so anything above 1 is a waiting routine.
    // Blocking requests take no copy.
    return PerRun<Connection>().token.use_count() > 1;
}

} // namespace platform
