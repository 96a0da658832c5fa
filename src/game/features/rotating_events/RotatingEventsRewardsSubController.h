/*
 * Answers what the free and the premium track have to offer, and lets one claim through at a time.
 * The queries are const and worked out afresh from the user model, the event and the progress, so
 * there is no stored list of claimable rewards to keep in step. The only state of its own is what
 * Initialize sets and the flag that the claim path switches.
 */
#pragma once

#include "game/base/server/GachaPrizesModel.h"
#include "game/features/rotating_events/IRotatingEventsRewardsSubController.h"

namespace game {

// Names are enough here, as the members hold these types through Inject and Ref. The source file
// includes the headers of what it calls.
class BiGameEventUseCases;
class CallFactory;
class FairySystem;
class GalvoraUISystem;
class GemsProgressUseCases;
class IMessageBus;
class IProgressGoalsExtraDataSystem;
class IRotatingEventPremiumPassService;
class IRotatingEventsProgressSubController;
class ITokenEntitySystem;
class LocalGachaPrizeModelService;
class MarketSystem;
class PremiumResearchesBackup;
class RotatingEventModel;
class TutorialSystem;
class UserModel;
class WaitingService;

/// Decides what can be claimed, and applies, shows and reports what the server grants.
class RotatingEventsRewardsSubController : public IRotatingEventsRewardsSubController {
public:
    static void Describe(Type<RotatingEventsRewardsSubController>& type);

    void Initialize(const RotatingEventBaseController& controller) override;

    List<Ref<RotatingEventRewardStaticModel>> GetRewards(const std::string& tierId) const override;
    bool IsRewardClaimed(const std::string& rewardId) const override;
    bool CanBeClaimed(const std::string& rewardId) const override;
    List<std::string> GetUnclaimedRewardIds(double furtherPoints = 0) const override;
    // Judges by the current progress alone, since furtherPoints defaults to 0.
    bool HasUnclaimedRewards() const override { return !GetUnclaimedRewardIds().IsEmpty(); }
    int UnclaimedRewardsForTier(const std::string& tierId) const override;
    std::optional<RewardAtGoal> TryGetUnclaimedFreeReward() const override;

    void ClaimReward(const std::string& rewardId, const Action<>& onSuccess, const Action<>& onError) override;
    void ClaimTierRewards(const std::string& tierId, const Action<>& onSuccess, const Action<>& onError) override;
    bool WaitingServerResponse() const override { return _waitingServerResponse; }

    void SendGemsAnalytics(const std::string& itemId, int amount);

private:
    Ref<RotatingEventRewardStaticModel> FindRewardStaticModel(const std::string& rewardId) const;
    bool IsRewardPremium(const std::string& rewardId) const;
    int GetRewardIndex(const std::string& rewardId) const;
    bool IsOnOffer(const std::string& rewardId) const;
    bool IsWaitingToBeClaimed(const RotatingEventRewardStaticModel& reward) const;

    void Claim(const List<std::string>& rewardIds, const Action<>& onSuccess, const Action<>& onError);
    // The two ends of a call sent by Claim. One of them has to run for each call, or
    // _waitingServerResponse stays up and every later claim is dropped.
    void OnClaimed(const List<std::string>& rewardIds, const GachaPrizes& prizes);
    void OnClaimFailed();
    void Present(const List<std::string>& rewardIds, const GachaPrizes& prizes);
    void Report(const std::string& rewardId);

    Inject<UserModel> _userModel;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<CallFactory> _callFactory;
    Inject<WaitingService> _waitingService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<IMessageBus> _messageBus;
    Inject<IRotatingEventPremiumPassService> _premiumPassService;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Inject<PremiumResearchesBackup> _researchesBackup;
    Inject<FairySystem> _fairySystem;

    // Set by Initialize and dereferenced by the queries without a check.
    Ref<RotatingEventModel> _event;
    Ref<IRotatingEventsProgressSubController> _progress;
    // Up from the moment a claim is sent until its reply. It also holds back
    // TryGetUnclaimedFreeReward.
    bool _waitingServerResponse = false;
};

} // namespace game
