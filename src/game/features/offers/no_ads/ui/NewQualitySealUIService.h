#pragma once

#include "game/features/offers/ui/OfferPriceView.h"

namespace game {

/// Prices and sells the current island's seal.
class INewQualitySealUIService : public IOfferPriceUIModel {
public:
    virtual bool IsEvent() const = 0;
    virtual void Purchase() = 0;
    /// The full price, and the one to pay now.
    virtual std::string GetPriceFormatted() const = 0;
    virtual std::string GetTimedPriceFormatted() const = 0;
    /// The percentage taken off.
    virtual float GetOffValue() const = 0;

    std::string Price() const final { return GetPriceFormatted(); }
    std::string TimedPrice() const final { return GetTimedPriceFormatted(); }
    float OffValue() const final { return GetOffValue(); }
};

} // namespace game
