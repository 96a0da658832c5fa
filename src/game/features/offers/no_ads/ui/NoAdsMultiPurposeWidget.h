#pragma once

#include "game/features/offers/no_ads/ui/MultiPurposeOfferWidget.h"

namespace game {

class NoAdsSaleController;

/// A panel that sells no-ads, at the discount that holds now.
class NoAdsMultiPurposeWidget : public MultiPurposeOfferWidget {
public:
    static void Describe(Type<NoAdsMultiPurposeWidget>& type);

private:
    Offer CurrentOffer() const override;
    std::string DefaultContext() const override { return "Investor"; }

    Inject<NoAdsSaleController> _noAdsSaleController;
};

} // namespace game
