#pragma once

// The stages of a call, as the web-call engine announces them on the message bus.

#include "game/base/server/CallBase.h"

namespace game {

/// A try of a call is about to be sent.
struct CallStartedEvent {
    Ref<CallBase> Call;
};

/// A reply was read, and is no server error.
struct CallSuccessEvent {
    Ref<CallBase> Call;
    std::string Reply;
};

/// The server has refused a call, could not be reached, or has answered with something unreadable.
struct CallServerErrorEvent {
    CallServerErrorEvent(Ref<CallBase> call, int errorCode, std::string reply)
        : Call(std::move(call)),
          ErrorId(ErrorCodesInverse::GetStringFromCode(errorCode, "UNKNOWN_ERROR")),
          ErrorCode(errorCode),
          Reply(std::move(reply)) {}

    Ref<CallBase> Call;
    std::string ErrorId;
    int ErrorCode;
    std::string Reply;
};

/// The game has failed to process a reply.
struct CallClientErrorEvent {
    struct Failure {
        std::string Message;
        std::string StackTrace;
    };

    Ref<CallBase> Call;
    Failure Exception;
    std::string Reply;
};

/// A web page came back in place of a reply.
struct CallProxyErrorEvent {
    Ref<CallBase> Call;
    std::string ErrorId = "PROXY_ERROR";
    int ErrorCode = ErrorCodes::ConnectionError;
    std::string Reply = "Your ISP or proxy is blocking the connection to the game servers.";
};

/// True for a reply that is a web page, as a proxy sends it when it blocks a request.
inline bool IsProxyError(const std::string& reply) {
    return Contains(reply, "<html") || Contains(reply, "<HTML");
}

/// Listens to the stages of every call.
class IWebCallEngineEventsHandler : public virtual Object {
public:
    virtual void OnCallStarted(const CallStartedEvent& event) = 0;
    virtual void OnCallSuccess(const CallSuccessEvent& event) = 0;
    virtual void OnCallClientError(const CallClientErrorEvent& event) = 0;
    virtual void OnCallServerError(const CallServerErrorEvent& event) = 0;
};

} // namespace game
