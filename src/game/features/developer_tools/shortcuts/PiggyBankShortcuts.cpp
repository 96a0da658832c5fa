/*
 * Lets a developer fill the piggy bank, reset it and log its level, each by a direct call to the
 * piggy bank system.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankModel.h"

namespace game {

/// A developer's handles on the piggy bank.
class PiggyBankShortcuts : public Component {
public:
    static void Describe(Type<PiggyBankShortcuts>& type);

    /// As two videos would.
    void AddGems() {
        // The size of an income is the system's own, so the gems added follow its rules rather
        // than a number kept here.
        _piggyBankSystem->AddIncome();
        _piggyBankSystem->AddIncome();
    }

    void ResetPiggy() { _piggyBankSystem->ResetBank(); }

    void PrintLevel() {
        const Ref<IPiggyBankModel> bank = _piggyBankSystem->Model();
        Debug::LogFormat("#PIGGY BANK# Level {0}/{1}", bank->Level(), bank->MaxLevel());
    }

private:
    Inject<IPiggyBankSystem> _piggyBankSystem;
};

DESCRIBE(PiggyBankShortcuts) {
    INJECT(_piggyBankSystem);
    METHODS(AddGems, ResetPiggy, PrintLevel);
}

} // namespace game
