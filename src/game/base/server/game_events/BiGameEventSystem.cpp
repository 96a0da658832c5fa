/*
 * Holds game events until a call takes them to the server. Ordinary events are merged where
 * possible, while session events replace earlier ones with the same parameters. A batch is
 * serialized, marked as sending, and removed by `CleanEvents` through those marks. A timer starts
 * a send of its own when one is due, and the queue is saved to the preferences and loaded back by
 * `Initialize`. While the system is switched off, nothing is queued, sent or saved.
 */
#include "game/base/server/game_events/BiGameEventSystem.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "game/base/kernel/time/ITimeProvider.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/CoreServerSettings.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

using platform::Preferences;

constexpr const char* SEND_TIME_RATE_KEY = "BI_GAME_EVENT_SEND_TIME_RATE";
constexpr double DEFAULT_SEND_TIME = 60;
constexpr const char* SYSTEM_ACTIVE_KEY = "BI_GAME_EVENT_SYSTEM_ACTIVE";
constexpr bool DEFAULT_SYSTEM_ACTIVE = false;
constexpr const char* BI_MAX_EVENTS_TO_SEND = "BI_MAX_EVENTS_TO_SEND";
constexpr int DEFAULT_MAX_EVENTS_TO_SEND = 25;
constexpr const char* PERSISTENCE_KEY = "BI_GAME_EVENT_PERSISTENCE";
constexpr const char* OLD_PERSISTENCE_KEY = "PROGRESS_USER_DATA_PERSISTENCE";

/// Knows the server's name for the game's records, and those under which earlier versions stored the queue.
const TypeInfo* PersistentDataSerializationBinder(const std::string& typeName) {
    static const Map<std::string, std::string> Classes = {
        {"Nuvaro.Core.Game.ProgressUserData.Persistence.ProgressUserDataPersistentData, Parkmodule",
         "BiGameEventPersistentData"},
        {"Nuvaro.Core.Game.ProgressUserData.Domain.Runtime.ProgressUserDataModel, Parkmodule", "BiGameEventModel"},
        {"Nuvaro.Galvora.Game.ProgressUserData.GalvoraProgressUserDataModel, Parkmodule", "GalvoraBiGameEventModel"},
        {"Nuvaro.Galvora.Game.BiGameEvent.GalvoraBiGameEventModel, Parkmodule", "GalvoraBiGameEventModel"}};
    const std::string* name = Classes.Find(typeName);
    return name ? TypeInfo::Find(*name) : nullptr;
}

} // namespace

DESCRIBE(BiGameEventPersistentData) {
    FIELDS(userData, sessionData);
}

DESCRIBE(BiGameEventSystem) {
    INJECT(_jsonSystem, _callFactory, _dynamicModel, _timeProvider, _serverSettings);
}

void BiGameEventSystem::Initialize() {
    // The lists are emptied first, because `LoadData` leaves them alone when nothing is stored.
    Dispose();
    RefreshDynamicVariables();
    _timeElapsed = 0;
    _sendingEvents = false;
    LoadData();
}

void BiGameEventSystem::Dispose() {
    DisableAutoSend();
    _eventModels.Clear();
    _sessionEventModels.Clear();
}

void BiGameEventSystem::SetDataProvider(Ref<IBiGameEventModelProvider> provider) {
    _dataProvider = std::move(provider);
    RefreshDynamicVariables();
}

void BiGameEventSystem::RefreshDynamicVariables() {
    _sendRate = _dynamicModel->GetVariableDouble(SEND_TIME_RATE_KEY, DEFAULT_SEND_TIME);
    // A missing variable reads as "False", and text that is not a boolean falls back to the
    // default, so only a clear yes switches the system on.
    _systemActive =
        ParseBool(_dynamicModel->GetVariableString(SYSTEM_ACTIVE_KEY, "False")).value_or(DEFAULT_SYSTEM_ACTIVE);
}

void BiGameEventSystem::PrintAllData() const {
    for (const Ref<BiGameEventModel>& record : AllRecords()) {
        Debug::Log(_serverSettings->MaskSession(_jsonSystem->SerializeObject(*record)));
    }
}

void BiGameEventSystem::EnqueueEvent(Ref<BiGameEventModel> record) {
    if (!_systemActive) {
        return;
    }
    record->event_time = _timeProvider->Time();

    // A record that is on its way will be removed as it was sent, so whatever was merged into it would be lost.
    const Ref<BiGameEventModel> twin = _eventModels.FindOrDefault([&](const Ref<BiGameEventModel>& queued) {
        // The mark alone does not forbid merging, since it can outlast the send it was set for. It
        // counts only while a send is under way.
        return !(_sendingEvents && queued->SendFlagActive) && queued->CanBeMerged(*record);
    });
    if (twin) {
        twin->Merge(*record);
        // The merged record keeps its place in the queue but takes the time of the latest event.
        twin->event_time = record->event_time;
    } else {
        _eventModels.Add(record);
    }
}

void BiGameEventSystem::EnqueueSessionEvent(Ref<BiGameEventModel> record) {
    if (!_systemActive) {
        return;
    }
    record->event_time = _timeProvider->Time();

    // Only the parameters are compared, so there is one record for each set of them and the newest
    // wins. A new record is not marked as sending, so `CleanEvents` keeps it even if the one it
    // replaced was in the batch.
    const int earlier = _sessionEventModels.FindIndex(
        [&](const Ref<BiGameEventModel>& queued) { return queued->event_params == record->event_params; });
    if (earlier >= 0) {
        _sessionEventModels[earlier] = record;
    } else {
        _sessionEventModels.Add(record);
    }
}

BiGameEventSystem::Records BiGameEventSystem::NextBatch() const {
    const int64_t limit = _dynamicModel->GetVariableLong(BI_MAX_EVENTS_TO_SEND, DEFAULT_MAX_EVENTS_TO_SEND);
    Records batch;
    // The limit applies to ordinary events, oldest first. With a limit of 25, 40 queued events and
    // two session records, one of them of the current session, the batch has 26 records.
    for (int index = 0; index < _eventModels.Count() && index < limit; ++index) {
        batch.Add(_eventModels[index]);
    }
    for (const Ref<BiGameEventModel>& record : _sessionEventModels) {
        // The record of the running session is held back, as a later one may still replace it.
        if (!record->event_params.Contains(_serverSettings->session())) {
            batch.Add(record);
        }
    }
    return batch;
}

BiGameEventSystem::Records BiGameEventSystem::AllRecords() const {
    Records records = _eventModels;
    records.AddRange(_sessionEventModels);
    return records;
}

std::string BiGameEventSystem::SerializedEvents() const {
    return _systemActive ? _jsonSystem->SerializeObject(NextBatch()) : "";
}

// Works out the batch afresh, so the queue must not change between `SerializedEvents` and this
// call, or the marks would not match the text. Records outside the batch lose any old mark.
void BiGameEventSystem::MarkEventsAsSending() {
    const Records batch = NextBatch();
    for (const Ref<BiGameEventModel>& record : AllRecords()) {
        record->SendFlagActive = batch.Contains(record);
    }
}

void BiGameEventSystem::CleanEvents() {
    const auto wasSent = [](const Ref<BiGameEventModel>& record) { return record->SendFlagActive; };
    _eventModels.RemoveAll(wasSent);
    _sessionEventModels.RemoveAll(wasSent);
    // The wait starts anew after any batch has been cleared, not just after one that the timer
    // sent.
    _timeElapsed = 0;
}

void BiGameEventSystem::Tick(float seconds) {
    if (!_autoSendEnabled || !_systemActive) {
        return;
    }
    _timeElapsed += seconds;
    if (_timeElapsed >= _sendRate) {
        ForceSendEvents();
        // Reset even if the queue was empty, so an event that arrives just afterwards waits a full
        // interval, 60 by default.
        _timeElapsed = 0;
    }
}

void BiGameEventSystem::ForceSendEvents() {
    // Session records alone do not start a send; they go along with the next batch.
    if (_systemActive && !_eventModels.IsEmpty()) {
        _callFactory->Create<CallGameDataEventsSend>()->Call();
    }
}

void BiGameEventSystem::SaveData() {
    if (!_systemActive) {
        return;
    }
    try {
        BiGameEventPersistentData data;
        data.userData = _eventModels;
        data.sessionData = _sessionEventModels;
        Preferences::SetString(PERSISTENCE_KEY, _jsonSystem->SerializeObject(data));
    } catch (const std::exception& error) {
        Debug::LogError(std::string("Exception catched on save data ") + error.what());
    }
}

void BiGameEventSystem::LoadData() {
    // The old key is preferred as long as it exists. It is deleted once read, so later loads use
    // the current key.
    const char* key = Preferences::HasKey(OLD_PERSISTENCE_KEY) ? OLD_PERSISTENCE_KEY : PERSISTENCE_KEY;
    if (!Preferences::HasKey(key)) {
        return;
    }
    const std::string text = Preferences::GetString(key);
    // Deleted before parsing, so text that cannot be read is not tried again at every start.
    Preferences::DeleteKey(key);
    try {
        const auto data =
            _jsonSystem->DeserializeObject<BiGameEventPersistentData>(text, PersistentDataSerializationBinder);
        // Null entries are dropped here because the rest of the class uses each record without a
        // check.
        const auto isPresent = [](const Ref<BiGameEventModel>& record) { return record != nullptr; };
        _eventModels = data->userData.Where(isPresent);
        _sessionEventModels = data->sessionData.Where(isPresent);
    } catch (const std::exception& error) {
        Debug::LogError(std::string("Exception catched on load data ") + error.what());
    }
}

} // namespace game
