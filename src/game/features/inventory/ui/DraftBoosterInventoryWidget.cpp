/*
 * Shows the card of one draft booster and hands its use to a listener. SetData has to come first,
 * because Refresh, Quantity and the tap all read the controller that it stores. The amount and the
 * recent mark come from that controller, and the length from the draft booster system.
 */
#include "game/features/inventory/ui/DraftBoosterInventoryWidget.h"

#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/ui/UIItemModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(DraftBoosterInventoryWidget) {
    INJECT(_draftBoosterSystem);
}

void DraftBoosterInventoryWidget::SetData(DraftBoosterController& boosterController,
                                          IDraftBoosterInventoryWidgetEventsListener& listener) {
    _boosterController = boosterController;
    _listener = listener;
    Refresh();
}

void DraftBoosterInventoryWidget::Refresh() {
    const Ref<GalvoraItemStaticModel>& item = _boosterController->Model().ItemStaticModel;
    const UIDraftBoosterModel booster(item);
    // The system is asked for the length, so the card does not show the duration text of the UI
    // model.
    const std::string time = ToShortReadableTime(_draftBoosterSystem->SecondsOf(*item), 2, TIME_UNIT::MINUTE);
    ShowItem(time, booster.Icon(), _boosterController->IsBoosterRecentlyAdquired());
}

int DraftBoosterInventoryWidget::Quantity() const {
    return _boosterController->GetBoosterAmount();
}

void DraftBoosterInventoryWidget::OnMainButtonClicked() {
    // Tested before the base method disables the button, so a refused tap leaves the card usable.
    if (_draftBoosterSystem->IsRunningUntilEventEnds(*_boosterController)) {
        _uiSystem->Popups->ShowLabelPopup("UI_INCOME_BOOSTER_TITLE", "UI_BOOSTER_RUNS_UNTIL_EVENT_ENDS");
        return;
    }
    ItemInventoryWidget::OnMainButtonClicked();
    _listener->ConsumeBoosterItem(_boosterController->DraftBoosterId());
}

} // namespace game
