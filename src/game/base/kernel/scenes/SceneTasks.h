#pragma once

#include "engine/scene/Scene.h"
#include "game/base/kernel/tasks/Task.h"

// The tasks that enter and leave scenes.

namespace game {

class Kernel;

/// Goes to the initial scene, and completes when the change is over.
class TaskEnterInitialScene : public Task {
public:
    static void Describe(Type<TaskEnterInitialScene>& type);

private:
    void DoStart() override { StartRoutine(Enter()); }
    Routine Enter();

    Inject<Kernel> _kernel;
};

/// Starts a change to the scene of a name, or else of an id, without waiting for it.
class TaskEnterScene : public Task {
public:
    static void Describe(Type<TaskEnterScene>& type);

private:
    void DoStart() override;

    Inject<Kernel> _kernel;
    std::string sceneName;
    int sceneId = 0;
};

/// Unloads a scene, if it is loaded.
class TaskUnloadScene : public Task {
public:
    static void Describe(Type<TaskUnloadScene>& type);

private:
    void DoStart() override { StartRoutine(Unload()); }
    Routine Unload();

    std::string sceneName;
};

/// Makes a scene's container the `InjectionSystem`'s current one.
class TaskSetSceneContext : public Task {
public:
    static void Describe(Type<TaskSetSceneContext>& type);

private:
    void DoStart() override;

    Weak<SceneContext> sceneContext;
};

} // namespace game
