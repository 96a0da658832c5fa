/*
 * Chooses which client sale to pop up and checks that the moment suits. The rotation service
 * supplies the one-shot sale and the sales by tier, while one-time sales are looked up among the
 * active ones. `UnaskedOffers` is asked beforehand whether an offer may come, and the choices made
 * here end in `ShowSale`, which tells it what was shown.
 */
#include "game/features/offers/sales/OneShotSaleDisplayService.h"

#include "game/boot/park/GameplaySystem.h"
#include "game/features/offers/UnaskedOffers.h"
#include "game/features/offers/sales/ClientSaleViewRotationService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(OneShotSaleDisplayService) {
    INJECT(_clientSaleService, _rotationService, _tutorialSystem, _uiSystem, _marketSystem, _gameplaySystem,
           _inAppPurchaseAdapter, _unaskedOffers);
}

bool OneShotSaleDisplayService::IsOneShotOfferReadyToShow() const {
    const Ref<SaleStaticModel> sale = _rotationService->GetCurrentOneShotSale();
    return sale && _unaskedOffers->MayCome(sale->id) && CanShowOneShotOffer();
}

void OneShotSaleDisplayService::DisplayOneShotOffer() {
    if (IsOneShotOfferReadyToShow()) {
        ShowSale(_rotationService->GetCurrentOneShotSale());
    }
}

bool OneShotSaleDisplayService::CanShowOneShotOffer() const {
    // Without an id this asks about offers in general; the callers ask about a particular sale
    // separately.
    return _unaskedOffers->MayCome() && !_marketSystem->IsCurrentIslandEventIsland() &&
           !_tutorialSystem->ShouldStartAnyTutorial() && !_tutorialSystem->IsAnyTutorialRunning() &&
           !_gameplaySystem->IsGachaAnimationActive() && !_inAppPurchaseAdapter->IsPurchasing() &&
           !_uiSystem->FindVisibleMenu("RouletteMenu");
}

bool OneShotSaleDisplayService::DisplayHighestTierOffer() {
    if (!CanShowOneShotOffer()) {
        return false;
    }
    // Tiers come in ascending order, so if the current sale of tier 1 may not come, tier 2 is
    // tried next. Only the newest sale of each tier is considered, and it exists because
    // `GetTiers` lists no empty tier.
    const int tier = _rotationService->GetTiers().FindOrDefault(
        [this](int each) { return _unaskedOffers->MayCome(_rotationService->GetCurrentSaleForTier(each)->id); });
    const Ref<SaleStaticModel> sale = _rotationService->GetCurrentSaleForTier(tier);
    if (sale) {
        ShowSale(sale);
    }
    return sale != nullptr;
}

bool OneShotSaleDisplayService::DisplayOneTimeOffer() {
    const Ref<SaleStaticModel> sale =
        _clientSaleService->GetActiveClientSales().FindOrDefault([this](const auto& active) {
            // The first match in the service's own order wins.
            return active->Type() == ClientSaleType::onetime && _unaskedOffers->MayCome(active->id);
        });
    if (sale) {
        ShowSale(sale);
    }
    return sale != nullptr;
}

// Checks nothing itself, so a direct caller shows the sale whatever the moment.
void OneShotSaleDisplayService::ShowSale(const Ref<SaleStaticModel>& sale) {
    _uiSystem->Popups->ShowClientSalePopup(sale);
    _unaskedOffers->OnShown(sale->id);
}

} // namespace game
