#pragma once

#include "game/Game.h"

namespace game {

/// The labels that float over the rides and show what each earns in a minute.
class IProfitsWorldViewSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    /// Whether it is initialised.
    virtual bool IsEnabled() const = 0;

    /// The player's switch, which is kept in the preferences.
    virtual bool IsShowing() const = 0;
    virtual void Toggle() = 0;

    /// Labels the rides as they now stand, if the switch is on.
    virtual void TrySpawnNewViews() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// Leaves the switch as it is.
    virtual void HideAllViews() = 0;
};

} // namespace game
