#pragma once

#include "game/Game.h"

namespace game {

class IDailyFlagsService;
class IVideoService;

/// Rewarded videos that may be watched once a day.
class VideoDailyFlagsUseCases : public virtual Object {
public:
    static void Describe(Type<VideoDailyFlagsUseCases>& type);

    bool IsVideoEnabled(const std::string& flagId) const;

    /// Only a video that was watched to its end uses the flag up and runs `onWatched`.
    void PlayVideoForFlag(const std::string& flagId, const Action<>& onWatched);

private:
    Inject<IDailyFlagsService> _dailyFlagsService;
    Inject<IVideoService> _videoService;
};

} // namespace game
