#pragma once

#include "game/features/offers/no_ads/ui/MultiPurposeOfferWidget.h"

namespace game {

class ProductPrices;

/// A panel that sells the current island's seal.
class QualitySealMultiPurposeWidget : public MultiPurposeOfferWidget {
public:
    static void Describe(Type<QualitySealMultiPurposeWidget>& type);

private:
    ProductOffer CurrentOffer() const override;
    std::string DefaultContext() const override { return "VIP"; }

    Inject<ProductPrices> _productPrices;
};

} // namespace game
