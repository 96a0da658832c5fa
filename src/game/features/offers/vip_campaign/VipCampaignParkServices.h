#pragma once

#include "game/Game.h"

namespace game {

class IVipCampaignRewardModel;
class IVipCampaignRewardStaticModel;

/// What the campaign reads of the rest of the game.
class IVipCampaignExternalDataService : public virtual Object {
public:
    virtual int CurrentTimestamp() const = 0;
    virtual int VideoMaxSteps() const = 0;
    virtual int GetNextVideoPowerUpTimeLeft() const = 0;
    virtual float GetVideoPowerUpMultiplier() const = 0;
    virtual int GetVideoPowerUpDuration() const = 0;
    virtual int GetMaxVideoPowerUpDuration() const = 0;
};

class IVipCampaignStaticModelsRepository : public virtual Object {
public:
    virtual List<Ref<IVipCampaignRewardStaticModel>> GetRewardsStaticModels() const = 0;
};

class IVipCampaignRewardCalculatorService : public virtual Object {
public:
    virtual double CalculateAmount(const IVipCampaignRewardModel& reward) const = 0;
};

class IVipCampaignRewardsClaimService : public virtual Object {
public:
    /// Gems come from the server, so either answer may come later.
    virtual void ClaimReward(const IVipCampaignRewardModel& reward, const Action<>& onSuccess,
                             const Action<>& onFailure) = 0;
};

class IVipCampaignEventsEmitter : public virtual Object {
public:
    virtual void OnVipCampaignRewardClaimed(const IVipCampaignRewardModel& reward) {}
    virtual void OnVipCampaignVideoSeen() = 0;
};

/// Binds all of the above to the park.
struct VipCampaignServicesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
