#pragma once

#include "game/features/season_pass/rewards/IRewardController.h"

namespace game {

/// The rewards that share a goal, as the menu with two tracks shows them.
class RewardStepModel : public virtual Object {
public:
    explicit RewardStepModel(int goal) : Goal(goal) {}

    const int Goal;
    Ref<IRewardController> FreeReward;
    Ref<IRewardController> PremiumReward;
};

class IRewardStepController : public virtual Object {
public:
    virtual Ref<RewardStepModel> Model() const = 0;
    int Goal() const { return Model()->Goal; }
    /// Replaces the reward in its place. An elite one that is not also premium takes the free place.
    virtual void AddReward(const Ref<IRewardController>& reward) = 0;
};

class RewardStepController : public IRewardStepController {
public:
    explicit RewardStepController(const Ref<RewardStepModel>& model) : _model(model) {}

    Ref<RewardStepModel> Model() const override { return _model; }

    void AddReward(const Ref<IRewardController>& reward) override {
        if (reward->Goal() == _model->Goal) {
            (reward->IsPremium() ? _model->PremiumReward : _model->FreeReward) = reward;
        }
    }

private:
    Ref<RewardStepModel> _model;
};

} // namespace game
