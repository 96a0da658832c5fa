#pragma once

#include "game/Game.h"

namespace game {

/// One copy of a pool.
struct PoolElement {
    static void Describe(Type<PoolElement>& type);

    void Dispose();

    Ref<Node> SceneObject;
    bool IsUsed = false;
};

/// Owns copies of one template: it hands out a free one, or makes another, and takes them back.
class ObjectPool : public Component, public IInitializable, public IDisposable {
public:
    static void Describe(Type<ObjectPool>& type);

    /// Parks the listed copies and makes up the initial stock. Later calls do nothing.
    void Initialize() override;

    Ref<Node> Provide();

    /// False for an object of another pool.
    bool Free(Node& sceneObject);
    void FreeAll();

    /// Parks an existing object and lists it as free.
    bool Register(Node& sceneObject);

    /// Destroys a copy. False for an object of another pool.
    bool Unregister(Node& sceneObject);

    Ref<Node> Expand();
    void Expand(int amount);

    /// Null when there is none. The pointer is good until the pool changes.
    PoolElement* Find(const Node& sceneObject);
    PoolElement* FindFree();
    const List<PoolElement>& Elements() const { return pooledElements; }

    /// Destroys all copies.
    void Dispose() override;

private:
    void Park(Node& sceneObject) const;

    Inject<Container> _container;
    Ref<Node> objectTemplate;
    Weak<Node> pooledParent;
    Vec3 pooledPosition{};
    int initialElements = 0;
    bool reparentOnFree = true;
    List<PoolElement> pooledElements;
    bool _isInitialized = false;
};

} // namespace game
