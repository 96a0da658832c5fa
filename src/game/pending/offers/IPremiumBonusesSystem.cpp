// Not built yet: the premium bonuses. Their record is handed back as it was loaded.

#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"

namespace game {

namespace {

// Has no controllers to search, but still carries the saved record from load to save.
class PendingPremiumBonusesSystem : public IPremiumBonusesSystem {
public:
    Ref<IPremiumBonusController>
    FindFirst(const std::function<bool(const IPremiumBonusController&)>& predicate) const override {
        // The predicate is never called, so even one that accepts everything gets null.
        return nullptr;
    }
    void Initialize() override {}
    void Dispose() override {}
    Ref<PremiumBonusesSystemPersistetData> GeneratePersistentData() override { return _record.Get(); }
    // Loading creates no controllers: bonuses in the record are kept for the next save, but
    // FindFirst() doesn't find them.
    void LoadPersistentData(const Ref<PremiumBonusesSystemPersistetData>& record) override { _record.Keep(record); }

private:
    KeptRecord<PremiumBonusesSystemPersistetData> _record;
};

} // namespace

void PremiumBonusesModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IPremiumBonusesSystem>().To<PendingPremiumBonusesSystem>();
}

REGISTER(PremiumBonusesSystemPersistetData);

} // namespace game
