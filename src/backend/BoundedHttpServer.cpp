#include "backend/BoundedHttpServer.h"

#include <poll.h>

namespace backend {
namespace {

using Clock = std::chrono::steady_clock;

constexpr size_t LargestHeadBytes = 16 << 10;

/// A connection occupies a thread until its deadline, so a handful of slow ones must leave plenty.
constexpr size_t Threads = 64;

constexpr int MethodNotAllowed = 405;
constexpr int UnsupportedMediaType = 415;

/// A connection that fails once it has brought too many bytes, or its time is up. The library's versions ask a stream
/// different things, so it answers all of them, and overrides whichever there are.
class BoundedStream : public httplib::Stream {
public:
    explicit BoundedStream(socket_t socket) : _socket(socket) {}

    void Allow(size_t bytes) { _bytesLeft = bytes; }

    bool is_readable() const { return false; } // Nothing has been read ahead.
    bool is_writable() const { return wait_writable(); }
    bool wait_readable() const { return Await(POLLIN); }
    bool wait_writable() const { return Await(POLLOUT); }
    time_t duration() const { return 0; } // Only the library's own clients ask.

    ssize_t read(char* bytes, size_t count) {
        if (_bytesLeft == 0 || !wait_readable()) {
            return -1;
        }
        const ssize_t received = recv(_socket, bytes, std::min(count, _bytesLeft), MSG_DONTWAIT);
        _bytesLeft -= static_cast<size_t>(std::max<ssize_t>(received, 0));
        return received;
    }

    ssize_t write(const char* bytes, size_t count) {
        return wait_writable() ? send(_socket, bytes, count, MSG_DONTWAIT | MSG_NOSIGNAL) : -1;
    }

    // The game's server does not ask who is calling.
    void get_remote_ip_and_port(std::string& ip, int& port) const {}
    void get_local_ip_and_port(std::string& ip, int& port) const {}
    socket_t socket() const { return _socket; }

private:
    bool Await(short event) const {
        const auto left = std::chrono::ceil<std::chrono::milliseconds>(_deadline - Clock::now()).count();
        pollfd waited{_socket, event};
        return left > 0 && poll(&waited, 1, static_cast<int>(left)) > 0;
    }

    socket_t _socket;
    size_t _bytesLeft = LargestHeadBytes;
    Clock::time_point _deadline = Clock::now() + BoundedHttpServer::LongestRequest;
};

/// Runs before the body is read, which the library would inflate without a limit.
httplib::Server::HandlerResponse RefuseUnwanted(const httplib::Request& request, httplib::Response& response) {
    if (request.method != "GET" && request.method != "POST") {
        response.status = MethodNotAllowed;
    } else if (request.has_header("Content-Encoding")) {
        response.status = UnsupportedMediaType;
    } else {
        return httplib::Server::HandlerResponse::Unhandled;
    }
    return httplib::Server::HandlerResponse::Handled;
}

} // namespace

BoundedHttpServer::BoundedHttpServer(size_t largestBodyBytes) : _largestBodyBytes(largestBodyBytes) {
    new_task_queue = [] { return new httplib::ThreadPool(Threads); };
    set_payload_max_length(largestBodyBytes);
    set_pre_routing_handler(RefuseUnwanted);
}

void BoundedHttpServer::LetManyWait() {
    ::listen(svr_sock_, SOMAXCONN);
}

bool BoundedHttpServer::process_and_close_socket(socket_t socket) {
    pollfd sent{socket, POLLIN};
    if (svr_sock_ == INVALID_SOCKET && poll(&sent, 1, 0) <= 0) { // A server that stops waits for nobody.
        close(socket);
        return false;
    }
    BoundedStream stream(socket);
    bool isClosed = false;
    const auto onHeadRead = [&](httplib::Request& request) {
        request.ranges.clear(); // Each range would be another copy of the answer.
        stream.Allow(_largestBodyBytes + LargestHeadBytes);
    };
    const bool isServed = [&](auto& server) {
        if constexpr (requires { server.process_request(stream, true, isClosed, onHeadRead); }) {
            return server.process_request(stream, /*close_connection=*/true, isClosed, onHeadRead);
        } else { // Later versions of the library also take the two addresses.
            return server.process_request(stream, "", 0, "", 0, /*close_connection=*/true, isClosed, onHeadRead);
        }
    }(*this);
    shutdown(socket, SHUT_RDWR);
    close(socket);
    return isServed;
}

} // namespace backend
