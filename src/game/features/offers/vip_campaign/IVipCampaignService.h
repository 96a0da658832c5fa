#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

class VipCampaignPersistentModel : public PendingRecord {
public:
    static void Describe(Type<VipCampaignPersistentModel>& type);

    int finishVideoPowerUpTimestamp = 0;
    int videosWatchedForVipCampaign = 0;
};

/// The power-up of the income that videos keep running.
class IVipCampaignService : public virtual Object {
public:
    virtual bool IsVipCampaignActive() const = 0;
    virtual float GetVideoPowerUpMultiplier() const = 0;
    virtual int FinishVideoPowerUpTimestamp() const = 0;

    // In seconds.
    virtual int GetVideoPowerUpTimeLeft() const = 0;
    virtual int GetNextVideoPowerUpTimeLeft() const = 0;

    virtual void ResetRewards() = 0;
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<VipCampaignPersistentModel> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<VipCampaignPersistentModel>& record) = 0;
    virtual bool IsVideoPrizeLocked() const = 0;
    virtual bool CanClaimReward() const = 0;
    virtual int UnclaimedRewardsAmount() const = 0;
};

/// Binds the VIP campaign.
struct VipCampaignModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
