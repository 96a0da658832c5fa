/*
 * Sends calls to the game server and sorts out what comes back. A new call gets its tries and then
 * either goes out at once or waits in the scheduler, from which a single loop sends one call after
 * another. A lost or garbled answer puts the call back on the same path until its tries are used
 * up. In the end the call processes its result, and an event on the bus tells the outcome.
 * InitEngine has to run before queued calls can move.
 */
#include "game/base/server/WebCallJsonEngine.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/server/CallEvents.h"
#include "game/base/server/CallSecuritySigner.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/ServerCallDebugModel.h"
#include "game/base/server/WebCallDefaultScheduler.h"
#include "platform/device/Crypto.h"
#include "platform/device/Http.h"

namespace game {
namespace {

constexpr int TriesPerCall = 3;
constexpr double PauseBetweenCallsSeconds = 0.1;

bool IsServerReplyError(const CallBase& call) {
    return call.result != RESULT_OK && !ErrorCodes::IsNone(call.errorCode);
}

// Looks only at the first character that is no space, which tells a JSON object from, say, an HTML
// page. The rest may still be broken.
bool IsValidReply(const std::string& text) {
    return Trim(text).starts_with('{');
}

// The result is set first, because ProcessResult is what lets the call act on it.
void Fail(CallBase& call) {
    call.result = RESULT_FATAL_ERROR;
    Guarded(call.command, [&] { call.ProcessResult(); });
}

/// What cannot be deciphered is kept as it came.
std::string Readable(const std::string& reply, CoreServerSettings& settings) {
    try {
        return settings.encryptedCalls() ? settings.Decrypt(reply) : reply;
    } catch (const platform::crypto::CipherError&) {
        return reply;
    }
}

void RecordForDevelopers(const CallBase& call, const std::string& url, const platform::HttpResponse& response,
                         CoreServerSettings& settings) {
    ServerCallDebugEntry entry;
    entry.url = url;
    entry.route = call.command;
    entry.time = static_cast<float>(Time::RealSinceStart());
    entry.call = settings.MaskSession(call.callParameters.ToString());
    entry.response_code = response.status;
    if (!response.IsConnectionError()) {
        // Deciphering comes before masking, since the session could not be found in an enciphered
        // text. On a connection error there is no reply to record.
        entry.SetResponse(settings.MaskSession(Readable(response.body, settings)));
    }
    ServerCallDebugModel::instance().Add(std::move(entry));
}

} // namespace

DESCRIBE(WebCallJsonEngine) {
    INJECT(_scheduler, signer, settings, json, _messageBus);
}

void WebCallJsonEngine::AddNewCall(Ref<CallBase> newCall) {
    // Set only here. A retry goes through DoProcessCall instead, which would otherwise hand out
    // three fresh tries each time and never give up.
    newCall->leftTries = TriesPerCall;
    DoProcessCall(newCall);
}

void WebCallJsonEngine::InitEngine() {
    _sendLoop.Stop();
    // A loop that was stopped in the middle of a send never gets to reset this, and IsLazy would
    // stay false.
    _processingCall = false;
    _sendLoop = StartLastingRoutine(RunSendLoop());
}

void WebCallJsonEngine::Stop() {
    _scheduler->Clear();
    // Ends the send loop as well, which is why InitEngine has to follow.
    StopAllRoutines();
    InitEngine();
}

bool WebCallJsonEngine::IsLazy() const {
    return !_processingCall && _scheduler->IsEmpty();
}

void WebCallJsonEngine::DoProcessCall(Ref<CallBase> call) {
    // Such a call overtakes the queue and may run beside a queued one. It sets no flag and enters
    // no list, so IsLazy does not notice it.
    if (call->priority == ePriority::PRIORITY_NOW) {
        StartLastingRoutine(Send(call));
    } else {
        _scheduler->AddRequest(call);
    }
}

Routine WebCallJsonEngine::RunSendLoop() {
    while (true) {
        co_await NextFrame();
        if (const Ref<CallBase> call = _scheduler->GetNextCallToProcess()) {
            _processingCall = true;
            co_await Send(call);
            _processingCall = false;
        }
        // The pause also applies when nothing was waiting, so an idle loop looks into the queue
        // about ten times a second.
        co_await Seconds(PauseBetweenCallsSeconds);
    }
}

/// Throws nothing, so that no call can end the send loop.
Routine WebCallJsonEngine::Send(Ref<CallBase> call) {
    platform::HttpForm form;
    // A form that cannot be built would fail again, so the call ends here without a retry and
    // without a started event.
    if (!Guarded(call->command, [&] { form = BuildForm(*call); })) {
        Fail(*call);
        co_return;
    }
    _messageBus->Notify(CallStartedEvent{.Call = call});
    platform::HttpResponse response = co_await platform::Http::Post(AddressFor(*call), std::move(form));
    if (Debug::IsDebugBuild()) {
        RecordForDevelopers(*call, AddressFor(*call), response, *settings);
    }
    if (response.IsConnectionError()) {
        OnConnectionFailed(*call, response.body);
    } else {
        OnReply(*call, std::move(response.body));
    }
}

platform::HttpForm WebCallJsonEngine::BuildForm(const CallBase& call) const {
    const std::string body = json->SerializeObject(call.callParameters);
    // The signature covers the plain body even when the data is enciphered, so the receiver has to
    // decipher before it can check.
    return {{"data", settings->encryptedCalls() ? settings->Encrypt(body) : body}, {"data2", signer->Sign(body)}};
}

std::string WebCallJsonEngine::AddressFor(const CallBase& call) const {
    // Commands come with and without a leading slash: "/User/Login" and "User/Login" give the same
    // address. No slash is added here, so the server's address has to end in one.
    return settings->serverURL() + call.command.substr(call.command.starts_with('/') ? 1 : 0);
}

void WebCallJsonEngine::OnConnectionFailed(CallBase& call, const std::string& text) {
    // Three tries mean three sends: the count falls to 2 and 1, with a new send after each, and
    // the third failure brings it to 0. A queued call goes to the back of its priority's list.
    if (--call.leftTries > 0) {
        DoProcessCall(call);
        return;
    }
    // Set before Fail, so that the call finds the reason when it processes its result.
    call.errorCode = ErrorCodes::ConnectionError;
    Fail(call);
    _messageBus->Notify(CallServerErrorEvent(call, ErrorCodes::ConnectionError, text));
}

void WebCallJsonEngine::OnReply(CallBase& call, std::string reply) {
    try {
        if (settings->encryptedCalls()) {
            reply = settings->Decrypt(reply);
        }
        json->PopulateObject(reply, call);
    } catch (const JsonMappingError& error) {
        return OnUnreadableReply(call, error, reply);
    } catch (const JsonError& error) {
        return OnGarbledReply(call, error, reply);
    } catch (const platform::crypto::CipherError& error) {
        return OnGarbledReply(call, error, reply);
    } catch (const std::exception& error) {
        return OnClientError(call, error, reply);
    }
    Conclude(call, reply);
}

// A reply that was read can still be a refusal, which is judged only after the call has processed
// it. If the processing throws, the call goes through OnClientError and Fail, which marks it as
// fatal and runs ProcessResult again.
void WebCallJsonEngine::Conclude(CallBase& call, const std::string& reply) {
    try {
        call.ProcessResult();
    } catch (const std::exception& error) {
        Faults::Report(call.command, error);
        return OnClientError(call, error, reply);
    }
    if (IsServerReplyError(call)) {
        _messageBus->Notify(CallServerErrorEvent(call, call.errorCode, reply));
    } else {
        _messageBus->Notify(CallSuccessEvent{.Call = call, .Reply = reply});
    }
}

/// The server gives its first answer again, so a garbled one is no worse than a lost one.
void WebCallJsonEngine::OnGarbledReply(CallBase& call, const std::exception& error, const std::string& reply) {
    if (--call.leftTries > 0) {
        DoProcessCall(call);
    } else {
        OnUnreadableReply(call, error, reply);
    }
}

void WebCallJsonEngine::OnUnreadableReply(CallBase& call, const std::exception& error, const std::string& reply) {
    // A text that starts like an object is taken to come from the game server, so the trouble
    // counts as the client's. Anything else is put down to a proxy or the connection.
    if (IsValidReply(reply)) {
        return OnClientError(call, error, reply);
    }
    if (IsProxyError(reply)) {
        call.errorCode = ErrorCodes::ProxyError;
        _messageBus->Notify(CallProxyErrorEvent{.Call = call});
    } else {
        call.errorCode = ErrorCodes::ConnectionError;
        _messageBus->Notify(CallServerErrorEvent(call, ErrorCodes::ConnectionError, reply));
    }
    Fail(call);
}

/// Only a warning is logged: an error would be reported in another call, whose reply could be just as bad.
void WebCallJsonEngine::OnClientError(CallBase& call, const std::exception& error, const std::string& reply) {
    Log::Warning(settings->MaskSession(fmt::format("The reply to {} has failed: {}", call.command, error.what())));
    // Only the game's own Error carries a trace; other exceptions are passed on with an empty one.
    const auto* traced = dynamic_cast<const Error*>(&error);
    _messageBus->Notify(
        CallClientErrorEvent{.Call = call, .Exception = {error.what(), traced ? traced->Trace() : ""}, .Reply = reply});
    Fail(call);
}

} // namespace game
