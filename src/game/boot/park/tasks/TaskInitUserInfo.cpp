#include "engine/scene/Scene.h"
#include "game/base/data/screens/SplashScreen.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Puts the player's id and the version on the splash screen.
class TaskInitUserInfo : public Task {
protected:
    void DoStart() override {
        if (const Ref<SplashScreen> splash = Scenes::FindComponent<SplashScreen>()) {
            splash->RefreshUserInfo();
        }
        Complete();
    }
};

REGISTER(TaskInitUserInfo);

} // namespace game
