#pragma once

#include "game/Game.h"

namespace game {

/// Shows ads between the player's actions.
class IInterstitialsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    /// Keeps its distance from the last ad of any kind, and more so after a rewarded video.
    virtual void TryShowInterstitial(const std::string& context) = 0;
    /// Goes by a timer of its own, which every interstitial starts again.
    virtual void TryShowSecondaryInterstitial() = 0;
};

/// Binds the interstitials and their listener.
struct InterstitialsModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
