/*
 * Puts the general manager's offer on the main menu as a countdown button with the manager's face.
 * The controller supplies the time, and a tap opens the manager's menu.
 */
#include "game/features/offers/no_ads/ui/hud/GeneralManagerMainMenuWidget.h"

#include "engine/ui/graphics/Image.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(GeneralManagerMainMenuWidget) {
    INJECT(_generalManagerController);
    FIELDS(_icon);
}

void GeneralManagerMainMenuWidget::Refresh() {
    TimedOfferButtonWidget::Refresh();
    // Tests whether there is a value, not whether it is above zero, so 0 seconds left still sets
    // the face.
    if (SecondsLeft()) {
        _icon->SetSprite(_generalManagerController->GetManagerFaceSprite());
    }
}

std::optional<int> GeneralManagerMainMenuWidget::SecondsLeft() const {
    return SecondsLeftOf(*_generalManagerController);
}

void GeneralManagerMainMenuWidget::OnButtonClicked() {
    _uiSystem->ShowGeneralManagerMenu();
}

} // namespace game
