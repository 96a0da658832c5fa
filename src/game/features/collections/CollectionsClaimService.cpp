/*
 * Launches a reward spin behind the waiting service and reports to the caller whether it was paid.
 * The launch step wraps both the success and the failure continuation with the waiting object, so
 * either outcome goes back through it.
 */
#include "game/features/collections/CollectionsClaimService.h"

#include "game/boot/saves/SaveSystem.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(CollectionsClaimService) {
    INJECT(_spinsAdapter, _rewardsUIService, _saveSystem, _waitingService);
}

void CollectionsClaimService::ClaimReward(const std::string& spinReward, const Action<bool>& onFinalRewardClaimed) {
    using Prizes = GalvoraSpinsAdapter::Prizes;
    // One failure action covers two cases: the waiting service's own failure and a failed spin.
    const Action<> onFailed{this, [onFinalRewardClaimed] { onFinalRewardClaimed(false); }};
    const auto present = [this](const Prizes& prizes) { _rewardsUIService->ShowRewards(prizes); };
    const auto launch = [=, this](const Waiting& waiting) {
        const auto onPaid = [this, onFinalRewardClaimed,
                             next = waiting.Then<const Prizes&>({this, present})](const Prizes& prizes) {
            // The caller records its claim first, so that the save on the next line includes it.
            // The prizes are shown last.
            onFinalRewardClaimed(true);
            _saveSystem->Save();
            next(prizes);
        };
        _spinsAdapter->LaunchSpin(spinReward, {this, onPaid}, {this, [fail = waiting.Then(onFailed)](int) { fail(); }});
    };
    _waitingService->While({this, launch}, onFailed);
}

} // namespace game
