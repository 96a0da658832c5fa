#pragma once

#include "game/ui/badges/AlertIndicator.h"

namespace game {

class IVipCampaignService;

/// The rewards of the marketing campaign, once one can be claimed.
class VipRewardsAlertCondition : public Component, public IBadgeConditional {
public:
    static void Describe(Type<VipRewardsAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;
    int GetAlertAmount() override;

private:
    Inject<IVipCampaignService> _vipCampaignService;
};

} // namespace game
