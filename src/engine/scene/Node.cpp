/*
 * Keeps the tree of nodes with their placement, active state, layers and components. Lists own
 * downwards, from scene to root to child, while the links upwards are weak. A change is made to
 * the node's own data first and `SceneGraph` is told afterwards, so that callbacks find the tree
 * complete. Placement is lazy: setters store local values and mark the subtree as moved, and
 * `LocalToWorld` rebuilds a matrix when it is next asked for. Searches for components remember
 * casts that failed.
 */
#include "engine/scene/Node.h"

#include "engine/core/Text.h"
#include "engine/scene/SceneGraph.h"

#include <glm/matrix.hpp>

namespace engine {

namespace {

constexpr int LayerCount = 32;

/// Names are given layers from the top down, away from the low numbers that code uses as they are.
struct LayerNames {
    Map<std::string, int> layers{{"Default", LayerMask::DefaultLayer}, {"UI", LayerMask::UILayer}};
    int nextFree = LayerCount - 1;
};

int CheckedLayer(int layer) {
    if (layer < 0 || layer >= LayerCount) {
        throw Error("There is no layer {}", layer);
    }
    return layer;
}

/// Division by a scale, in which a flattened axis gives 0.
Vec3 Unscaled(Vec3 value, Vec3 scale) {
    for (int axis = 0; axis < Vec3::length(); ++axis) {
        // (6, 4, 2) by (2, 0, 1) gives (3, 0, 2), with no infinity to spread into later
        // placements.
        value[axis] = scale[axis] != 0 ? value[axis] / scale[axis] : 0;
    }
    return value;
}

/// Most components are not of the class that is searched for, and a failing cast is slow: the failures are remembered.
template <class Cast>
void* CastUnlessKnownToFail(Cast cast, Object* object) {
    using Attempt = std::pair<Cast, const std::type_info*>;
    constexpr size_t FailuresRemembered = 4093;
    // One slot for each hash, so a newer failure displaces an older one and costs at worst a
    // repeated cast. A table for each thread needs no lock.
    static thread_local std::array<Attempt, FailuresRemembered> failures;
    if (!object) {
        return nullptr;
    }
    // Whether the cast fails depends on the object's actual class, so one failure answers for all
    // objects of that class.
    const Attempt attempt{cast, &typeid(*object)};
    const uintptr_t hash = reinterpret_cast<uintptr_t>(cast) * 31 + reinterpret_cast<uintptr_t>(attempt.second);
    Attempt& failure = failures[hash % FailuresRemembered];
    if (failure == attempt) {
        return nullptr;
    }
    void* match = cast(object);
    if (!match) {
        failure = attempt;
    }
    return match;
}

} // namespace

int LayerMask::LayerOf(std::string_view name) {
    if (const std::optional<int> number = ParseInt(name)) {
        return CheckedLayer(*number);
    }
    LayerNames& names = PerRun<LayerNames>();
    const int* known = names.layers.Find(std::string(name));
    return known ? *known : names.layers.Add(std::string(name), CheckedLayer(names.nextFree--));
}

LayerMask LayerMask::Of(std::string_view names) {
    // A fresh mask has all bits set, so this starts from none. 'Default UI' gives bits 0 and 5,
    // which is 33.
    LayerMask mask{0};
    for (const std::string& name : SplitWords(names, " ,")) {
        mask.bits |= name == "all" ? ~0u : 1u << LayerOf(name);
    }
    return mask;
}

Json WriteJson(const LayerMask& mask) {
    // Widened so that a full mask is written as 4294967295 and not as -1.
    return static_cast<int64_t>(mask.bits);
}

void ReadJson(const Json& json, LayerMask& mask) {
    // The number 5 is a set of bits, layers 0 and 2, while the text '5' is layer 5 alone.
    mask = json.IsText() ? LayerMask::Of(json.AsText()) : LayerMask{static_cast<uint32_t>(json.AsInt64())};
}

DESCRIBE(Node) {
    type.Property("name", &Node::Name, &Node::SetName);
    type.Property("tag", &Node::Tag, &Node::SetTag);
    type.Property("active", &Node::IsActiveSelf, &Node::SetActive);
    type.Property("position", &Node::LocalPosition, &Node::SetLocalPosition);
    type.Property("rotation", &Node::LocalRotation, &Node::SetLocalRotation);
    type.Property("scale", &Node::LocalScale, &Node::SetLocalScale);
    METHODS(SetActive);
}

Node::Node() = default;
Node::~Node() = default;

Ref<Node> Node::Create(std::string name, const Ref<Node>& parent) {
    const Ref<Node> node = New<Node>();
    node->_name = std::move(name);
    if (parent) {
        node->_layer = parent->_layer;
        node->SetParent(parent, Keep::Local);
    } else {
        SceneGraph::AddRoot(Scenes::Active(), *node);
        SceneGraph::Get().Refresh(*node);
    }
    return node;
}

void Node::SetLayer(int layer) {
    _layer = CheckedLayer(layer);
}

std::string Node::Path() const {
    return _parent ? _parent->Path() + "/" + _name : _name;
}

void Node::SetActive(bool isActive) {
    if (std::exchange(_isActiveSelf, isActive) == isActive) {
        return;
    }
    SceneGraph::Get().Refresh(*this);
    if (_parent) {
        SceneGraph::NotifyChildrenChanged(*_parent);
    }
}

Ref<Scene> Node::GetScene() const {
    // A child asks its root for the scene, so moving a subtree elsewhere changes one link.
    return _parent ? _parent->GetScene() : Ref<Scene>(_scene);
}

Node& Node::Root() {
    return _parent ? _parent->Root() : *this;
}

void Node::SetParent(const Ref<Node>& parent, Keep keep) {
    const Ref<Node> newParent = parent; // The argument may be an entry of a list that is about to change.
    const Ref<Node> oldParent = _parent;
    if (newParent.Get() == oldParent.Get()) {
        return;
    }
    // `IsUnder` is true for the node itself too. A cycle would make climbs such as `Root` endless,
    // and testing before the first change leaves the node as it was when this throws.
    if (newParent && newParent->IsUnder(*this)) {
        throw Error("{} cannot become a child of its own descendant {}", Path(), newParent->Name());
    }

    // The world placement is read while the old parent is still linked. At world (5, 0, 0), a
    // parent at (2, 0, 0) without rotation or scale gives the local position (3, 0, 0).
    if (keep == Keep::World) {
        const Vec3 position = Position();
        const Quat rotation = Rotation();
        const Vec3 scale = WorldScale();
        _position = newParent ? newParent->InverseTransformPoint(position) : position;
        _rotation = newParent ? glm::inverse(newParent->Rotation()) * rotation : rotation;
        _scale = newParent ? Unscaled(scale, newParent->WorldScale()) : scale;
    }

    // Scene and siblings are found through the old links, so both come before these are cut.
    const Ref<Scene> scene = GetScene();
    if (List<Ref<Node>>* siblings = Siblings()) {
        siblings->Remove(this);
    }
    _parent = newParent;
    _scene = nullptr;
    if (newParent) {
        newParent->_children.Add(this);
    } else if (scene) {
        SceneGraph::AddRoot(*scene, *this);
    }
    // Needed even when the world placement is kept: the cached matrix came from the old parent,
    // and the values above bypassed the setters.
    MarkMoved();

    // Callbacks may look at the tree, so they wait until links and lists agree.
    SceneGraph::NotifyParentChanged(*this);
    SceneGraph::Get().Refresh(*this);
    for (const Ref<Node>& changed : {oldParent, newParent}) {
        if (changed) {
            SceneGraph::NotifyChildrenChanged(*changed);
        }
    }
}

bool Node::IsUnder(const Node& ancestor) const {
    return this == &ancestor || (_parent && _parent->IsUnder(ancestor));
}

List<Ref<Node>>* Node::Siblings() const {
    if (_parent) {
        return &_parent->_children;
    }
    return _scene ? &_scene->_roots : nullptr;
}

int Node::SiblingIndex() const {
    const List<Ref<Node>>* siblings = Siblings();
    return siblings ? siblings->IndexOf(this) : 0;
}

void Node::SetSiblingIndex(int index) {
    List<Ref<Node>>* siblings = Siblings();
    if (!siblings) {
        return;
    }
    const int from = SiblingIndex();
    const int to = siblings->HasIndex(index) ? index : siblings->Count() - 1;
    if (from == to) {
        return;
    }
    // The argument is evaluated first, so `to` counts in the list without the node: A moved to 2
    // in A B C D gives B C A D.
    siblings->Insert(to, siblings->TakeAt(from));
    if (_parent) {
        SceneGraph::NotifyChildrenChanged(*_parent);
    }
}

void Node::SetAsLastSibling() {
    SetSiblingIndex(std::numeric_limits<int>::max());
}

Ref<Node> Node::Find(std::string_view path) const {
    Ref<Node> node = const_cast<Node*>(this);
    for (const std::string& step : SplitWords(path, "/")) {
        if (step == "..") {
            node = node->Parent();
        } else if (step != ".") {
            node = node->_children.FindOrDefault([&](const Ref<Node>& child) { return child->_name == step; });
        }
        if (!node) {
            break;
        }
    }
    return node;
}

Ref<Node> Node::FindDescendant(std::string_view name) const {
    for (const Ref<Node>& child : _children) {
        // Depth first: a match deep below the first child wins over the second child itself,
        // unlike in `FieldBinder::FindBelow`.
        if (const Ref<Node> found = child->_name == name ? child : child->FindDescendant(name)) {
            return found;
        }
    }
    return nullptr;
}

Vec3 Node::LocalEulerAngles() const {
    return ToEuler(_rotation);
}

void Node::SetLocalPosition(Vec3 position) {
    if (std::exchange(_position, position) != position) {
        MarkMoved();
    }
}

void Node::SetLocalRotation(Quat rotation) {
    if (std::exchange(_rotation, rotation) != rotation) {
        MarkMoved();
    }
}

void Node::SetLocalEulerAngles(Vec3 degrees) {
    SetLocalRotation(FromEuler(degrees));
}

void Node::SetLocalScale(Vec3 scale) {
    if (std::exchange(_scale, scale) != scale) {
        MarkMoved();
    }
}

Quat Node::Rotation() const {
    return _parent ? _parent->Rotation() * _rotation : _rotation;
}

Vec3 Node::EulerAngles() const {
    return ToEuler(Rotation());
}

Vec3 Node::WorldScale() const {
    // Axis by axis, without regard to rotations in between: 2 above 3 gives 6.
    return _parent ? _parent->WorldScale() * _scale : _scale;
}

Vec3 Node::Forward() const {
    return Rotation() * Vec3(0, 0, 1);
}

Vec3 Node::Right() const {
    return Rotation() * Vec3(1, 0, 0);
}

Vec3 Node::Up() const {
    return Rotation() * Vec3(0, 1, 0);
}

void Node::SetPosition(Vec3 position) {
    SetLocalPosition(_parent ? _parent->InverseTransformPoint(position) : position);
}

void Node::SetRotation(Quat rotation) {
    SetLocalRotation(_parent ? glm::inverse(_parent->Rotation()) * rotation : rotation);
}

void Node::SetEulerAngles(Vec3 degrees) {
    SetRotation(FromEuler(degrees));
}

void Node::LookAt(Vec3 point) {
    if (const Vec3 direction = Normalized(point - Position()); direction != Vec3(0)) {
        SetRotation(LookRotation(direction));
    }
}

const Mat4& Node::LocalToWorld() const {
    // Asking the parent rebuilds it too, so above an up-to-date node every ancestor is up to date.
    // `MarkMoved` rests on this when it stops at a marked node.
    if (std::exchange(_hasMoved, false)) {
        const glm::mat3 axes = glm::mat3_cast(_rotation);
        // The columns are the rotated axes, each times its scale, and then the position: a point
        // is scaled, rotated and moved, in that order.
        const Mat4 local(Vec4(axes[0] * _scale.x, 0), Vec4(axes[1] * _scale.y, 0), Vec4(axes[2] * _scale.z, 0),
                         Vec4(_position, 1));
        _localToWorld = _parent ? _parent->LocalToWorld() * local : local;
        ++_placementVersion;
    }
    return _localToWorld;
}

Vec3 Node::TransformPoint(Vec3 local) const {
    return LocalToWorld() * Vec4(local, 1);
}

Vec3 Node::InverseTransformPoint(Vec3 world) const {
    const Vec3 inParent = _parent ? _parent->InverseTransformPoint(world) : world;
    if (_rotation == NoRotation && _scale == Vec3(1)) {
        return inParent - _position; // Most parents only group their children, and every walker asks in every frame.
    }
    // Undoes the placement in reverse: move, rotation, scale. With position (1, 0, 0), scale 2 and
    // no rotation, (5, 0, 0) becomes (2, 0, 0). The conjugate is the inverse as long as the
    // rotation has unit length.
    return Unscaled(glm::conjugate(_rotation) * (inParent - _position), _scale);
}

/// Below a node that has moved every node has moved, so the marking can stop at one that is marked already.
void Node::MarkMoved() {
    if (std::exchange(_hasMoved, true)) {
        return;
    }
    for (const Ref<Node>& child : _children) {
        child->MarkMoved();
    }
}

Ref<Component> Node::AddComponent(const TypeInfo& type) {
    const Ref<Component> component = type.Create().Cast<Component>();
    Attach(*component);
    return component;
}

void Node::Attach(Component& component) {
    // Required components go in first and bring their own requirements along through
    // `AddComponent`, so requirements must not form a circle. A derived class satisfies one too.
    for (const std::type_info* required : TypeInfo::Of(component).requiredComponents) {
        if (!_components.Any([&](const Ref<Component>& present) { return TypeInfo::Of(*present).Is(*required); })) {
            AddComponent(TypeInfo::Of(*required));
        }
    }
    // Set before `Refresh`, as callbacks may ask for the node. On an inactive node the component
    // waits for the activation.
    component._node = this;
    _components.Add(component);
    if (_isActiveInHierarchy) {
        SceneGraph::Get().Refresh(component);
    }
}

void* Node::FindFirst(Cast cast, Scope scope, Inactive inactive) const {
    for (const Ref<Component>& component : _components) {
        if (void* found = CastUnlessKnownToFail(cast, component.GetObject())) {
            return found;
        }
    }
    if (scope == Scope::Self) {
        return nullptr;
    }
    // Nothing on this node matched, so `Search` passes over it again and goes on. It may add
    // several matches from one node, of which the first counts.
    std::vector<void*> found;
    Search(cast, scope, inactive, 1, found);
    return found.empty() ? nullptr : found.front();
}

std::vector<void*> Node::FindAll(Cast cast, Scope scope, Inactive inactive) const {
    std::vector<void*> found;
    Search(cast, scope, inactive, std::numeric_limits<size_t>::max(), found);
    return found;
}

void Node::Search(Cast cast, Scope scope, Inactive inactive, size_t most, std::vector<void*>& found) const {
    if (found.size() >= most) {
        return;
    }
    for (const Ref<Component>& component : _components) {
        if (void* match = CastUnlessKnownToFail(cast, component.GetObject())) {
            found.push_back(match);
        }
    }
    if (scope == Scope::Parents && _parent) {
        _parent->Search(cast, scope, inactive, most, found);
    }
    if (scope == Scope::Children) {
        for (const Ref<Node>& child : _children) {
            // Tests the child's own flag, so inactive nodes above the start do not matter, and a
            // prefab, though not active in a hierarchy, can be searched.
            if (inactive == Inactive::Include || child->_isActiveSelf) {
                child->Search(cast, scope, inactive, most, found);
            }
        }
    }
}

void Destroy(Node& node) {
    SceneGraph::Get().DestroyLater(node);
}

void DestroyNow(Node& node) {
    SceneGraph::Get().DestroyNow(node);
}

void InjectSubtree(Container& container, Node& node) {
    List<Ref<Object>> components;
    // Gathered completely first, so components added during injection do not disturb the walk and
    // are not injected here.
    components.AddRange(node.GetComponentsInChildren<Component>(Inactive::Include));
    container.InjectInto(components);
}

} // namespace engine
