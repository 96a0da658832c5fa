/*
 * Ties a rewarded video to a daily flag: the flag is checked before the video and used up after
 * it. A disabled flag ends the request without a callback.
 */
#include "game/features/videos/VideoDailyFlagsUseCases.h"

#include "game/base/services/daily/IDailyFlagsService.h"
#include "game/features/videos/IVideoService.h"

namespace game {

DESCRIBE(VideoDailyFlagsUseCases) {
    INJECT(_dailyFlagsService, _videoService);
}

bool VideoDailyFlagsUseCases::IsVideoEnabled(const std::string& flagId) const {
    return _dailyFlagsService->IsFlagEnabled(flagId);
}

void VideoDailyFlagsUseCases::PlayVideoForFlag(const std::string& flagId, const Action<>& onWatched) {
    if (!IsVideoEnabled(flagId)) {
        return;
    }
    const auto onVideoShown = [this, flagId, onWatched](bool wasWatched) {
        if (wasWatched) {
            // Disabled before the callback, so that code run by it already finds the flag used.
            _dailyFlagsService->SetFlagDisabled(flagId);
            onWatched();
        }
    };
    // The video's context is the flag id in capitals: "bonus" is shown as "BONUS".
    _videoService->ShowVideo(ToUpper(flagId), {this, onVideoShown});
}

} // namespace game
