/*
 * Passes the five HUD models from the header to REGISTER, inside namespace game, with no other
 * logic.
 */
#include "previews/features/rotating_events/ui/hud/EventBoardPreviews.h"

namespace game {

REGISTER(TestQuestSetPreviewWidgetUIModel);
REGISTER(TestPrizeNavigationWidgetUIModel);
REGISTER(TestEventQuestBoardWidgetUIModel);
REGISTER(TestQuestRotatingEventBoardWidgetUIModel);
REGISTER(TestQuestRotatingEventOfferWidgetUIModel);

} // namespace game
