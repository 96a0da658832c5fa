#include "game/features/shop/ui/OwnableShopWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/shop/IShopUIService.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(OwnableShopWidget) {
    INJECT(_shopUIService, _premiumResearchSystem);
    FIELDS(_priceLabel, _normalLayout, _purchasedLayout);
    PARTS(_buyButton);
}

void OwnableShopWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &OwnableShopWidget::OnBuyButtonClicked});
}

void OwnableShopWidget::ShowOffer(const std::string& inAppId, bool isOwned) {
    if (const Ref<IInAppUIModel> product = _shopUIService->GetInAppUIModel(inAppId)) {
        _priceLabel->SetText(product->Price());
    }
    _normalLayout->SetActive(!isOwned);
    _purchasedLayout->SetActive(isOwned);
    _buyButton->SetInteractable(!isOwned);
}

} // namespace game
