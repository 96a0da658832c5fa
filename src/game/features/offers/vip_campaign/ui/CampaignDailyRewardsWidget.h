#pragma once

#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class AlertIndicator;
class IVipCampaignService;

/// One of the day's rewards: what it gives, or a tick once a video has brought it.
class CampaignDailyRewardWidget : public BaseWidgetOf<IVipCampaignRewardModel> {
public:
    static void Describe(Type<CampaignDailyRewardWidget>& type);

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _icon;
    Ref<Label> _amountLabel;
    Ref<Node> _claimedTick;
};

class CampaignDailyRewardWidgetPool : public WidgetPool<CampaignDailyRewardWidget, IVipCampaignRewardModel> {};

/// The day's rewards of the VIP campaign, and how many of them are still to be had.
class CampaignDailyRewardsWidget : public BaseWidget {
public:
    static void Describe(Type<CampaignDailyRewardsWidget>& type);

    void Refresh();

private:
    Inject<IVipCampaignService> _vipCampaignService;
    Ref<CampaignDailyRewardWidgetPool> _rewardsPool;
    Ref<AlertIndicator> _alertIndicator;
};

} // namespace game
