/*
 * Draws the event's picture on refresh and hands a click to the listener.
 */
#include "game/features/rotating_events/ui/hud/QuestRotatingEventOfferWidget.h"

#include "engine/ui/graphics/Image.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(QuestRotatingEventOfferWidget) {
    FIELDS(_eventImage);
    PARTS(_button);
}

void QuestRotatingEventOfferWidget::SubscribeToEventsInternal() {
    // The listener is read at the click, not at the subscription, so it must be set before the
    // button can be pressed.
    Listen(_button->onClick, {this, [this] { _listener->OnQuestRotatingEventOfferButtonClicked(); }});
}

void QuestRotatingEventOfferWidget::RefreshInternal() {
    _eventImage->SetSprite(_model->EventIcon());
}

} // namespace game
