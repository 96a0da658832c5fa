/*
 * Registers what the save keeps: the event's id and, for each quest, its state with its own copy
 * of goal and reward.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestsPersistentModel.h"

namespace game {

DESCRIBE(RotatingEventQuestPersistentModel) {
    FIELDS(id, startGoalValue, currentGoalValue, isClaimed, isActive, isPremium, isDaily, templateId, goalContext,
           goalParameter, goalValue, pointsReward, startDay, endDay, navigationType, navigationId, icon);
}

DESCRIBE(RotatingEventQuestsPersistentModel) {
    FIELDS(currentEventDynamicId, quests);
}

} // namespace game
