/*
 * Registers the hub's preview models, from the progress bar and small widgets through the three
 * submenus to the main menu that holds them.
 */
#include "previews/features/rotating_events/ui/hub/EventHubPreviews.h"

namespace game {

REGISTER(TestQuestRotatingEventPrizesProgressBarModel);
REGISTER(TestQuestSetRewardWidgetUIModel);
REGISTER(TestNewQuestsComingWidgetUIModel);
REGISTER(TestPrizeInfoPopupWidgetUIModel);
REGISTER(TestQuestRotatingEventHubPrizesSubmenuUIModel);
REGISTER(TestQuestRotatingEventHubQuestsSubmenuUIModel);
REGISTER(TestQuestRotatingEventHubRankSubmenuUIModel);
REGISTER(TestQuestRotatingEventHubMenuUIModel);

} // namespace game
