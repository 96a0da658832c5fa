#pragma once

#include "drive/library/Driver.h"

namespace drive {

/// One move of a player who does as the tutorials say: a tap where the hand points, the way out of a menu that has been
/// left to the player, or a short wait. False, with nothing done, while no tutorial plays.
bool FollowTheHand(Driver& driver);

} // namespace drive
