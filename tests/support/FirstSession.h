#pragma once

#include "drive/library/ParkProbe.h"
#include "game/base/data/user/UserModel.h"

namespace support {

/// A season pass begins only for a player who has known the game for a while.
inline void MoveFirstSessionBack() {
    drive::ParkProbe::Service<game::UserModel>()->first_session = 0;
}

} // namespace support
