// Not built yet: the weekday events. None ever runs, and their record is handed back as it was loaded.

#include "game/features/weekday_events/IWeekdayEventsSystem.h"

namespace game {

namespace {

class PendingWeekdayEventsSystem : public IWeekdayEventsSystem {
public:
    List<Ref<IWeekdayEventController>>
    Find(const std::function<bool(const IWeekdayEventController&)>& filter) const override {
        return {};
    }
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    Ref<WeekdayEventsSystemPersistentModel> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<WeekdayEventsSystemPersistentModel>& record) override { _record.Keep(record); }
    bool IsAvailable() const override { return false; }

private:
    KeptRecord<WeekdayEventsSystemPersistentModel> _record;
};

} // namespace

void WeekdayEventsModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IWeekdayEventsSystem>().To<PendingWeekdayEventsSystem>();
}

REGISTER(WeekdayEventsSystemPersistentModel);

} // namespace game
