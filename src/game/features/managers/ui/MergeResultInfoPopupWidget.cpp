/*
 * Shows a won manager in a reward widget inside a popup that starts hidden and closes by its
 * button.
 */
#include "game/features/managers/ui/MergeResultInfoPopupWidget.h"

#include "game/features/gachapon/ui/machine/GachaponRewardWidget.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(MergeResultInfoPopupWidget) {
    PARTS(_rewardWidget, _closeButton);
}

void MergeResultInfoPopupWidget::InitializeInternal() {
    InfoPopupWidget::InitializeInternal();
    // Comes after the base class has initialized, and hides at once so that the popup does not
    // appear before it is asked for.
    HideInstantly();
}

void MergeResultInfoPopupWidget::SubscribeToEventsInternal() {
    Listen(_closeButton->onClick, {this, [this] { Hide(); }});
}

void MergeResultInfoPopupWidget::PreShow() {
    _rewardWidget->SetState(eGachaponRewardState::GENERATOR_MANAGER);
}

void MergeResultInfoPopupWidget::RefreshInternal() {
    ShowModel(*_rewardWidget, _model);
}

} // namespace game
