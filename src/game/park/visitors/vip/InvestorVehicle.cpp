/*
 * Adds up what the passengers bring and decides when their offer may be shown and claimed.
 * Subclasses supply the passengers and the arrival; BeginClaim closes the offer and Offer reopens
 * it.
 */
#include "game/park/visitors/vip/InvestorVehicle.h"

#include "game/park/visitors/vip/PeopleVIPController.h"

namespace game {

bool InvestorVehicle::IsRewardKnown() const {
    return Passengers().All([](const Ref<PeopleVIPController>& person) { return person->IsRewardKnown(); });
}

int InvestorVehicle::GemsRewardAmount() const {
    int gems = 0;
    for (const Ref<PeopleVIPController>& person : Passengers()) {
        gems += person->Gems();
    }
    return gems;
}

double InvestorVehicle::MoneyRewardAmount() const {
    double money = 0;
    for (const Ref<PeopleVIPController>& person : Passengers()) {
        money += person->Money();
    }
    return money;
}

bool InvestorVehicle::CanBeClaimed() const {
    return !Passengers().IsEmpty() && !IsLeaving() && !_isBeingClaimed && IsRewardKnown();
}

void InvestorVehicle::Offer() {
    // Both flags are reset first, as CanBeClaimed would otherwise refuse after a failed claim.
    _isClicked = _isBeingClaimed = false;
    if (HasArrived() && CanBeClaimed()) {
        ShowOffer();
    }
}

} // namespace game
