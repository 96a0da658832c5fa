/*
 * Defines the server requests that start a season pass and claim its rewards. The caller creates a
 * request, sets its parameters and then sends it. Claims build on CallWithPrizes, so their success
 * handler can read the prizes from the finished call.
 */
#pragma once

// The calls of the season pass.

#include "engine/core/JsonMapper.h"
#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// Starts a pass for the player.
class CallStartSeasonPassEvent : public CallBase {
public:
    CallStartSeasonPassEvent() : CallBase("/SeasonPass/Initialize", Session::WhenMade, FillsDynamicData) {}

    void SetId(const std::string& id) { AddParameter("id", id); }
    void SetStaticId(const std::string& staticId) { AddParameter("staticId", staticId); }
    // Reads the id back from the parameters instead of a second field, so it is meaningful once
    // SetStaticId has been called.
    std::string SeasonPassEventTemplateId() const { return callParameters["staticId"].AsText(); }
};

/// Claims one reward of a pass.
class CallClaimSeasonPassReward : public CallWithPrizes {
public:
    // A claim fills the player's data as well as the dynamic data, unlike the start of a pass.
    CallClaimSeasonPassReward() : CallWithPrizes("/SeasonPass/Claim", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetStaticId(const std::string& staticId) { AddParameter("staticId", staticId); }
    std::string SeasonPassEventTemplateId() const { return callParameters["staticId"].AsText(); }
    void SetRewardId(const std::string& rewardId) { AddParameter("rewardId", rewardId); }
};

/// Claims several rewards of a pass.
class CallClaimAllSeasonPassRewards : public CallWithPrizes {
public:
    CallClaimAllSeasonPassRewards()
        : CallWithPrizes("/SeasonPass/ClaimRewards", Session::WhenMade, FillsPlayerAndDynamicData) {}

    void SetStaticId(const std::string& staticId) { AddParameter("staticId", staticId); }
    std::string SeasonPassEventTemplateId() const { return callParameters["staticId"].AsText(); }
    // The whole list travels as one JSON text under a single key: the ids a and b become
    // ["a","b"].
    void SetRewards(const List<std::string>& rewardIds) { AddParameter("rewards", ToJson(rewardIds)); }
};

} // namespace game
