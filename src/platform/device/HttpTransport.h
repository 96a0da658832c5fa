#pragma once

#include <memory>
#include <optional>
#include <string>
#include <utility>
#include <vector>

namespace platform {

/// The fields of a form, in order.
using HttpForm = std::vector<std::pair<std::string, std::string>>;

/// A POST of the form when there is one, else a GET.
struct HttpRequest {
    std::string url;
    std::optional<HttpForm> form;
};

/// What came back for a request.
struct HttpResponse {
    static constexpr int Ok = 200;
    static constexpr int FirstErrorStatus = 400;

    /// 0 when no answer arrived.
    int status = 0;
    std::string body;
    /// Why no answer arrived.
    std::string connectionError;

    bool IsConnectionError() const { return status == 0; }
    /// No answer, or one with an error status.
    bool HasFailed() const { return IsConnectionError() || status >= FirstErrorStatus; }
    /// Empty unless the request has failed.
    std::string Error() const;
};

/// A request on its way. Destroying it abandons the request.
class HttpExchange {
public:
    virtual ~HttpExchange() = default;

    /// Moves the request on without blocking, and gives the response once it is complete.
    virtual std::optional<HttpResponse> Poll() = 0;
};

/// What carries requests: the network, a server inside this process, or a test.
class HttpTransport {
public:
    virtual ~HttpTransport() = default;

    virtual std::unique_ptr<HttpExchange> Start(const HttpRequest& request) = 0;

    /// The real network: HTTP and HTTPS only, with TLS peers verified.
    static std::shared_ptr<HttpTransport> Network();
};

/// A transport that has each response at once.
class ImmediateHttpTransport : public HttpTransport {
public:
    std::unique_ptr<HttpExchange> Start(const HttpRequest& request) override;

protected:
    virtual HttpResponse Answer(const HttpRequest& request) = 0;
};

} // namespace platform
