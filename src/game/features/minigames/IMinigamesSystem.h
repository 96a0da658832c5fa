#pragma once

#include "game/Game.h"

namespace game {

/// The minigames of the arcade.
class IMinigamesSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
    virtual void UpdatePersistentData() = 0;
};

/// Binds the arcade's minigames.
struct MinigamesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
