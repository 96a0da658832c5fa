#pragma once

#include "game/Game.h"

namespace game {

/// The template of a quest of a rotating event. Its goal and destination have places for the event's zones.
class RotatingEventQuestStaticModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventQuestStaticModel>& type);

    std::string Id;
    bool IsPremium = false;
    int Tier = 0;
    std::string GoalContext;
    std::string GoalParameter;
    double GoalValue = 0;
    int Reward = 0;
    std::string LocalizationKey;
    std::string NavigationType;
    std::string NavigationId;
    std::string Icon;
};

/// How many quests a rotating event hands out, how often, and what a set of them pays.
class RotatingEventQuestsGroupStaticModel : public virtual Object {
public:
    static void Describe(Type<RotatingEventQuestsGroupStaticModel>& type);

    std::string Id;
    int NewQuestsRate = 0;
    int GenerationEndtimeOffset = 0;
    int FreeQuestsAmount = 0;
    int PremiumQuestsAmount = 0;
    std::string QuestGroupRewardSpin;
    int QuestGroupRewardGoal = 0;
};

} // namespace game
