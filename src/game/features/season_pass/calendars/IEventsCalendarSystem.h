#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class EventsCalendarPersistentModel : public PendingRecord {};

/// The calendar of the events that repeat.
class IEventsCalendarSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual Ref<EventsCalendarPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<EventsCalendarPersistentModel>& record) = 0;
};

/// Binds the calendar of repeating events.
struct EventsCalendarModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
