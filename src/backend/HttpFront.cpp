/*
 * Carries HTTP requests from the connections' threads to the one thread that calls `Serve`, and
 * the answers back. A connection's thread turns its request into a job, queues it in `Await` and
 * sleeps on the job's future. `Serve` takes the whole queue, has the game server answer it in
 * order, waits for one sync of the database and then fulfils the promises. The queue and the
 * closing flag are shared under one mutex.
 */
#include "backend/HttpFront.h"

#include "backend/BoundedHttpServer.h"
#include "backend/GameServer.h"
#include "engine/core/Log.h"

#include <condition_variable>
#include <future>
#include <thread>

namespace backend {
namespace {

using platform::HttpForm;
using platform::HttpRequest;
using platform::HttpResponse;

/// A call has two.
constexpr int MostFields = 99;

const HttpResponse BadRequest{400, "The body is not a form, or is too large"};
const HttpResponse Closing{503, "The server is closing"};
const HttpResponse DiskFault{500, "The server cannot write to its disk"};

// Gives nothing for a multipart body, one that cannot be read to its end, one over the size limit
// or one with too many fields; the caller answers all of these with `BadRequest`.
std::optional<HttpForm> ReadForm(const httplib::Request& request, const httplib::ContentReader& read) {
    std::string body;
    const auto append = [&](const char* bytes, size_t count) {
        body.append(bytes, count);
        // False makes the library stop reading, so an oversized body is cut off while it arrives
        // instead of being collected whole.
        return body.size() <= GameServer::LargestRequestBytes;
    };
    if (request.is_multipart_form_data() || !read(append)) {
        return std::nullopt;
    }
    // Counted before parsing, so that no map is built for a body of countless tiny fields. 98
    // separators make 99 fields and pass; 99 separators are refused.
    if (std::count(body.begin(), body.end(), '&') >= MostFields) {
        return std::nullopt;
    }
    httplib::Params fields;
    httplib::detail::parse_query_text(body, fields);
    return HttpForm(fields.begin(), fields.end());
}

void Write(const HttpResponse& answer, httplib::Response& response) {
    response.status = answer.status;
    response.set_content(answer.body, "text/plain; charset=utf-8");
}

/// Lets a restarted server have its port back at once, without letting two servers share it.
void AllowRebinding(socket_t socket) {
    const int yes = 1;
    setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
}

} // namespace

/// The side of the connections' threads, and the queue through which they reach the serving one.
struct HttpFront::Listener {
    struct Job {
        HttpRequest request;
        std::promise<HttpResponse> response;
    };

    Listener() {
        http.set_socket_options(AllowRebinding);
        http.set_tcp_nodelay(true);
        http.Get(".*", [this](const httplib::Request& request, httplib::Response& response) {
            Write(Await({request.target}), response);
        });
        http.Post(".*", [this](const httplib::Request& request, httplib::Response& response,
                               const httplib::ContentReader& read) {
            const std::optional<HttpForm> form = ReadForm(request, read);
            Write(form ? Await({request.target, form}) : BadRequest, response);
        });
    }

    // Blocks the connection's thread until `Serve` or `Close` fulfils the promise.
    HttpResponse Await(HttpRequest request) {
        std::unique_lock lock(mutex);
        if (isClosing) {
            return Closing;
        }
        // The future has to be taken under the lock: once it is released, `TakeJobs` may carry the
        // job off and leave the reference dangling.
        std::future<HttpResponse> response = jobs.emplace_back(Job{std::move(request)}).response.get_future();
        lock.unlock();
        hasJobs.notify_one();
        return response.get();
    }

    std::vector<Job> TakeJobs(std::chrono::milliseconds longestWait) {
        std::unique_lock lock(mutex);
        // The predicate covers jobs queued before the wait began as well as spurious wake-ups.
        // When time runs out, the list returned is empty.
        hasJobs.wait_for(lock, longestWait, [this] { return !jobs.empty(); });
        return std::exchange(jobs, {});
    }

    /// After an error of the system: nothing else ends it before `Close`.
    bool HasStopped() const { return listening.wait_for(std::chrono::seconds(0)) == std::future_status::ready; }

    // Flag and answers share one lock, so no job can slip in between and leave its thread waiting
    // forever.
    void Close() {
        const std::lock_guard lock(mutex);
        isClosing = true;
        for (Job& job : jobs) {
            job.response.set_value(Closing);
        }
    }

    BoundedHttpServer http{GameServer::LargestRequestBytes};
    std::future<void> listening;
    std::mutex mutex;
    std::condition_variable hasJobs;
    std::vector<Job> jobs;
    bool isClosing = false;
};

HttpFront::HttpFront(GameServer& server, const std::string& host, int port)
    : _server(server), _listener(std::make_unique<Listener>()), _port(port) {
    BoundedHttpServer& http = _listener->http;
    // For port 0 the system's choice is stored in `_port`, which is what `Port` then reports.
    const bool isBound = port == 0 ? (_port = http.bind_to_any_port(host)) > 0 : http.bind_to_port(host, port);
    if (!isBound) {
        throw Error("Cannot listen on {}, port {}", host, port);
    }
    http.LetManyWait();
    // The port is bound before this thread starts, so a failure reaches the constructor's caller.
    // The future becomes ready when listening ends, which is what `HasStopped` looks for.
    _listener->listening = std::async(std::launch::async, [&http] { http.listen_after_bind(); });
}

// Waiting connections are released first, since their threads would otherwise sleep on answers
// that nobody will give. The listening thread uses `http`, so it must have ended before the
// listener is destroyed.
HttpFront::~HttpFront() {
    _listener->Close();
    // Stopping has no effect until the listening thread has started.
    while (!_listener->http.is_running() &&
           _listener->listening.wait_for(std::chrono::milliseconds(1)) != std::future_status::ready) {
    }
    _listener->http.stop();
    _listener->listening.wait();
}

void HttpFront::Serve(std::chrono::milliseconds longestWait) {
    if (_listener->HasStopped()) {
        throw Error("No more connections can be taken on port {}", _port);
    }
    std::vector<Listener::Job> jobs = _listener->TakeJobs(longestWait);
    if (jobs.empty()) {
        return;
    }
    std::vector<HttpResponse> responses;
    for (const Listener::Job& job : jobs) {
        responses.push_back(_server.Handle(job.request));
    }
    // No game is told what a power cut could still undo. All of them wait for the disk together.
    const bool isKept = Guarded("server", [this] { _server.Store().GetDatabase().Sync().get(); });
    // Responses pair with jobs by index. If the sync fails, the whole batch gets `DiskFault`,
    // whatever the single answers were.
    for (size_t index = 0; index < jobs.size(); ++index) {
        jobs[index].response.set_value(isKept ? std::move(responses[index]) : DiskFault);
    }
}

} // namespace backend
