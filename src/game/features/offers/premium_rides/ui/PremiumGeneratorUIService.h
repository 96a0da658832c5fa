#pragma once

#include "game/features/offers/ui/OfferPriceView.h"

namespace game {

/// A sale of the premium ride, and whether that stands already.
class IPremiumGeneratorWidgetUIModel : public IOfferPriceUIModel {
public:
    virtual std::string SaleStaticId() const = 0;
    virtual bool IsBuilt() const = 0;
};

/// Prices and sells the premium ride.
class IPremiumGeneratorUIService : public virtual Object {
public:
    static constexpr const char* RideId = "VIKING_RIDE";
    static constexpr const char* RegularInAppId = "premium_generator_viking_ride";

    virtual Ref<IPremiumGeneratorWidgetUIModel> GetPremiumGeneratorUIModel(const std::string& saleStaticId) const = 0;
    /// Takes the cheapest sale of it that runs.
    virtual void PurchasePremiumGenerator(const Action<>& onSuccess = {}) = 0;
};

} // namespace game
