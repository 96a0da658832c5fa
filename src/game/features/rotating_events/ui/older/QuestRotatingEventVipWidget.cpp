/*
 * Turns a click on the button into a call to the listener, which decides what the click does.
 */
#include "game/features/rotating_events/ui/older/QuestRotatingEventVipWidget.h"

#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(QuestRotatingEventVipWidget) {
    PARTS(_button);
}

void QuestRotatingEventVipWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _listener->OnVipButtonClicked(); }});
}

} // namespace game
