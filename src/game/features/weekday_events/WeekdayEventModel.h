#pragma once

#include "game/features/weekday_events/WeekdayEventDynamicModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

/// The state of one run of a weekday event, and its goals. `cache` is the points that are still flying to their bar.
class IWeekdayEventModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual Ref<IWeekdayEventDynamicModel> DynamicModel() const = 0;
    /// Empty for an event that the tables lack.
    virtual Ref<IWeekdayEventStaticModel> StaticModel() const = 0;

    virtual bool HasStarted() const = 0;
    virtual void SetHasStarted(bool hasStarted) = 0;
    virtual bool HasFinished() const = 0;
    virtual void SetHasFinished(bool hasFinished) = 0;
    virtual double Progress() const = 0;
    virtual void SetProgress(double points) = 0;

    /// The highest goal.
    virtual double MaxProgress() const = 0;
    virtual bool IsRewardClaimed(const std::string& rewardId) const = 0;
    /// In the order of the goals, or -1.
    virtual int GetRewardIndex(const std::string& rewardId) const = 0;

    // Past the end, these four give the last reward and its goal.
    virtual Ref<IWeekdayEventRewardStaticModel> GetNextReward(double cache) const = 0;
    virtual Ref<IWeekdayEventRewardStaticModel> GetNextRewardToClaim() const = 0;
    virtual double GetNextGoal(double cache) const = 0;
    virtual double GetNextGoalToClaim() const = 0;

    // 0 when there is no such goal.
    virtual double GetPrevGoal(double cache) const = 0;
    virtual double GetPenultimateGoal() const = 0;
    virtual double GetPrevGoalClaimed() const = 0;
};

class WeekdayEventModel : public IWeekdayEventModel {
public:
    WeekdayEventModel(Ref<IWeekdayEventDynamicModel> dynamicModel, Ref<IWeekdayEventStaticModel> staticModel);

    std::string Id() const override;
    Ref<IWeekdayEventDynamicModel> DynamicModel() const override;
    Ref<IWeekdayEventStaticModel> StaticModel() const override;

    bool HasStarted() const override { return _hasStarted; }
    void SetHasStarted(bool hasStarted) override { _hasStarted = hasStarted; }
    bool HasFinished() const override { return _hasFinished; }
    void SetHasFinished(bool hasFinished) override { _hasFinished = hasFinished; }
    double Progress() const override { return _progress; }
    void SetProgress(double points) override { _progress = points; }

    double MaxProgress() const override;
    bool IsRewardClaimed(const std::string& rewardId) const override;
    int GetRewardIndex(const std::string& rewardId) const override;

    Ref<IWeekdayEventRewardStaticModel> GetNextReward(double cache) const override;
    Ref<IWeekdayEventRewardStaticModel> GetNextRewardToClaim() const override;
    double GetNextGoal(double cache) const override;
    double GetNextGoalToClaim() const override;

    double GetPrevGoal(double cache) const override;
    double GetPenultimateGoal() const override;
    double GetPrevGoalClaimed() const override;

private:
    Ref<IWeekdayEventRewardStaticModel> LastReward() const;

    Ref<IWeekdayEventDynamicModel> _dynamicModel;
    Ref<IWeekdayEventStaticModel> _staticModel;
    List<Ref<IWeekdayEventRewardStaticModel>> _inGoalOrder;
    double _progress = 0;
    bool _hasStarted = false;
    bool _hasFinished = false;
};

} // namespace game
