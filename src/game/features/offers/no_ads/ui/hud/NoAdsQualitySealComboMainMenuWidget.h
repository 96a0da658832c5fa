#pragma once

#include "game/features/offers/no_ads/ui/hud/TimedOfferButtonWidget.h"

namespace game {

class NoAdsQualitySealComboController;

/// Leads to the offer of no ads with the seal.
class NoAdsQualitySealComboMainMenuWidget : public TimedOfferButtonWidget {
public:
    static void Describe(Type<NoAdsQualitySealComboMainMenuWidget>& type);

private:
    std::optional<int> SecondsLeft() const override;
    void OnButtonClicked() override;

    Inject<NoAdsQualitySealComboController> _comboController;
};

} // namespace game
