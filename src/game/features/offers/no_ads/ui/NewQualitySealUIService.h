#pragma once

#include "game/Game.h"

namespace game {

/// Prices and sells the current island's seal.
class INewQualitySealUIService : public virtual Object {
public:
    virtual bool IsDiscountActive() const = 0;
    virtual bool IsEvent() const = 0;
    virtual void Purchase() = 0;
    /// The full price, and the one to pay now.
    virtual std::string GetPriceFormatted() const = 0;
    virtual std::string GetTimedPriceFormatted() const = 0;
    /// The percentage taken off.
    virtual float GetOffValue() const = 0;
};

} // namespace game
