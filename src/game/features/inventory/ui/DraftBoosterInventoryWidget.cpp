#include "game/features/inventory/ui/DraftBoosterInventoryWidget.h"

#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/inventory/ui/UIItemModel.h"

namespace game {

REGISTER(DraftBoosterInventoryWidget);

void DraftBoosterInventoryWidget::SetData(DraftBoosterController& boosterController,
                                          IDraftBoosterInventoryWidgetEventsListener& listener) {
    _boosterController = boosterController;
    _listener = listener;
    Refresh();
}

void DraftBoosterInventoryWidget::Refresh() {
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
