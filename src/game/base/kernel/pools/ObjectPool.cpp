/*
 * Lends out copies of a template node and takes them back for reuse. Each list element pairs a
 * copy with a flag that tells whether it is lent. `Provide` takes the first free copy, or makes
 * one through `Expand`, which lists it by way of `Register`. Initialization belongs before the
 * first loan, because it marks every listed copy as free.
 */
#include "game/base/kernel/pools/ObjectPool.h"

namespace game {

DESCRIBE(PoolElement) {
    FIELDS(SceneObject, IsUsed);
}

void PoolElement::Dispose() {
    // The node may already be gone, in which case only the flag is reset.
    if (SceneObject) {
        Destroy(*SceneObject);
    }
    IsUsed = false;
}

DESCRIBE(ObjectPool) {
    INJECT(_container);
    FIELDS(objectTemplate, pooledPosition, initialElements, reparentOnFree, pooledElements);
    OPTIONAL_FIELDS(pooledParent);
}

void ObjectPool::Initialize() {
    if (std::exchange(_isInitialized, true)) {
        return;
    }
    for (PoolElement& element : pooledElements) {
        element.IsUsed = false;
        element.SceneObject->SetActive(false);
        Park(*element.SceneObject);
    }
    // With 10 wanted and 4 listed, 6 are made. A negative difference makes none.
    Expand(initialElements - pooledElements.Count());
}

Ref<Node> ObjectPool::Provide() {
    if (!FindFree()) {
        Expand();
    }
    // Searches again, because a copy just made is listed as free.
    PoolElement& element = *FindFree();
    element.IsUsed = true;
    // Held apart from `element`, which would dangle if code run by the activation changed the
    // list.
    const Ref<Node> copy = element.SceneObject;
    copy->SetActive(true);
    return copy;
}

bool ObjectPool::Free(Node& sceneObject) {
    PoolElement* element = Find(sceneObject);
    if (!element) {
        return false;
    }
    element->IsUsed = false;
    // Without reparenting, the copy stays where it was used and is only deactivated.
    if (reparentOnFree) {
        Park(sceneObject);
    }
    sceneObject.SetActive(false);
    return true;
}

void ObjectPool::FreeAll() {
    // Walks a copy of the list, so changes to the pool during `Free` cannot upset the loop.
    for (const PoolElement& element : List(pooledElements)) {
        if (element.SceneObject) {
            Free(*element.SceneObject);
        }
    }
}

bool ObjectPool::Register(Node& sceneObject) {
    Park(sceneObject);
    sceneObject.SetActive(false);
    pooledElements.Add({sceneObject});
    return true;
}

bool ObjectPool::Unregister(Node& sceneObject) {
    // Also takes copies that are still lent. The entry goes before the node is destroyed, so the
    // list keeps no reference to it.
    if (pooledElements.RemoveAll([&](const PoolElement& element) { return element.SceneObject == &sceneObject; }) ==
        0) {
        return false;
    }
    Destroy(sceneObject);
    return true;
}

Ref<Node> ObjectPool::Expand() {
    const Ref<Node> copy = Instantiate(objectTemplate, pooledParent, _container);
    Register(*copy);
    return copy;
}

void ObjectPool::Expand(int amount) {
    for (int made = 0; made < amount; ++made) {
        Expand();
    }
}

PoolElement* ObjectPool::Find(const Node& sceneObject) {
    const int index =
        pooledElements.FindIndex([&](const PoolElement& element) { return element.SceneObject == &sceneObject; });
    return index >= 0 ? &pooledElements[index] : nullptr;
}

PoolElement* ObjectPool::FindFree() {
    const int index =
        pooledElements.FindIndex([](const PoolElement& element) { return !element.IsUsed && element.SceneObject; });
    return index >= 0 ? &pooledElements[index] : nullptr;
}

void ObjectPool::Dispose() {
    for (PoolElement& element : pooledElements) {
        element.Dispose();
    }
    // The initialized flag stays set, so a later `Initialize` makes no new stock, while `Provide`
    // still makes copies on demand.
    pooledElements.Clear();
}

void ObjectPool::Park(Node& sceneObject) const {
    sceneObject.SetParent(pooledParent);
    sceneObject.SetPosition(pooledPosition);
}

} // namespace game
