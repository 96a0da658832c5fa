#pragma once

#include "game/base/server/CallBase.h"

namespace game {

/// Asks how many gems a flying visitor brings.
class CallDroneKill : public CallBase {
public:
    static void Describe(Type<CallDroneKill>& type);
    CallDroneKill() : CallBase("/User/DroneKill", Session::WhenMade) {}

    int prizeGems = 0;
};

/// Asks how many gems the investor in the helicopter brings.
class CallCalculateVIPGems : public CallDroneKill {};

/// Takes the investor's gems.
class CallVIPGemsClaim : public CallBase {
public:
    CallVIPGemsClaim() : CallBase("/User/DroneClaim", Session::WhenMade, FillsPlayer | MovesValue) {}
};

} // namespace game
