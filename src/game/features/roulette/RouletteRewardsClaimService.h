#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class GachaPrizesModel;
class IRouletteStaticModelsRepository;
class IRouletteTierStaticModel;
class MarketSystem;
class WaitingService;

/// Draws a wheel's reward on the device, and has the server grant it, behind the waiting popup.
class IRouletteRewardsClaimService : public virtual Object {
public:
    using OnWon = Action<const std::string& /*rewardId*/, const List<Ref<GachaPrizesModel>>&>;

    static constexpr int NoRewardError = -1;

    /// A tier with nothing to draw fails at once.
    virtual void ClaimReward(const std::string& tierId, const OnWon& onSuccess, const Action<int>& onFailed) = 0;
    /// The same without a draw.
    virtual void GrantReward(const std::string& rewardId, const OnWon& onSuccess, const Action<int>& onFailed) = 0;
};

class RouletteRewardsClaimService : public IRouletteRewardsClaimService {
public:
    static void Describe(Type<RouletteRewardsClaimService>& type);

    void ClaimReward(const std::string& tierId, const OnWon& onSuccess, const Action<int>& onFailed) override;
    void GrantReward(const std::string& rewardId, const OnWon& onSuccess, const Action<int>& onFailed) override;

private:
    std::string SelectRewardId(const IRouletteTierStaticModel& tier) const;

    Inject<IRouletteStaticModelsRepository> _repository;
    Inject<CallFactory> _callFactory;
    Inject<MarketSystem> _marketSystem;
    Inject<WaitingService> _waitingService;
};

} // namespace game
