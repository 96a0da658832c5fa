#pragma once

#include "game/Game.h"

namespace game::park {

/// The income labels over the rides.
class IProfitsWorldViewSystem : public virtual Object {
public:
    virtual bool IsShowing() const = 0;
    /// Gives a label to each ride that has none.
    virtual void TrySpawnNewViews() = 0;
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;
};

} // namespace game::park
