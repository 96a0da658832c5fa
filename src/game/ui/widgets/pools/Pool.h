#pragma once

#include "game/ui/widgets/pools/ElementPool.h"

namespace game {

/// An `ElementPool` that knows the class of its elements, for a widget that arranges copies by itself.
template <class PoolElement>
class Pool : public ElementPool {
public:
    Pool(Node& original, Node& container, int initialSize, const Ref<Container>& dependencyContainer)
        : ElementPool(original, container, initialSize, dependencyContainer, &FindElement<PoolElement>) {}

    Ref<PoolElement> Spawn() { return ElementPool::Spawn().template As<PoolElement>(); }
};

/// The same for a `MultiTypeElementPool`.
template <class PoolElement>
class MultiTypePool : public MultiTypeElementPool {
public:
    MultiTypePool(Map<std::string, Ref<Node>> templates, Node& container, const Ref<Container>& dependencyContainer)
        : MultiTypeElementPool(std::move(templates), container, dependencyContainer, &FindElement<PoolElement>) {}

    Ref<PoolElement> Spawn(const std::string& sceneObjectType) {
        return MultiTypeElementPool::Spawn(sceneObjectType).template As<PoolElement>();
    }
};

} // namespace game
