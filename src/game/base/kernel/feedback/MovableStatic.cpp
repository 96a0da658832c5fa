/*
 * `MakeStatic` copies and deactivates the children, noting which were active; `MakeMovable`
 * destroys the copy and gives them that state back.
 */
#include "game/base/kernel/feedback/MovableStatic.h"

namespace game {

namespace {

constexpr const char* CopyName = "[Static Copy]";

} // namespace

DESCRIBE(MovableStatic) {
    FIELDS(State);
}

void MovableStatic::MakeStatic() {
    const Ref<Node> existing = GetNode().Find(CopyName);
    _staticCopy = existing ? existing : CopyAndHideChildren();
    State = EState::Static;
}

void MovableStatic::MakeMovable() {
    if (State == EState::Movable) {
        return;
    }
    // At once, or a `MakeStatic` in the same frame would adopt the dying copy.
    if (_staticCopy) {
        DestroyNow(*_staticCopy);
    }
    for (const auto& [child, wasActive] : _cachedState) {
        if (child) {
            child->SetActive(wasActive);
        }
    }
    State = EState::Movable;
}

Ref<Node> MovableStatic::CopyAndHideChildren() {
    // Listed before the copy exists, since the copy becomes a child of the same node and would be
    // copied into itself.
    const List<Ref<Node>> children = GetNode().Children();
    const Ref<Node> copy = Node::Create(CopyName, GetNode());
    _cachedState.Clear();
    for (const Ref<Node>& child : children) {
        // Copied and noted before it is deactivated, or both would record it as inactive.
        Instantiate(child, copy)->SetName(child->Name() + "[Static]");
        _cachedState.Set(child, child->IsActiveSelf());
        child->SetActive(false);
    }
    return copy;
}

} // namespace game
