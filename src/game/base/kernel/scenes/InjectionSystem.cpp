/*
 * Holds the current scene's container weakly and per run, so that this record does not keep a left
 * scene's container alive.
 */
#include "game/base/kernel/scenes/InjectionSystem.h"

namespace game {

namespace {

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

} // namespace game
