/*
 * Fills a shop card for one spin from its model and passes a click on the buy button, through a
 * virtual handler, to the listener.
 */
#include "game/features/shop/ui/SpinShopWidget.h"

#include "engine/ui/graphics/Image.h"
#include "game/features/videos/ui/PremiumMarketButton.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(SpinShopWidget) {
    FIELDS(_icon, _videoButton);
    PARTS(_buyButton);
}

void SpinShopWidget::InitializeInternal() {
    _videoButton->Initialize();
}

void SpinShopWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &SpinShopWidget::OnBuyButtonClicked});
}

void SpinShopWidget::RefreshInternal() {
    _buyButton->SetCost(_model->Cost()->Resource(), _model->Cost()->Amount());
    _buyButton->SetNoResourcesAction({this, &SpinShopWidget::OnBuyWithoutResourcesButtonClicked});
    _icon->SetSprite(_model->Icon());
    // The video button is initialised and ticked but hidden by a refresh, so a derived card that
    // wants it must activate it after this call.
    _videoButton->GetNode().SetActive(false);
}

void SpinShopWidget::TickInternal(float deltaTime) {
    _videoButton->Tick(deltaTime);
}

REGISTER(SpinShopWidgetsPool);

} // namespace game
