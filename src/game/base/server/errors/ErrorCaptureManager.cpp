/*
 * Connects the engine's log to the error handler while the component is enabled, and passes on
 * whether the player is known. An entry goes through `HandleEngineLog`, which a flag guards
 * against re-entry, to the handler, which picks a reporter. The installer binds the handler, both
 * reporters and the call that the anonymous one sends.
 */
#include "game/base/server/errors/ErrorCaptureManager.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/errors/ErrorHandler.h"
#include "game/base/server/errors/ErrorReporters.h"

namespace game {

DESCRIBE(ErrorCaptureManager) {
    INJECT(_errorHandler);
}

void ErrorCaptureManager::OnEnable() {
    Log::Written().Add({this, &ErrorCaptureManager::HandleEngineLog});
}

void ErrorCaptureManager::OnDisable() {
    Log::Written().Remove({this, &ErrorCaptureManager::HandleEngineLog});
}

void ErrorCaptureManager::HandleEngineLog(LogLevel type, const std::string& condition, const std::string& stackTrace) {
    // An error in the reporting itself must not be reported in turn.
    if (!_errorHandler || _isReporting) {
        return;
    }
    _isReporting = true;
    Guarded("error capture", [&] { _errorHandler->HandleLog(condition, stackTrace, type); });
    _isReporting = false;
}

void ErrorCaptureManager::NotifyUserIdentified() {
    if (HasUserIdentification()) {
        _errorHandler->SetUserAsIdentified();
    }
}

void ErrorCaptureManager::NotifyUserAnonymous() {
    if (HasUserIdentification()) {
        _errorHandler->SetUserAsAnonymous();
    }
}

// Logs a missing handler as well as returning false, so both Notify methods then do nothing but
// leave a trace of it in the log.
bool ErrorCaptureManager::HasUserIdentification() const {
    if (!_errorHandler) {
        Debug::LogError("ErrorCaptureManager: UserIdentification port is not initialized.");
    }
    return _errorHandler != nullptr;
}

REGISTER(ErrorModuleInstaller);

void ErrorModuleInstaller::InstallBindings(Container& container) {
    // Bound under its own class too, because `ErrorCaptureManager` injects the concrete handler
    // and not an interface.
    container.Bind<ErrorHandler, ISendTrace>();
    container.Bind<IAnonymousErrorReporter>().To<EngineAnonymousErrorReporter>();
    container.Bind<IAuthenticatedErrorReporter>().To<EngineAuthenticatedErrorReporter>();
    BindCalls<CallSendAnonimousEvents>(container);
}

} // namespace game
