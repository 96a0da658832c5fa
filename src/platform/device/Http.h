#pragma once

#include "engine/core/Routine.h"
#include "platform/device/HttpTransport.h"

namespace platform {

/// Web requests, awaited by routines on the main thread: `HttpResponse response = co_await Http::Get(url);`.
/// A response takes at least a frame. Stopping the routine abandons its request.
class Http {
public:
    static engine::RoutineOf<HttpResponse> Get(std::string url);
    static engine::RoutineOf<HttpResponse> Post(std::string url, HttpForm form);

    /// Blocks the frame until the response is there, or for ten seconds at most.
    static HttpResponse GetNow(std::string url);

    /// Sends this run's requests through something other than the network.
    static void SetTransport(std::shared_ptr<HttpTransport> transport);

    /// True while a request waits for its response.
    static bool IsBusy();
};

} // namespace platform
