/*
 * Reports that no video is available and that none was watched.
 */
#include "game/services/video/VideoAdSystem.h"

namespace game::services {

bool VideoAdSystem::IsVideoAvailable() const {
    return false;
}

int VideoAdSystem::TotalVideosWatched() const {
    return 0;
}

} // namespace game::services
