#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

/// Hosts the routines of objects that are not in the scene themselves. They stop when its scene is unloaded.
class AsyncStepExecutor : public Component {};

/// Binds the scene's executor.
class AsyncStepExecutorInstaller : public SceneInstaller {
public:
    static void Describe(Type<AsyncStepExecutorInstaller>& type);

    void InstallBindings(Container& container) override { container.BindInstance(_asyncStepExecutor); }

private:
    Ref<AsyncStepExecutor> _asyncStepExecutor;
};

} // namespace game
