/*
 * Keeps count of piggy bank gems that the player has not yet seen arrive, and plays them as a
 * flight into the bank's menu. Added gems go into a cache under the bank's id; a flight takes them
 * out again as its fragments land, and refreshes the menu if it is visible. This object listens to
 * its own flights, and `_isFlying` stops TryShowCache from starting another one meanwhile.
 */
#include "game/features/offers/piggy_bank/PiggyBankParticlesUseCases.h"

#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankMenu.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PiggyBankParticlesUseCases) {
    INJECT(_piggyBankSystem, _resourcesCache, _currencyRewards, _uiSystem);
}

void PiggyBankParticlesUseCases::AddPiggyPogress(double amount) {
    const IPiggyBankModel& bank = *_piggyBankSystem->Model();
    if (bank.IsFull()) {
        return;
    }
    // Limits the cache to the bank's capacity: with 90 cached, 20 new and a capacity of 100, the
    // excess is 10 and 10 are added.
    const int excess = ToInt(CachedAmount()) + ToInt(amount) - bank.MaxAmountWithExtra();
    _resourcesCache->AddCacheAmount(IPiggyBankSystem::BankId, amount - std::max(excess, 0));
}

void PiggyBankParticlesUseCases::ClearCache() {
    _resourcesCache->SetAmount(IPiggyBankSystem::BankId, 0);
}

void PiggyBankParticlesUseCases::TryShowCache() {
    if (!_isFlying && CachedAmount() > 0) {
        PlayFXAnimation(CachedAmount());
    }
}

void PiggyBankParticlesUseCases::PlayFXAnimation(double amount) {
    const PiggyBankMenu& menu = _uiSystem->GetMenu<PiggyBankMenu>();
    // These gems are not the player's yet, so the header's counter must not follow them.
    CurrencyRewardCreateInfo flight{.CurrencyType = CurrencyIds::Gems,
                                    .Amount = amount,
                                    .Source = menu.FXOrigin(),
                                    .Target = menu.FXTarget(),
                                    .Listener = this,
                                    .AddGlobalListener = false};
    // One fragment for each whole gem.
    flight.SetForcedFragmentCount(ToInt(amount));
    _currencyRewards->ShowCurrencyReward(flight);
}

void PiggyBankParticlesUseCases::OnAnimationStarted(ICurrencyRewardAnimation& animation) {
    animation.SetId(IPiggyBankSystem::BankId);
    _isFlying = true;
}

void PiggyBankParticlesUseCases::OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation,
                                                                   int fragmentIndex) {
    // The cache may have been cleared during the flight, so no more is released than it still
    // holds.
    const double landed = std::min(animation.GetCurrencyAmountInFragment(fragmentIndex), CachedAmount());
    _resourcesCache->ReleaseAmount(IPiggyBankSystem::BankId, landed);
    if (const Ref<PiggyBankMenu> menu = _uiSystem->FindVisibleMenu<PiggyBankMenu>()) {
        menu->RefreshProgressAnimated();
    }
}

/// Gems that came meanwhile follow at once, if the menu is open.
void PiggyBankParticlesUseCases::OnAnimationFinished(ICurrencyRewardAnimation& animation) {
    // Must come first, as TryShowCache does nothing while this is set.
    _isFlying = false;
    if (_uiSystem->FindVisibleMenu<PiggyBankMenu>() && CachedAmount() >= 1) {
        TryShowCache();
    }
}

double PiggyBankParticlesUseCases::CachedAmount() const {
    return _resourcesCache->GetCachedAmount(IPiggyBankSystem::BankId);
}

} // namespace game
