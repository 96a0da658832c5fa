/*
 * Disposes the ad providers through the ad system and completes within the same call, without
 * waiting for a reply from them.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/base/services/video/VideoAdSystem.h"

namespace game {

/// Stops listening to the ad networks.
class TaskStopVideoAds : public Task {
public:
    static void Describe(Type<TaskStopVideoAds>& type);

protected:
    void DoStart() override {
        _videoAdSystem->Dispose();
        Complete();
    }

private:
    Inject<VideoAdSystem> _videoAdSystem;
};

DESCRIBE(TaskStopVideoAds) {
    INJECT(_videoAdSystem);
}

} // namespace game
