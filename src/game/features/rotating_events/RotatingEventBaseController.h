#pragma once

#include "game/features/rotating_events/RotatingEventDynamicModel.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"

namespace game {

enum class eRotatingEventType { CLASSIC, QUEST };
ENUM_NAMES(eRotatingEventType, CLASSIC, QUEST);

/// One run of a rotating event: its template and the server's record.
class RotatingEventModel : public virtual Object {
public:
    Ref<RotatingEventStaticModel> staticModel;
    Ref<RotatingEventDynamicModel> data;
    eRotatingEventType Type = eRotatingEventType::CLASSIC;
};

/// The player's progress in a rotating event.
class IRotatingEventsProgressSubController : public virtual Object {
public:
    virtual void AddProgress(double amount) = 0;
    virtual double RankingRealProgress() const = 0;

    virtual double NextGoal() const = 0;
    virtual int GetGoalIndex(double goal) const = 0;
    virtual double NextGoalProgressLeft() const = 0;
};

/// The running rotating event.
class RotatingEventBaseController : public virtual Object {
public:
    virtual bool isActive() const = 0;
    virtual bool hasFinished() const = 0;
    /// In seconds.
    virtual int eventDuration() const = 0;
    virtual int timeToStart() const = 0;
    virtual int timeToFinish() const = 0;

    virtual bool HasPremiumPass() const = 0;
    /// The ids of the rewards of a tier, and of those that wait to be claimed.
    virtual List<std::string> RewardsOfTier(const std::string& tierId) const = 0;
    virtual List<std::string> UnclaimedRewardIds() const = 0;
    virtual bool ShouldShowCountDown() const = 0;
    virtual int UnclaimedRewardsForTier(const std::string& tierId) const = 0;
    Ref<RotatingEventModel> model;
    Ref<IRotatingEventsProgressSubController> Progress;
};

} // namespace game
