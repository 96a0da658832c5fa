/*
 * Carries HTTP requests over libcurl without threads of its own code: transfers advance when
 * somebody polls. One multi handle is shared by a transport and its exchanges, and a poll of any
 * exchange drives them all and hands each finished result to its owner. Received bytes gather in
 * the exchange until the transfer ends and then move into the response. A second kind of transport
 * computes its answer at once and wraps it in an exchange that is already finished.
 */
#include "platform/device/HttpTransport.h"

#include "platform/device/Crypto.h"

#include <curl/curl.h>

#include <cctype>
#include <regex>
#include <stdexcept>

namespace platform {
namespace {

constexpr long ConnectTimeoutSeconds = 10;
/// A transfer that moves nothing for this long has failed. A slow one may take as long as it needs.
constexpr long StallTimeoutSeconds = 30;
constexpr long MostRedirects = 5;
// 64 << 20 is 67,108,864 bytes, or 64 MiB.
constexpr size_t LargestResponseBytes = 64 << 20;
constexpr const char* Protocols = "http,https";

/// All transfers of a transport, which share its open connections.
using Transfers = std::shared_ptr<CURLM>;

/// Before version 8.10 the library's own escaping can refuse a text of 8 MB.
std::string Escape(const std::string& text) {
    std::string escaped;
    for (const char character : text) {
        const bool isPlain =
            std::isalnum(static_cast<unsigned char>(character)) || character == '_' || character == '.';
        // Works on bytes, not characters: a space becomes "%20", and a letter of two UTF-8 bytes
        // becomes two such groups.
        escaped += isPlain ? std::string(1, character) : "%" + crypto::ToHex({&character, 1});
    }
    return escaped;
}

/// A proxy would look for such a server on its own computer.
bool IsOnThisComputer(const std::string& url) {
    // The host must be followed by a colon, a slash or the end, so a longer name that merely
    // begins with "localhost" does not match.
    static const std::regex Address(R"(^(https?://)?(localhost|127\.[\d.]+|\[::1\])([:/]|$))", std::regex::icase);
    return std::regex_search(url, Address);
}

std::string Encode(const HttpForm& form) {
    std::string encoded;
    for (const auto& [name, value] : form) {
        // The fields a = 1 and b = "x y" become "a=1&b=x%20y". Names and values are escaped, so an
        // "&" or "=" inside them cannot split a field.
        encoded += (encoded.empty() ? "" : "&") + Escape(name) + "=" + Escape(value);
    }
    return encoded;
}

class NetworkExchange : public HttpExchange {
public:
    NetworkExchange(Transfers transfers, const HttpRequest& request)
        : _transfers(std::move(transfers)), _transfer(curl_easy_init()) {
        if (!_transfer) {
            throw std::runtime_error("The network is not available");
        }
        curl_easy_setopt(_transfer, CURLOPT_URL, request.url.c_str());
        curl_easy_setopt(_transfer, CURLOPT_PROTOCOLS_STR, Protocols);
        if (IsOnThisComputer(request.url)) {
            // An empty text switches off the proxy, including one named by environment variables.
            curl_easy_setopt(_transfer, CURLOPT_PROXY, "");
        }
        curl_easy_setopt(_transfer, CURLOPT_CONNECTTIMEOUT, ConnectTimeoutSeconds);
        // Together with the next option: less than 1 byte a second for 30 seconds ends the
        // transfer with an error.
        curl_easy_setopt(_transfer, CURLOPT_LOW_SPEED_LIMIT, 1L);
        curl_easy_setopt(_transfer, CURLOPT_LOW_SPEED_TIME, StallTimeoutSeconds);
        // Keeps libcurl from using signals for its timeouts, which would not suit a program with
        // several threads.
        curl_easy_setopt(_transfer, CURLOPT_NOSIGNAL, 1L);
        // Else whoever gives up a request waits until the name service has answered.
        curl_easy_setopt(_transfer, CURLOPT_QUICK_EXIT, 1L);
        // libcurl keeps this address for the callback and for finding the owner in Poll, so the
        // exchange must stay where it was made.
        curl_easy_setopt(_transfer, CURLOPT_PRIVATE, this);
        curl_easy_setopt(_transfer, CURLOPT_WRITEDATA, this);
        curl_easy_setopt(_transfer, CURLOPT_WRITEFUNCTION, &Receive);
        if (request.form) {
            _sentForm = Encode(*request.form);
            // libcurl does not copy this text, so it has to be a member that outlives the
            // transfer.
            curl_easy_setopt(_transfer, CURLOPT_POSTFIELDS, _sentForm.c_str());
        } else {
            // Only requests without a form follow redirects. For a form, the redirect's own status
            // is the response.
            curl_easy_setopt(_transfer, CURLOPT_FOLLOWLOCATION, 1L);
            curl_easy_setopt(_transfer, CURLOPT_MAXREDIRS, MostRedirects);
        }
        curl_multi_add_handle(_transfers.get(), _transfer);
    }

    ~NetworkExchange() override {
        // The handle must leave the shared group before it is freed. The group still exists here,
        // because this object's reference to it is released after the destructor's body.
        curl_multi_remove_handle(_transfers.get(), _transfer);
        curl_easy_cleanup(_transfer);
    }

    std::optional<HttpResponse> Poll() override {
        int count = 0;
        curl_multi_perform(_transfers.get(), &count);
        // A message is delivered once and may concern another exchange, so it goes to the owner
        // stored in the handle. That owner finds its response at its own next poll.
        while (const CURLMsg* message = curl_multi_info_read(_transfers.get(), &count)) {
            NetworkExchange* finished = nullptr;
            curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &finished);
            finished->Finish(message->data.result);
        }
        return _response;
    }

private:
    static size_t Receive(const char* bytes, size_t, size_t count, void* exchange) {
        std::string& body = static_cast<NetworkExchange*>(exchange)->_body;
        if (body.size() + count > LargestResponseBytes) {
            // Taking fewer bytes than offered makes libcurl abort, so a body over the limit ends
            // as a connection error.
            return 0;
        }
        body.append(bytes, count);
        return count;
    }

    void Finish(CURLcode result) {
        // A status such as 404 is still CURLE_OK here and keeps its body. Only a failed transfer
        // counts as a connection error, and its partial body is not passed on.
        if (result != CURLE_OK) {
            _response = {.connectionError = curl_easy_strerror(result)};
            return;
        }
        long status = 0;
        curl_easy_getinfo(_transfer, CURLINFO_RESPONSE_CODE, &status);
        _response = {.status = static_cast<int>(status), .body = std::move(_body)};
    }

    Transfers _transfers;
    CURL* _transfer;
    std::string _sentForm;
    std::string _body;
    std::optional<HttpResponse> _response;
};

class NetworkTransport : public HttpTransport {
public:
    std::unique_ptr<HttpExchange> Start(const HttpRequest& request) override {
        return std::make_unique<NetworkExchange>(_transfers, request);
    }

private:
    // The cleanup runs when the last holder lets go, so exchanges may outlive their transport.
    Transfers _transfers{curl_multi_init(), curl_multi_cleanup};
};

class FinishedExchange : public HttpExchange {
public:
    explicit FinishedExchange(HttpResponse response) : _response(std::move(response)) {}

    std::optional<HttpResponse> Poll() override { return _response; }

private:
    HttpResponse _response;
};

} // namespace

std::string HttpResponse::Error() const {
    if (IsConnectionError()) {
        return connectionError;
    }
    return HasFailed() ? "HTTP status " + std::to_string(status) : "";
}

std::shared_ptr<HttpTransport> HttpTransport::Network() {
    // A static local is initialised once, even with several threads, and here before the first
    // transport creates its multi handle.
    [[maybe_unused]] static const CURLcode started = curl_global_init(CURL_GLOBAL_DEFAULT);
    return std::make_shared<NetworkTransport>();
}

std::unique_ptr<HttpExchange> ImmediateHttpTransport::Start(const HttpRequest& request) {
    // The answer is computed during the start, so an exception from it reaches whoever starts the
    // request.
    return std::make_unique<FinishedExchange>(Answer(request));
}

} // namespace platform
