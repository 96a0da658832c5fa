/*
 * Rotates each child about z by an equal share of 360 degrees, and does so again when the child
 * count or the offset differs from the last refresh.
 */
#include "game/ui/widgets/decorations/CircularLayout.h"

namespace game {

DESCRIBE(CircularLayout) {
    FIELDS(_rotationOffset);
}

void CircularLayout::Refresh() {
    const List<Ref<Node>>& children = GetNode().Children();
    _lastChildrenAmount = children.Count();
    _lastRotationOffset = _rotationOffset;

    float degrees = _rotationOffset;
    for (const Ref<Node>& child : children) {
        child->SetLocalEulerAngles({0, 0, degrees});
        // Four children with an offset of 10 get 10, 100, 190 and 280.
        degrees += 360.0f / static_cast<float>(children.Count());
    }
}

void CircularLayout::OnUpdate() {
    if (GetNode().Children().Count() != _lastChildrenAmount || _rotationOffset != _lastRotationOffset) {
        Refresh();
    }
}

} // namespace game
