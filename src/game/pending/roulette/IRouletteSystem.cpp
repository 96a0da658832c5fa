// Not built yet: the roulette. Its record is handed back as it was loaded.

#include "game/features/roulette/IRouletteSystem.h"

namespace game {

namespace {

class PendingRouletteSystem : public IRouletteSystem {
public:
    void Initialize() override {}
    void Dispose() override {}
    Ref<RoulettePersistentModel> GeneratePersistentModel() override { return _record.Get(); }
    void LoadPersistentModel(const Ref<RoulettePersistentModel>& record) override { _record.Keep(record); }
    bool IsAvailable() const override { return false; }
    int TotalTierIndex() const override { return 0; }
    int CurrentTierIndex() const override { return 0; }

private:
    KeptRecord<RoulettePersistentModel> _record;
};

} // namespace

REGISTER(RoulettePersistentModel);

void RouletteModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IRouletteSystem>().To<PendingRouletteSystem>();
}

} // namespace game
