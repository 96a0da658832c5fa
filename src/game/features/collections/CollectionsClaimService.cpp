#include "game/features/collections/CollectionsClaimService.h"

#include "game/boot/saves/SaveSystem.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"

namespace game {

DESCRIBE(CollectionsClaimService) {
    INJECT(_spinsAdapter, _rewardsUIService, _saveSystem);
}

void CollectionsClaimService::ClaimReward(const std::string& spinReward, const Action<bool>& onFinalRewardClaimed) {
    const auto onPaid = [this, onFinalRewardClaimed](const GalvoraSpinsAdapter::Prizes& prizes) {
        onFinalRewardClaimed(true);
        _saveSystem->Save();
        _rewardsUIService->ShowRewards(prizes);
    };
    _spinsAdapter->LaunchSpin(spinReward, {this, onPaid},
                              {this, [onFinalRewardClaimed] { onFinalRewardClaimed(false); }});
}

} // namespace game
