#pragma once

#include "engine/core/Math.h"
#include "engine/core/Type.h"

namespace engine {

class Component;
class Container;
class Scene;

/// A set of the 32 layers. Content writes layers by name or number, as in "Default Buildings", or "all".
struct LayerMask {
    static constexpr int DefaultLayer = 0;
    static constexpr int UILayer = 5;

    /// A name gets a free layer the first time that it is used.
    static int LayerOf(std::string_view name);
    static LayerMask Of(std::string_view names);

    bool Has(int layer) const { return bits >> layer & 1; }

    uint32_t bits = ~0u;
};
Json WriteJson(const LayerMask& mask);
void ReadJson(const Json& json, LayerMask& mask);

/// Whether a search also looks at nodes that are not active.
enum class Inactive { Skip, Include };

/// Which placement a node keeps when it gets another parent.
enum class Keep { World, Local };

/// An object of a scene: a name, a place in the hierarchy and in space, and components. Its parent owns it.
class Node final : public Object {
public:
    static void Describe(Type<Node>& type);

    /// A new active node under `parent`, or at the root of the active scene.
    static Ref<Node> Create(std::string name, const Ref<Node>& parent = nullptr);

    Node();
    Node(const Node&) = delete;
    ~Node() override;

    const std::string& Name() const { return _name; }
    void SetName(std::string name) { _name = std::move(name); }
    const std::string& Tag() const { return _tag; }
    void SetTag(std::string tag) { _tag = std::move(tag); }
    int Layer() const { return _layer; }
    void SetLayer(int layer);

    /// The names from its root down, as in "Hud/Top/Money".
    std::string Path() const;

    bool IsActiveSelf() const { return _isActiveSelf; }
    bool IsActiveInHierarchy() const { return _isActiveInHierarchy; }
    void SetActive(bool isActive);

    // The hierarchy.

    /// Empty for a prefab, which is in no scene and never active.
    Ref<Scene> GetScene() const;
    Ref<Node> Parent() const { return _parent; }
    Node& Root();

    /// Makes it the last child of `parent`, or a root of its scene.
    void SetParent(const Ref<Node>& parent, Keep keep = Keep::World);

    /// True also for the node itself.
    bool IsUnder(const Node& ancestor) const;
    const List<Ref<Node>>& Children() const { return _children; }
    int SiblingIndex() const;
    void SetSiblingIndex(int index);
    void SetAsFirstSibling() { SetSiblingIndex(0); }
    void SetAsLastSibling();

    /// A child by name, or a descendant by a path such as "Top/Money", in which ".." is the parent.
    Ref<Node> Find(std::string_view path) const;

    /// The first node of that name anywhere below, depth first.
    Ref<Node> FindDescendant(std::string_view name) const;

    // Placement.

    Vec3 LocalPosition() const { return _position; }
    Quat LocalRotation() const { return _rotation; }
    Vec3 LocalEulerAngles() const;
    Vec3 LocalScale() const { return _scale; }
    void SetLocalPosition(Vec3 position);
    void SetLocalRotation(Quat rotation);
    void SetLocalEulerAngles(Vec3 degrees);
    void SetLocalScale(Vec3 scale);

    Vec3 Position() const { return LocalToWorld()[3]; }
    Quat Rotation() const;
    Vec3 EulerAngles() const;
    Vec3 WorldScale() const;
    Vec3 Forward() const;
    Vec3 Right() const;
    Vec3 Up() const;
    void SetPosition(Vec3 position);
    void SetRotation(Quat rotation);
    void SetEulerAngles(Vec3 degrees);
    void LookAt(Vec3 point);

    const Mat4& LocalToWorld() const;
    Vec3 TransformPoint(Vec3 local) const;
    Vec3 InverseTransformPoint(Vec3 world) const;

    // Components. They are found by class, base or interface, and nothing found is an empty reference.

    template <class T>
    Ref<T> AddComponent() {
        Ref<T> component = New<T>();
        Attach(*component);
        return component;
    }
    Ref<Component> AddComponent(const TypeInfo& type);

    template <class T>
    Ref<T> GetOrAddComponent() {
        Ref<T> component = GetComponent<T>();
        return component ? component : AddComponent<T>();
    }

    const List<Ref<Component>>& Components() const { return _components; }

    template <class T>
    Ref<T> GetComponent() const {
        return static_cast<T*>(FindFirst(&CastObject<T>, Scope::Self, Inactive::Include));
    }
    template <class T>
    List<Ref<T>> GetComponents() const {
        return Typed<T>(FindAll(&CastObject<T>, Scope::Self, Inactive::Include));
    }

    /// On this node or below it, depth first.
    template <class T>
    Ref<T> GetComponentInChildren(Inactive inactive = Inactive::Skip) const {
        return static_cast<T*>(FindFirst(&CastObject<T>, Scope::Children, inactive));
    }
    template <class T>
    List<Ref<T>> GetComponentsInChildren(Inactive inactive = Inactive::Skip) const {
        return Typed<T>(FindAll(&CastObject<T>, Scope::Children, inactive));
    }

    /// On this node or above it, nearest first, active or not.
    template <class T>
    Ref<T> GetComponentInParent() const {
        return static_cast<T*>(FindFirst(&CastObject<T>, Scope::Parents, Inactive::Include));
    }
    template <class T>
    List<Ref<T>> GetComponentsInParent() const {
        return Typed<T>(FindAll(&CastObject<T>, Scope::Parents, Inactive::Include));
    }

private:
    friend class SceneGraph;
    friend class PrefabBuilder;
    friend class Cloner;

    enum class Scope { Self, Children, Parents };
    using Cast = void* (*)(Object*);

    template <class T>
    static List<Ref<T>> Typed(const std::vector<void*>& found) {
        List<Ref<T>> components;
        for (void* component : found) {
            components.Add(static_cast<T*>(component));
        }
        return components;
    }

    void* FindFirst(Cast cast, Scope scope, Inactive inactive) const;
    std::vector<void*> FindAll(Cast cast, Scope scope, Inactive inactive) const;
    void Search(Cast cast, Scope scope, Inactive inactive, size_t most, std::vector<void*>& found) const;
    void Attach(Component& component);
    List<Ref<Node>>* Siblings() const;
    void MarkMoved();

    std::string _name;
    std::string _tag;
    Weak<Node> _parent;
    Weak<Scene> _scene; ///< Of a root.
    List<Ref<Node>> _children;
    List<Ref<Component>> _components;
    Vec3 _position{};
    Quat _rotation = NoRotation;
    Vec3 _scale{1};
    mutable Mat4 _localToWorld{1};
    mutable uint32_t _placementVersion = 0;
    mutable bool _hasMoved = true;
    int _layer = LayerMask::DefaultLayer;
    bool _isActiveSelf = true;
    bool _isActiveInHierarchy = false;
    bool _isBeingDestroyed = false;
};

/// Destroys a node with all that is on and below it, at the end of the frame.
void Destroy(Node& node);
void DestroyNow(Node& node);

/// Copies a prefab or a live node, with references inside it pointing into the copy. The copy has the same name and
/// local placement, and is the last child of `parent` or a root of the active scene. With a container, the copy is
/// injected before it is activated.
Ref<Node> Instantiate(const Node& original, const Ref<Node>& parent = nullptr,
                      const Ref<Container>& container = nullptr);

/// The same for a component's node, answering the component's copy.
Ref<Component> InstantiateComponent(const Object& original, const Ref<Node>& parent, const Ref<Container>& container);
template <class T, Hold hold>
Ref<T> Instantiate(const Reference<T, hold>& original, const Ref<Node>& parent = nullptr,
                   const Ref<Container>& container = nullptr) {
    if constexpr (std::is_same_v<T, Node>) {
        return Instantiate(*original, parent, container);
    } else {
        return InstantiateComponent(*original, parent, container).template Cast<T>();
    }
}

/// Injects every component on and below a node, inactive ones too.
void InjectSubtree(Container& container, Node& node);

} // namespace engine
