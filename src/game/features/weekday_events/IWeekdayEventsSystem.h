#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

struct ManagerEventPointsData;

/// The server's record of one run of a weekday event.
class IWeekdayEventDynamicModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual int CreationTimeStamp() const = 0;
    virtual bool Closed() const = 0;
};

/// The state of a weekday event.
class IWeekdayEventModel : public virtual Object {
public:
    virtual Ref<IWeekdayEventDynamicModel> DynamicModel() const = 0;
    virtual bool HasStarted() const = 0;
    virtual std::string EventType() const = 0;
};

/// One weekday event.
class IWeekdayEventController : public virtual Object {
public:
    virtual Ref<IWeekdayEventModel> Model() const = 0;
    virtual void AddProgress(int points, const game::ManagerEventPointsData& details) = 0;
    virtual bool IsActive() const = 0;
    virtual bool ShouldEventBeVisible() const = 0;
    virtual int TimeLeft() const = 0;
    virtual bool IsMinigameEvent() const = 0;
    virtual std::string MinigameTemplateId() const = 0;
};

class WeekdayEventsSystemPersistentModel : public PendingRecord {};

/// The events that run on certain days of the week.
class IWeekdayEventsSystem : public virtual Object {
public:
    virtual List<Ref<IWeekdayEventController>>
    Find(const std::function<bool(const IWeekdayEventController&)>& filter) const = 0;
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual Ref<WeekdayEventsSystemPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<WeekdayEventsSystemPersistentModel>& record) = 0;
    virtual bool IsAvailable() const = 0;
};

/// Binds the weekday events.
struct WeekdayEventsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
