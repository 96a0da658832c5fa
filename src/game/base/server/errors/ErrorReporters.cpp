/*
 * Carries an error to the server in one of two ways. Without a known player it is wrapped in a
 * game event and handed to the call engine at once, in a sessionless call that identifies the
 * device. With a known player it joins the queue of game events, and the crash reporter hears of
 * it too.
 */
#include "game/base/server/errors/ErrorReporters.h"

#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "platform/device/Preferences.h"
#include "platform/kits/CloudServices.h"

namespace game {

DESCRIBE(EngineAnonymousErrorReporter) {
    INJECT(_callEngine, _jsonSystem, _callFactory);
}

void EngineAnonymousErrorReporter::ReportError(const std::string& errorMessage, const std::string& stackTrace,
                                               const std::string& errorType) {
    const Ref<BiGameEventModel> record = New<BiGameEventModel>();
    record->event_name = "error";
    // The parameters have no names, so their order carries the meaning: message, stack trace,
    // type.
    record->event_params = {errorMessage, stackTrace, errorType};

    // Straight to the engine: `Call` would add the common parameters and put the queue's batch in this one's place.
    const Ref<CallSendAnonimousEvents> call = _callFactory->Create<CallSendAnonimousEvents>();
    // The parameter holds a list of records, so the single one is wrapped in a list.
    call->AddParameter(CallBase::EVENTS_PARAMETER, _jsonSystem->SerializeObject(List<Ref<BiGameEventModel>>{record}));
    _callEngine->AddNewCall(call);
}

DESCRIBE(EngineAuthenticatedErrorReporter) {
    INJECT(_useCases);
}

void EngineAuthenticatedErrorReporter::ReportError(const std::string& errorMessage, const std::string& stackTrace,
                                                   const std::string& errorType) {
    _useCases->EnqueueErrorEvent(errorMessage, stackTrace, errorType);
    // The exception carries the message alone; the stack trace and the type travel only with the
    // queued event.
    platform::CloudServices::Default().LogException(EngineLogException(errorMessage));
}

DESCRIBE(CallSendAnonimousEvents) {
    INJECT(_attribution);
}

void CallSendAnonimousEvents::OnInject() {
    AddParameter("user_id", platform::Preferences::GetString("lpid"));
    AddParameter("appsflyer_id", _attribution->GetAppsFlyerId());
}

} // namespace game
