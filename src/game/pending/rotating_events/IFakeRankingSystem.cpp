// Not built yet: the rankings against made-up rivals. Their record is handed back as it was loaded.

#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"

namespace game {

namespace {

class PendingFakeRankingSystem : public IFakeRankingSystem {
public:
    void Initialize() override {}
    void Dispose() override {}
    Ref<FakeRankingSystemPersistentModel> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<FakeRankingSystemPersistentModel>& record) override { _record.Keep(record); }

private:
    KeptRecord<FakeRankingSystemPersistentModel> _record;
};

} // namespace

REGISTER(FakeRankingSystemPersistentModel);

void FakeRankingModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IFakeRankingSystem>().To<PendingFakeRankingSystem>();
}

} // namespace game
