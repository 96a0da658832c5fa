/*
 * Shows a pack's price, and its icon and text where the layout has them, and passes taps on to the
 * listener with the pack's id.
 */
#include "game/features/offers/vip_campaign/ui/InAppBannerWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(InAppBannerWidget) {
    FIELDS(_priceLabel);
    OPTIONAL_FIELDS(_icon, _description);
    PARTS(_buyButton);
}

void InAppBannerWidget::SubscribeToEventsInternal() {
    // The model is read at the tap, so the id belongs to the pack then shown.
    Listen(_buyButton->onClick, {this, [this] { _listener->OnBuyButtonClicked(_model->Id()); }});
}

void InAppBannerWidget::RefreshInternal() {
    GetNode().SetActive(_model->ShouldShow());
    _priceLabel->SetText(_model->Price());
    if (_icon) {
        _icon->SetSprite(_model->ResearchIcon());
    }
    if (_description) {
        _description->SetText(_model->Description());
    }
}

} // namespace game
