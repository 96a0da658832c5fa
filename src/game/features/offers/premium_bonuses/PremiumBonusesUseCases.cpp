#include "game/features/offers/premium_bonuses/PremiumBonusesUseCases.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallBase.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"

namespace game {

DESCRIBE(PremiumBonusesUseCases) {
    INJECT(_premiumBonusesSystem, _currenciesSystem, _spendAdapter);
}

bool PremiumBonusesUseCases::CanPurchasePremiumBonus(const std::string& id) const {
    const Ref<IPremiumBonusController> bonus = _premiumBonusesSystem->Find(id);
    return bonus && !bonus->Model()->IsUnlocked() &&
           _currenciesSystem->HasAmount(CurrencyIds::Gems, bonus->Model()->StaticModel()->Price());
}

void PremiumBonusesUseCases::PurchasePremiumBonus(const std::string& id, const Action<bool>& onComplete) {
    if (!CanPurchasePremiumBonus(id)) {
        onComplete(false);
        return;
    }
    const Ref<IPremiumBonusController> bonus = _premiumBonusesSystem->Find(id);
    const auto unlock = [bonus, onComplete] {
        bonus->Unlock();
        onComplete(true);
    };
    _spendAdapter->SpendGems(bonus->Model()->StaticModel()->Price(), {this, unlock},
                             {this, [onComplete] { onComplete(false); }}, "PREMIUM_BONUS", {id, "UNLOCK"});
}

/// Lets a developer buy a bonus from a scene.
class PremiumBonusesShortcuts : public Component {
public:
    static void Describe(Type<PremiumBonusesShortcuts>& type);

    void Purchase() {
        if (_useCases->CanPurchasePremiumBonus(_bonusId)) {
            _useCases->PurchasePremiumBonus(_bonusId);
        } else {
            Debug::LogError("#PREMIUM BONUSES# Cannot purchase premium bonus");
        }
    }

private:
    Inject<PremiumBonusesUseCases> _useCases;
    std::string _bonusId;
};

DESCRIBE(PremiumBonusesShortcuts) {
    INJECT(_useCases);
    FIELDS(_bonusId);
    METHODS(Purchase);
}

} // namespace game
