/*
 * Declares the daily counters in three layers: a model that holds the numbers, a controller that
 * applies the limit and the change of day, and a system that keeps the controllers by id. Callers
 * reach a counter through the system and change it through its controller, which needs its model
 * before it ticks or counts.
 */
#pragma once

#include "game/base/services/daily/IDailyCountersSystem.h"

namespace game {

class ServerTimeController;

/// The state of one daily counter.
class DailyCounterModel : public IDailyCounterModel {
public:
    DailyCounterModel(std::string id, int maxCounter) : id(std::move(id)), maxCounter(maxCounter) {}

    const std::string& Id() const override { return id; }
    int Counter() const override { return counter; }
    int LastEdit() const override { return lastEdit; }
    int MaxCounter() const override { return maxCounter; }
    bool CanIncreaseCounter() const override { return counter < maxCounter; }

    std::string id;
    int counter = 0;
    // Server time of the last increase, or 0 before the first one; a reset does not touch it.
    int lastEdit = 0;
    int maxCounter = 0;
};

/// Hears what happens to the counters.
class IDailyCountersEventsEmitter : public virtual Object {
public:
    // Sent once for each counter that resets, without saying which.
    virtual void OnDailyCounterReset() = 0;
    virtual void OnDailyCounterIncreased(const std::string& counterId) = 0;
};

/// Writes it to the log.
class DailyCountersEventsEmitter : public IDailyCountersEventsEmitter {
public:
    void OnDailyCounterReset() override;
    void OnDailyCounterIncreased(const std::string& counterId) override;
};

/// A counter that starts again at the device's midnight.
class DailyCounterController : public IDailyCounterController {
public:
    static void Describe(Type<DailyCounterController>& type);

    // Has to be called before Tick, IncreaseCounter or either persistence method, as they use the
    // model unchecked.
    void SetModel(const Ref<DailyCounterModel>& model) override;
    void Initialize() override;
    void Tick(float deltaTime) override;
    void Dispose() override {}
    // Hands out the live model, so its values change as the counter does.
    Ref<IDailyCounterModel> Model() const override;
    // Seconds until the counter's day ends, negative between that moment and the next Tick.
    int TimeToNextDay() const override;
    void IncreaseCounter() override;
    Ref<DailyCounterPersistentModel> GeneratePersistentData() const override;
    void LoadPersistentData(const DailyCounterPersistentModel& record) override;

private:
    Inject<ServerTimeController> _serverTime;
    Inject<IDailyCountersEventsEmitter> _eventsEmitter;
    Ref<DailyCounterModel> _model;
    // Start of the day the count belongs to; it is saved as lastDailyTimestamp.
    int _dayStart = 0;
};

/// Keeps every counter that was created or saved; none is ever removed.
class DailyCountersSystem : public IDailyCountersSystem {
public:
    static void Describe(Type<DailyCountersSystem>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    void Dispose() override;
    // Returns null when the id is taken.
    Ref<IDailyCounterController> CreateCounter(const std::string& id, int maxCounter) override;
    Ref<IDailyCounterController> Find(const std::string& id) const override;
    Ref<DailyCountersPersistentModel> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<DailyCountersPersistentModel>& record) override;

private:
    Inject<Container> _container;
    // Emptied by Initialize and by Dispose, so a controller fetched earlier is no longer ticked
    // after either.
    Map<std::string, Ref<IDailyCounterController>> _controllers;
};

/// Binds the daily counters.
struct DailyCountersModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
