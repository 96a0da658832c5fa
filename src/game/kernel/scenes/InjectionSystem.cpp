/*
 * Keeps the current scene's container, one record per run.
 */
#include "game/kernel/scenes/InjectionSystem.h"

namespace game::kernel {

namespace {

// Held weakly, so this record alone does not keep a container alive.
struct CurrentScene {
    Weak<Container> container;
};

} // namespace

Ref<Container> InjectionSystem::CurrentContainer() {
    return PerRun<CurrentScene>().container;
}

void InjectionSystem::UpdateContext(const Ref<SceneContext>& sceneContext) {
    PerRun<CurrentScene>().container = sceneContext ? &sceneContext->GetContainer() : nullptr;
}

} // namespace game::kernel
