#pragma once

#include "game/Game.h"

namespace game::events {

/// A ride has been built on the event island.
struct RotatingEventAttractionReachedEvent {
    std::string AttractionID;
};

/// The park has been loaded on the event island.
struct RotatingEventFirstTimeEnterEvent {};

} // namespace game::events
