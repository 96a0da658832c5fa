#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

/// Binds all that it takes to talk to the game server. The engine, the downloader and the geo lookup share its node.
class DICoreServerInstaller : public SceneInstaller {
public:
    static void Describe(Type<DICoreServerInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    /// Off in a game that binds its own subclass of the user model.
    bool BindUserModel = true;
};

} // namespace game
