#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class UserController;

/// Binds the scene's user controller, and its view as the local user's.
class DIUserControllerInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIUserControllerInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<UserController> userController;
};

} // namespace game
