#pragma once

#include "game/Game.h"

namespace game {

class IUISeasonPassRewardModel;
class RewardModel;

/// The rewards of the current pass, for the menus. Without a pass nothing is unclaimed, and a claim fails.
class IUISeasonPassRewardsService : public virtual Object {
public:
    static void InstallBindings(Container& container);

    /// No reward gives the model of an empty place.
    virtual Ref<IUISeasonPassRewardModel> CreateUIRewardModel(const Ref<RewardModel>& reward) const = 0;

    virtual bool CanClaimReward(const std::string& rewardId) const = 0;
    virtual int UnclaimedRewardsAmount() const = 0;
    bool HasUnclaimedRewards() const { return UnclaimedRewardsAmount() > 0; }
    virtual int GetUnclaimedRewardsCount(const std::string& tierId) const = 0;
    virtual bool HasVehicleReward() const = 0;

    // Both wait for the server, and then present the prizes or the error.
    virtual void ClaimReward(const std::string& rewardId, const Action<>& onSuccess = {},
                             const Action<>& onFailure = {}) = 0;
    virtual void ClaimTierRewards(const std::string& tierId, const Action<>& onSuccess = {},
                                  const Action<>& onFailure = {}) = 0;
};

} // namespace game
