#pragma once

#include "game/features/offers/no_ads/TimedOfferController.h"

namespace game {

class NoAdsSaleController;

/// The offer of no ads together with the quality seal. It is sold only while its time runs.
class NoAdsQualitySealComboController : public TimedOfferController {
public:
    static void Describe(Type<NoAdsQualitySealComboController>& type);

    bool HasAnyComponentOfTheCombo() const;
    std::string GetInAppId() const override { return Config().inAppId; }
    Ref<InAppStaticModel> GetInAppStaticModel() const override;
    /// Half of what the two cost.
    ProductOffer CurrentOffer() const override { return {GetInAppId(), {}, 0.5f}; }

private:
    TimedOfferConfig ReadConfig() const override;
    bool CanOpen() const override;
    bool IsOwned() const override { return HasAnyComponentOfTheCombo(); }
    std::string RegularInAppId() const override { return {}; }

    Inject<NoAdsSaleController> _noAdsSale;
};

} // namespace game
