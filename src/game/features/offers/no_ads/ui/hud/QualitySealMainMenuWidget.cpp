/*
 * Puts the seal's offer on the main menu as a countdown button. Refresh lets the base set the
 * timer and then picks the icon, and a tap opens the seal's menu.
 */
#include "game/features/offers/no_ads/ui/hud/QualitySealMainMenuWidget.h"

#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(QualitySealMainMenuWidget) {
    INJECT(_qualitySealController, _marketSystem);
    FIELDS(_icon, _eventIcon);
}

void QualitySealMainMenuWidget::Refresh() {
    TimedOfferButtonWidget::Refresh();
    RefreshIcon();
}

// Depends on the island alone, not on whether a timed offer runs, so it can be called without a
// full refresh.
void QualitySealMainMenuWidget::RefreshIcon() {
    _icon->SetActive(!_marketSystem->IsCurrentIslandEventIsland());
    _eventIcon->SetActive(_marketSystem->IsCurrentIslandEventIsland());
}

std::optional<int> QualitySealMainMenuWidget::SecondsLeft() const {
    return SecondsLeftOf(*_qualitySealController);
}

void QualitySealMainMenuWidget::OnButtonClicked() {
    _uiSystem->ShowQualitySealMenu();
}

} // namespace game
