#pragma once

#include "game/Game.h"

namespace game {

class IVideoButtonUIModel;

/// Makes the models of the video buttons.
class IVideosUIService : public virtual Object {
public:
    virtual Ref<IVideoButtonUIModel> GetVideoModel() const = 0;

    /// For a video that is never skipped.
    virtual Ref<IVideoButtonUIModel> GetSuperVideoModel() const = 0;
};

} // namespace game
