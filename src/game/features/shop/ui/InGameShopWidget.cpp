/*
 * Draws an article from its model and passes taps on the buy button to the widget's click handler,
 * which reports the model's id.
 */
#include "game/features/shop/ui/InGameShopWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/UIComponent.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(InGameShopWidget) {
    FIELDS(_icon, _amountLabel, _priceLabel, _amountFormat);
    PARTS(_buyButton);
}

void InGameShopWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &InGameShopWidget::OnBuyButtonClicked});
}

void InGameShopWidget::RefreshInternal() {
    GetNode().SetName(_model->Id());
    _icon->SetSprite(_model->Icon());
    // The format is a text key, so the amount is put into the localized text; an empty key skips
    // the lookup.
    _amountLabel->SetText(_amountFormat.empty() ? _model->Amount()
                                                : Localization::GetFormatted(_amountFormat, _model->Amount()));
    _priceLabel->SetText(_model->Price());
}

REGISTER(InGameShopWidgetsPool);

} // namespace game
