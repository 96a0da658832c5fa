#pragma once

#include "game/Game.h"

namespace game {

/// What this device keeps of the player: the save and the preferences. When the server finds that the clock was moved,
/// it sets the times in the player's record back, and these follow.
class DeviceRecords {
public:
    /// By how many seconds the player's times have ever been set back. Every save notes it.
    static int SecondsSetBack();

    /// At the login, before anything reads them: moves the preferences.
    static void Follow(int secondsSetBack);

    /// A save, with its times as they would be had it been written today.
    static Json InStep(const Json& save);
};

} // namespace game
