/*
 * Shows one premium ride with its name, icon, bonuses and price, or marks it as built. SetData
 * goes from the sale's pack to its items, from those to the ride's controller, and keeps the
 * controller's UI model. Refresh draws from that model and does nothing without it. FindRide needs
 * no card, so the submenu also uses it to test sales.
 */
#include "game/features/shop/ui/premium_rides/PremiumGeneratorShopWidgetSingle.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/ui/BuffBonusViews.h"
#include "game/features/offers/premium_rides/ui/UIGeneratorPremiumModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/SalePurchaseButton.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(PremiumGeneratorShopWidgetSingle) {
    INJECT(_assetProvider);
    FIELDS(_generatorIcon, _availableBackground, _buyButtonObject, _builtBackground, _checkIcon);
    PARTS(_buffBonusViewsContainer);
}

Ref<GeneratorControllerPremium> PremiumGeneratorShopWidgetSingle::FindRide(const MarketSystem& market,
                                                                           const SaleItems& items) {
    // Takes the first premium ride among the items, so a second one in the same pack is ignored.
    // With none, the market isn't asked and the result is null.
    const auto ride =
        items.Keys().FindOrDefault([](const auto& item) { return item->Type() == SaleItemType::premium_generator; });
    return ride ? market.FindController(ride->id).As<GeneratorControllerPremium>() : nullptr;
}

void PremiumGeneratorShopWidgetSingle::SetData(const Ref<SaleStaticModel>& sale,
                                               const Ref<IPremiumGeneratorShopWidgetEventsListener>& listener) {
    PremiumGeneratorShopWidgetBase::SetData(sale, listener);
    // Without a pack there are no items to search, so the card stays unfilled.
    if (!_inAppStaticModel) {
        return;
    }
    if (const auto ride = FindRide(*_marketSystem, _saleService->GetSaleItemsByInApp(*_inAppStaticModel))) {
        _generatorPremiumUIModel = ride->UIModel();
        // The bonus views get their model only here; Refresh just has them redraw it.
        _buffBonusViewsContainer->SetData(_generatorPremiumUIModel);
    }
    Refresh();
}

void PremiumGeneratorShopWidgetSingle::DisposeInternal() {
    PremiumGeneratorShopWidgetBase::DisposeInternal();
    // Makes a later Refresh return early instead of drawing the previous ride.
    _generatorPremiumUIModel = nullptr;
}

void PremiumGeneratorShopWidgetSingle::Refresh() {
    if (!_generatorPremiumUIModel) {
        return;
    }
    _generatorIcon->SetSprite(_assetProvider->ProvideResourceByName(_generatorPremiumUIModel->Icon()));
    _titleLabel->SetText(_generatorPremiumUIModel->Name());
    _descriptionLabel->SetText(_generatorPremiumUIModel->Description());
    _buffBonusViewsContainer->Refresh();
    SetPrice();
    // Runs after SetPrice, so whatever that does to the buy button, the ride's state decides last
    // whether it can be pressed.
    RefreshState();
    RefreshTimer();
}

// Sets every part both ways, since a card may be refreshed before and after its ride is built. A
// built ride shows its background and tick, hides the buy button and disables info as well; an
// unbuilt one reverses all of this.
void PremiumGeneratorShopWidgetSingle::RefreshState() {
    const bool isBuilt = _generatorPremiumUIModel->IsBuilt();
    _builtBackground->SetActive(isBuilt);
    _checkIcon->SetActive(isBuilt);
    _availableBackground->SetActive(!isBuilt);
    _buyButtonObject->SetActive(!isBuilt);
    _buyButton->SetInteractable(!isBuilt);
    _infoButton->SetInteractable(!isBuilt);
}

} // namespace game
