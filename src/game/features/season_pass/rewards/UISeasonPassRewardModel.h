#pragma once

#include "game/Game.h"

namespace game {

class RewardModel;

/// One place of the track in the menu with two tracks. Icons go by their names, and may be empty.
class IUISeasonPassRewardModel : public virtual Object {
public:
    virtual bool IsEmptyReward() const = 0;
    virtual std::string RewardId() const = 0;
    virtual bool IsPremiumReward() const = 0;
    virtual int Goal() const = 0;
    virtual bool IsRewardReached() const = 0;
    virtual bool IsRewardClaimed() const = 0;
    /// Whether the player owns the premium track.
    virtual bool HasPremium() const = 0;

    virtual std::string Icon() const { return {}; }
    /// Figures are drawn larger than other prizes.
    virtual float IconScale() const { return 1; }
    virtual std::string Description() const { return {}; }
    virtual std::string DescriptionIcon() const { return {}; }
};

/// One row of that track.
class IUISeasonPassRewardStepModel : public virtual Object {
public:
    virtual Ref<IUISeasonPassRewardModel> FreeRewardModel() const = 0;
    virtual Ref<IUISeasonPassRewardModel> PremiumRewardModel() const = 0;
    virtual int Goal() const = 0;
};

class UISeasonPassRewardStepModel : public IUISeasonPassRewardStepModel {
public:
    UISeasonPassRewardStepModel(const Ref<IUISeasonPassRewardModel>& free, const Ref<IUISeasonPassRewardModel>& premium,
                                int goal)
        : _free(free), _premium(premium), _goal(goal) {}

    Ref<IUISeasonPassRewardModel> FreeRewardModel() const override { return _free; }
    Ref<IUISeasonPassRewardModel> PremiumRewardModel() const override { return _premium; }
    int Goal() const override { return _goal; }

private:
    Ref<IUISeasonPassRewardModel> _free;
    Ref<IUISeasonPassRewardModel> _premium;
    int _goal;
};

/// Makes the models of the current pass's rewards.
class IUISeasonPassRewardModelFactory : public virtual Object {
public:
    static void InstallBindings(Container& container);

    virtual Ref<IUISeasonPassRewardModel> Create(const Ref<RewardModel>& reward) = 0;
};

} // namespace game
