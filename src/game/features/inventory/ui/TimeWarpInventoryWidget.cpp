/*
 * Shows a time warp by the money it would bring, and passes a tap to the listener. SetData turns a
 * shop article into the item's UI model, and Refresh and the tap then work from that model.
 */
#include "game/features/inventory/ui/TimeWarpInventoryWidget.h"

#include "engine/ui/graphics/Image.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(TimeWarpInventoryWidget) {
    INJECT(_gameStaticModel, _timeWarpService);
    FIELDS(_moneyIcon);
}

void TimeWarpInventoryWidget::SetData(const GalvoraInGameStaticModel& article,
                                      ITimeWarpInventoryWidgetEventsListener& listener) {
    _timeWarpUIModel = _container->Create<UITimeWarpModel>(_gameStaticModel->GetItem(article.item));
    _listener = listener;
    Refresh();
}

void TimeWarpInventoryWidget::Refresh() {
    _moneyIcon->SetSprite(_uiSystem->GetCurrentMoneySprite());
    // Must precede MoneyText, which would otherwise show the money as it stood before this
    // refresh.
    _timeWarpUIModel->RefreshMoneyGenerated();
    ShowItem(_timeWarpUIModel->MoneyText(), _timeWarpUIModel->Icon(), /*isRecent=*/false);
}

int TimeWarpInventoryWidget::Quantity() const {
    return _timeWarpService->GetTimeWarpAmount(_timeWarpUIModel->Id());
}

void TimeWarpInventoryWidget::OnMainButtonClicked() {
    ItemInventoryWidget::OnMainButtonClicked();
    // Sends the model's money with the id, so that the use can go by the figure this card was
    // built on.
    _listener->ConsumeTimeWarpItem(_timeWarpUIModel->Id(), _timeWarpUIModel->MoneyGenerated());
}

} // namespace game
