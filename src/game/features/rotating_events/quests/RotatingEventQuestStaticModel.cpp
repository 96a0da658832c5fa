#include "game/features/rotating_events/quests/RotatingEventQuestStaticModel.h"

namespace game {

DESCRIBE(RotatingEventQuestStaticModel) {
    FIELD_AS(Id, "id");
    FIELD_AS(IsPremium, "is_premium");
    FIELD_AS(Tier, "tier");
    FIELD_AS(GoalContext, "goal_context");
    FIELD_AS(GoalParameter, "goal_parameter");
    FIELD_AS(GoalValue, "goal_value");
    FIELD_AS(Reward, "reward");
    FIELD_AS(LocalizationKey, "localization_key");
    FIELD_AS(NavigationType, "navigation_type");
    FIELD_AS(NavigationId, "navigation_id");
    FIELD_AS(Icon, "icon");
}

DESCRIBE(RotatingEventQuestsGroupStaticModel) {
    FIELD_AS(Id, "id");
    FIELD_AS(NewQuestsRate, "new_quests_rate");
    FIELD_AS(GenerationEndtimeOffset, "generation_end_time_offset");
    FIELD_AS(FreeQuestsAmount, "free_quests_amount");
    FIELD_AS(PremiumQuestsAmount, "premium_quests_amount");
    FIELD_AS(QuestGroupRewardSpin, "quest_group_reward_spin");
    FIELD_AS(QuestGroupRewardGoal, "quest_group_reward_goal");
}

} // namespace game
