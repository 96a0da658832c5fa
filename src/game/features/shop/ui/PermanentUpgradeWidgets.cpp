/*
 * Implements lasting purchases: those configured on a prefab and those that belong to the current
 * island. A derived widget's Refresh works out the product and whether it is owned, and ShowOffer
 * turns that into a price, a layout and a button state. Prefab purchases go through the shop
 * service and then refresh. Island purchases go through the store adapter, and OnBought brings the
 * event, the researches, the market and the widget up to date before the rewards are shown.
 */
#include "game/features/shop/ui/PermanentUpgradeWidgets.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/OfferTakingResult.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(OwnableShopWidget) {
    INJECT(_shopUIService, _premiumResearchSystem);
    FIELDS(_priceLabel, _normalLayout, _purchasedLayout);
    PARTS(_buyButton);
}

void OwnableShopWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &OwnableShopWidget::OnBuyButtonClicked});
}

void OwnableShopWidget::ShowOffer(const std::string& inAppId, bool isOwned) {
    // With no model for the product the price label keeps its former text; the layouts and the
    // button are still updated below.
    if (const Ref<IInAppUIModel> product = _shopUIService->GetInAppUIModel(inAppId)) {
        _priceLabel->SetText(product->Price());
    }
    _normalLayout->SetActive(!isOwned);
    _purchasedLayout->SetActive(isOwned);
    // An owned product cannot be tapped, so it cannot be bought twice from here.
    _buyButton->SetInteractable(!isOwned);
}

DESCRIBE(PermanentUpgradeShopWidget) {
    FIELDS(_inAppId, _premiumResearchId);
}

void PermanentUpgradeShopWidget::Refresh() {
    ShowOffer(_inAppId, _premiumResearchSystem->IsResearchActive(_premiumResearchId));
}

/// The store covers the button while it asks, so it need not be switched off, and cannot stay so after a cancel.
void PermanentUpgradeShopWidget::OnBuyButtonClicked() {
    // The base's Refresh is pure virtual, so the callback reaches the override of the actual
    // widget.
    _shopUIService->PurchaseInApp(_inAppId, {this, &OwnableShopWidget::Refresh});
}

DESCRIBE(IslandUpgradeShopWidget) {
    INJECT(_uiSystem, _marketSystem, _inAppAdapter, _rewardsUIService, _rotatingEventsService);
    FIELDS(_nameLabel, _parkLabel, _mainIcon);
}

const IslandStaticModel& IslandUpgradeShopWidget::Island() const {
    return *_marketSystem->CurrentIslandModel()->staticModel;
}

void IslandUpgradeShopWidget::ShowIslandOffer(const std::string& name, const std::string& icon, bool isOwned) {
    _nameLabel->SetText(name);
    // The key needs the id in upper case, as with "abc" giving ISLAND_ABC; the outer call raises
    // the translated text for display.
    _parkLabel->SetText(ToUpper(Localization::Get("ISLAND_" + ToUpper(Island().id), "EVOLUTIONS")));
    _mainIcon->SetSprite(Sprite::FindOrReport(icon));
    // Offer() must not be null here. Both Refresh methods that call this check it first.
    ShowOffer(Offer()->id, isOwned);
}

void IslandUpgradeShopWidget::OnBuyButtonClicked() {
    // The id is copied at the tap, so the callback reports the product that was bought even if
    // Offer() has changed by then.
    const auto onBought = [this, inAppId = Offer()->id](const OfferTakingResult& result) { OnBought(inAppId, result); };
    _inAppAdapter->Purchase(Offer(), {Context()}, ShowPurchaseError(*_uiSystem->Popups, 0.1f), {this, onBought});
}

// The order matters: the event learns of the purchase and the researches are refreshed before the
// market and this widget redraw, and the prizes come last, over a shop that is already up to date.
void IslandUpgradeShopWidget::OnBought(const std::string& inAppId, const OfferTakingResult& result) {
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        _rotatingEventsService->SetInAppPurchased(inAppId);
    }
    _premiumResearchSystem->RefreshAll();
    _marketSystem->RefreshMarketVisuals();
    Refresh();
    _rewardsUIService->ShowRewards(result.prizes);
}

DESCRIBE(GeneralManagerShopWidget) {
    INJECT(_controller);
    FIELDS(_benefitLabel);
}

void GeneralManagerShopWidget::Refresh() {
    // The node is switched on again as soon as an offer exists, so one widget serves islands with
    // and without a manager.
    GetNode().SetActive(Offer() != nullptr);
    if (Offer()) {
        ShowIslandOffer(Localization::Get(Island().manager_localization_key), Island().manager_icon,
                        _controller->HasCurrentIslandGeneralManager());
        const bool isAtEvent = _marketSystem->IsCurrentIslandEventIsland();
        _benefitLabel->SetText(
            Localization::Get(isAtEvent ? "UI_DIRECTOR_BENEFIT_QUEST_EVENT" : "UI_GENERAL_MANAGER_SHOP_BONUS"));
    }
}

// Null means that nothing is sold here, and Refresh hides the widget on it.
Ref<InAppStaticModel> GeneralManagerShopWidget::Offer() const {
    return _controller->GetInAppStaticModel();
}

DESCRIBE(QualitySealShopWidget) {
    INJECT(_controller);
    FIELDS(_descriptionLabel, _moneyIcon);
}

void QualitySealShopWidget::Refresh() {
    GetNode().SetActive(Offer() != nullptr);
    if (Offer()) {
        // The icon comes from the research that the island's row names, while the name and
        // description come from the island's own text keys.
        const Ref<PremiumResearchStaticModel> seal =
            _premiumResearchSystem->GetResearchStaticModel(Island().quality_research_id);
        ShowIslandOffer(Localization::Get(Island().quality_name_localization_key, "RESEARCHES"), seal->icon,
                        _controller->HasCurrentIslandQualitySeal());
        _descriptionLabel->SetText(Localization::Get(Island().quality_description_localization_key));
        // The sprite is set on each refresh, so it follows the current money.
        _moneyIcon->SetSprite(_uiSystem->GetCurrentMoneySprite());
    }
}

Ref<InAppStaticModel> QualitySealShopWidget::Offer() const {
    return _controller->GetInAppStaticModel();
}

} // namespace game
