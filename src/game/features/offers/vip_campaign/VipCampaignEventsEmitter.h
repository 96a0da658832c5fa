#pragma once

#include "game/Game.h"

namespace game {

class IAnalyticsProvider;
class IProgressGoalsExtraDataSystem;
class IVipCampaignRewardModel;
class MarketAnalytics;
class MarketSystem;
class SaveSystem;

/// What follows from a video or a reward of the campaign.
class IVipCampaignEventsEmitter : public virtual Object {
public:
    virtual void OnVipCampaignRewardClaimed(const IVipCampaignRewardModel& reward) = 0;
    virtual void OnVipCampaignVideoSeen() = 0;
};

/// Counts each video among the statistics and reports it. Saves after a reward, so that no restart gives it again.
class VipCampaignEventsEmitter : public IVipCampaignEventsEmitter {
public:
    static void Describe(Type<VipCampaignEventsEmitter>& type);

    void OnVipCampaignRewardClaimed(const IVipCampaignRewardModel& reward) override;
    void OnVipCampaignVideoSeen() override;

private:
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<MarketSystem> _marketSystem;
    Inject<SaveSystem> _saveSystem;
};

} // namespace game
