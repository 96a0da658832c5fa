#pragma once

#include "game/Game.h"

namespace game {

class DailyCounterModel;

/// One daily counter as the park's save holds it.
class DailyCounterPersistentModel : public virtual Object {
public:
    static void Describe(Type<DailyCounterPersistentModel>& type);

    std::string id;
    int counter = 0;
    int maxCounter = 0;
    int lastEdit = 0;
    int lastDailyTimestamp = 0; ///< The start of its day.
};

/// The daily counters by id.
class DailyCountersPersistentModel : public virtual Object {
public:
    static void Describe(Type<DailyCountersPersistentModel>& type);

    Map<std::string, Ref<DailyCounterPersistentModel>> dailyCounters;
};

/// How often something was used today.
class IDailyCounterModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual int Counter() const = 0;

    /// The server's time of the last increase; 0 until the first.
    virtual int LastEdit() const = 0;
    virtual int MaxCounter() const = 0;
    virtual bool CanIncreaseCounter() const = 0;
};

/// Counts the uses of one thing, from 0 again each day.
class IDailyCounterController : public virtual Object {
public:
    virtual void SetModel(const Ref<DailyCounterModel>& model) = 0;
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    virtual Ref<IDailyCounterModel> Model() const = 0;

    /// In seconds.
    virtual int TimeToNextDay() const = 0;

    /// Does nothing at the daily maximum.
    virtual void IncreaseCounter() = 0;

    virtual Ref<DailyCounterPersistentModel> GeneratePersistentData() const = 0;

    /// The maximum stays the one that the counter was created with.
    virtual void LoadPersistentData(const DailyCounterPersistentModel& record) = 0;
};

/// The daily counters by id.
class IDailyCountersSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    /// Empty, and nothing changes, when the id has a counter already.
    virtual Ref<IDailyCounterController> CreateCounter(const std::string& id, int maxCounter) = 0;
    virtual Ref<IDailyCounterController> Find(const std::string& id) const = 0;

    virtual Ref<DailyCountersPersistentModel> GeneratePersistentData() const = 0;
    virtual void LoadPersistentData(const Ref<DailyCountersPersistentModel>& record) = 0;
};

} // namespace game
