#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

/// Binds the park's calls that outlast its scene.
class DIServerCallsInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
