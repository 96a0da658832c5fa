#pragma once

#include "game/base/server/CallBase.h"
#include "game/base/server/game_events/BiGameEventModel.h"

namespace game {

class CallFactory;
class IGameDynamicModel;
class ITimeProvider;

/// The queue of game events. They ride along with other calls, and leave the queue only once one has delivered them.
class IBiGameEventSystem : public virtual Object {
public:
    /// The server's switch. While it is off nothing is queued, saved or sent.
    virtual bool SystemActive() const = 0;
    /// The JSON text of the next batch; empty while inactive.
    virtual std::string SerializedEvents() const = 0;
    virtual Ref<IBiGameEventModelProvider> DataProvider() const = 0;
    /// True while a call with a batch is on its way.
    virtual bool SendingEvents() const = 0;

    virtual void EnableAutoSend() = 0;
    virtual void DisableAutoSend() = 0;
    /// Starts afresh with what the last run has saved.
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void SetDataProvider(Ref<IBiGameEventModelProvider> provider) = 0;
    virtual void PrintAllData() const = 0;

    virtual void EnqueueEvent(Ref<BiGameEventModel> record) = 0;
    /// Keeps the latest record of each session; it is sent once that session is over.
    virtual void EnqueueSessionEvent(Ref<BiGameEventModel> record) = 0;

    /// Removes the marked batch, which has been delivered.
    virtual void CleanEvents() = 0;
    virtual void SetSendingFlag(bool isSending) = 0;
    virtual void MarkEventsAsSending() = 0;

    virtual void Tick(float seconds) = 0;
    virtual void SaveData() = 0;
    virtual void ForceSendEvents() = 0;
};

/// The two lists of the queue, as the preferences keep them between runs.
class BiGameEventPersistentData : public virtual Object {
public:
    static void Describe(Type<BiGameEventPersistentData>& type);

    List<Ref<BiGameEventModel>> userData;
    List<Ref<BiGameEventModel>> sessionData;
};

/// Merges what repeats, hands out bounded batches, and sends one by itself when no other call does.
class BiGameEventSystem : public IBiGameEventSystem {
public:
    static void Describe(Type<BiGameEventSystem>& type);

    bool SystemActive() const override { return _systemActive; }
    std::string SerializedEvents() const override;
    Ref<IBiGameEventModelProvider> DataProvider() const override { return _dataProvider; }
    bool SendingEvents() const override { return _sendingEvents; }

    void EnableAutoSend() override { _autoSendEnabled = true; }
    void DisableAutoSend() override { _autoSendEnabled = false; }
    void Initialize() override;
    void Dispose() override;
    void SetDataProvider(Ref<IBiGameEventModelProvider> provider) override;
    void PrintAllData() const override;

    void EnqueueEvent(Ref<BiGameEventModel> record) override;
    void EnqueueSessionEvent(Ref<BiGameEventModel> record) override;

    void CleanEvents() override;
    void SetSendingFlag(bool isSending) override { _sendingEvents = isSending; }
    void MarkEventsAsSending() override;

    void Tick(float seconds) override;
    void SaveData() override;
    void ForceSendEvents() override;

private:
    using Records = List<Ref<BiGameEventModel>>;

    void RefreshDynamicVariables();
    Records NextBatch() const;
    Records AllRecords() const;
    void LoadData();

    Inject<IJsonSystem> _jsonSystem;
    Inject<CallFactory> _callFactory;
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<ITimeProvider> _timeProvider;
    Inject<CoreServerSettings> _serverSettings;

    Records _eventModels;
    Records _sessionEventModels;
    Ref<IBiGameEventModelProvider> _dataProvider;
    bool _systemActive = false;
    double _sendRate = 0;
    double _timeElapsed = 0;
    bool _autoSendEnabled = false;
    bool _sendingEvents = false;
};

/// A call that has no purpose but to carry a batch.
class CallGameDataEventsSend : public CallBase {
public:
    CallGameDataEventsSend() : CallBase("/GameDataEvents/SendEvents", Session::WhenMade) {}
};

} // namespace game
