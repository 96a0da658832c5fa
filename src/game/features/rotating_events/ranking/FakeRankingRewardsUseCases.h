#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

class CallFactory;
class IFakeRankingSystem;
class IRewardsUIService;
class ITimeProvider;
class ITokenEntitySystem;
class LocalGachaPrizeModelService;
class PremiumResearchesBackup;
class RotatingEventRankingService;
class WaitingService;

/// Claims what the player's final place among the made-up rivals has won.
class FakeRankingRewardsUseCases : public virtual Object {
public:
    static void Describe(Type<FakeRankingRewardsUseCases>& type);

    bool CanClaimRankingReward(const std::string& eventId) const;
    bool CanClaimAnyRankingReward() const { return FindRankingReadyToClaim().has_value(); }
    std::optional<std::string> FindRankingReadyToClaim() const;

    /// The winner's is 0. Without such a ranking it is -1.
    int FindRankingFinalIndex(const std::string& eventId) const;
    List<std::string> GetPossibleTokenGenerators() const;

    /// Asks the server behind the waiting popup, also for the `unclaimedRewards` of the event's tracks. `onGranted`
    /// settles the event, and `onSuccess` follows the presentation of the prizes. `onFailure` is told whether the
    /// matter is settled: only a claim that got no answer is worth making again.
    void ClaimRewards(const std::string& eventId, const std::string& selectedRewardId,
                      const List<std::string>& unclaimedRewards, const Action<>& onGranted,
                      const Action<const GachaPrizes&>& onSuccess, const Action<bool>& onFailure);

private:
    void OnClaimed(const std::string& eventId, const GachaPrizes& prizes, const Action<const GachaPrizes&>& onSuccess);

    Inject<IFakeRankingSystem> _rankingSystem;
    Inject<RotatingEventRankingService> _rankingService;
    Inject<ITimeProvider> _timeProvider;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Inject<PremiumResearchesBackup> _researchesBackup;
    Inject<CallFactory> _callFactory;
    Inject<WaitingService> _waitingService;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<IRewardsUIService> _rewardsUIService;
};

} // namespace game
