// Not built yet: the calendar of repeating events. Its record is handed back as it was loaded.

#include "game/features/season_pass/calendars/IEventsCalendarSystem.h"

namespace game {

namespace {

class PendingEventsCalendarSystem : public IEventsCalendarSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    Ref<EventsCalendarPersistentModel> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<EventsCalendarPersistentModel>& record) override { _record.Keep(record); }

private:
    KeptRecord<EventsCalendarPersistentModel> _record;
};

} // namespace

REGISTER(EventsCalendarPersistentModel);

void EventsCalendarModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IEventsCalendarSystem>().To<PendingEventsCalendarSystem>();
}

} // namespace game
