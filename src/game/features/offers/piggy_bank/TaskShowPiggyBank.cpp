#include "game/boot/park/greetings/Greeting.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/PiggyBankClaimService.h"

namespace game {

/// Offers a piggy bank that is ready to a returning player. It also asks for the gems that an earlier one still owes.
class TaskShowPiggyBank : public Greeting {
public:
    static void Describe(Type<TaskShowPiggyBank>& type) { INJECT(_piggyBankSystem, _claimService, _saveSystem); }

private:
    void DoStart() override {
        _claimService->RetryOwedGems();
        Greeting::DoStart();
    }

    bool TryShow() override {
        const Ref<MarketSaveModel> save = _saveSystem->LastLoadedSaveModel;
        const bool hasPlayedBefore = save && save->timestamp >= 1;
        if (!hasPlayedBefore || !_piggyBankSystem->IsBankActive() || !_piggyBankSystem->CanBeClaimed() ||
            !_unaskedOffers->MayCome(OfferId)) {
            return false;
        }
        _uiSystem->ShowPiggyBankMenu();
        _unaskedOffers->OnShown(OfferId);
        return true;
    }

    static constexpr const char* OfferId = "PIGGY_BANK";

    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<PiggyBankClaimService> _claimService;
    Inject<SaveSystem> _saveSystem;
};

REGISTER(TaskShowPiggyBank);

} // namespace game
