#include "game/features/offers/ui/OfferPriceView.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/offers/ui/OfferMenus.h"

namespace game {

DESCRIBE(OfferPriceView) {
    FIELDS(_normalButtonVisual, _timedButtonVisual, _priceLabel, _oldPriceLabel, _timedPriceLabel, _offLabel);
}

void OfferPriceView::Show(const IOfferPriceUIModel& model) {
    Show(model.Price(), model.TimedPrice(), model.IsDiscountActive() ? model.OffValue() / 100 : 0);
}

void OfferPriceView::Show(const std::string& fullPrice, const std::string& currentPrice, float discount) {
    _normalButtonVisual->SetActive(discount <= 0);
    _timedButtonVisual->SetActive(discount > 0);
    _priceLabel->SetText(currentPrice);
    _oldPriceLabel->SetText(fullPrice);
    _timedPriceLabel->SetText(currentPrice);
    _offLabel->SetText(FormatOffValue(discount * 100));
}

} // namespace game
