#pragma once

#include "game/Game.h"

namespace game {

/// The player's progress in a rotating event, on its ladder of goals.
class IRotatingEventsProgressSubController : public virtual Object {
public:
    /// The goals ascend.
    virtual void SetGoals(const List<float>& goals) = 0;
    virtual void SetProgress(double progress) = 0;
    virtual void AddProgress(double amount) = 0;

    /// It goes on beyond the last goal.
    virtual double RealCurrentProgress() const = 0;
    virtual double RankingRealProgress() const = 0;

    /// It stops at the last goal.
    virtual double CurrentProgress() const = 0;
    virtual double MaxProgress() const = 0;
    virtual bool HasReachMaxProgress() const = 0;

    /// From 0 to 1, where each step takes an equal share whatever its size.
    virtual float NormalizedProgress() const = 0;

    /// The same from 0 to 100, rounded up.
    virtual double CurrentProgressPercentage() const = 0;

    // The step that is under way. It begins at 0 below the first goal, and is the last goal once that is reached.
    virtual double PreviousGoal() const = 0;
    virtual double NextGoal() const = 0;
    virtual double NextGoalProgressLeft() const = 0;
    virtual float CurrentStepPercentage() const = 0;

    /// How many goals a progress of `goal` reaches.
    virtual int GetGoalIndex(double goal) const = 0;
};

} // namespace game
