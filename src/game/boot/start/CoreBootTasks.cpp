/*
 * Boot tasks for the cloud services, the pooled controllers and the welcome-back menu, and an
 * installer that binds a controller. Some tasks complete themselves, while the messaging and
 * welcome-back ones hand over Complete as a callback and last until it is called.
 */
#include "game/boot/start/CoreBootTasks.h"

#include "game/base/data/push/FirebaseMessagingController.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/frameworks/mvc/PooledByTypeController.h"
#include "game/boot/park/GameplaySystem.h"
#include "platform/kits/CloudServices.h"

namespace game {

DESCRIBE(TaskInitializeFirebase) {
    INJECT(_messagingController);
}

void TaskInitializeFirebase::DoStart() {
    _messagingController->Initialize({this, &Task::Complete});
}

DESCRIBE(TaskSetFirebaseUserProperties) {
    INJECT(_userModel);
}

void TaskSetFirebaseUserProperties::DoStart() {
    constexpr size_t MAX_CHARACTERS = 35;
    // A tag of 40 characters keeps its first 35; a shorter or empty one passes unchanged. Both
    // calls below get the same cut text.
    const std::string tag = _userModel->player_tag_1().substr(0, MAX_CHARACTERS);
    platform::CloudServices::Default().SetUserProperty("player_tag_1", tag);
    platform::CloudServices::Default().SetCrashKey("TestAB", tag);
    Complete();
}

namespace basic {

DESCRIBE(TaskInitControllers) {
    INJECT(_pooledByTypeController);
}

void TaskInitControllers::DoStart() {
    // Set before the call, so it holds even if Initialize throws.
    dontRunAgain = true;
    _pooledByTypeController->Initialize();
    Complete();
}

} // namespace basic

DESCRIBE(TaskShowWelcomeBackMenu) {
    INJECT(_gameplaySystem);
}

void TaskShowWelcomeBackMenu::DoStart() {
    // The callback is the only way this task completes, so it has to be called even when there is
    // no menu to show.
    _gameplaySystem->TryShowWelcomeBack({this, &Task::Complete});
}

REGISTER(TaskAdvertisingTracking);
REGISTER(TaskInitRegionChat);

DESCRIBE(DIControllerInstaller) {
    FIELDS(pooledByTypeController);
}

void DIControllerInstaller::InstallBindings(Container& container) {
    // Binds the object that the field holds, so the field must be filled before the bindings are
    // installed.
    container.BindInstance(pooledByTypeController);
}

} // namespace game
