#pragma once

#include "game/features/offers/no_ads/ui/MultiPurposeOfferWidget.h"

namespace game {

class GalvoraUISystem;

/// No-ads at its full price, for an investor's popup, which a purchase closes.
class NoAdsVIPWidget : public MultiPurposeOfferWidget {
public:
    static constexpr const char* NO_ADS_SKU = "gal_vora_no_ads";

    static void Describe(Type<NoAdsVIPWidget>& type);

private:
    ProductOffer CurrentOffer() const override;
    std::string DefaultContext() const override { return "NO_ADS:INVESTOR"; }
    void OnPurchaseSuccess() override;

    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
