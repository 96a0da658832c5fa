/*
 * Keeps the season pass inactive but carries its saved record through. LoadPersistentData keeps
 * the record and GeneratePersistentData gives the same one back, or a new one if none was loaded.
 * Load before generating, or the save would lose what it held.
 */
#include "game/events/season_pass/ISeasonPassEventSystem.h"

namespace game::events {

namespace {

class PendingSeasonPassEventSystem : public ISeasonPassEventSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void SimulateOffline() override {}
    bool IsAnySeasonPassEventActive() const override { return false; }
    Ref<SeasonPassSystemPersistentData> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<SeasonPassSystemPersistentData>& record) override { _record.Keep(record); }

private:
    KeptRecord<SeasonPassSystemPersistentData> _record;
};

} // namespace

REGISTER(SeasonPassSystemPersistentData);

void SeasonPassModuleInstaller::InstallBindings(Container& container) {
    container.Bind<ISeasonPassEventSystem>().To<PendingSeasonPassEventSystem>();
}

} // namespace game::events
