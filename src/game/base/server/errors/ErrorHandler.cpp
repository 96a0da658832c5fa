/*
 * Narrows the log down to errors and exceptions, and sends these and plain traces to one of two
 * reporters. Whether the player is known chooses the reporter, and a variable for each reporter
 * decides if it may report. Nothing is kept for later: a message whose switch is off is dropped.
 */
#include "game/base/server/errors/ErrorHandler.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/server/errors/ErrorReporters.h"

namespace game {
namespace {

constexpr const char* TRACE_TYPE = "trace";
constexpr const char* AUTHENTICATED_VARIABLE = "authenticated_error_enabled";
constexpr const char* ANONYMOUS_VARIABLE = "anonymous_error_enabled";

} // namespace

DESCRIBE(ErrorHandler) {
    INJECT(_gameDynamicModel, _anonymousReporter, _authenticatedReporter);
}

void ErrorHandler::HandleLog(const std::string& condition, const std::string& stackTrace, LogLevel type) {
    if (type == LogLevel::Error || type == LogLevel::Exception) {
        Send(condition, stackTrace, type == LogLevel::Error ? "Error" : "Exception");
    }
}

void ErrorHandler::SendTrace(const std::string& trace) {
    Send(trace, "", TRACE_TYPE);
}

void ErrorHandler::Send(const std::string& message, const std::string& stackTrace, const std::string& errorType) {
    // The fallbacks differ on purpose of the switch: without either variable, errors of an unknown
    // player are reported and those of a known player are not.
    if (_isUserKnown && IsSwitchedOn(AUTHENTICATED_VARIABLE, "false")) {
        _authenticatedReporter->ReportError(message, stackTrace, errorType);
    } else if (!_isUserKnown && IsSwitchedOn(ANONYMOUS_VARIABLE, "true")) {
        _anonymousReporter->ReportError(message, stackTrace, errorType);
    }
}

bool ErrorHandler::IsSwitchedOn(const std::string& variable, const std::string& fallback) const {
    return TestABUtils::ParseStringToBool(_gameDynamicModel->GetVariableString(variable, fallback));
}

} // namespace game
