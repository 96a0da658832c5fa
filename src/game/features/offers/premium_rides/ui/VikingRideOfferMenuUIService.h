#pragma once

#include "game/features/offers/ui/OfferPriceView.h"

namespace game {

/// The prices of the Viking ride in one of its sales, and what it gives the whole park.
class IVikingRideOfferMenuUIModel : public IOfferPriceUIModel {
public:
    /// "+50%".
    virtual std::string AllIncomeBenefit() const = 0;
    /// "-10%".
    virtual std::string UpgradeCostBenefit() const = 0;
};

/// Holds the benefits of a `Base` that knows the prices.
template <class Base>
class VikingRideOfferMenuUIModelOf : public Base {
public:
    std::string AllIncomeBenefit() const override { return allIncomeBenefit; }
    std::string UpgradeCostBenefit() const override { return upgradeCostBenefit; }

    std::string allIncomeBenefit;
    std::string upgradeCostBenefit;
};

class VikingRideOfferMenuUIModel : public VikingRideOfferMenuUIModelOf<OfferPriceOf<IVikingRideOfferMenuUIModel>> {};

/// Serves the `VikingRideOfferMenu`.
class IVikingRideOfferMenuUIService : public virtual Object {
public:
    virtual Ref<IVikingRideOfferMenuUIModel> GetMenuUIModel(const std::string& saleStaticId) const = 0;
    /// Closes the menu first, so that the ride is seen being built.
    virtual void PurchasePremiumGenerator() = 0;
};

} // namespace game
