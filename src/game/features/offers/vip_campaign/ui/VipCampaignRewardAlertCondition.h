#pragma once

#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class IMainMenuUIService;
class IVipCampaignService;

/// The video of the marketing campaign can be watched.
class VipCampaignRewardAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<VipCampaignRewardAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<IMainMenuUIService> _mainMenuUIService;
    Inject<IVipCampaignService> _vipCampaignService;
};

} // namespace game
