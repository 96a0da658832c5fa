/*
 * Fills the cards for no-ads items, time warps and draft boosters, and passes their taps on.
 * SetData stores the model and the listener and then calls Refresh, which hands the texts and the
 * icon to ShowItem in the base class. ShowItem in turn calls Quantity, which asks the service or
 * the controller for the current amount. On a tap the base class disables the button before the
 * listener is asked to use the item.
 */
#include "game/features/inventory/ui/InventoryItemWidgets.h"

#include "engine/ui/graphics/Image.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/ui/ItemInventoryWidget.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(NoAdsItemInventoryWidget) {
    INJECT(_noAdsItemsService);
}

void NoAdsItemInventoryWidget::SetData(const Ref<GalvoraItemStaticModel>& item,
                                       INoAdsItemInventoryWidgetEventsListener& listener) {
    // Has to be set before Refresh, which reads the id, the icon and the duration from it.
    _itemUIModel = New<UINoAdsItemModel>(item);
    _listener = listener;
    Refresh();
}

void NoAdsItemInventoryWidget::Refresh() {
    ShowItem(_itemUIModel->DurationText(), _itemUIModel->Icon(),
             _noAdsItemsService->IsNoAdsItemRecentlyAdquired(_itemUIModel->Id()));
}

int NoAdsItemInventoryWidget::Quantity() const {
    return _noAdsItemsService->GetNoAdsItemAmount(_itemUIModel->Id());
}

void NoAdsItemInventoryWidget::OnMainButtonClicked() {
    ItemInventoryWidget::OnMainButtonClicked();
    _listener->ConsumeNoAdsItem(_itemUIModel->Id());
}

DESCRIBE(TimeWarpInventoryWidget) {
    INJECT(_gameStaticModel, _timeWarpService);
    FIELDS(_moneyIcon);
}

void TimeWarpInventoryWidget::SetData(const GalvoraInGameStaticModel& article,
                                      ITimeWarpInventoryWidgetEventsListener& listener) {
    // The article is a shop entry; its item field is the id by which the row in the item table is
    // found.
    _timeWarpUIModel = _container->Create<UITimeWarpModel>(_gameStaticModel->GetItem(article.item));
    _listener = listener;
    Refresh();
}

void TimeWarpInventoryWidget::Refresh() {
    _moneyIcon->SetSprite(_uiSystem->GetCurrentMoneySprite());
    // Worked out again before MoneyText is read, so that a refresh shows the current value and not
    // that of the last one.
    _timeWarpUIModel->RefreshMoneyGenerated();
    ShowItem(_timeWarpUIModel->MoneyText(), _timeWarpUIModel->Icon(), /*isRecent=*/false);
}

int TimeWarpInventoryWidget::Quantity() const {
    return _timeWarpService->GetTimeWarpAmount(_timeWarpUIModel->Id());
}

void TimeWarpInventoryWidget::OnMainButtonClicked() {
    ItemInventoryWidget::OnMainButtonClicked();
    // The money goes along with the id, so the listener can pass on the figure of this card's
    // model.
    _listener->ConsumeTimeWarpItem(_timeWarpUIModel->Id(), _timeWarpUIModel->MoneyGenerated());
}

// Registered without a description, as this class declares no injected or bound fields of its own.
REGISTER(DraftBoosterInventoryWidget);

void DraftBoosterInventoryWidget::SetData(DraftBoosterController& boosterController,
                                          IDraftBoosterInventoryWidgetEventsListener& listener) {
    _boosterController = boosterController;
    _listener = listener;
    Refresh();
}

void DraftBoosterInventoryWidget::Refresh() {
    // Built anew for this one call; the controller is what the card keeps.
    const UIDraftBoosterModel booster(_boosterController->Model().ItemStaticModel);
    ShowItem(booster.DurationText(), booster.Icon(), _boosterController->IsBoosterRecentlyAdquired());
}

int DraftBoosterInventoryWidget::Quantity() const {
    return _boosterController->GetBoosterAmount();
}

void DraftBoosterInventoryWidget::OnMainButtonClicked() {
    ItemInventoryWidget::OnMainButtonClicked();
    _listener->ConsumeBoosterItem(_boosterController->DraftBoosterId());
}

} // namespace game
