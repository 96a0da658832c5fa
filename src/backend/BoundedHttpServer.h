#pragma once

#include <httplib.h>

namespace backend {

/// An HTTP server on which no request can take much memory or much time: each connection carries one request, which is
/// cut off at a size and a deadline. Only GET and POST are served, and no compressed body.
class BoundedHttpServer : public httplib::Server {
public:
    static constexpr std::chrono::seconds LongestRequest{5};

    explicit BoundedHttpServer(size_t largestBodyBytes);

    /// Once the server is bound. By itself the library lets five connections wait, and of a sudden crowd the others are
    /// turned away for a second or longer.
    void LetManyWait();

private:
    bool process_and_close_socket(socket_t socket) override;

    size_t _largestBodyBytes;
};

} // namespace backend
