#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

/// Binds the app's one bus.
class DIMessageBusInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
