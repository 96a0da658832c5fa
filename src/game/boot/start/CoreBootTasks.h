#pragma once

#include "engine/scene/Scene.h"
#include "game/base/frameworks/mvc/IModel.h"
#include "game/base/kernel/tasks/Task.h"

namespace game {

class FirebaseMessagingController;
class GameplaySystem;
class PooledByTypeController;
class UserModel;

/// Starts the services for push messages, statistics and crash reports.
class TaskInitializeFirebase : public Task {
public:
    static void Describe(Type<TaskInitializeFirebase>& type);

protected:
    void DoStart() override;

private:
    Inject<FirebaseMessagingController> _messagingController;
};

/// Tells those services which variant of an A/B test the user plays.
class TaskSetFirebaseUserProperties : public Task {
public:
    static void Describe(Type<TaskSetFirebaseUserProperties>& type);

protected:
    void DoStart() override;

private:
    Inject<UserModel> _userModel;
};

namespace basic {

/// Fills the pools of views, once in the life of the app.
class TaskInitControllers : public Task {
public:
    static void Describe(Type<TaskInitControllers>& type);

protected:
    void DoStart() override;

private:
    Inject<PooledByTypeController> _pooledByTypeController;
};

} // namespace basic

/// Pays what the park has earned while the player was away.
class TaskShowWelcomeBackMenu : public Task {
public:
    static void Describe(Type<TaskShowWelcomeBackMenu>& type);

protected:
    void DoStart() override;

private:
    Inject<GameplaySystem> _gameplaySystem;
};

/// This platform asks for no consent to tracking, so there is nothing to wait for.
class TaskAdvertisingTracking : public Task {};

/// The park has no chat, so there is nothing to wait for.
class TaskInitRegionChat : public Task {};

/// Binds the scene's pools of views.
class DIControllerInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIControllerInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<PooledByTypeController> pooledByTypeController;
};

} // namespace game
