#pragma once

#include "game/Game.h"

namespace game {

/// Takes the running sales through the HUD in turn.
class ClientSaleViewRotationService : public virtual Object {
public:
    void Initialize();
    void InitRotation();
};

} // namespace game
