/*
 * Passes the four row models from the header to REGISTER, with no other logic.
 */
#include "previews/features/rotating_events/ui/older/EventProgressPreviews.h"

namespace game {

REGISTER(TestQuestRotatingEventTaskUIModel);
REGISTER(TestQuestRotatingRewardUIModel);
REGISTER(TestQuestRotatingRewardRegularUIModel);
REGISTER(TestQuestRotatingRewardPremiumUIModel);

} // namespace game
