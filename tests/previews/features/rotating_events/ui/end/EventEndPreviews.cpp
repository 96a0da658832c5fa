/*
 * Registers the event popup, scoreboard and token reward models declared in the header.
 */
#include "previews/features/rotating_events/ui/end/EventEndPreviews.h"

namespace game {

REGISTER(TestQuestRotatingEventRevampPopupModel);
REGISTER(TestRotatingEventScoreboardMenuUIModel);
REGISTER(TestSelectableTokenWidgetUIModel);
REGISTER(TestSelectableTokensRewardMenuUIModel);

} // namespace game
