/*
 * Gives premium ride offers a previewable form by passing their interfaces to FixedOfferPrice and
 * deriving from the result. The widget model adds a sale id and a built flag; the other two add no
 * members.
 */
#pragma once

#include "game/features/offers/premium_rides/ui/PremiumGeneratorMenuUIService.h"
#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/features/offers/premium_rides/ui/VikingRideOfferMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestPremiumGeneratorMenuUIModel : public FixedOfferPrice<IPremiumGeneratorMenuUIModel> {};

class TestPremiumGeneratorWidgetUIModel : public FixedOfferPrice<IPremiumGeneratorWidgetUIModel> {
public:
    std::string SaleStaticId() const override { return saleStaticId; }
    bool IsBuilt() const override { return isBuilt; }

    std::string saleStaticId;
    bool isBuilt = false;
};

// FixedOfferPrice is applied to the interface first, and VikingRideOfferMenuUIModelOf then takes
// that result as its argument.
class TestVikingRideOfferMenuUIModel
    : public VikingRideOfferMenuUIModelOf<FixedOfferPrice<IVikingRideOfferMenuUIModel>> {};

} // namespace game
