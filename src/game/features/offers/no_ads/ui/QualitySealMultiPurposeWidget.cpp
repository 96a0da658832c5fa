#include "game/features/offers/no_ads/ui/QualitySealMultiPurposeWidget.h"

#include "game/features/offers/no_ads/QualitySealController.h"

namespace game {

DESCRIBE(QualitySealMultiPurposeWidget) {
    INJECT(_qualitySealController);
}

MultiPurposeOfferWidget::Offer QualitySealMultiPurposeWidget::CurrentOffer() const {
    return {_qualitySealController->GetInAppId(), _qualitySealController->RegularInAppId(),
            _qualitySealController->GetDiscountForCurrent()};
}

} // namespace game
