#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

/// Binds the two models with their base records, for a game that extends none. The park binds its own instead.
struct DIGameDataInstaller {
    static void InstallBindings(Container& container);
};

/// Binds the warehouses of the user's things.
struct DIWarehousesInstaller {
    static void InstallBindings(Container& container);
};

/// Binds the server's sales and their calls.
struct DISalesInstaller {
    static void InstallBindings(Container& container);
};

/// Binds every system of this folder that lives as long as the app and needs no scene object.
class DICoreDataInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
