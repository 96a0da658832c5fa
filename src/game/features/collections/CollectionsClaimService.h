#pragma once

#include "game/Game.h"

namespace game {

class GalvoraSpinsAdapter;
class IRewardsUIService;
class SaveSystem;
class WaitingService;

/// Pays the spin of a collection's reward, or of the final one, behind the waiting popup.
class ICollectionsClaimService : public virtual Object {
public:
    /// Calls back with whether it was paid, and then shows the prizes.
    virtual void ClaimReward(const std::string& spinReward, const Action<bool>& onFinalRewardClaimed) = 0;
};

class CollectionsClaimService : public ICollectionsClaimService {
public:
    static void Describe(Type<CollectionsClaimService>& type);

    void ClaimReward(const std::string& spinReward, const Action<bool>& onFinalRewardClaimed) override;

private:
    Inject<GalvoraSpinsAdapter> _spinsAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<SaveSystem> _saveSystem;
    Inject<WaitingService> _waitingService;
};

} // namespace game
