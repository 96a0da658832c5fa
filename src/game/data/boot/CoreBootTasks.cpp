/*
 * Holds small boot steps that each hand over to an injected service. Two of them pass `Complete`
 * as a callback and stay open until the service answers, while the tag and controller steps
 * complete within `DoStart`. An installer binds the controller pool that the controller step
 * initialises.
 */
#include "game/data/boot/CoreBootTasks.h"

#include "game/data/push/FirebaseMessagingController.h"
#include "game/data/user/UserModel.h"
#include "game/frameworks/mvc/PooledByTypeController.h"
#include "game/park/gameplay/GameplaySystem.h"
#include "platform/kits/CloudServices.h"

namespace game::data {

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
    const std::string tag = _userModel->player_tag_1().substr(0, MAX_CHARACTERS);
    platform::CloudServices::Default().userProperties.Set("player_tag_1", tag);
    platform::CloudServices::Default().crashKeys.Set("TestAB", tag);
    Complete();
}

DESCRIBE(TaskInitControllers) {
    INJECT(_pooledByTypeController);
}

void TaskInitControllers::DoStart() {
    // Raised before the controller is initialised, so it's already set while `Initialize` runs.
    dontRunAgain = true;
    _pooledByTypeController->Initialize();
    Complete();
}

DESCRIBE(TaskShowWelcomeBackMenu) {
    INJECT(_gameplaySystem);
}

void TaskShowWelcomeBackMenu::DoStart() {
    // Whether or not a menu appears, the task completes through this callback alone.
    _gameplaySystem->TryShowWelcomeBack({this, &Task::Complete});
}

REGISTER(TaskAdvertisingTracking);
REGISTER(TaskInitRegionChat);

DESCRIBE(DIControllerInstaller) {
    FIELDS(pooledByTypeController);
}

void DIControllerInstaller::InstallBindings(Container& container) {
    container.BindInstance(pooledByTypeController);
}

} // namespace game::data
