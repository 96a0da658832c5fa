#pragma once

#include "game/Game.h"

namespace game::server {

/// The whole park as it is saved.
class MarketSaveModel : public virtual Object {
public:
    int timestamp = 0; ///< In the server's seconds.
};

} // namespace game::server
