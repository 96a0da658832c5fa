#pragma once

#include "game/features/offers/vip_campaign/ui/InAppBannerWidget.h"

namespace game {

class IBrandBonusWidgetUIModel;
class IPermanentBoostersMultiPurposeWidgetUIModel;

/// Makes the models of the marketing campaign's menu, and sells what its banners show.
class IVipCampaignMenuUIService : public InAppBannerWidgetListener {
public:
    virtual Ref<IInAppBannerWidgetModel> GetQualitySealBannerWidgetModel() const = 0;
    virtual Ref<IInAppBannerWidgetModel> GetNoAdsBannerWidgetModel() const = 0;
    virtual Ref<IPermanentBoostersMultiPurposeWidgetUIModel> GetPermanentBoostersMultiPurposeWidget() const = 0;
    virtual Ref<IBrandBonusWidgetUIModel> GetBrandBonusModel() const = 0;
};

} // namespace game
