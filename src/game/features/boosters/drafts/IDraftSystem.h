#pragma once

#include "game/Game.h"

namespace game {

/// The drafts from which researches and boosters are picked.
class IDraftSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
};

/// Binds the drafts and what saves them.
struct GalvoraDraftInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
