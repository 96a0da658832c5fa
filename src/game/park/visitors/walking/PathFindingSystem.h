#pragma once

#include "game/Game.h"

namespace game::park {

/// Keeps the map of the park's walkways.
class PathFindingSystem : public Component {
public:
    /// Scans them anew.
    void Manage();
};

} // namespace game::park
