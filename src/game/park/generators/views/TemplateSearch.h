#pragma once

// Finding the parts of a scene template by their names.

#include "game/Game.h"

namespace game {

/// Ignores case.
bool NameContains(const Node& node, std::string_view piece);

/// All nodes below the root, active or not, each before its children.
List<Ref<Node>> DescendantsOf(const Node& root);

/// The first active component at or below the root whose node's name has `piece` in it, and not `without`.
template <class T>
Ref<T> FindNamed(const Node& root, std::string_view piece, std::string_view without = {}) {
    return root.GetComponentsInChildren<T>().FindOrDefault([&](const Ref<T>& candidate) {
        const Node& node = candidate->GetNode();
        return NameContains(node, piece) && (without.empty() || !NameContains(node, without));
    });
}

/// Leaves alone what has been wired by hand.
template <class T>
void FillIfMissing(Ref<T>& field, const Ref<T>& found) {
    if (!field) {
        field = found;
    }
}

template <class T>
List<Ref<T>> WithoutMissing(const List<Ref<T>>& references) {
    return references.Where([](const Ref<T>& reference) { return static_cast<bool>(reference); });
}

/// Does nothing when the template has no such node.
void SetActiveIfPresent(const Ref<Node>& node, bool isActive);

} // namespace game
