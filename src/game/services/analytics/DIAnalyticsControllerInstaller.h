#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game::services {

/// Binds the analytics front-end and its providers.
class DIAnalyticsControllerInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game::services
