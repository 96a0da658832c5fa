// Not built yet: the piggy bank. Its record is handed back as it was loaded.

#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"

#include "game/features/offers/piggy_bank/PiggyBankPersistenceService.h"

namespace game {

namespace {

// Acts as an inactive bank with no model and with every amount and time at 0. It never sees the
// saved record, which PiggyBankPersistenceService holds.
class PendingPiggyBankSystem : public IPiggyBankSystem {
public:
    void Initialize() override {}
    bool IsBankActive() const override { return false; }
    void AddIncome() override {}
    int GetIncomeToAdd() const override { return 0; }
    bool CanBeClaimed() const override { return false; }
    // This equals MaxAmountWithExtra(), 0 and 0, yet CanBeClaimed() is false, so comparing the
    // amounts doesn't show whether a claim is possible.
    int AccumulatedAmount() const override { return 0; }
    Ref<IPiggyBankStaticModel> StaticModel() const override { return nullptr; }
    void CheckState() override {}
    int RemainingTime() const override { return 0; }
    int MaxAmountWithExtra() const override { return 0; }
};

} // namespace

REGISTER(PiggyBankPersistentModel);

// Hands back what Load() kept, so loading has to come before saving.
Ref<PiggyBankPersistentModel> PiggyBankPersistenceService::Save() {
    return _record.Get();
}

void PiggyBankPersistenceService::Load(const Ref<PiggyBankPersistentModel>& record) {
    _record.Keep(record);
}

void PiggyBankInstaller::InstallBindings(Container& container) {
    container.Bind<IPiggyBankSystem>().To<PendingPiggyBankSystem>();
    // Needed beside the system, as only this service carries the record from load to save.
    container.Bind<PiggyBankPersistenceService>();
}

} // namespace game
