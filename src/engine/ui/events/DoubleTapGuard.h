#pragma once

#include "engine/scene/Component.h"

namespace engine {

class Canvas;

/// Keeps the second tap of a double tap from what the first one has brought up or uncovered: where another surface has
/// come under the spot of the last tap, nothing can be pressed until the player has had the time to see it.
class DoubleTapGuard {
public:
    static constexpr double SecondsToSee = 0.4;

    /// A finger is being lifted; `graphic` is what lies under it, if anything.
    void Remember(Vec2 screenPoint, const Ref<Node>& graphic);

    /// Looks at the spot of the last tap. Called in every frame.
    void Watch();

    bool Refuses(Vec2 screenPoint) const;

    /// Whether a refused press belongs to a double tap. One that comes later is meant for the world, which the player
    /// knows without looking.
    bool TakeSecondTap();

private:
    bool IsWatching() const;

    Vec2 _spot{0};
    Weak<Canvas> _surface; ///< Empty over the world.
    double _changedAt = NoTime;
    double _tappedAt = NoTime;

    static constexpr double NoTime = -1000;
};

} // namespace engine
