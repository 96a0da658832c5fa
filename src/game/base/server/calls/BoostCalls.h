/*
 * Defines two calls on the player's boosts and earnings, each fixing its route, session mode and
 * flags. Only the boost also asks for dynamic data.
 */
#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// Uses a boost up.
class CallConsumeBoost : public CallBase {
public:
    CallConsumeBoost() : CallBase("/User/ConsumeBoost", Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    void SetBoostId(const std::string& boostId) { AddParameter("boostId", boostId); }
};

/// Pays for multiplied earnings.
class CallMultiplyEarnings : public CallBase {
public:
    CallMultiplyEarnings() : CallBase("/User/MultiplyEarnings", Session::WhenMade, FillsPlayer | MovesValue) {}
};

} // namespace game
