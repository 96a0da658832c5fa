// Not built yet: the tiers of paying players. Their record is handed back as it was loaded.

#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"

namespace game {

namespace {

class PendingPurchaseTiersSystem : public IPurchaseTiersSystem {
public:
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
    Ref<PurchaseTierSystemSaveModel> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<PurchaseTierSystemSaveModel>& record) override { _record.Keep(record); }

private:
    KeptRecord<PurchaseTierSystemSaveModel> _record;
};

} // namespace

REGISTER(PurchaseTierSystemSaveModel);

void PurchaseTiersModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IPurchaseTiersSystem>().To<PendingPurchaseTiersSystem>();
}

} // namespace game
