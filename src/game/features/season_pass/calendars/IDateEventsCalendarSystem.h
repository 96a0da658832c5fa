#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class DateEventsCalendarPersistentModel : public PendingRecord {};

/// The calendar of the events with fixed dates.
class IDateEventsCalendarSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual Ref<DateEventsCalendarPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<DateEventsCalendarPersistentModel>& record) = 0;
};

/// Binds the calendar of dated events.
struct DateEventsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
