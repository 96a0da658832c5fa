#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

/// Keeps the container of the current scene, for the few objects that are made outside injection.
class InjectionSystem {
public:
    /// Empty until a scene has been entered.
    static Ref<Container> CurrentContainer();
    static void UpdateContext(const Ref<SceneContext>& sceneContext);
};

} // namespace game
