/*
 * Lends copies of a template by one of their components, so callers get a typed reference and not
 * a node. `Provide` sets a copy's flag and activates its node; `Free` undoes both and parks it.
 * New copies pass through `Register`, which ends in `Free`, so they reach the same parked state as
 * returned ones. `Initialize` takes the container from the scene context, if there is one, so it
 * must run before copies that need that container are made.
 */
#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game::kernel {

/// Like `ObjectPool`, but it deals in one component of its copies. A scene places a subclass.
template <class T>
class Pool : public Component, public IInitializable {
public:
    /// One copy.
    struct Element {
        static void Describe(Type<Element>& type) { FIELDS(sceneObject, isUsed); }

        Ref<T> sceneObject;
        bool isUsed = false;
        RegisteredTemplate<Element> registered;
    };

    static void Describe(Type<Pool>& type) {
        FIELDS(objectTemplate, pooledPosition, initialElements, pooledElements);
        OPTIONAL_FIELDS(sceneContext, pooledParent);
    }

    /// Every call frees and parks all copies, and makes up the initial stock.
    void Initialize() override {
        if (sceneContext) {
            _container = sceneContext->GetContainer();
        }
        for (Element& element : pooledElements) {
            element.isUsed = false;
            Park(*element.sceneObject);
        }
        // With 5 wanted and 2 listed, 3 are made. A repeated call finds the stock full and adds
        // none.
        Expand(initialElements - pooledElements.Count());
    }

    Ref<T> Provide() {
        if (!FindFree()) {
            // The pool has no upper size: each request that finds no free copy adds one.
            Expand();
        }
        Element& element = *FindFree();
        element.isUsed = true;
        // Keeps the copy reachable even if code run by the activation changes the list and leaves
        // `element` dangling.
        const Ref<T> copy = element.sceneObject;
        copy->GetNode().SetActive(true);
        return copy;
    }

    bool Free(T& copy) {
        Element* element = Find(copy);
        if (!element) {
            return false;
        }
        // Cleared first, so code run by the deactivation already finds the copy free. The node is
        // moved only once it is inactive.
        element->isUsed = false;
        copy.GetNode().SetActive(false);
        Park(copy);
        return true;
    }
    void FreeAll() {
        // A copy of the list, so the loop survives changes made to the pool while copies are
        // freed.
        for (const Element& element : List(pooledElements)) {
            Free(*element.sceneObject);
        }
    }

    bool Register(T& copy) {
        pooledElements.Add({copy});
        // The element must be listed by now, since `Free` looks the copy up and returns false for
        // an unknown one.
        return Free(copy);
    }
    bool Unregister(T& copy) {
        // Matches by identity, whether or not the copy is lent.
        if (pooledElements.RemoveAll([&](const Element& element) { return element.sceneObject == &copy; }) == 0) {
            return false;
        }
        Destroy(copy.GetNode());
        return true;
    }

    Ref<T> Expand() {
        const Ref<T> copy = Instantiate(objectTemplate, pooledParent, _container);
        // The copy is listed as free, so a later `Provide` may hand out the one returned here.
        Register(*copy);
        return copy;
    }
    void Expand(int amount) {
        for (int made = 0; made < amount; ++made) {
            Expand();
        }
    }

    Element* Find(const T& copy) {
        return FindWhere([&](const Element& element) { return element.sceneObject == &copy; });
    }
    Element* FindFree() {
        return FindWhere([](const Element& element) { return !element.isUsed && element.sceneObject; });
    }

private:
    Element* FindWhere(auto matches) {
        const int index = pooledElements.FindIndex(matches);
        // Gives the first match, or null. The pointer leads into the list, so adding or removing
        // elements can invalidate it.
        return index >= 0 ? &pooledElements[index] : nullptr;
    }
    void Park(T& copy) const {
        // The parent is set first, so the position is applied under the parking node.
        copy.GetNode().SetParent(pooledParent);
        copy.GetNode().SetPosition(pooledPosition);
    }

    Weak<SceneContext> sceneContext;
    Weak<Container> _container;
    Ref<T> objectTemplate;
    Weak<Node> pooledParent;
    Vec3 pooledPosition{};
    int initialElements = 0;
    List<Element> pooledElements;
    RegisteredTemplate<Pool> _registered;
};

} // namespace game::kernel
