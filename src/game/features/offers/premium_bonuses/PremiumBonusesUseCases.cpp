/*
 * Decides whether a bonus can be bought and carries out the purchase. Gems are spent first, and
 * the bonus is unlocked only in the success callback, so a failed payment leaves it locked.
 */
#include "game/features/offers/premium_bonuses/PremiumBonusesUseCases.h"

#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"

namespace game {

DESCRIBE(PremiumBonusesUseCases) {
    INJECT(_premiumBonusesSystem, _currenciesSystem, _spendAdapter);
}

bool PremiumBonusesUseCases::CanPurchasePremiumBonus(const std::string& id) const {
    const Ref<IPremiumBonusController> bonus = _premiumBonusesSystem->Find(id);
    // The null test has to come first, because the later terms dereference the bonus.
    return bonus && !bonus->Model()->IsUnlocked() && bonus->Model()->StaticModel()->IsForSale() &&
           _currenciesSystem->HasAmount(CurrencyIds::Gems, bonus->Model()->StaticModel()->Price());
}

void PremiumBonusesUseCases::PurchasePremiumBonus(const std::string& id, const Action<bool>& onComplete) {
    // Checked again at the moment of purchase, so an id that passes is known to the Find below.
    if (!CanPurchasePremiumBonus(id)) {
        onComplete(false);
        return;
    }
    const Ref<IPremiumBonusController> bonus = _premiumBonusesSystem->Find(id);
    // Captures copies, so the callback does not depend on this method's parameters still existing
    // when it runs.
    const auto unlock = [bonus, onComplete] {
        bonus->Unlock();
        onComplete(true);
    };
    _spendAdapter->SpendGems(bonus->Model()->StaticModel()->Price(), {this, unlock},
                             {this, [onComplete] { onComplete(false); }}, "PREMIUM_BONUS", {id, "UNLOCK"});
}

} // namespace game
