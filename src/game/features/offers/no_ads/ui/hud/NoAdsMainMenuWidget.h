/*
 * Declares the no-ads button of the main menu, which fills in the two hooks that its base leaves
 * open: time left and tap.
 */
#pragma once

#include "game/features/offers/no_ads/ui/hud/TimedOfferButtonWidget.h"

namespace game {

class NoAdsSaleController;

/// Leads to the no-ads offer.
class NoAdsMainMenuWidget : public TimedOfferButtonWidget {
public:
    static void Describe(Type<NoAdsMainMenuWidget>& type);

private:
    std::optional<int> SecondsLeft() const override;
    void OnButtonClicked() override;

    Inject<NoAdsSaleController> _noAdsSaleController;
};

} // namespace game
