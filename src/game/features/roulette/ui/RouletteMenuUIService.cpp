/*
 * Turns the menu's clicks into calls on the purchase use cases, opens the popup for missing gems
 * and creates the menu's model.
 */
#include "game/features/roulette/ui/RouletteMenuUIService.h"

#include "game/features/roulette/PurchaseSpinRouletteUseCases.h"
#include "game/features/roulette/ui/RouletteMenuUIModel.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IRouletteMenuUIService, RouletteMenuUIService);

DESCRIBE(RouletteMenuUIService) {
    INJECT(_container, _popupsSystem, _purchaseUseCases);
}

Ref<IRouletteMenuUIModel> RouletteMenuUIService::GetMenuUIModel() const {
    // The model has injected members, so it is made through the container and not with New.
    return _container->Create<RouletteMenuUIModel>();
}

void RouletteMenuUIService::OnBuySpinWithoutResources(int gemsCost) {
    _popupsSystem->ShowBuyTokensPopup(gemsCost);
}

void RouletteMenuUIService::OnGemsButtonClicked() {
    _purchaseUseCases->Purchase(eRoulettePurchaseType::Gems);
}

void RouletteMenuUIService::OnSuperVideButtonClicked() {
    _purchaseUseCases->Purchase(eRoulettePurchaseType::Super_Ad);
}

void RouletteMenuUIService::OnVideoButtonClicked() {
    _purchaseUseCases->Purchase(eRoulettePurchaseType::Ad);
}

// Doesn't go through Purchase, since the spin has been paid for already.
void RouletteMenuUIService::OnRetryButtonClicked() {
    _purchaseUseCases->RetryPaidSpin();
}

} // namespace game
