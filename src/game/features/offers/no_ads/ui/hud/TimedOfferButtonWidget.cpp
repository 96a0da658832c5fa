/*
 * Drives a button that shows a countdown while its offer is timed. Refresh asks the subclass for
 * the seconds left, and that one optional decides both whether the timed nodes show and what the
 * label says. Taps go to the subclass too.
 */
#include "game/features/offers/no_ads/ui/hud/TimedOfferButtonWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/offers/no_ads/TimedOfferController.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(TimedOfferButtonWidget) {
    INJECT(_uiSystem);
    FIELDS(_marketButton, _toActivateWhenTimed, _timerLabel);
}

void TimedOfferButtonWidget::Refresh() {
    const std::optional<int> secondsLeft = SecondsLeft();
    for (const Ref<Node>& node : _toActivateWhenTimed) {
        node->SetActive(secondsLeft.has_value());
    }
    // A value of 0 is still formatted; with no value the label keeps its old text.
    if (secondsLeft) {
        _timerLabel->SetText(ToCountdown(*secondsLeft));
    }
}

void TimedOfferButtonWidget::SubscribeToEventsInternal() {
    Listen(_marketButton->onClick, {this, &TimedOfferButtonWidget::OnButtonClicked});
}

std::optional<int> TimedOfferButtonWidget::SecondsLeftOf(const TimedOfferController& offer) {
    return offer.IsDiscountActive() ? std::optional(offer.GetLimitOfferRemainingTime()) : std::nullopt;
}

} // namespace game
