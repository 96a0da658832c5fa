#pragma once

#include "game/Game.h"

namespace game {

class RotatingEventBaseController;
class RotatingEventRewardStaticModel;

/// The free and the premium reward of each goal. The server remembers which have been claimed.
class IRotatingEventsRewardsSubController : public virtual Object {
public:
    struct RewardAtGoal {
        Ref<RotatingEventRewardStaticModel> reward;
        float goal = 0;
    };

    virtual void Initialize(const RotatingEventBaseController& controller) = 0;

    /// A tier is "Free" or "Premium".
    virtual List<Ref<RotatingEventRewardStaticModel>> GetRewards(const std::string& tierId) const = 0;
    virtual bool IsRewardClaimed(const std::string& rewardId) const = 0;
    virtual bool CanBeClaimed(const std::string& rewardId) const = 0;

    // What can be claimed now, without the empty slots. The ids are in the order of the goals, and are those that the
    // player would have with `furtherPoints`.
    virtual List<std::string> GetUnclaimedRewardIds(double furtherPoints = 0) const = 0;
    virtual bool HasUnclaimedRewards() const = 0;
    virtual int UnclaimedRewardsForTier(const std::string& tierId) const = 0;

    /// The first of them, while the player is on the event's island with nothing else to attend to.
    virtual std::optional<RewardAtGoal> TryGetUnclaimedFreeReward() const = 0;

    /// These ask the server behind the waiting popup, and show the prizes or the error. With nothing to claim, or
    /// during another claim, they call neither action.
    virtual void ClaimReward(const std::string& rewardId, const Action<>& onSuccess = {},
                             const Action<>& onError = {}) = 0;
    virtual void ClaimTierRewards(const std::string& tierId, const Action<>& onSuccess = {},
                                  const Action<>& onError = {}) = 0;
    virtual bool WaitingServerResponse() const = 0;
};

} // namespace game
