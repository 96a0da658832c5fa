// Not built yet: the calendar of dated events. Its record is handed back as it was loaded.

#include "game/features/season_pass/calendars/IDateEventsCalendarSystem.h"

namespace game {

namespace {

class PendingDateEventsCalendarSystem : public IDateEventsCalendarSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    Ref<DateEventsCalendarPersistentModel> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<DateEventsCalendarPersistentModel>& record) override { _record.Keep(record); }

private:
    KeptRecord<DateEventsCalendarPersistentModel> _record;
};

} // namespace

REGISTER(DateEventsCalendarPersistentModel);

void DateEventsInstaller::InstallBindings(Container& container) {
    container.Bind<IDateEventsCalendarSystem>().To<PendingDateEventsCalendarSystem>();
}

} // namespace game
