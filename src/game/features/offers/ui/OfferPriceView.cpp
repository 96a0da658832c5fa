/*
 * Works out an offer's prices and draws them on a buy button. The view keeps the face it last
 * drew, and Show tells its caller whether the new one differs, which OfferButton uses to hold back
 * a click on an outdated price.
 */
#include "game/features/offers/ui/OfferPriceView.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/store/ui/IInAppsUIService.h"

namespace game {

std::string OfferPrice::Price() const {
    const ProductOffer offer = _offer();
    // Without a regular pack to take the full price from, it is worked out from the sale's pack
    // and its discount.
    return offer.regularInAppId.empty() ? _prices->GetOriginalInAppPriceWithDiscount(offer.inAppId, offer.discount)
                                        : _prices->GetInAppPrice(offer.regularInAppId);
}

std::string OfferPrice::TimedPrice() const {
    return _prices->GetInAppPrice(_offer().inAppId);
}

DESCRIBE(OfferPriceView) {
    FIELDS(_normalButtonVisual, _timedButtonVisual, _priceLabel, _oldPriceLabel, _timedPriceLabel, _offLabel);
}

bool OfferPriceView::Show(const IOfferPriceUIModel& model) {
    return Show(
        {model.InAppId(), model.Price(), model.TimedPrice(), model.IsDiscountActive() ? model.OffValue() / 100 : 0});
}

bool OfferPriceView::Show(const Face& face) {
    // An unchanged face touches no labels, so calling this at each tick costs little.
    if (face == _shown) {
        return false;
    }
    _shown = face;
    // A discount of 0 stands for no sale.
    const bool isOnSale = face.discount > 0;
    _normalButtonVisual->SetActive(!isOnSale);
    _timedButtonVisual->SetActive(isOnSale);
    _priceLabel->SetText(face.currentPrice);
    _oldPriceLabel->SetText(face.fullPrice);
    _timedPriceLabel->SetText(face.currentPrice);
    _offLabel->SetText(FormatOffValue(face.discount * 100));
    return true;
}

} // namespace game
