/*
 * Gives the countdown button the time left on the combined offer of no ads and the seal, read from
 * its controller, and opens that offer's menu on a tap.
 */
#include "game/features/offers/no_ads/ui/hud/NoAdsQualitySealComboMainMenuWidget.h"

#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(NoAdsQualitySealComboMainMenuWidget) {
    INJECT(_comboController);
}

std::optional<int> NoAdsQualitySealComboMainMenuWidget::SecondsLeft() const {
    return SecondsLeftOf(*_comboController);
}

void NoAdsQualitySealComboMainMenuWidget::OnButtonClicked() {
    _uiSystem->ShowNoAdsQualitySealMenu();
}

} // namespace game
