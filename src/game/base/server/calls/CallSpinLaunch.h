#pragma once

#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/CallWithPrizes.h"

namespace game {

/// Pays for a spin and has the server draw its prizes.
class CallSpinLaunch : public CallWithPrizes {
public:
    CallSpinLaunch() : CallWithPrizes("/Spin/Launch", Session::WhenMade, FillsPlayerAndDynamicData | FillsGameData) {}

    void SetSpin(const std::string& spin) { AddParameter("spin", spin); }

protected:
    void OnTerminatedOk() override;
};

/// A spin whose prizes depend on the player's arena.
class CallArenaSpinLaunch : public CallSpinLaunch {
public:
    CallArenaSpinLaunch() { command = "/Spin/LaunchArena"; }
};

/// Install this to make every spin an arena spin.
using FactoryArenaSpinLaunch = CallFactoryOverwrite<CallSpinLaunch, CallArenaSpinLaunch>;

} // namespace game
