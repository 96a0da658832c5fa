/*
 * Runs the weekend sale's menu from a model that the UI service builds. The opening function sets
 * the model before showing the menu, PreShow then draws everything once, and each tick renews only
 * the countdown and checks for the end. A click on the offer button goes to the service with the
 * ids of the current model.
 */
#include "game/features/offers/sales/ui/WeekendSaleOfferMenu.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/offers/sales/ui/WeekendSaleOfferMenuUIService.h"
#include "game/features/rewards/spins/ui/GachaItemWidget.h"
#include "game/features/store/ui/InAppOfferButton.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr int ItemsWithoutMargin = 4;
constexpr float CrowdedRowMargin = 50;

} // namespace

void GalvoraUISystem::ShowWeekendSaleOfferMenu() {
    // With no weekend sale there is no model, and the menu does not open.
    if (const auto model = _container->Resolve<IWeekendSaleOfferMenuUIService>()->GetMenuUIModel()) {
        WeekendSaleOfferMenu& menu = GetMenu<WeekendSaleOfferMenu>();
        // Must come before ShowMenu, because the menu reads its model without a null check while
        // being shown.
        menu.SetData(model);
        ShowMenu(menu);
    }
}

DESCRIBE(WeekendSaleOfferMenu) {
    INJECT(_menuService);
    FIELDS(_timeLeftLabel, _gachaItemsLayoutGroup);
    PARTS(_gachaItemWidgetPool, _inAppOfferButton);
}

std::string WeekendSaleOfferMenu::OfferId() const {
    return _model->SaleId();
}

void WeekendSaleOfferMenu::SubscribeToEventsInternal() {
    SaleOfferMenu::SubscribeToEventsInternal();
    Listen(_inAppOfferButton->onClick(),
           {this, [this] { _menuService->PurchaseSale(_model->SaleId(), _model->InAppId()); }});
}

void WeekendSaleOfferMenu::PreShow() {
    SaleOfferMenu::PreShow();
    Refresh();
}

void WeekendSaleOfferMenu::Refresh() {
    _timeLeftLabel->SetText(_model->TimeLeftText());
    _gachaItemWidgetPool->ShowWidgets(_model->GachaItemModels());
    Insets padding = _gachaItemsLayoutGroup->Padding();
    // Counted after ShowWidgets, so that the number is that of the new items. Five widgets give a
    // margin of 50 on both sides, four give 0; top and bottom keep the values read from the
    // layout.
    padding.left = padding.right = _gachaItemWidgetPool->Widgets().Count() > ItemsWithoutMargin ? CrowdedRowMargin : 0;
    _gachaItemsLayoutGroup->SetPadding(padding);
    ShowModel(*_inAppOfferButton, _model->OfferButtonModel());
}

void WeekendSaleOfferMenu::TickInternal(float deltaTime) {
    _timeLeftLabel->SetText(_model->TimeLeftText());
    // The text is written first, so the label is up to date when the menu closes.
    if (_model->IsOver()) {
        CloseByItself();
    }
}

} // namespace game
