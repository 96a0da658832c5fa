/*
 * Keeps a list of copies of one template, each with a flag for being in use. Spawn lends the first
 * free copy and makes one if there is none, and Despawn puts it back under the container,
 * inactive. Lent copies stay in the list, so Dispose destroys them too.
 */
#include "game/base/frameworks/pools/InternalPool.h"

namespace game {

PooledCopies::PooledCopies(Ref<Component> original, Weak<Node> container, Weak<Container> injector)
    : _template(std::move(original)), _container(std::move(container)), _injector(std::move(injector)) {}

void PooledCopies::Adopt(Component& copy) {
    if (_injector) {
        InjectSubtree(*_injector, copy.GetNode());
    }
    Register(copy);
}

void PooledCopies::Expand() {
    Register(*Instantiate(_template, _container, _injector));
}

Ref<Component> PooledCopies::Spawn() {
    const auto isFree = [](const PooledObject& entry) { return !entry.isUsed; };
    // Entries whose component is gone leave first, or one of them could be picked as free.
    _pooledObjects.RemoveAll([](const PooledObject& entry) { return !entry.sceneObject; });
    if (!_pooledObjects.Any(isFree)) {
        Expand();
    }
    // The search cannot fail, because Expand has just added a free entry if there was none.
    PooledObject& entry = _pooledObjects[_pooledObjects.FindIndex(isFree)];
    entry.isUsed = true;
    const Ref<Component> copy = entry.sceneObject;
    copy->GetNode().SetActive(true);
    return copy;
}

void PooledCopies::Despawn(const Component& copy) {
    const int index = _pooledObjects.FindIndex([&](const PooledObject& entry) { return entry.sceneObject == &copy; });
    if (index < 0) {
        return;
    }
    _pooledObjects[index].isUsed = false;
    copy.GetNode().SetParent(_container);
    copy.GetNode().SetActive(false);
}

void PooledCopies::Dispose() {
    // The list is emptied before any node is touched, so a Despawn that the destruction sets off
    // finds no entry and returns.
    for (const PooledObject& entry : std::exchange(_pooledObjects, {})) {
        if (entry.sceneObject) {
            Node& node = entry.sceneObject->GetNode();
            node.SetActive(false);
            node.SetParent(nullptr);
            Destroy(node);
        }
    }
}

void PooledCopies::Register(Component& copy) {
    copy.GetNode().SetActive(false);
    _pooledObjects.Add({copy});
}

} // namespace game
