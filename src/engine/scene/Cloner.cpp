/*
 * Copies a subtree in two passes and then brings it to life. The first pass creates the nodes and
 * components and records original and copy in a map; the second copies the described fields and
 * looks their references up in that map. Instantiate and InstantiateComponent then hang the copy
 * into the hierarchy, inject it if there is a container, and refresh it. A Cloner keeps its map
 * and component list between calls, so each instantiation uses a new one.
 */
#include "engine/scene/Cloner.h"

#include "engine/scene/SceneGraph.h"

namespace engine {

using Kind = ValueType::Kind;

Ref<Node> Cloner::Clone(const Node& original) {
    const Ref<Node> copy = CloneShape(original);
    // Fields wait until all shapes exist, because a component of the root may refer to one on the
    // last child.
    for (const Component* component : _components) {
        CopyFields(*component, *CopyOf(*component));
    }
    return copy;
}

// Null means either an unknown object or one that was looked at and is to be shared.
Object* Cloner::CopyOf(const Object& original) const {
    const auto found = _copies.find(&original);
    return found != _copies.end() ? found->second.Get() : nullptr;
}

Ref<Node> Cloner::CloneShape(const Node& original) {
    const Ref<Node> copy = New<Node>();
    copy->_name = original._name;
    copy->_tag = original._tag;
    copy->_layer = original._layer;
    copy->_isActiveSelf = original._isActiveSelf;
    copy->_position = original._position;
    copy->_rotation = original._rotation;
    copy->_scale = original._scale;
    _copies.emplace(&original, copy);

    for (const Ref<Component>& component : original._components) {
        _copies.emplace(component.Get(), copy->AddComponent(TypeInfo::Of(*component)));
        _components.Add(component.Get());
    }
    for (const Ref<Node>& child : original._children) {
        Place(*CloneShape(*child), copy);
    }
    return copy;
}

void Cloner::Place(Node& copy, const Ref<Node>& parent) {
    if (parent) {
        copy._parent = parent;
        parent->_children.Add(copy);
    } else {
        SceneGraph::AddRoot(Scenes::Active(), copy);
    }
    copy.MarkMoved();
}

void Cloner::CopyFields(const Object& from, Object& to) {
    const TypeInfo& fromType = TypeInfo::Of(from);
    const TypeInfo& toType = TypeInfo::Of(to);
    for (const Field& field : fromType.fields) {
        const Field& counterpart = &fromType == &toType ? field : *toType.FindField(field.name);
        if (counterpart.type == field.type) {
            CopyField(field, AddressOf(from), counterpart, AddressOf(to));
        }
    }
}

// A property goes through a temporary value that is remapped before the setter runs, so the setter
// already receives the copies. A property without a setter is skipped.
void Cloner::CopyField(const Field& from, const void* fromObject, const Field& to, void* toObject) {
    const ValueType& type = *from.type;
    if (from.get && to.set) {
        const AnyValue value(type);
        from.get(from.getter, from.In(fromObject), value.Get());
        Remap(type, value.Get());
        to.set(to.setter, to.In(toObject), value.Get());
    } else if (!from.IsProperty() && !to.IsProperty()) {
        if (type.kind == Kind::Event) {
            static_cast<EventBase*>(to.In(toObject))->Wires() = static_cast<EventBase*>(from.In(fromObject))->Wires();
        } else {
            type.copy(to.In(toObject), from.In(fromObject));
        }
        Remap(type, to.In(toObject));
    }
}

void Cloner::Remap(const ValueType& type, void* value) {
    if (type.IsReference()) {
        RemapReference(type, value);
    } else if (type.element) {
        for (int index = 0; index < type.count(value); ++index) {
            Remap(*type.element, type.at(value, index));
        }
    } else if (type.kind == Kind::Record) {
        for (const Field& field : TypeInfo::Of(*type.type).fields) {
            if (!field.IsProperty()) {
                Remap(*field.type, field.In(value));
            }
        }
    } else if (type.kind == Kind::Event) {
        for (EventBase::Wire& wire : static_cast<EventBase*>(value)->Wires()) {
            RemapReference(ValueTypeOf<Weak<Object>>(), &wire.target);
        }
    }
}

void Cloner::RemapReference(const ValueType& type, void* value) {
    Object* original = type.GetReference(value);
    if (!original) {
        return;
    }
    // Only an owning reference can draw a plain object into the copy; a weak one to an unknown
    // object keeps its target.
    if (!_copies.contains(original) && type.kind == Kind::Ref) {
        CopyIfItPointsInside(*original);
    }
    if (Object* copy = CopyOf(*original)) {
        type.SetReference(value, copy);
        ++_remappedCount;
    }
}

/// A plain object that refers into the subtree, such as a step of a widget's animation, belongs to the subtree.
void Cloner::CopyIfItPointsInside(const Object& original) {
    // Entered before the fields are copied, so that a ring of references ends here. If the null
    // stays, the object is shared and not tried again.
    _copies.emplace(&original, nullptr);
    const TypeInfo& type = TypeInfo::Of(original);
    if (!type.construct || type.load || type.Is(typeid(Node)) || type.Is(typeid(Component))) {
        return;
    }
    const int remappedBefore = _remappedCount;
    const Ref<Object> copy = type.Create();
    CopyFields(original, *copy);
    // Copying the fields was the test: a count that rose from 5 to 6 means that something inside
    // was remapped. Otherwise the trial copy is dropped.
    if (_remappedCount > remappedBefore) {
        _copies[&original] = copy;
    }
}

namespace {

void Activate(Node& copy, const Ref<Node>& parent, const Ref<Container>& container) {
    Cloner::Place(copy, parent);
    // Injection comes before Refresh, so dependencies are there when the copy becomes active.
    if (container) {
        InjectSubtree(*container, copy);
    }
    SceneGraph::Get().Refresh(copy);
    // Asked anew, so the notice goes to the parent that the copy has after the refresh.
    if (const Ref<Node> newParent = copy.Parent()) {
        SceneGraph::NotifyChildrenChanged(*newParent);
    }
}

} // namespace

Ref<Node> Instantiate(const Node& original, const Ref<Node>& parent, const Ref<Container>& container) {
    const Ref<Node> copy = Cloner().Clone(original);
    Activate(*copy, parent, container);
    return copy;
}

Ref<Component> InstantiateComponent(const Object& original, const Ref<Node>& parent, const Ref<Container>& container) {
    const auto* component = dynamic_cast<const Component*>(&original);
    if (!component) {
        ThrowBadCast(&original, typeid(Component));
    }
    Cloner cloner;
    // The whole node is cloned with its children, and the component's counterpart is then looked
    // up in the map.
    Activate(*cloner.Clone(component->GetNode()), parent, container);
    return dynamic_cast<Component*>(cloner.CopyOf(original));
}

} // namespace engine
