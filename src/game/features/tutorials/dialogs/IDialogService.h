#pragma once

#include "game/Game.h"

namespace game {

/// Plays the characters' dialogs.
class IDialogService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
};

} // namespace game
