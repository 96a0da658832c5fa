/*
 * Shows one park booster with its gem price and opens a popup when the player presses buy.
 * Initialize binds the model and the button, and Dispose undoes both, so the two must come in
 * pairs. No gems are spent here: the press only chooses which popup to open.
 */
#include "game/features/boosters/ui/GalvoraBoosterShopWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserController.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

namespace {

constexpr const char* ITEM_NAME_FORMAT_TEMPLATE = "UI_ITEM_{0}_TITLE";

} // namespace

DESCRIBE(GalvoraBoosterShopWidget) {
    INJECT(_assetProvider, _userController, _uiSystem);
    FIELDS(_bonusGroup, _bonusLabel, _boosterIcon, _boosterName, _buyButton, _priceLabel);
}

void GalvoraBoosterShopWidget::Initialize(const Ref<UIGalvoraBoosterModel>& boosterUIModel) {
    _boosterUIModel = boosterUIModel;
    // Adds a handler on each call, so a second Initialize without Dispose in between would open
    // the popup twice per press.
    _buyButton->onClick.Add({this, &GalvoraBoosterShopWidget::OnBuyButtonClicked});
    Refresh();
}

void GalvoraBoosterShopWidget::Dispose() {
    _boosterUIModel = nullptr;
    _buyButton->onClick.Clear();
}

void GalvoraBoosterShopWidget::Refresh() {
    // A booster whose lowest bonus is 0 hides the bonus group.
    _bonusGroup->SetActive(_boosterUIModel->BonusMinValue() != 0);
    _bonusLabel->SetText(_boosterUIModel->BonusRangeText());
    _boosterIcon->SetSprite(_assetProvider->ProvideResourceByName(_boosterUIModel->Icon()));
    _priceLabel->SetText(std::to_string(_boosterUIModel->IngamePrice()));
    Localize();
}

void GalvoraBoosterShopWidget::Localize() {
    // An id of ABC gives the key UI_ITEM_ABC_TITLE.
    _boosterName->SetText(Localization::Get(Format(ITEM_NAME_FORMAT_TEMPLATE, _boosterUIModel->Id())));
}

void GalvoraBoosterShopWidget::OnBuyButtonClicked() {
    const int price = _boosterUIModel->IngamePrice();
    // A player with exactly the price may buy: at a price of 50, 50 gems open the purchase popup
    // and 49 the one for tokens.
    if (_userController->GetResourceAmount(CurrencyIds::Gems) < price) {
        _uiSystem->Popups->ShowBuyTokensPopup(price);
    } else {
        _uiSystem->Popups->ShowBuyGalvoraBoosterPopup(_boosterUIModel);
    }
}

} // namespace game
