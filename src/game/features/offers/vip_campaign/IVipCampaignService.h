#pragma once

#include "game/features/boosters/BoostTimes.h"

namespace game {

class IVipCampaignRewardModel;

/// What the save keeps of the campaign.
class VipCampaignPersistentModel : public virtual Object {
public:
    static void Describe(Type<VipCampaignPersistentModel>& type);

    int finishVideoPowerUpTimestamp = 0;
    std::optional<List<int>> videoPowerUpTurns; ///< See `BoostTimes`.
    int videosWatchedForVipCampaign = 0;
    Map<std::string, bool> rewardsClaimed;
};

/// The power-up of the income that videos keep running. Its videos also count towards a prize, and each can bring one
/// of the day's rewards. Times are in seconds.
class IVipCampaignService : public virtual Object {
public:
    /// What the analytics call it.
    static constexpr const char* Context = "VIP_CAMPAIGN";

    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<VipCampaignPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<VipCampaignPersistentModel>& record) = 0;

    // The power-up.
    virtual bool IsVipCampaignActive() const = 0;
    virtual int FinishVideoPowerUpTimestamp() const = 0;
    virtual const BoostTimes& VideoPowerUpTimes() const = 0;
    virtual int GetVideoPowerUpTimeLeft() const = 0;
    virtual float GetVideoPowerUpMultiplier() const = 0;
    /// What one video adds.
    virtual int GetVideoPowerUpDuration() const = 0;
    virtual int GetMaxVideoPowerUpDuration() const = 0;
    /// Whether another would add a good part of its time, a step to the prize, or a gift.
    virtual bool WouldVideoHelp() const = 0;
    /// Counts a video that was watched.
    virtual void AddVideoPowerUpTime() = 0;

    // The prize.
    virtual int VideosWatchedForVipCampaign() const = 0;
    virtual bool VideoPrizeToCollect() const = 0;
    virtual bool IsVideoPrizeLocked() const = 0;
    /// Until videos count towards the prize again; below 0 once they do.
    virtual int GetNextVideoPowerUpTimeLeft() const = 0;
    virtual void ResetVideosWatchedForVipCampaign() = 0;

    // The day's rewards.
    virtual const List<Ref<IVipCampaignRewardModel>>& Rewards() const = 0;
    virtual int UnclaimedRewardsAmount() const = 0;
    bool CanClaimReward() const { return UnclaimedRewardsAmount() > 0; }
    virtual void ClaimReward() = 0;
    virtual void ResetRewards() = 0;
};

/// Binds the VIP campaign.
struct VipCampaignModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
