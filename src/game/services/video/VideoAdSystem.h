#pragma once

#include "game/Game.h"

namespace game::services {

/// Counts the videos that the player has watched.
class VideoAdSystem : public virtual Object {
public:
    bool IsVideoAvailable() const;
    int TotalVideosWatched() const;
};

} // namespace game::services
