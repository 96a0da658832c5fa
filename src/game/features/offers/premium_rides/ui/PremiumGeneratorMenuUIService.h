#pragma once

#include "game/features/offers/ui/OfferPriceView.h"

namespace game {

/// The prices of the premium ride in one of its sales.
class IPremiumGeneratorMenuUIModel : public IOfferPriceUIModel {};

/// Serves the `PremiumGeneratorMenu`.
class IPremiumGeneratorMenuUIService : public virtual Object {
public:
    virtual Ref<IPremiumGeneratorMenuUIModel> GetMenuUIModel(const std::string& saleStaticId) const = 0;
    /// Closes the menu first, so that the ride is seen being built.
    virtual void PurchasePremiumGenerator() = 0;
};

} // namespace game
