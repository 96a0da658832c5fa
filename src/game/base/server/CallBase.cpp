/*
 * Carries one server command from its parameters to its outcome. `Call` completes the parameters,
 * stores the two actions and queues the call with the engine; once there is a result,
 * `ProcessResult` releases the analytics events, settles the claim and runs an action. In between,
 * the reply's data is read straight into shared models, but only into those that the call has
 * named in `_fills`. The claims and the event queue are shared between calls, so each call
 * remembers what it took from them and settles just that.
 */
#include "game/base/server/CallBase.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/rankings/RankingController.h"
#include "game/base/data/settings/GameSettings.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/base/server/Claims.h"
#include "game/base/server/CoreServerSettings.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/base/server/game_events/BiGameEventSystem.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {
namespace {

constexpr int ProtocolVersion = 2;

/// The server refuses longer lists. Who plays on for hours without a line has more, and the next calls name the rest.
constexpr int MostGivenUpInACall = 1000;

/// Makes "ts" differ between the calls of one frame, which is how the server tells a new call from a repeated one.
struct CallCounter {
    int started = 0;
};

// Turns each value into text, one level deep: 5 becomes "5", and an array or object becomes its
// JSON as a single string. The failure report uses it.
Json AsTexts(const Json& parameters) {
    Json texts = Json::MakeObject();
    for (const auto& [name, value] : parameters.Members()) {
        texts.Set(name, value.IsArray() || value.IsObject() ? value.ToString() : value.AsText());
    }
    return texts;
}

} // namespace

DESCRIBE(CallBase) {
    INJECT(_container, _messageBus, _serverSettings, _serverTimeController, _gameSettings, callEngine,
           _analyticsProvider, _kernelSettings, _jsonSystem, _claims);
    INJECT_OPTIONAL(_biGameEventSystem);
    FIELDS(result, errorCode);
    // These parts of a reply are not kept in the call: each goes to a method that fills a shared
    // model.
    type.Property("player", nullptr, &CallBase::ReadPlayer);
    type.Property("dynamicData", nullptr, &CallBase::ReadDynamicData);
    type.Property("gameData", nullptr, &CallBase::ReadGameData);
    type.Property("rankingData", nullptr, &CallBase::ReadRankingData);
}

CallBase::CallBase(std::string command, Session session, unsigned fills)
    : command(std::move(command)), _session(session), _fills(fills) {}

void CallBase::OnInject() {
    // This cannot be done in the constructor, since `_serverSettings` is injected only after it.
    if (_session == Session::WhenMade) {
        AddSession();
    }
}

void CallBase::AppendParameter(const std::string& name, Json value) {
    if (callParameters.Has(name)) {
        throw Error("The parameter \"{}\" of {} is already set", name, command);
    }
    AddParameter(name, std::move(value));
}

void CallBase::AddSession() {
    AddParameter("session", _serverSettings->session());
}

void CallBase::Call(CallAction actionOnOk, CallAction actionOnFail) {
    if (_session == Session::WhenSent) {
        AddSession();
    }
    AddCommonParameters();
    OpenClaim();
    SetBiGameEventsParameters();
    _actionOnOk = std::move(actionOnOk);
    _actionOnFail = std::move(actionOnFail);
    // Last, because from here on the engine has the call: its parameters must be complete and its
    // actions stored.
    callEngine->AddNewCall(this);
}

void CallBase::OpenClaim() {
    // `MovesValue` is one bit among the fills: `FillsPlayer | MovesValue` is 17, and 17 & 16 is
    // not 0, so that call opens a claim.
    if ((_fills & MovesValue) != 0) {
        _claim = Claims::NewName();
        AddParameter("claim", _claim);
        _errand.emplace(eErrand::Answer);
    }
    if (_session != Session::None && !_claims->GivenUp().IsEmpty()) {
        // A copy, so that success reports just the names this call has sent, and not those given
        // up while it was under way.
        _toldGivenUp = _claims->GivenUp();
        _toldGivenUp.Resize(std::min(_toldGivenUp.Count(), MostGivenUpInACall));
        AddParameter("given_up", ToJson(_toldGivenUp));
    }
}

/// A refused claim is given up too: an earlier try may have been carried out, and only its answer lost.
void CallBase::SettleClaim() {
    // Taken out of the member, so that a second pass finds no claim to settle again.
    const std::string claim = std::exchange(_claim, {});
    if (result == RESULT_OK) {
        _claims->OnGivenUpTold(_toldGivenUp);
    }
    if (!claim.empty()) {
        result == RESULT_OK ? _claims->Keep(claim) : _claims->GiveUp(claim);
    }
}

void CallBase::AddCommonParameters() {
    AddParameter("version", _gameSettings->APP_VERSION);
    AddParameter("protocol_version", ProtocolVersion);
    AddParameter("os", "ANDROID");
    // The counter is raised after its value is used. If `SinceStart` is 12.5 for the first two
    // calls of a run, they get 12.5 and 13.5.
    AddParameter("ts", static_cast<float>(Time::SinceStart()) + static_cast<float>(PerRun<CallCounter>().started++));
    AddParameter("time_zone_diff", _serverTimeController->GetHoursDifferenceWithServer());
}

void CallBase::SetBiGameEventsParameters() {
    if (!_biGameEventSystem || !ShouldSendBiGameEvents() || !_biGameEventSystem->SystemActive()) {
        return;
    }
    // One call at a time carries the events. Others started meanwhile leave them out but still add
    // the values below.
    if (!_biGameEventSystem->SendingEvents()) {
        AddParameter(EVENTS_PARAMETER, _biGameEventSystem->SerializedEvents());
        _biGameEventSystem->MarkEventsAsSending();
        _biGameEventSystem->SetSendingFlag(true);
        // Marks this call as the one that must clear the shared flag when it ends.
        _carriesEventBatch = true;
    }
    if (const Ref<IBiGameEventModelProvider> provider = _biGameEventSystem->DataProvider()) {
        AddParameter("current_goal", provider->GetCurrentGoal());
        AddParameter("current_subgoals", _jsonSystem->SerializeObject(provider->GetCurrentSubGoals()));
        AddParameter("ads_viewed", provider->GetAdsViewed());
        AddParameter("noads", provider->GetNoAds());
        AddParameter("current_resources", _jsonSystem->SerializeObject(provider->GetCurrentResources()));
        AddParameter("variant", provider->GetVariant());
    }
}

template <class Model>
void CallBase::Fill(Fills model, const Json& json) {
    // A model that was not asked for stays untouched, even if the reply has data for it:
    // `FillsPlayerAndDynamicData` is 3, and 3 & `FillsGameData` (4) is 0. Null data also leaves
    // the model as it is.
    if ((_fills & model) != 0 && !json.IsNull()) {
        ReadObject(json, *_container->Resolve<Model>());
    }
}

void CallBase::ReadPlayer(const Json& json) {
    Fill<UserModel>(FillsPlayer, json);
}

void CallBase::ReadDynamicData(const Json& json) {
    Fill<IGameDynamicModel>(FillsDynamicData, json);
}

void CallBase::ReadGameData(const Json& json) {
    Fill<IGameStaticModel>(FillsGameData, json);
}

void CallBase::ReadRankingData(const Json& json) {
    Fill<IRankingController>(FillsRankingData, json);
}

void CallBase::ProcessResult() {
    ReleaseEventBatch();
    if (result == RESULT_OK) {
        OnTerminatedOk();
        // After the success action, so that one which throws does not leave the claim marked as
        // kept.
        SettleClaim();
        _errand.reset();
        return;
    }

    SettleClaim(); // First, so that a new try can name it.
    const bool isAnotherDevice = errorCode == ErrorCodes::ResultSessionAnotherDevice;
    Guarded(command, [&] { ReportFailure(isAnotherDevice); });
    if (isAnotherDevice && _kernelSettings->BlockCallOnInvalidSession) {
        // Neither action runs here; the message sent by `ReportFailure` is what tells the game.
        ForgetActions();
    } else {
        OnTerminatedFail();
    }
    // Held until the actions are through, as on success, so the errand covers acting on the answer
    // too.
    _errand.reset();
}

/// Only the call that took the queue's batch may settle it, and only once, before any action starts the next call.
void CallBase::ReleaseEventBatch() {
    if (!std::exchange(_carriesEventBatch, false)) {
        return;
    }
    _biGameEventSystem->SetSendingFlag(false);
    // After a failure the events are not cleaned, and the cleared flag lets a later call take
    // them.
    if (result == RESULT_OK) {
        _biGameEventSystem->CleanEvents();
    }
}

void CallBase::ReportFailure(bool isAnotherDevice) {
    if (isAnotherDevice) {
        _messageBus->Notify(OnCallAnotherDeviceError{.CallObject = this});
    }
    const std::string name = isAnotherDevice ? "RESULT 2 ANOTHER DEVICE SESSION" : "RESULT 2 ON CALL " + command;
    // The parameters can contain the session token, so the text goes through `MaskSession` before
    // it is sent to analytics.
    const std::string parameters = _serverSettings->MaskSession(AsTexts(callParameters).ToString());
    _analyticsProvider->SendEvent(ErrorEvent(name, ErrorEvent::ESeverity::Warning, parameters));
}

void CallBase::OnTerminatedOk() {
    _messageBus->Notify(OnCallBaseOk{.CallObject = this});
    _actionOnOk(*this);
    // Only after the success action has returned: if it throws, the failure action is still there
    // to be run.
    ForgetActions();
}

void CallBase::OnTerminatedFail() {
    // Copied out and forgotten before it runs, so that an action which sends this same call again
    // does not have its new actions wiped afterwards.
    const CallAction actionOnFail = _actionOnFail;
    ForgetActions();
    actionOnFail(*this);
}

/// An action may hold the call that holds it.
void CallBase::ForgetActions() {
    _actionOnOk = nullptr;
    _actionOnFail = nullptr;
}

} // namespace game
