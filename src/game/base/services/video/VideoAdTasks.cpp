#include "game/base/kernel/tasks/Task.h"
#include "game/base/services/video/VideoAdSystem.h"

namespace game {

/// Starts the ad networks, which needs the player's id and variables.
class TaskInitVideoAds : public Task {
public:
    static void Describe(Type<TaskInitVideoAds>& type);

protected:
    void DoStart() override {
        _videoAdSystem->Initialize();
        Complete();
    }

private:
    Inject<VideoAdSystem> _videoAdSystem;
};

DESCRIBE(TaskInitVideoAds) {
    INJECT(_videoAdSystem);
}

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

/// Completes at once: the first video loads by itself.
class TaskPreloadVideoAd : public Task {};

REGISTER(TaskPreloadVideoAd);

} // namespace game
