/*
 * Fills a row from a ride's UI model and turns a tap on its button into a purchase. Show creates
 * the model, Refresh paints the row from it, and OnBuildClicked buys the ride and paints the row
 * again. Show has to be called first, because the other two read _ride without a check.
 */
#include "game/park/ui/office/OfficeManagerShopBuilder.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/shop_builder/ShopBuilderWidget.h"
#include "game/park/ui/shop_builder/ShopBuilderWidgetUIModel.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

namespace game {

using eRideState = IShopBuilderWidgetUIModel::eState;

DESCRIBE(OfficeManagerShopBuilder) {
    INJECT(_marketSystem, _analytics, _container);
    FIELDS(Shop, OnBuildShopClicked, _unlockedTitleColor, _unlockedDescriptionColor, _lockedTitleColor,
           _lockedDescriptionColor, _titleLabel, _descriptionLabel, _icon, _buildButton, _priceButton, _builtCheck);
}

void OfficeManagerShopBuilder::Show(const std::string& shopId) {
    // _ride is null only before the first Show. Later calls replace the model but must not add the
    // click handler again, or one tap would buy several times.
    if (!_ride) {
        _buildButton->GetNode().SetName("Build" + shopId + "Button");
        _buildButton->onClick.Add({this, &OfficeManagerShopBuilder::OnBuildClicked});
    }
    _ride = _container->Create<ShopBuilderWidgetUIModel>(shopId);
    Refresh();
}

void OfficeManagerShopBuilder::Refresh() {
    const bool isBuilt = _ride->State() == eRideState::BUILT;
    // Everything but BLOCKED counts as unlocked, so a built ride has the unlocked colours too.
    const bool isUnlocked = _ride->State() != eRideState::BLOCKED;
    _titleLabel->SetKey("SHOPS:" + _ride->TitleKey());
    _titleLabel->SetColor(isUnlocked ? _unlockedTitleColor : _lockedTitleColor);
    _descriptionLabel->SetKey("SHOPS:" + _ride->DescriptionKey());
    _descriptionLabel->SetColor(isUnlocked ? _unlockedDescriptionColor : _lockedDescriptionColor);
    _icon->SetSprite(_ride->Icon());
    _builtCheck->SetActive(isBuilt);
    _priceButton->GetNode().SetActive(!_ride->Hidden());
    if (isBuilt) {
        _priceButton->ShowAsMaxReached();
    } else {
        RefreshPrice(isUnlocked);
    }
}

void OfficeManagerShopBuilder::RefreshPrice(bool isUnlocked) {
    _priceButton->ShowAsNormal();
    _priceButton->SetCurrencyIcon(_ride->MoneyType());
    _priceButton->SetBackgroundIcon(_ride->MoneyType());
    _priceButton->SetRequiredPrice(_ride->BuildCost());
    // A blocked ride still shows its price, but its button does not respond.
    _buildButton->SetInteractable(isUnlocked);
}

void OfficeManagerShopBuilder::OnBuildClicked() {
    const bool isBought = _marketSystem->TryToLevelUpGenerator(_ride->ShopId());
    // The row is painted whether or not the purchase succeeded, and before the event, so listeners
    // find it up to date.
    Refresh();
    if (isBought) {
        OnBuildShopClicked.Invoke();
        ReportRideBuilt(*_analytics, _ride->ShopId());
    }
}

} // namespace game
