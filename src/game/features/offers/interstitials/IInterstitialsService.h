#pragma once

#include "game/Game.h"

namespace game {

/// Shows ads between the player's actions.
class IInterstitialsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
};

/// Binds the interstitials and their listener.
struct InterstitialsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
