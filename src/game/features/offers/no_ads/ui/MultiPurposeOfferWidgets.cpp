/*
 * Builds the panels that sell one product inside another menu, and decides what each of them
 * sells. The shared part prepares the panel, looks up the pack and its prices, and sends a click
 * to the purchase service. Each derived panel adds its own CurrentOffer, which names the pack to
 * sell and the regular pack it is compared with. A success hides the panel and then invokes
 * onPurchased.
 */
#include "game/features/offers/no_ads/ui/MultiPurposeOfferWidgets.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/features/offers/ui/OfferPriceView.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/Menu.h"

namespace game {
namespace {

constexpr float FadeSeconds = 0.2f;

} // namespace

DESCRIBE(MultiPurposeOfferWidget) {
    INJECT(_inAppsUIService, _purchaseService);
    FIELDS(_content, _priceView, _inAppContext);
    PARTS(_buyButton);
}

Sequence MultiPurposeOfferWidget::Show() {
    Prepare();
    return NewSequence().Append(Tweens::Fade(*_content, 1, FadeSeconds));
}

Sequence MultiPurposeOfferWidget::Hide() {
    Dispose();
    // Disposing comes first and deactivation last, since an inactive node could not show the fade.
    return NewSequence().Append(Tweens::Fade(*_content, 0, FadeSeconds)).AppendCallback({this, [this] {
                                                                                             GetNode().SetActive(false);
                                                                                         }});
}

void MultiPurposeOfferWidget::ShowInstant() {
    Prepare();
    _content->SetAlpha(1);
}

void MultiPurposeOfferWidget::HideInstant() {
    Dispose();
    // Leaves the alpha at 0, so that a later Show fades in from nothing.
    _content->SetAlpha(0);
    GetNode().SetActive(false);
}

void MultiPurposeOfferWidget::Prepare() {
    GetNode().SetActive(true);
    Initialize();
    SubscribeToEvents();

    // The offer is read once here. The click buys the pack stored now, so it matches the price on
    // view even if a discount ends meanwhile.
    const Offer offer = CurrentOffer();
    _inAppStaticModel = _inAppsUIService->GetInApp(offer.inAppId);
    _priceView->Show(_inAppsUIService->GetInAppPrice(offer.regularInAppId),
                     _inAppsUIService->GetInAppPrice(offer.inAppId), offer.discount);
}

void MultiPurposeOfferWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &MultiPurposeOfferWidget::OnBuyButtonClicked});
}

void MultiPurposeOfferWidget::OnBuyButtonClicked() {
    _purchaseService->Purchase(_inAppStaticModel, _inAppContext.empty() ? DefaultContext() : _inAppContext,
                               {this, &MultiPurposeOfferWidget::OnPurchaseSuccess});
}

void MultiPurposeOfferWidget::OnPurchaseSuccess() {
    Hide();
    onPurchased.Invoke();
}

DESCRIBE(NoAdsMultiPurposeWidget) {
    INJECT(_noAdsSaleController);
}

/// Where temporary packs are sold, it sells the second of those.
MultiPurposeOfferWidget::Offer NoAdsMultiPurposeWidget::CurrentOffer() const {
    // Index 1 is the second pack, hence the count above 1: a list of one falls through to the sale
    // controller's offer, a list of two sells its last. Both ids are the same, so the pack is
    // compared only with itself.
    if (const List<std::string> packs = TestABUtils::GetNoAdsTemporalInApps();
        TestABUtils::NoAdsTemporalEnabled() && packs.Count() > 1) {
        return {packs[1], packs[1]};
    }
    return {_noAdsSaleController->GetCurrentNoAdsInAppId(), NoAdsSaleController::NO_ADS_DEFAULT_IN_APP_ID,
            _noAdsSaleController->GetDiscountForCurrentNoAdsSale()};
}

DESCRIBE(QualitySealMultiPurposeWidget) {
    INJECT(_qualitySealController);
}

MultiPurposeOfferWidget::Offer QualitySealMultiPurposeWidget::CurrentOffer() const {
    // Outside the discount both ids are equal and the discount is 0, so the three values agree.
    return {_qualitySealController->GetInAppId(), _qualitySealController->RegularInAppId(),
            _qualitySealController->GetDiscountForCurrent()};
}

DESCRIBE(NoAdsVIPWidget) {
    INJECT(_uiSystem);
}

MultiPurposeOfferWidget::Offer NoAdsVIPWidget::CurrentOffer() const {
    // Ignores any running sale: the default pack is offered against itself.
    return {NoAdsSaleController::NO_ADS_DEFAULT_IN_APP_ID, NoAdsSaleController::NO_ADS_DEFAULT_IN_APP_ID};
}

void NoAdsVIPWidget::OnPurchaseSuccess() {
    // The enclosing menu is asked to close before the base hides the panel and tells its
    // listeners.
    CloseOfferMenu(*_uiSystem, GetNode().GetComponentInParent<Menu>());
    MultiPurposeOfferWidget::OnPurchaseSuccess();
}

} // namespace game
