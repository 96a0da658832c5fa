/*
 * Draws an offer's card and reports a press on its button with the offer's in-app id, leaving the
 * purchase to the listener.
 */
#include "game/features/gachapon/ui/GachaponOfferWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(GachaponOfferWidget) {
    FIELDS(_titleLabel, _descLabel, _priceLabel);
    PARTS(_purchaseButton);
}

void GachaponOfferWidget::SubscribeToEventsInternal() {
    Listen(_purchaseButton->onClick, {this, [this] { _listener->OnOfferWidgetClicked(_model->InAppId()); }});
}

void GachaponOfferWidget::RefreshInternal() {
    _priceLabel->SetText(_model->Price());
    _titleLabel->SetText(_model->Title());
    _descLabel->SetText(_model->Desc());
    // Set both ways, so a later model whose offer is not owned brings the card back.
    GetNode().SetActive(!_model->HasPurchased());
}

} // namespace game
