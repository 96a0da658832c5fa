#pragma once

#include "game/Game.h"

namespace game::events {

/// A ride has been built on the event island.
struct RotatingEventAttractionReachedEvent {
    std::string AttractionID;
};

} // namespace game::events
