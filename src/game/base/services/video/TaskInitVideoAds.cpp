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

} // namespace game
