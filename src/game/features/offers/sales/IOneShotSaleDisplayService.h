#pragma once

#include "game/Game.h"

namespace game {

/// Shows the offers that appear only once.
class IOneShotSaleDisplayService : public virtual Object {
public:
    virtual bool CanShowOneShotOffer() const = 0;
    virtual bool IsOneShotOfferReadyToShow() const = 0;
    virtual bool DisplayHighestTierOffer() = 0;
    virtual void DisplayOneShotOffer() = 0;
    virtual bool DisplayOneTimeOffer() = 0;
};

} // namespace game
