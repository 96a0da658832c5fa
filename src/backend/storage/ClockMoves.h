#pragma once

#include "backend/Commands.h"

namespace backend {

/// Sees to it that moving the clock earns a player nothing, and costs nothing either. Inside the game, the server's
/// clock is the player's own.
///
/// At a login the times in the player's record move along with the clock. Within one boot of the device every move
/// shows. After another boot it is one when the record comes from the future. The game then does the same with what it
/// keeps itself: the reply tells it by how many seconds this player's times have ever been set back.
class ClockMoves {
public:
    static void Follow(Request& request);

    /// With every call, which may write the present time into the record.
    static void NoteTime(Request& request);
};

} // namespace backend
