/*
 * Counts things up to a limit per day and starts again when the local day ends, going by server
 * time. The system owns one controller for each id and passes Tick on to it; the controller
 * changes the model and reports to the events emitter. Saving turns each controller into a record,
 * and loading writes the records back, creating counters that do not exist yet.
 */
#include "game/base/services/daily/DailyCountersSystem.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/daily/LocalDay.h"

namespace game {

DESCRIBE(DailyCounterPersistentModel) {
    FIELDS(id, counter, maxCounter, lastEdit, lastDailyTimestamp);
}

DESCRIBE(DailyCountersPersistentModel) {
    FIELDS(dailyCounters);
}

void DailyCountersEventsEmitter::OnDailyCounterReset() {
    Debug::Log("Counters reset!");
}

void DailyCountersEventsEmitter::OnDailyCounterIncreased(const std::string& counterId) {
    Debug::Log("Counter " + counterId + " has increased value!");
}

DESCRIBE(DailyCounterController) {
    INJECT(_serverTime, _eventsEmitter);
}

void DailyCounterController::SetModel(const Ref<DailyCounterModel>& model) {
    _model = model;
}

void DailyCounterController::Initialize() {
    _dayStart = StartOfLocalDay(_serverTime->GetServerTimestamp());
}

void DailyCounterController::Tick(float deltaTime) {
    // Zero still belongs to the old day; only a negative rest starts a new one.
    if (TimeToNextDay() >= 0) {
        return;
    }
    // Taken from the present time, so an absence of several days costs one reset. The model's
    // lastEdit keeps its old value.
    _dayStart = StartOfLocalDay(_serverTime->GetServerTimestamp());
    _model->counter = 0;
    _eventsEmitter->OnDailyCounterReset();
}

Ref<IDailyCounterModel> DailyCounterController::Model() const {
    return _model;
}

int DailyCounterController::TimeToNextDay() const {
    return SecondsLeftOfDay(_dayStart, _serverTime->GetServerTimestamp());
}

void DailyCounterController::IncreaseCounter() {
    // At the limit nothing changes and no event is sent: with a maximum of 3, the third call
    // counts and the fourth does nothing.
    if (!_model->CanIncreaseCounter()) {
        return;
    }
    ++_model->counter;
    _model->lastEdit = _serverTime->GetServerTimestamp();
    _eventsEmitter->OnDailyCounterIncreased(_model->id);
}

Ref<DailyCounterPersistentModel> DailyCounterController::GeneratePersistentData() const {
    const auto record = New<DailyCounterPersistentModel>();
    record->id = _model->id;
    record->counter = _model->counter;
    record->maxCounter = _model->maxCounter;
    record->lastEdit = _model->lastEdit;
    // Saves the day the count belongs to, which lets Tick see after loading that it has passed.
    record->lastDailyTimestamp = _dayStart;
    return record;
}

// The saved maximum is not taken over: a counter created with 5 keeps 5 though the record says 3.
// If the saved day is over, the next Tick clears the loaded count.
void DailyCounterController::LoadPersistentData(const DailyCounterPersistentModel& record) {
    _model->id = record.id;
    _model->counter = record.counter;
    _model->lastEdit = record.lastEdit;
    _dayStart = record.lastDailyTimestamp;
}

DESCRIBE(DailyCountersSystem) {
    INJECT(_container);
}

void DailyCountersSystem::Initialize() {
    // Drops all counters, so it has to run before any are created or loaded.
    _controllers.Clear();
}

void DailyCountersSystem::Tick(float deltaTime) {
    for (const auto& [id, controller] : _controllers) {
        controller->Tick(deltaTime);
    }
}

void DailyCountersSystem::Dispose() {
    for (const auto& [id, controller] : _controllers) {
        controller->Dispose();
    }
    _controllers.Clear();
}

Ref<IDailyCounterController> DailyCountersSystem::CreateCounter(const std::string& id, int maxCounter) {
    if (_controllers.Contains(id)) {
        // An id in use yields null and leaves the existing counter as it is; Find returns that
        // one.
        return nullptr;
    }
    // Created through the container so that the server time and the emitter are injected, which
    // Initialize already needs.
    const auto controller = _container->Create<DailyCounterController>();
    controller->SetModel(New<DailyCounterModel>(id, maxCounter));
    controller->Initialize();
    return _controllers.Add(id, controller);
}

Ref<IDailyCounterController> DailyCountersSystem::Find(const std::string& id) const {
    return _controllers.GetOr(id);
}

Ref<DailyCountersPersistentModel> DailyCountersSystem::GeneratePersistentData() const {
    const auto record = New<DailyCountersPersistentModel>();
    for (const auto& [id, controller] : _controllers) {
        record->dailyCounters.Add(id, controller->GeneratePersistentData());
    }
    return record;
}

void DailyCountersSystem::LoadPersistentData(const Ref<DailyCountersPersistentModel>& record) {
    if (!record) {
        return;
    }
    for (const auto& [id, saved] : record->dailyCounters) {
        const Ref<IDailyCounterController> controller =
            Find(id) ? Find(id) : CreateCounter(saved->id, saved->maxCounter);
        if (controller) {
            controller->LoadPersistentData(*saved);
        }
    }
}

void DailyCountersModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IDailyCountersSystem>().To<DailyCountersSystem>();
    container.Bind<IDailyCountersEventsEmitter>().To<DailyCountersEventsEmitter>();
}

} // namespace game
