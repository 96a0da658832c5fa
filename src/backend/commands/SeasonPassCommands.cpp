// Starting a season of a pass, and claiming its rewards.

#include "backend/Commands.h"
#include "backend/Refusal.h"
#include "backend/events/Seasons.h"

namespace backend {

namespace {

void Initialize(Request& request) {
    StartSeason(request, request.Text("staticId"), request.Text("id"));
}

void Claim(Request& request) {
    ClaimSeasonReward(request, request.Text("staticId"), request.Text("rewardId"));
}

/// All of them, or none.
void ClaimRewards(Request& request) {
    const List<Json>& rewardIds = request.parameters["rewards"].Items();
    Require(!rewardIds.IsEmpty(), Code::BadParameters, "no reward is named");
    for (const Json& rewardId : rewardIds) {
        ClaimSeasonReward(request, request.Text("staticId"), TextOf(rewardId));
    }
}

const Commands Registered = {
    {"SeasonPass/Initialize", Initialize},
    {"SeasonPass/Claim", Claim, Access::Claim},
    {"SeasonPass/ClaimRewards", ClaimRewards, Access::Claim},
};

} // namespace

} // namespace backend
