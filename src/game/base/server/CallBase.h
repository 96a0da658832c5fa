#pragma once

#include "game/Game.h"
#include "game/base/server/Errand.h"
#include "game/base/server/ErrorCodes.h"

namespace game {

class CallBase;
class Claims;
class CoreServerSettings;
class GameSettings;
class IAnalyticsProvider;
class IBiGameEventSystem;
class IJsonSystem;
class IMessageBusGlobalSubscriber;
class IWebCallEngine;
class KernelSettings;
class ServerTimeController;

enum class ePriority { PRIORITY_NORMAL, PRIORITY_URGENT, PRIORITY_NOW };

/// The values of a call's `result`: no usable reply, success, or a refusal that `errorCode` explains.
enum eResult { RESULT_FATAL_ERROR, RESULT_OK, RESULT_CALL_ERROR };

/// Hears how a call ended. Like every callback, it may leave the argument out.
using CallAction = Action<CallBase&>;

/// One use of one server command: get it from the `CallFactory`, set its parameters, and `Call` it.
///
/// A subclass names its command and adds a setter for each parameter. Its described members are filled from the reply.
/// One that pays or charges the player says `MovesValue`, and is then carried out once or not at all: see `Claims`.
class CallBase : public virtual Object {
public:
    static constexpr const char* EVENTS_PARAMETER = "analytics_events";

    static void Describe(Type<CallBase>& type);
    void OnInject() override;

    /// Sets a parameter. One that was set before keeps its place.
    void AddParameter(const std::string& name, Json value) { callParameters.Set(name, std::move(value)); }

    /// Queues the call. In a later frame one of the two actions runs, unless another device has taken the session.
    /// When the success action throws, the failure action follows.
    virtual void Call(CallAction actionOnOk = {}, CallAction actionOnFail = {});

    /// For the engine: acts on `result`, once the reply has been read or the call has failed.
    void ProcessResult();

    /// This call as its own class, for an action that reads the reply.
    template <class T>
    T& As() {
        return dynamic_cast<T&>(*this);
    }

    std::string command;
    ePriority priority = ePriority::PRIORITY_NORMAL;
    int leftTries = 0;
    Json callParameters = Json::MakeObject();
    int result = RESULT_FATAL_ERROR;
    int errorCode = ErrorCodes::NotImplemented;

protected:
    /// Which session token the call carries: none, the one at its making (first), or the one at `Call` (last).
    enum class Session { None, WhenMade, WhenSent };

    /// The shared models that the reply fills in place before any action runs, and whether the call pays or charges
    /// the player. Combine them with `|`.
    enum Fills : unsigned {
        FillsNothing = 0,
        FillsPlayer = 1,
        FillsDynamicData = 2,
        FillsGameData = 4,
        FillsRankingData = 8,
        MovesValue = 16,
        FillsPlayerAndDynamicData = FillsPlayer | FillsDynamicData,
    };

    CallBase(std::string command, Session session, unsigned fills = FillsNothing);

    /// Sets a parameter that must not have been set before.
    void AppendParameter(const std::string& name, Json value);
    void AddSession();

    /// Whether the call takes the waiting game events along.
    virtual bool ShouldSendBiGameEvents() const { return true; }

    /// An override that acts on the reply calls this last.
    virtual void OnTerminatedOk();
    virtual void OnTerminatedFail();

    void ReadPlayer(const Json& json);
    virtual void ReadGameData(const Json& json);

    Inject<Container> _container;
    Inject<IMessageBusGlobalSubscriber> _messageBus;
    Inject<CoreServerSettings> _serverSettings;
    Inject<ServerTimeController> _serverTimeController;
    Inject<GameSettings> _gameSettings;
    Inject<Claims> _claims;

private:
    void ReadDynamicData(const Json& json);
    void ReadRankingData(const Json& json);
    template <class Model>
    void Fill(Fills model, const Json& json);

    void OpenClaim();
    void SettleClaim();
    void AddCommonParameters();
    void SetBiGameEventsParameters();
    void ReleaseEventBatch();
    void ReportFailure(bool isAnotherDevice);
    void ForgetActions();

    Inject<IWebCallEngine> callEngine;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<KernelSettings> _kernelSettings;
    Inject<IBiGameEventSystem> _biGameEventSystem;
    Inject<IJsonSystem> _jsonSystem;

    std::string _claim;
    List<std::string> _toldGivenUp;
    std::optional<Errand> _errand;
    Session _session;
    unsigned _fills;
    bool _carriesEventBatch = false;
    CallAction _actionOnOk;
    CallAction _actionOnFail;
};

/// A base for calls that carry the session of the moment at which they are sent.
class CallSessionBinded : public CallBase {
protected:
    explicit CallSessionBinded(std::string command, unsigned fills = FillsNothing)
        : CallBase(std::move(command), Session::WhenSent, fills) {}
};

/// A call has succeeded.
struct OnCallBaseOk {
    Ref<CallBase> CallObject;
};

/// The server has answered that another device uses the player's session.
struct OnCallAnotherDeviceError {
    Ref<CallBase> CallObject;
};

} // namespace game
