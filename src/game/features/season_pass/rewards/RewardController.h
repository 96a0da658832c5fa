#pragma once

#include "game/features/season_pass/rewards/IRewardController.h"

namespace game {

class CallFactory;
class GachaPrizesModel;
class IRewardsUIService;
class LocalGachaPrizeModelService;

/// A reward of no known kind, which is granted but not presented. The kinds derive from it.
class RewardController : public IRewardController {
public:
    static void Describe(Type<RewardController>& type);

    /// The controller for the reward's type.
    static Ref<RewardController> Create(Container& container, const Ref<RewardModel>& model);

    explicit RewardController(const Ref<RewardModel>& model) : _model(model) {}

    Ref<RewardModel> Model() const final { return _model; }
    void Claim(const std::string& passId, const Action<const Action<>&>& onSuccess, const Action<>& onFailure) final;

protected:
    using Prizes = List<Ref<GachaPrizesModel>>;

    /// What else this kind does once the prizes are the player's.
    virtual void InternalClaim(const Prizes& prizes) {}
    virtual void Present(const Prizes& prizes) {}

    Inject<IRewardsUIService> _rewardsUIService;

private:
    Inject<CallFactory> _callFactory;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Ref<RewardModel> _model;
};

} // namespace game
