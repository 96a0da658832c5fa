#pragma once

#include "game/features/season_pass/rewards/IRewardController.h"

namespace game {

class CallFactory;
class IRewardsUIService;
class LocalGachaPrizeModelService;

/// A reward of no known kind, which is granted but not presented. The kinds derive from it.
class RewardController : public IRewardController {
public:
    static void Describe(Type<RewardController>& type);

    explicit RewardController(const Ref<RewardModel>& model) : _model(model) {}

    Ref<RewardModel> Model() const final { return _model; }
    void Claim(const std::string& passId, const OnClaimed& onSuccess, const Action<>& onFailure) final;
    void Present(const Prizes& prizes) override {}

protected:
    /// What else this kind does once the prizes are the player's.
    virtual void InternalClaim(const Prizes& prizes) {}

    Inject<IRewardsUIService> _rewardsUIService;

private:
    Inject<CallFactory> _callFactory;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Ref<RewardModel> _model;
};

/// Makes the controller for a reward's type.
class IRewardControllerFactory : public virtual Object {
public:
    virtual Ref<IRewardController> Create(const Ref<RewardModel>& model) = 0;
};

class RewardControllerFactory : public IRewardControllerFactory {
public:
    static void Describe(Type<RewardControllerFactory>& type);

    Ref<IRewardController> Create(const Ref<RewardModel>& model) override;

private:
    Inject<Container> _container;
};

} // namespace game
