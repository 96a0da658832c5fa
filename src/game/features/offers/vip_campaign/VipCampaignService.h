/*
 * Declares the campaign's state and the calls that read or change it. Persistent fields are the
 * finish time, its turns, the video count and the claimed flags; rewards awaiting an answer live
 * in memory alone. Time left, activity and prize readiness are derived on request and have no
 * fields of their own.
 */
#pragma once

#include "game/features/offers/vip_campaign/IVipCampaignService.h"

namespace game {

class IVipCampaignEventsEmitter;
class IVipCampaignExternalDataService;
class IVipCampaignRewardModel;
class IVipCampaignRewardsClaimService;
class IVipCampaignStaticModelsRepository;

/// Keeps the finish time, the count of videos and the rewards.
class VipCampaignService : public IVipCampaignService {
public:
    static void Describe(Type<VipCampaignService>& type);

    void Initialize() override;
    void Dispose() override;
    Ref<VipCampaignPersistentModel> GeneratePersistentData() override;
    void LoadPersistentData(const Ref<VipCampaignPersistentModel>& record) override;
    bool IsVipCampaignActive() const override;
    int FinishVideoPowerUpTimestamp() const override;
    const BoostTimes& VideoPowerUpTimes() const override { return _powerUpTimes; }
    int GetVideoPowerUpTimeLeft() const override;
    float GetVideoPowerUpMultiplier() const override;
    int GetVideoPowerUpDuration() const override;
    int GetMaxVideoPowerUpDuration() const override;
    bool WouldVideoHelp() const override;
    void AddVideoPowerUpTime() override;
    int VideosWatchedForVipCampaign() const override;
    bool VideoPrizeToCollect() const override;
    bool IsVideoPrizeLocked() const override;
    int GetNextVideoPowerUpTimeLeft() const override;
    void ResetVideosWatchedForVipCampaign() override;
    const List<Ref<IVipCampaignRewardModel>>& Rewards() const override;
    int UnclaimedRewardsAmount() const override;
    void ClaimReward() override;
    void ResetRewards() override;

private:
    // Rewards that are neither claimed nor awaiting an answer, built as a new list at each call.
    List<Ref<IVipCampaignRewardModel>> Claimable() const;

    Inject<Container> _container;
    Inject<IVipCampaignEventsEmitter> _eventsEmitter;
    Inject<IVipCampaignExternalDataService> _park;
    Inject<IVipCampaignRewardsClaimService> _claimService;
    Inject<IVipCampaignStaticModelsRepository> _repository;
    // Filled by Initialize and emptied by Dispose; the claimed flags live in these shared models.
    List<Ref<IVipCampaignRewardModel>> _rewards;
    List<Ref<IVipCampaignRewardModel>> _rewardsOnTheirWay; ///< The server has not answered for them yet.
    // A point on the clock of _park. Zero or any past moment reads as no time left.
    int _finishTimestamp = 0;
    // Has to move together with _finishTimestamp, which AddVideoPowerUpTime and LoadPersistentData
    // both see to.
    BoostTimes _powerUpTimes;
    // May pass the prize's maximum, which is why readiness is tested with "at least".
    int _videosWatched = 0;
};

} // namespace game
