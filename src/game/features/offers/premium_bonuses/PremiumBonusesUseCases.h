#pragma once

#include "game/Game.h"

namespace game {

class ICurrenciesSystem;
class IPremiumBonusesSystem;
class SpendPremiumResourceAdapter;

/// Buys premium bonuses.
class PremiumBonusesUseCases : public virtual Object {
public:
    static void Describe(Type<PremiumBonusesUseCases>& type);

    /// It exists, is still locked, and the player has the gems.
    bool CanPurchasePremiumBonus(const std::string& id) const;
    /// Always answers whether it was bought.
    void PurchasePremiumBonus(const std::string& id, const Action<bool>& onComplete = {});

private:
    Inject<IPremiumBonusesSystem> _premiumBonusesSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<SpendPremiumResourceAdapter> _spendAdapter;
};

} // namespace game
