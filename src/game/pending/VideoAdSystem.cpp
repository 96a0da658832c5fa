#include "game/services/video/VideoAdSystem.h"

namespace game::services {

int VideoAdSystem::TotalVideosWatched() const {
    return 0;
}

} // namespace game::services
