/*
 * Holds what a quest template offers to the generator, as a read-only interface and the row class
 * behind it. The generator filters the rows by tier and kind, draws one and copies its values into
 * a RotatingEventQuestData, so a quest that has been dealt keeps its own goal and reward.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// The template of a quest of a rotating event.
class IRotatingEventQuestStaticModel : public virtual Object {
public:
    // Kept in the dealt quest's data, where the generator compares it to avoid dealing a template
    // twice.
    virtual const std::string& Id() const = 0;

    /// The first is 1.
    virtual int Tier() const = 0;
    // Free and premium quests are drawn from separate pools, so a tier needs templates of both
    // kinds to fill both.
    virtual bool IsPremium() const = 0;
    virtual const std::string& GoalContext() const = 0;

    /// Here and in `NavigationId`, "{0}" stands for the event's first zone, "{1}" for its second...
    virtual const std::string& GoalParameter() const = 0;
    // A quest's Progress divides by it, so a row needs a value above 0.
    virtual double GoalValue() const = 0;

    /// In points of the event.
    virtual int Reward() const = 0;
    // With "MANAGER" the id is not taken for a zone, and the generator does not check it against
    // the event's zones.
    virtual const std::string& NavigationType() const = 0;
    virtual const std::string& NavigationId() const = 0;
    virtual const std::string& LocalizationKey() const = 0;
    virtual const std::string& Icon() const = 0;
};

/// Its row in the tables.
class RotatingEventQuestStaticModel : public IRotatingEventQuestStaticModel {
public:
    static void Describe(Type<RotatingEventQuestStaticModel>& type);

    const std::string& Id() const override { return id; }
    int Tier() const override { return tier; }
    bool IsPremium() const override { return is_premium; }
    const std::string& GoalContext() const override { return goal_context; }
    const std::string& GoalParameter() const override { return goal_parameter; }
    double GoalValue() const override { return goal_value; }
    int Reward() const override { return reward; }
    const std::string& NavigationType() const override { return navigation_type; }
    const std::string& NavigationId() const override { return navigation_id; }
    const std::string& LocalizationKey() const override { return localization_key; }
    const std::string& Icon() const override { return icon; }

private:
    std::string id;
    int tier = 0;
    bool is_premium = false;
    std::string goal_context;
    std::string goal_parameter;
    double goal_value = 0;
    int reward = 0;
    std::string navigation_type;
    std::string navigation_id;
    std::string localization_key;
    std::string icon;
};

} // namespace game
