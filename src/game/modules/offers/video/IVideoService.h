#pragma once

#include "game/Game.h"

namespace game::modules {

/// Shows rewarded videos.
class IVideoService : public virtual Object {
public:
    virtual bool IsVideoAvailable() const = 0;
    /// `onVideoShown` hears whether the video has earned its reward.
    virtual void ShowVideo(const std::string& context, const Action<bool>& onVideoShown) = 0;
};

} // namespace game::modules
