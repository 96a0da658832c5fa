/*
 * Puts park boosters into the shop and the inventory. The submenu finds the booster offers, joins
 * each with its item and booster tables into a model, and gives that model to a new shop card. The
 * card compares the price with the player's gems and opens a popup. The inventory widget shows how
 * many of a booster are owned and passes its use to a listener.
 */
#include "game/features/boosters/ui/GalvoraBoosterWidgets.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserController.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

namespace {

// The placeholder takes the item id, so the id ABC becomes UI_ITEM_ABC_TITLE.
constexpr const char* ITEM_NAME_FORMAT_TEMPLATE = "UI_ITEM_{0}_TITLE";

} // namespace

DESCRIBE(GalvoraBoosterShopWidget) {
    INJECT(_assetProvider, _userController, _uiSystem);
    FIELDS(_bonusGroup, _bonusLabel, _boosterIcon, _boosterName, _buyButton, _priceLabel);
}

DESCRIBE(GalvoraBoostersSubmenu) {
    INJECT(_diContainer, _staticModel, _staticModelProvider);
    FIELDS(_widgetTemplate, _boosterWidgetsParent);
}

DESCRIBE(GalvoraBoosterInventoryWidget) {
    INJECT(_boostersSystem);
}

void GalvoraBoosterShopWidget::Initialize(const Ref<UIGalvoraBoosterModel>& boosterUIModel) {
    _boosterUIModel = boosterUIModel;
    // Each call adds another handler, so a card must be disposed before it is initialized again.
    _buyButton->onClick.Add({this, &GalvoraBoosterShopWidget::OnBuyButtonClicked});
    Refresh();
}

void GalvoraBoosterShopWidget::Dispose() {
    _boosterUIModel = nullptr;
    // Removes every handler of the button, not just the one added by Initialize.
    _buyButton->onClick.Clear();
}

void GalvoraBoosterShopWidget::Refresh() {
    // Hides the bonus group when the lowest bonus is 0; the label is filled in either case.
    _bonusGroup->SetActive(_boosterUIModel->BonusMinValue() != 0);
    _bonusLabel->SetText(_boosterUIModel->BonusRangeText());
    _boosterIcon->SetSprite(_assetProvider->ProvideResourceByName(_boosterUIModel->Icon()));
    _priceLabel->SetText(std::to_string(_boosterUIModel->IngamePrice()));
    Localize();
}

void GalvoraBoosterShopWidget::Localize() {
    _boosterName->SetText(Localization::Get(Format(ITEM_NAME_FORMAT_TEMPLATE, _boosterUIModel->Id())));
}

void GalvoraBoosterShopWidget::OnBuyButtonClicked() {
    const int price = _boosterUIModel->IngamePrice();
    // The comparison is strict, so a balance equal to the price is enough: with 30 gems a price of
    // 30 opens the purchase popup, and a price of 31 the token popup.
    if (_userController->GetResourceAmount(CurrencyIds::Gems) < price) {
        _uiSystem->Popups->ShowBuyTokensPopup(price);
    } else {
        _uiSystem->Popups->ShowBuyGalvoraBoosterPopup(_boosterUIModel);
    }
}

void GalvoraBoostersSubmenu::Dispose() {
    // The list is emptied before the loop starts, so the member never holds cards that are already
    // disposed, and a second Dispose finds nothing to do.
    for (const Ref<GalvoraBoosterShopWidget>& widget : std::exchange(_boosterWidgets, {})) {
        widget->Dispose();
        // The nodes were instantiated for this list, so they are destroyed with it.
        Destroy(widget->GetNode());
    }
}

void GalvoraBoostersSubmenu::Refresh() {
    // Updates the existing cards in place; offers that came or went since then need
    // RefreshWidgets.
    for (const Ref<GalvoraBoosterShopWidget>& widget : _boosterWidgets) {
        widget->Refresh();
    }
}

void GalvoraBoostersSubmenu::RefreshWidgets() {
    // Clears the previous cards, which makes it possible to call this method repeatedly without
    // duplicates.
    Dispose();
    for (const Ref<GalvoraInGameStaticModel>& offer : _staticModel->FindIngamesByItemType("Booster")) {
        const Ref<GalvoraItemStaticModel> item = _staticModel->GetItem(offer->item);
        const Ref<BoosterStaticModel> booster = _staticModelProvider->GetBooster(offer->item);
        // An offer is skipped when either table lacks its item, since the model is built from
        // both.
        if (item && booster) {
            const auto model = _diContainer->Create<UIGalvoraBoosterModel>(item, booster);
            // The offer has to be attached before Initialize, which refreshes the card at once and
            // reads the price.
            model->AssociateIngame(offer);
            _boosterWidgets
                .Add(Instantiate(_widgetTemplate, _boosterWidgetsParent, _diContainer)
                         ->GetComponent<GalvoraBoosterShopWidget>())
                ->Initialize(model);
        }
    }
    // With no card made, for lack of offers or because all were skipped, the whole block hides.
    GetNode().SetActive(!_boosterWidgets.IsEmpty());
}

void GalvoraBoosterInventoryWidget::SetData(const Ref<UIGalvoraBoosterModel>& boosterUIModel,
                                            const Ref<IGalvoraBoosterInventoryWidgetEventsListener>& listener) {
    _boosterUIModel = boosterUIModel;
    // Stored weakly, so the widget does not keep its listener alive; the caller has to hold it.
    _listener = listener;
    Refresh();
}

void GalvoraBoosterInventoryWidget::Refresh() {
    _titleLabel->SetText(_boosterUIModel->BonusRangeText());
    _itemIcon->SetSprite(_assetProvider->ProvideResourceByName(_boosterUIModel->Icon()));
    _quantityLabel->SetText("x" + std::to_string(Quantity()));
}

int GalvoraBoosterInventoryWidget::Quantity() const {
    // Not cached, so the label is right again as soon as Refresh runs after a use.
    return _boostersSystem->GetConsumableBoosterAmount(_boosterUIModel->Id());
}

void GalvoraBoosterInventoryWidget::OnMainButtonClicked() {
    ItemInventoryWidget::OnMainButtonClicked();
    // Skipped when no listener was given or it has since been destroyed.
    if (_listener) {
        _listener->ConsumeGalvoraBoosterItem(_boosterUIModel->Id());
    }
}

void GalvoraBoosterInventoryWidget::DisposeInternal() {
    // The base class cleans up first, while the model and the listener are still set.
    ItemInventoryWidget::DisposeInternal();
    _boosterUIModel = nullptr;
    _listener = nullptr;
}

} // namespace game
