#pragma once

#include "game/Game.h"

namespace game {

class PeopleVIPController;

/// What brings investors to the park, and waits with them until the player has taken their offer or turned it down.
class InvestorVehicle : public virtual Object {
public:
    /// None once it has gone.
    virtual List<Ref<PeopleVIPController>> Passengers() const = 0;

    // The reward.

    bool IsRewardKnown() const;
    bool HasGemsAsReward() const { return GemsRewardAmount() > 0; }
    int GemsRewardAmount() const;
    double MoneyRewardAmount() const;

    /// It has not left, and its reward is known and not being claimed.
    bool CanBeClaimed() const;
    void BeginClaim() { _isBeingClaimed = true; }

    /// Lets the player take the offer (again), as soon as the vehicle has arrived.
    void Offer();

    /// For investors who have been paid out or turned down.
    virtual void Leave() = 0;
    virtual bool IsLeaving() const = 0;

protected:
    virtual bool HasArrived() const = 0;
    virtual void ShowOffer() = 0;

    /// Whether a tap opens the offer, which it does once.
    bool TakeTap() { return CanBeClaimed() && !std::exchange(_isClicked, true); }

    bool _isClicked = false;
    bool _isBeingClaimed = false;
};

} // namespace game
