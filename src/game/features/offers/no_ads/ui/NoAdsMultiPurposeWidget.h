#pragma once

#include "game/features/offers/no_ads/ui/MultiPurposeOfferWidget.h"

namespace game {

class ProductPrices;

/// A panel that sells no-ads, at the discount that holds now.
class NoAdsMultiPurposeWidget : public MultiPurposeOfferWidget {
public:
    static void Describe(Type<NoAdsMultiPurposeWidget>& type);

private:
    ProductOffer CurrentOffer() const override;
    std::string DefaultContext() const override { return "Investor"; }

    Inject<ProductPrices> _productPrices;
};

} // namespace game
