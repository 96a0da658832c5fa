/*
 * Picks one of three buttons for the state of ads and keeps the timer labels current. Each tick
 * refreshes it, and the state is worked out afresh from the sale controller and the items service,
 * so nothing here can go stale between ticks. The disabled and the temporary button both open the
 * no-ads offer.
 */
#include "game/features/offers/no_ads/ui/hud/NoAdsManagerWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/ui/NoAdsMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(NoAdsManagerWidget) {
    INJECT(_uiSystem, _noAdsSaleController, _noAdsItemsService);
    FIELDS(_disabledButton, _temporaryButton, _permanentButton, _timerLabels);
}

void NoAdsManagerWidget::Refresh() {
    const bool isPermanent = _noAdsSaleController->SkipAds();
    // Permanent wins over a running item, so exactly one button is set active: with both true, it
    // is the permanent one.
    const bool isTemporary = !isPermanent && _noAdsItemsService->IsAnyNoAdsItemActive();
    GetNode().SetActive(isTemporary && !_noAdsSaleController->HasSeenEnoughAdsForNoAds());
    _permanentButton->GetNode().SetActive(isPermanent);
    _temporaryButton->GetNode().SetActive(isTemporary);
    _disabledButton->GetNode().SetActive(!isPermanent && !isTemporary);
    // Without a running item there is no time to count down, and the labels keep their last text.
    if (!isTemporary) {
        return;
    }
    for (const Ref<Label>& label : _timerLabels) {
        label->SetText(fmt::format("{}<br>{}", Localization::Get("UI_SHOP_NO_ADS_TITLE"),
                                   ToCountdown(_noAdsItemsService->GetNoAdsTemporaryRemainingTime())));
    }
}

void NoAdsManagerWidget::InitializeInternal() {
    // Once ads are off for good this button has nothing to offer, so it takes no taps and gets no
    // listener below.
    _permanentButton->SetInteractable(false);
}

void NoAdsManagerWidget::SubscribeToEventsInternal() {
    for (const Ref<MarketButton>& button : {_disabledButton, _temporaryButton}) {
        Listen(button->onClick, {this, [this] { ShowNoAdsOffer(*_uiSystem); }});
    }
}

} // namespace game
