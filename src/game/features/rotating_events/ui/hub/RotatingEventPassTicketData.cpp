/*
 * Answers for one tier's ticket which purchase it offers and how many rewards wait.
 */
#include "game/features/rotating_events/ui/hub/RotatingEventPassTicketData.h"

#include "game/features/rotating_events/RotatingEventConstants.h"

namespace game {

REGISTER(RotatingEventPassTicketData);

std::string RotatingEventPassTicketData::InAppId() const {
    // Tiers other than the premium one have nothing to buy and give an empty id.
    return IsPremium() ? RotatingEventConstants::PREMIUM_PASS_IN_APP_ID : "";
}

int RotatingEventPassTicketData::AlertAmount() const {
    return CurrentEvent().Rewards->UnclaimedRewardsForTier(_tierId);
}

bool RotatingEventPassTicketData::IsPremium() const {
    return _tierId == RotatingEventConstants::PREMIUM_TIER;
}

} // namespace game
