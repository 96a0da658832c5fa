/*
 * Supplies the time of the no-ads sale to the countdown button and opens the offer on a tap. It
 * asks the sale controller directly, without SecondsLeftOf, and gives nothing while the sale is
 * inactive.
 */
#include "game/features/offers/no_ads/ui/hud/NoAdsMainMenuWidget.h"

#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/ui/NoAdsMenu.h"

namespace game {

DESCRIBE(NoAdsMainMenuWidget) {
    INJECT(_noAdsSaleController);
}

std::optional<int> NoAdsMainMenuWidget::SecondsLeft() const {
    if (!_noAdsSaleController->TimedNoAdsOfferIsActive()) {
        return std::nullopt;
    }
    return _noAdsSaleController->GetTimedNoAdsOfferRemainingTime();
}

void NoAdsMainMenuWidget::OnButtonClicked() {
    ShowNoAdsOffer(*_uiSystem);
}

} // namespace game
