/*
 * Decides when a ranking's reward can be claimed and carries the claim through. A ranking is
 * claimable from its finish time on, for as long as the ranking system still holds it. A claim
 * sends the final place to the server; a good reply first runs the caller's `onGranted`, then
 * deletes the ranking, stores the prizes and shows them.
 */
#include "game/features/rotating_events/ranking/FakeRankingRewardsUseCases.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/time/ITimeProvider.h"
#include "game/base/server/CallFactory.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/RotatingEventCalls.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(FakeRankingRewardsUseCases) {
    INJECT(_rankingSystem, _rankingService, _timeProvider, _tokenEntitySystem, _researchesBackup, _callFactory,
           _waitingService, _localPrizes, _rewardsUIService);
}

// The finish second itself already counts as over. An unknown or deleted ranking can't be claimed.
bool FakeRankingRewardsUseCases::CanClaimRankingReward(const std::string& eventId) const {
    const Ref<IFakeRankingController> ranking = _rankingSystem->FindRanking(eventId);
    return ranking && _timeProvider->Time() >= ranking->Model()->FinishTimestamp();
}

// Applies the same test to all rankings and takes the first that passes, so several finished ones
// are claimed one after another.
std::optional<std::string> FakeRankingRewardsUseCases::FindRankingReadyToClaim() const {
    const auto isOver = [this](IFakeRankingController& ranking) {
        return CanClaimRankingReward(ranking.Model()->Id());
    };
    const List<Ref<IFakeRankingController>> ready = _rankingSystem->Find({this, isOver});
    return ready.IsEmpty() ? std::nullopt : std::optional(ready.First()->Model()->Id());
}

// The model counts places from 1 and the result from 0: place 3 becomes 2.
int FakeRankingRewardsUseCases::FindRankingFinalIndex(const std::string& eventId) const {
    const Ref<IFakeRankingController> ranking = _rankingSystem->FindRanking(eventId);
    return ranking ? ranking->Model()->GetFinalLocalUserPosition() - 1 : -1;
}

List<std::string> FakeRankingRewardsUseCases::GetPossibleTokenGenerators() const {
    return _rankingService->GetPossibleTokenGenerators();
}

void FakeRankingRewardsUseCases::ClaimRewards(const std::string& eventId, const std::string& selectedRewardId,
                                              const List<std::string>& unclaimedRewards, const Action<>& onGranted,
                                              const Action<const GachaPrizes&>& onSuccess,
                                              const Action<bool>& onFailure) {
    // Both calls come before the check and the request, so they also run for a claim that is then
    // refused.
    _tokenEntitySystem->CacheTokenEntityValues();
    _researchesBackup->TakeSnapshot();
    if (!CanClaimRankingReward(eventId)) {
        Debug::LogError("#RotatingEvent# Can not claim ranking rewards for event " + eventId + "!");
        // True tells the caller that the matter is settled and another try is pointless.
        onFailure(true);
        return;
    }

    const Ref<CallClaimRankingClientRewards> call = _callFactory->Create<CallClaimRankingClientRewards>();
    call->SetEventID(eventId);
    call->SetUnclaimedRewards(unclaimedRewards);
    call->SetPosition(FindRankingFinalIndex(eventId));
    // No selection is sent as an empty list, not as a list with one empty id.
    call->SetSelectableRewards(selectedRewardId.empty() ? List<std::string>() : List<std::string>{selectedRewardId});

    // The id and the callbacks are captured by value, since the reply may come after this method
    // has returned.
    const auto onClaimed = [this, eventId, onGranted, onSuccess](CallBase& reply) {
        onGranted();
        OnClaimed(eventId, reply.As<CallClaimRankingClientRewards>().prizes, onSuccess);
    };
    // Only a fatal error leaves the claim open for another try; other failures count as settled.
    const auto onFailed = [onFailure](CallBase& reply) { onFailure(reply.result != RESULT_FATAL_ERROR); };
    _waitingService->Call(call, {this, onClaimed}, {this, onFailed});
}

void FakeRankingRewardsUseCases::OnClaimed(const std::string& eventId, const GachaPrizes& prizes,
                                           const Action<const GachaPrizes&>& onSuccess) {
    // From here on the ranking is no longer found, so it can't be claimed a second time.
    _rankingSystem->DeleteRanking(eventId);
    _localPrizes->AddLocalPrizes(prizes, {"QUEST_ROTATING_EVENT_REWARDS"});
    // The prizes are copied into the callback because it may outlive the reply they came from.
    _rewardsUIService->ShowRewards(prizes, {this, [onSuccess, prizes] { onSuccess(prizes); }},
                                   eRewardsMenuType::GACHA_BALL);
}

} // namespace game
