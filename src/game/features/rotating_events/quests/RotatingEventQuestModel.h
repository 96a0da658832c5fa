#pragma once

#include "game/Game.h"

namespace game {

/// What a quest asks and pays, with the event's zones filled in.
struct RotatingEventQuestData {
    std::string TitleKey() const { return goalParameter + "_KEY"; }
    std::string DescriptionKey() const { return goalParameter + "_DESC"; }

    std::string id;            ///< Of its template.
    std::string goalContext;   ///< "LOCAL" counts from the quest's activation.
    std::string goalParameter; ///< The statistic that it measures.
    double goalValue = 0;
    std::string navigationType;
    std::string navigationId;
    int pointsReward = 0;
    std::string icon;
};

/// One quest of an event. It waits, is active until it is claimed, and never comes back.
class IRotatingEventQuestModel : public virtual Object {
public:
    virtual const RotatingEventQuestData& QuestData() const = 0;
    virtual const std::string& Id() const = 0;
    virtual bool IsActive() const = 0;
    virtual bool IsClaimed() const = 0;
    virtual bool IsCompleted() const = 0;
    virtual float Progress() const = 0;
    virtual bool IsDaily() const = 0;
    virtual double StartGoalValue() const = 0;
    virtual double CurrentGoalValue() const = 0;
    virtual bool IsPremium() const = 0;

    // The server's seconds at which its tier opens, and at which the event ends.
    virtual int StartDay() const = 0;
    virtual int EndDay() const = 0;
};

/// The state of a quest.
class RotatingEventQuestModel : public IRotatingEventQuestModel {
public:
    const RotatingEventQuestData& QuestData() const override { return questData; }
    const std::string& Id() const override { return id; }
    bool IsActive() const override { return isActive; }
    bool IsClaimed() const override { return isClaimed; }
    bool IsCompleted() const override { return isActive && currentGoalValue >= questData.goalValue; }
    float Progress() const override { return static_cast<float>(currentGoalValue / questData.goalValue); }
    bool IsDaily() const override { return isDaily; }
    double StartGoalValue() const override { return startGoalValue; }
    double CurrentGoalValue() const override { return currentGoalValue; }
    bool IsPremium() const override { return isPremium; }
    int StartDay() const override { return startDay; }
    int EndDay() const override { return endDay; }

    RotatingEventQuestData questData;
    std::string id;
    bool isDaily = false;
    bool isPremium = false;
    double startGoalValue = 0;
    double currentGoalValue = 0;
    bool isClaimed = false;
    bool isActive = false;
    int startDay = 0;
    int endDay = 0;
};

} // namespace game
