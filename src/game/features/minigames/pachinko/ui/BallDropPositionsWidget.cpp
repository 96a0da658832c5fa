/*
 * Turns a click on a drop button into a request for a ball at that button's own point, and lets
 * the whole row be enabled, disabled, shown or hidden at once. The row only forwards to its
 * buttons, and the UI service decides what a click leads to.
 */
#include "game/features/minigames/pachinko/ui/BallDropPositionsWidget.h"

#include "engine/ui/RectTransform.h"
#include "game/features/minigames/pachinko/ui/PachinkoUIService.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(BallDropWidget) {
    INJECT(_uiService);
    FIELDS(dropBallPoint);
    PARTS(dropButton);
}

void BallDropWidget::EnableButton() {
    dropButton->SetInteractable(true);
}

void BallDropWidget::DisableButton() {
    dropButton->SetInteractable(false);
}

void BallDropWidget::SubscribeToEventsInternal() {
    // The point is looked up at the click, not at subscription, so a `dropBallPoint` that has
    // moved since then counts.
    Listen(dropButton->onClick, {this, [this] { _uiService->MoveBallAndDrop(*dropBallPoint); }});
}

DESCRIBE(BallDropPositionsWidget) {
    PARTS(ballDropWidget);
}

void BallDropPositionsWidget::EnableBallDropButtons() {
    for (const Ref<BallDropWidget>& widget : ballDropWidget) {
        widget->EnableButton();
    }
}

void BallDropPositionsWidget::DisableBallDropButtons() {
    for (const Ref<BallDropWidget>& widget : ballDropWidget) {
        widget->DisableButton();
    }
}

void BallDropPositionsWidget::Show() {
    // Switches the row's own node and leaves the interactable state of the buttons as it was.
    GetNode().SetActive(true);
}

void BallDropPositionsWidget::Hide() {
    GetNode().SetActive(false);
}

} // namespace game
