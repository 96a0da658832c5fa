#pragma once

#include "game/Game.h"

namespace game {

/// Swaps a decoration's children for a copy that stands still, and back again when it must move.
class MovableStatic : public Component {
public:
    enum class EState { Movable, Static };

    static void Describe(Type<MovableStatic>& type);

    void MakeStatic();
    void MakeMovable();

    EState State = EState::Movable;

private:
    Ref<Node> CopyAndHideChildren();

    Ref<Node> _staticCopy;
    Map<Weak<Node>, bool> _cachedState; ///< Whether each child was active.
};
ENUM_NAMES(MovableStatic::EState, Movable, Static);

} // namespace game
