/*
 * Builds the price model of a pack from the prices service, and writes it into the labels of the
 * button's current state. The button itself only forwards its click and its interactable flag to
 * the inner button.
 */
#include "game/features/store/ui/InAppOfferButton.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

Ref<InAppOfferButtonUIModel> InAppOfferButtonUIModel::Of(const IInAppsUIService& prices, const std::string& inAppId) {
    const Ref<GalvoraInAppStaticModel> inApp = prices.GetInApp(inAppId).As<GalvoraInAppStaticModel>();
    // A share, so 0.25 becomes an off value of 25 below. An empty pack counts as undiscounted.
    const float discount = inApp ? inApp->discount : 0;
    return New<InAppOfferButtonUIModel>(discount > 0, discount * 100, prices.GetInAppPrice(inAppId),
                                        prices.GetOriginalInAppPriceWithDiscount(inAppId, discount));
}

DESCRIBE(InAppOfferButton) {
    PARTS(_button);
}

Event<>& InAppOfferButton::onClick() const {
    return _button->onClick;
}

bool InAppOfferButton::Interactable() const {
    return _button->Interactable();
}

DESCRIBE(InAppOfferButtonBaseState) {
    FIELDS(_regularPriceLabel);
}

void InAppOfferButtonBaseState::Refresh() {
    _regularPriceLabel->SetText(_model->RegularPrice());
}

// It adds no fields to its base, so it has no description of its own.
REGISTER(InAppOfferButtonRegularState);

DESCRIBE(InAppOfferButtonDiscountState) {
    FIELDS(_discountedPriceLabel, _offLabel);
}

void InAppOfferButtonDiscountState::Refresh() {
    // The base fills the regular price, which this state shows beside the discounted one.
    InAppOfferButtonBaseState::Refresh();
    _discountedPriceLabel->SetText(_model->DiscountedPrice());
    _offLabel->SetText(FormatOffValue(_model->OffValue()));
}

} // namespace game
