// Not built yet: the perks. None is active, and their record is handed back as it was loaded.

#include "game/features/managers_event/perks/IPerksSystem.h"

namespace game {

namespace {

class PendingPerksSystem : public IPerksSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    void ResetPerks() override {}
    List<Ref<IPerkController>> ActivePerks() const override { return {}; }
    std::optional<std::string> FindRarityOfActivePerk(const std::string& controllerType) const override { return {}; }
    Ref<PerksSystemPersistentData> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<PerksSystemPersistentData>& record) override { _record.Keep(record); }

private:
    KeptRecord<PerksSystemPersistentData> _record;
};

} // namespace

REGISTER(PerksSystemPersistentData);

void PerksModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IPerksSystem>().To<PendingPerksSystem>();
}

} // namespace game
