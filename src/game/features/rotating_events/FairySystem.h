#pragma once

#include "game/Game.h"

namespace game {

/// The props that decorate the island of an event.
class FairySystem : public virtual Object {
public:
    void Initialize();
    void RefreshActiveFairies();
    void Dispose();
};

/// Binds the fairies.
struct FairyInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
