#pragma once

#include "game/Game.h"

namespace game {

/// How many quests a rotating event hands out, how often, and what a set of them pays.
class IRotatingEventQuestsGroupStaticModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;

    /// The seconds between two tiers.
    virtual int NewQuestsRate() const = 0;
    virtual int FreeQuestsAmount() const = 0;
    virtual int PremiumQuestsAmount() const = 0;

    /// The seconds before the finish in which no tier begins.
    virtual int GenerationEndtimeOffset() const = 0;
    virtual const std::string& QuestGroupRewardSpin() const = 0;
    virtual int QuestGroupRewardGoal() const = 0;
};

/// Its row in the tables.
class RotatingEventQuestsGroupStaticModel : public IRotatingEventQuestsGroupStaticModel {
public:
    static void Describe(Type<RotatingEventQuestsGroupStaticModel>& type);

    const std::string& Id() const override { return id; }
    int NewQuestsRate() const override { return new_quests_rate; }
    int FreeQuestsAmount() const override { return free_quests_amount; }
    int PremiumQuestsAmount() const override { return premium_quests_amount; }
    int GenerationEndtimeOffset() const override { return generation_end_time_offset; }
    const std::string& QuestGroupRewardSpin() const override { return quest_group_reward_spin; }
    int QuestGroupRewardGoal() const override { return quest_group_reward_goal; }

private:
    std::string id;
    int new_quests_rate = 0;
    int free_quests_amount = 0;
    int premium_quests_amount = 0;
    int generation_end_time_offset = 0;
    std::string quest_group_reward_spin;
    int quest_group_reward_goal = 0;
};

} // namespace game
