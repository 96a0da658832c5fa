#pragma once

#include "engine/scene/Scene.h"
#include "game/base/buildings/rules/BuildingsController.h"

namespace game {

/// Binds the rules of building, and the service that runs them for the user.
class DIBuildingInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;

private:
    Ref<BuildingsController> _buildings = New<BuildingsController>();
};

} // namespace game
