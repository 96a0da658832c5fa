/*
 * Declares the service that makes a list of reward models, one for each slot view, and returns it
 * by value so the caller owns the list.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IPachinkoRewardModel;
class RewardViewsManager;

/// Gives each slot its model.
class IRewardsGeneratorService : public virtual Object {
public:
    virtual List<Ref<IPachinkoRewardModel>> GenerateRewards() = 0;
};

class RewardsTemplatesService : public IRewardsGeneratorService {
public:
    static void Describe(Type<RewardsTemplatesService>& type);

    // A further call makes new models and gives them to the views again.
    List<Ref<IPachinkoRewardModel>> GenerateRewards() override;

private:
    Inject<RewardViewsManager> _viewsManager;
    Inject<Container> _container;
};

} // namespace game
