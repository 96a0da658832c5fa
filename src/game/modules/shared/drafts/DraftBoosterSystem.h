#pragma once

#include "game/Game.h"

namespace game::modules {

/// The booster items that are running.
class DraftBoosterSystem : public virtual Object {
public:
    /// 1 when none is.
    float GetTotalBoosterMultiplier() const;
    void Initialize();
    void Tick(float deltaTime);
    void SimulateOffline();
};

} // namespace game::modules
