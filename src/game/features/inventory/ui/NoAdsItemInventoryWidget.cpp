/*
 * Shows a no-ads item with its duration and amount, and passes a tap to the listener. The UI model
 * made in SetData supplies the id for the service's answers, so SetData comes before all else.
 */
#include "game/features/inventory/ui/NoAdsItemInventoryWidget.h"

#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"

namespace game {

DESCRIBE(NoAdsItemInventoryWidget) {
    INJECT(_noAdsItemsService);
}

void NoAdsItemInventoryWidget::SetData(const Ref<GalvoraItemStaticModel>& item,
                                       INoAdsItemInventoryWidgetEventsListener& listener) {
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
    // Disables the button before the request goes out, so a second tap cannot send it twice.
    ItemInventoryWidget::OnMainButtonClicked();
    _listener->ConsumeNoAdsItem(_itemUIModel->Id());
}

} // namespace game
