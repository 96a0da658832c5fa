/*
 * Translates the engine's call events into analytics events and assertions. Each event arrives
 * over the global bus, is sorted by its kind of failure, and is sent under a name built from the
 * call's command. Events that carry a reply end in ReportReply, which masks the session before the
 * text leaves. The names and categories are what analytics groups by, so changing one starts a new
 * series.
 */
#include "game/base/server/WebCallJsonEngineEventsHandler.h"

#include "game/base/frameworks/assertions/IAssertionSystem.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {
namespace {

using Self = WebCallJsonEngineEventsHandler;
using Severity = ErrorEvent::ESeverity;

// Analytics knows "/User/Login" as "_User_Login", "_USER_LOGIN" and "USER_LOGIN".

std::string PlainForm(const CallBase& call) {
    return Replace(call.command, "/", "_");
}

std::string UpperFormKept(const CallBase& call) {
    return ToUpper(PlainForm(call));
}

// Drops one leading underscore, so commands with and without a leading slash share a name:
// "BuildingService/Create" becomes "BUILDINGSERVICE_CREATE" either way.
std::string UpperForm(const CallBase& call) {
    const std::string name = UpperFormKept(call);
    return name.substr(name.starts_with('_') ? 1 : 0);
}

// Puts the outcome below two fixed levels: {"Started"} becomes "Server", "Calls", "Started".
List<std::string> Categories(const List<std::string>& outcome) {
    List<std::string> categories = {"Server", "Calls"};
    categories.AddRange(outcome);
    return categories;
}

/// The answers of the sign-in link are news, not failures.
bool IsWorthReporting(int errorCode) {
    return !ErrorCodes::IsNone(errorCode) && errorCode != ErrorCodes::SocialNetworkLinkNone &&
           errorCode != ErrorCodes::SocialNetworkLinkAlreadyExists &&
           errorCode != ErrorCodes::SocialNetworkLinkDoesNotExist;
}

} // namespace

DESCRIBE(WebCallJsonEngineEventsHandler) {
    INJECT(_messageBus, _analyticsProvider, _assertionSystem, _settings);
}

void WebCallJsonEngineEventsHandler::Initialize() {
    Subscribe();
    // Subscribes anew whenever the bus has been cleared; otherwise the reports would end with the
    // first clearing.
    _messageBus->Cleared().Add({this, &Self::Subscribe});
}

void WebCallJsonEngineEventsHandler::Subscribe() {
    _messageBus->SubscribeToGlobalBus<CallStartedEvent>({this, &Self::OnCallStarted});
    _messageBus->SubscribeToGlobalBus<CallSuccessEvent>({this, &Self::OnCallSuccess});
    _messageBus->SubscribeToGlobalBus<CallServerErrorEvent>({this, &Self::OnCallServerError});
    _messageBus->SubscribeToGlobalBus<CallClientErrorEvent>({this, &Self::OnCallClientError});
    _messageBus->SubscribeToGlobalBus<CallProxyErrorEvent>({this, &Self::OnCallProxyError});
}

void WebCallJsonEngineEventsHandler::OnCallStarted(const CallStartedEvent& event) {
    // The parameters may hold the session, so they are masked before they go into the event.
    const std::string sent = _settings->MaskSession(event.Call->callParameters.ToString());
    _analyticsProvider->SendEvent(DesignEvent(UpperForm(*event.Call), {{"Sent", sent}}, Categories({"Started"})));
}

void WebCallJsonEngineEventsHandler::OnCallSuccess(const CallSuccessEvent& event) {
    ReportReply(UpperForm(*event.Call), event.Reply, {"Success"});
}

void WebCallJsonEngineEventsHandler::OnCallServerError(const CallServerErrorEvent& event) {
    // Lost connections are split off first, since they are reported without an assertion and
    // without a reply. Of the rest, codes that are not worth reporting are dropped silently.
    if (event.ErrorCode == ErrorCodes::ConnectionError) {
        OnConnectionError(*event.Call);
    } else if (IsWorthReporting(event.ErrorCode)) {
        OnRefusal(event);
    }
}

void WebCallJsonEngineEventsHandler::OnConnectionError(const CallBase& call) {
    const std::string message =
        fmt::format("Failed to send call {} to the server due to connection problems.", call.command);
    // Sent twice on purpose of two kinds: as an error with a message, and as a design event that
    // can be counted beside the other outcomes.
    _analyticsProvider->SendEvent(ErrorEvent("CONNECTION_ERROR_" + PlainForm(call), Severity::Debug, message));
    _analyticsProvider->SendEvent(DesignEvent(PlainForm(call), {}, Categories({"Connection Error"})));
}

void WebCallJsonEngineEventsHandler::OnRefusal(const CallServerErrorEvent& event) {
    const CallBase& call = *event.Call;
    // Without a command, neither the message nor the category could tell which call was refused.
    if (call.command.empty()) {
        Log::Warning("Server call has not defined a valid command");
        return;
    }
    const std::string message = fmt::format("Server call {} failed with error {}.", call.command, event.ErrorId);
    _assertionSystem->IsEqual(0, event.ErrorCode, message, EErrorMode::OnFalse);
    // Here the error gives the name and the call becomes the last category, the other way round
    // from a success. A code without a known name is reported as "Unknown".
    ReportReply(ErrorCodesInverse::GetStringFromCode(event.ErrorCode, "Unknown"), event.Reply,
                {"Server Failure", UpperForm(call)});
}

void WebCallJsonEngineEventsHandler::OnCallClientError(const CallClientErrorEvent& event) {
    const CallBase& call = *event.Call;
    // The order matters: a proxy's page is not empty, so without this check first it would land in
    // the last branch and be reported as critical.
    if (IsProxyError(event.Reply)) {
        _analyticsProvider->SendEvent(
            ErrorEvent("CLIENT_PROXY_ERROR_" + call.command, Severity::Debug,
                       "Client failed to connect with server to send a call due to a proxy."));
        ReportReply(UpperForm(call), event.Reply, {"Client Proxy Failure"});
    } else if (event.Reply.empty()) {
        const std::string message =
            fmt::format("Client failed to process reply for call {}. Empty reply received.", call.command);
        _analyticsProvider->SendEvent(ErrorEvent("CLIENT_EMPTY_REPLY_ERROR_" + call.command, Severity::Debug, message));
        // This outcome keeps the leading underscore, as in "_USER_LOGIN", unlike the two other
        // branches.
        ReportReply(UpperFormKept(call), event.Reply, {"Client Empty Reply"});
    } else {
        const std::string message =
            fmt::format("Client failed to process reply for call {}.\nException:{}\nStack Trace:\n{}\nReply:\n{}",
                        call.command, event.Exception.Message, event.Exception.StackTrace, event.Reply);
        _analyticsProvider->SendEvent(
            ErrorEvent("CLIENT_ERROR_" + call.command, Severity::Critical, _settings->MaskSession(message)));
        ReportReply(UpperForm(call), event.Reply, {"Client Critical Failure"});
    }
}

void WebCallJsonEngineEventsHandler::OnCallProxyError(const CallProxyErrorEvent& event) {
    const std::string message = fmt::format("Server call {} failed due to proxy or ISP error.", event.Call->command);
    _assertionSystem->IsEqual(0, event.ErrorCode, message, EErrorMode::OnFalse);
    ReportReply("PROXY_ERROR", event.Reply, {"Proxy Error", UpperForm(*event.Call)});
}

// The common end for reports with a reply. Callers pass the raw text and leave the masking to this
// method.
void WebCallJsonEngineEventsHandler::ReportReply(const std::string& name, const std::string& reply,
                                                 const List<std::string>& outcome) {
    _analyticsProvider->SendEvent(
        DesignEvent(name, {{"Received", _settings->MaskSession(reply)}}, Categories(outcome)));
}

} // namespace game
