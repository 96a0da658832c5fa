#include "game/features/offers/sales/OneShotSaleDisplayService.h"

#include "game/boot/park/GameplaySystem.h"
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
           _inAppPurchaseAdapter);
}

bool OneShotSaleDisplayService::IsOneShotOfferReadyToShow() const {
    const Ref<SaleStaticModel> sale = _rotationService->GetCurrentOneShotSale();
    return sale && (!_currentOneShotSale || _currentOneShotSale->id != sale->id) && CanShowOneShotOffer();
}

void OneShotSaleDisplayService::DisplayOneShotOffer() {
    if (IsOneShotOfferReadyToShow()) {
        ShowSale(_rotationService->GetCurrentOneShotSale());
    }
}

bool OneShotSaleDisplayService::CanShowOneShotOffer() const {
    return !_marketSystem->IsCurrentIslandEventIsland() && !_tutorialSystem->ShouldStartAnyTutorial() &&
           !_tutorialSystem->IsAnyTutorialRunning() && !_gameplaySystem->IsGachaAnimationActive() &&
           !_inAppPurchaseAdapter->IsPurchasing() && !_uiSystem->FindVisibleMenu("RouletteMenu");
}

bool OneShotSaleDisplayService::DisplayHighestTierOffer() {
    const List<int> tiers = _rotationService->GetTiers();
    if (tiers.IsEmpty() || !CanShowOneShotOffer()) {
        return false;
    }
    ShowSale(_rotationService->GetCurrentSaleForTier(tiers.First()));
    return true;
}

bool OneShotSaleDisplayService::DisplayOneTimeOffer() {
    const Ref<SaleStaticModel> sale = _clientSaleService->GetActiveClientSales().FindOrDefault(
        [](const auto& active) { return active->Type() == ClientSaleType::onetime; });
    if (sale) {
        ShowSale(sale);
    }
    return sale != nullptr;
}

void OneShotSaleDisplayService::ShowSale(const Ref<SaleStaticModel>& sale) {
    _currentOneShotSale = sale;
    _uiSystem->Popups->ShowClientSalePopup(sale);
}

} // namespace game
