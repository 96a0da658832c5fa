/*
 * Passes taps on the strip's button to its listener.
 */
#include "game/features/managers_event/ui/WeekdayEventVipWidget.h"

#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(WeekdayEventVipWidget) {
    FIELDS(_button);
}

void WeekdayEventVipWidget::SubscribeToEventsInternal() {
    // The listener is read at the tap, so it may be set after subscribing.
    Listen(_button->onClick, {this, [this] { _listener->OnVipButtonClicked(); }});
}

} // namespace game
