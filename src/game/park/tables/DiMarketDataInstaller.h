#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class SaveSystem;

/// Binds the park's forms of the tables, the user's data and the user, which the login fills.
class DiMarketDataInstaller : public SceneInstaller {
public:
    static void Describe(Type<DiMarketDataInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<SaveSystem> saveSystem;
};

} // namespace game
