/*
 * Runs the life of an offer panel: showing prepares it and fades it in, a click buys, and a
 * success hides it and tells the listeners. Show and Hide do their preparing and disposing at once
 * and leave the rest to the sequence they return. Derived widgets supply the offer and the default
 * context.
 */
#include "game/features/offers/no_ads/ui/MultiPurposeOfferWidget.h"

#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/OfferButton.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr float FadeSeconds = 0.2f;

} // namespace

DESCRIBE(MultiPurposeOfferWidget) {
    INJECT(_inAppsUIService, _purchaseService);
    FIELDS(_content, _inAppContext);
    PARTS(_buyButton);
}

Sequence MultiPurposeOfferWidget::Show() {
    Prepare();
    return NewSequence().Append(Tweens::Fade(*_content, 1, FadeSeconds));
}

Sequence MultiPurposeOfferWidget::Hide() {
    Dispose();
    // The node stays active until the fade ends, so IsVisible is still true for those 0.2 seconds.
    const auto deactivate = [this] { GetNode().SetActive(false); };
    return NewSequence().Append(Tweens::Fade(*_content, 0, FadeSeconds)).AppendCallback({this, deactivate});
}

void MultiPurposeOfferWidget::ShowInstant() {
    Prepare();
    _content->SetAlpha(1);
}

void MultiPurposeOfferWidget::HideInstant() {
    Dispose();
    _content->SetAlpha(0);
    GetNode().SetActive(false);
}

void MultiPurposeOfferWidget::Prepare() {
    GetNode().SetActive(true);
    Initialize();
    SubscribeToEvents();
    // Passes a function, not a finished offer, so that the offer can be worked out anew when the
    // price is asked for.
    _buyButton->SetOffer(New<OfferPrice>(_inAppsUIService, [this] { return CurrentOffer(); }));
}

void MultiPurposeOfferWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &MultiPurposeOfferWidget::OnBuyButtonClicked});
}

void MultiPurposeOfferWidget::OnBuyButtonClicked() {
    _purchaseService->Purchase(_buyButton->InAppId(), _inAppContext.empty() ? DefaultContext() : _inAppContext,
                               {this, &MultiPurposeOfferWidget::OnPurchaseSuccess});
}

void MultiPurposeOfferWidget::OnPurchaseSuccess() {
    Hide();
    onPurchased.Invoke();
}

} // namespace game
