// Not built yet: the boosters that orders pay. Their record is handed back as it was loaded.

#include "game/features/orders/IOrderBoosterSystem.h"

namespace game {

namespace {

class PendingOrderBoosterSystem : public IOrderBoosterSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void SimulateOffline(int seconds) override {}
    void Dispose() override {}
    Ref<OrderBoostersPersistentModel> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<OrderBoostersPersistentModel>& record) override { _record.Keep(record); }

private:
    KeptRecord<OrderBoostersPersistentModel> _record;
};

} // namespace

REGISTER(OrderBoostersPersistentModel);

void OrderBoostersModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IOrderBoosterSystem>().To<PendingOrderBoosterSystem>();
}

} // namespace game
