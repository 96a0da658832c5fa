/*
 * Draws the offer again at each tick and on a click, and lets the click through only if that last
 * look changed nothing.
 */
#include "game/features/offers/ui/OfferButton.h"

namespace game {

DESCRIBE(OfferButton) {
    FIELDS(_priceView);
}

void OfferButton::SetOffer(const Ref<IOfferPriceUIModel>& offer) {
    _offer = offer;
    _priceView->Show(*_offer);
}

void OfferButton::OnClickInvoke() {
    if (_offer && !_priceView->Show(*_offer)) {
        GalvoraButton::OnClickInvoke();
    }
}

void OfferButton::TickInternal(float deltaTime) {
    if (_offer) {
        _priceView->Show(*_offer);
    }
}

} // namespace game
