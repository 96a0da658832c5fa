#pragma once

#include "game/Game.h"

namespace game {

/// Lends things out and takes them back.
template <class T>
class IPool : public IDisposable {
public:
    virtual Ref<T> Spawn() = 0;
    virtual void Despawn(const Ref<T>& element) = 0;
};

/// The part of an `InternalPool` that does not depend on the class of its copies.
class PooledCopies {
public:
    PooledCopies(Ref<Component> original, Weak<Node> container, Weak<Container> injector);

    int Size() const { return _pooledObjects.Count(); }

    /// Takes over a copy that exists already.
    void Adopt(Component& copy);
    void Expand();
    Ref<Component> Spawn();
    void Despawn(const Component& copy);
    void Dispose();

private:
    struct PooledObject {
        Ref<Component> sceneObject;
        bool isUsed = false;
    };

    void Register(Component& copy);

    Ref<Component> _template;
    Weak<Node> _container;
    Weak<Container> _injector;
    List<PooledObject> _pooledObjects;
};

/// Copies of one template, which wait inactive under a container. It grows by one whenever none is free.
template <class T>
class InternalPool : public IPool<T> {
public:
    /// Copies that are under the container already count towards the initial size.
    InternalPool(const Ref<T>& original, const Ref<Node>& container, int initialSize, const Ref<Container>& injector)
        : _copies(original, container, injector) {
        for (const Ref<T>& copy : container->GetComponentsInChildren<T>(Inactive::Include)) {
            _copies.Adopt(*copy);
        }
        while (Size() < initialSize) {
            _copies.Expand();
        }
    }

    /// In use or not.
    int Size() const { return _copies.Size(); }

    Ref<T> Spawn() override { return _copies.Spawn().template Cast<T>(); }

    /// Ignores what is not one of its copies.
    void Despawn(const Ref<T>& element) override {
        if (element) {
            _copies.Despawn(*element);
        }
    }

    /// Destroys all copies.
    void Dispose() override { _copies.Dispose(); }

private:
    PooledCopies _copies;
};

} // namespace game
