#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game::park {

/// Binds the park's forms of the tables, the user's data and the user, which the login fills.
class DiMarketDataInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game::park
