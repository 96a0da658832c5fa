#include "game/features/shop/ui/PermanentUpgradeShopWidget.h"

#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/shop/IShopUIService.h"

namespace game {

DESCRIBE(PermanentUpgradeShopWidget) {
    FIELDS(_inAppId, _premiumResearchId);
}

void PermanentUpgradeShopWidget::Refresh() {
    ShowOffer(_inAppId, _premiumResearchSystem->IsResearchActive(_premiumResearchId));
}

/// The store covers the button while it asks, so it need not be switched off, and cannot stay so after a cancel.
void PermanentUpgradeShopWidget::OnBuyButtonClicked() {
    _shopUIService->PurchaseInApp(_inAppId, {this, &OwnableShopWidget::Refresh});
}

} // namespace game
