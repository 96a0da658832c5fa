#pragma once

#include "game/Game.h"

namespace game {

class SaleStaticModel;

/// Decides when an offer may pop up, and which. What answers a flag tells whether one did.
class IOneShotSaleDisplayService : public virtual Object {
public:
    /// One may pop up, and the newest one-shot sale has not done so lately.
    virtual bool IsOneShotOfferReadyToShow() const = 0;
    virtual void DisplayOneShotOffer() = 0;
    virtual bool CanShowOneShotOffer() const = 0;
    /// Of those that have not been shown lately.
    virtual bool DisplayHighestTierOffer() = 0;
    /// It is for the caller to ask whether the HUD allows that.
    virtual bool DisplayOneTimeOffer() = 0;
    virtual void ShowSale(const Ref<SaleStaticModel>& sale) = 0;
};

} // namespace game
