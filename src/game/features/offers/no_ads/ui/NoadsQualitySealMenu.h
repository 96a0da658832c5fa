#pragma once

#include "game/features/offers/no_ads/ui/TimedOfferMenu.h"

namespace game {

class EpicResearchView;
class NoAdsQualitySealComboController;
class TimedOfferController;

/// No-ads together with the seal. It closes when that offer ends.
class NoadsQualitySealMenu : public TimedOfferMenu {
public:
    static void Describe(Type<NoadsQualitySealMenu>& type);

    void Refresh() override;

private:
    const TimedOfferController& Offer() const override;
    void InitializeInternal() override;

    Inject<NoAdsQualitySealComboController> _comboController;
    Ref<EpicResearchView> _epicResearchView;
};

} // namespace game
