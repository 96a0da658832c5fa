/*
 * Buys a permanent pack by its id and then shows what it brought. Purchase looks the pack up,
 * hands it to the adapter and, once the adapter reports success, runs Present and then the
 * caller's callback. Present can also be called alone, as TimedOfferMenu does after a purchase
 * that went through its own flow.
 */
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"

#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(PermanentPurchaseService, PermanentPurchaseService);

DESCRIBE(PermanentPurchaseService) {
    INJECT(_inAppPurchaseAdapter, _staticModel, _rewardsUIService, _uiSystem, _currencyRewards, _gemsProgress);
}

void PermanentPurchaseService::Purchase(const std::string& inAppId, const std::string& context,
                                        const Action<>& onBought) {
    const Ref<InAppStaticModel> inApp = _staticModel->GetInApp(inAppId);
    // Captures the pack and the callback by value, so that neither depends on the arguments of
    // Purchase, which may be gone when the result arrives.
    const auto onSuccess = [this, inApp, onBought](const OfferTakingResult& result) {
        Present(*inApp, result);
        onBought();
    };
    _inAppPurchaseAdapter->Purchase(inApp, {context}, ShowPurchaseError(*_uiSystem->Popups), {this, onSuccess});
}

void PermanentPurchaseService::Present(const InAppStaticModel& inApp, const OfferTakingResult& result) {
    _uiSystem->UpdateMainMenuNoAdsOffer();
    ShowGems(inApp);
    _rewardsUIService->ShowRewards(result.prizes);
}

/// Those of the first slot, which are not among the prizes.
void PermanentPurchaseService::ShowGems(const InAppStaticModel& inApp) {
    const int gems = inApp.GetResourceAmount(0);
    // A pack with 0 gems in that slot gets neither the reward display nor the report of a gain.
    if (gems < 1) {
        return;
    }
    _currencyRewards->ShowCurrencyReward(CurrencyIds::Gems, gems, _uiSystem->MainMenuNode());
    _gemsProgress->ReportGain(eGainHardCoinSource::IN_APP, inApp.id, gems);
}

} // namespace game
