/*
 * Turns the texts of content into field values, references and event listeners. `Assign` writes a
 * plain value at once, but a field that may refer to other nodes joins a queue, together with the
 * nodes from `Offer`. `Finish` has to come after the whole hierarchy stands: it keeps the roots
 * for lookups, works through the queue in order, and then reports required references that are
 * still empty. A failure in the queue becomes a fault for that entry alone, while `Assign` throws
 * to its caller.
 */
#include "engine/scene/FieldBinder.h"

#include "engine/core/JsonMapper.h"
#include "engine/core/Text.h"
#include "engine/scene/Assets.h"

namespace engine {

namespace {

using Kind = ValueType::Kind;

const Field& FieldOf(const Object& target, const std::string& name) {
    const TypeInfo& type = TypeInfo::Of(target);
    const Field* field = type.FindField(name);
    if (!field || (field->IsProperty() && !field->set)) {
        throw Error("{} has no field '{}'", type.name, name);
    }
    return *field;
}

/// Nodes, components and interfaces are looked for in the hierarchy; the other classes are assets.
bool LivesInHierarchy(const ValueType& reference) {
    const TypeInfo& type = TypeInfo::Of(*reference.type);
    return type.Is(typeid(Node)) || type.Is(typeid(Component)) || (!type.load && !type.construct);
}

// Decides by type alone whether a value waits for `Finish`. A list is judged by its elements: one
// of numbers is written at once, one of records waits, since a record may hold references.
bool MayNameNodes(const ValueType& type) {
    if (type.element) {
        return MayNameNodes(*type.element);
    }
    return type.IsReference() ? !TypeInfo::Of(*type.type).load : type.kind == Kind::Record || type.kind == Kind::Event;
}

/// The node itself or its component of the class referred to; null if it has none.
Object* PartOf(Node& node, const ValueType& reference) {
    if (reference.cast(&node)) {
        return &node;
    }
    return node.Components()
        .FindOrDefault([&](const Ref<Component>& each) { return reference.cast(each.Get()); })
        .Get();
}

// A text field keeps even '[a]' as it stands. Elsewhere a leading bracket means JSON, where
// ['a','b'] is read as ["a","b"]. Once the text holds a double quote nothing is replaced, so an
// apostrophe inside a string survives.
Json ValueOf(const std::string& text, const ValueType& type) {
    if (type.kind == Kind::Text || !(text.starts_with('[') || text.starts_with('{'))) {
        return text;
    }
    return Json::Parse(Contains(text, "\"") ? text : Replace(text, "'", "\""), "its JSON");
}

/// Changes a field's value, through the setter if it has one.
template <class Change>
void Modify(Object& target, const Field& field, Change change) {
    void* address = field.In(AddressOf(target));
    if (!field.IsProperty()) {
        change(address);
        return;
    }
    // A property is not changed in place: a copy is changed and handed to the setter. Reading the
    // present value first matters when the change adds to it, as `TryToBind` does with a list.
    const AnyValue value(*field.type);
    if (field.get) {
        field.get(field.getter, address, value.Get());
    }
    change(value.Get());
    field.set(field.setter, address, value.Get());
}

/// Puts the node into a component's field if that is a reference, or a list of them, that the node can serve.
bool TryToBind(Node& node, Component& component, const std::string& name) {
    const Field* field = TypeInfo::Of(component).FindField(name);
    if (!field) {
        return false;
    }
    const ValueType& type = *field->type;
    const ValueType& reference = type.IsSequence() ? *type.element : type;
    Object* part = reference.IsReference() ? PartOf(node, reference) : nullptr;
    if (part) {
        Modify(component, FieldOf(component, name), [&](void* value) {
            // A list gets a new empty entry that then takes the reference, so several nodes
            // offered to one list gather there in the order of their offers; a single reference is
            // overwritten.
            reference.SetReference(type.IsSequence() ? type.add(value, nullptr) : value, part);
        });
    }
    return part;
}

} // namespace

void FieldBinder::Assign(Node& node, Object& target, const std::string& field, const std::string& text,
                         const std::string& place) {
    const Assignment assignment{node, target, field, text, place};
    if (MayNameNodes(*FieldOf(target, field).type)) {
        _waiting.Add(assignment);
    } else {
        Write(assignment);
    }
}

void FieldBinder::Offer(Node& node, const std::string& field, const std::string& place) {
    _waiting.Add({node, nullptr, field, {}, place});
}

// Moves just what still waits. Values that `Assign` has written and the noted place stay with
// `from`.
void FieldBinder::Retarget(const Component& from, Component& to) {
    for (Assignment& assignment : _waiting) {
        if (assignment.target == &from) {
            assignment.target = to;
        }
    }
}

void FieldBinder::Finish(const List<Ref<Node>>& roots) {
    _roots = roots;
    // The queue is emptied before the walk, so the walked list does not change if the work adds to
    // `_waiting`.
    for (const Assignment& assignment : std::exchange(_waiting, {})) {
        AtPlace(assignment.place, [&] { assignment.target ? Write(assignment) : Accept(assignment); });
    }
    for (const Ref<Node>& root : roots) {
        for (const Ref<Component>& component : root->GetComponentsInChildren<Component>(Inactive::Include)) {
            CheckRequiredFields(*component);
        }
    }
}

void FieldBinder::Write(const Assignment& assignment) const {
    const Field& field = FieldOf(*assignment.target, assignment.field);
    if (field.type->kind == Kind::Event) {
        Wire(assignment, *static_cast<EventBase*>(field.In(AddressOf(*assignment.target))));
        return;
    }
    JsonOptions options{.contentFile = assignment.place + ": " + assignment.field};
    options.resolve = [&](const std::string& text, const ValueType& reference) {
        return Resolve(*assignment.node, text, reference);
    };
    const Json json = ValueOf(assignment.text, *field.type);
    Modify(*assignment.target, field, [&](void* value) { ReadValue(json, *field.type, value, options); });
}

/// Reads listeners of the form "node:Class.Method(argument)".
void FieldBinder::Wire(const Assignment& assignment, EventBase& event) const {
    event.Wires().clear();
    for (const std::string& listener : SplitWords(assignment.text, ";")) {
        // In 'Hud/Top:Panel.Show(a.b)' the bracket is at 18, the colon at 7 and the dot at 13,
        // which gives the class Panel, the method Show and the argument a.b. Searching back from
        // the bracket skips dots inside the argument.
        const size_t open = std::min(listener.find('('), listener.size());
        const size_t colon = listener.find(':');
        const size_t dot = listener.rfind('.', open);
        // A missing colon is `npos`, greater than `open`, and so fails the first test; a dot found
        // before the colon belongs to the node's path.
        if (colon > open || dot == std::string::npos || dot < colon) {
            throw Error("'{}' is not of the form node:Class.Method", listener);
        }
        const std::string className = listener.substr(colon + 1, dot - colon - 1);
        const std::string method = listener.substr(dot + 1, open - dot - 1);
        const std::string argument =
            open < listener.size() ? listener.substr(open + 1, listener.size() - open - 2) : "";

        const Ref<Node> node = FindAround(*assignment.node, listener.substr(0, colon));
        const auto isNamed = [&](const Ref<Component>& component) {
            return TypeInfo::Of(*component).bases.Any([&](const auto* base) {
                return TypeInfo::Of(*base).name == className;
            });
        };
        const Ref<Object> target =
            className == "Node" ? Ref<Object>(node) : Ref<Object>(node->Components().FindOrDefault(isNamed));
        if (!target || !TypeInfo::Of(*target).FindMethod(method)) {
            throw Error("{} has no {} that describes a method '{}'", node->Name(), className, method);
        }
        event.Wires().push_back({target, method, argument});
    }
}

void FieldBinder::Accept(const Assignment& offer) const {
    // 'Panel.icon' asks for the field icon of a Panel, plain 'icon' for that of whatever class has
    // it. An unknown class leaves `wanted` null, so no component matches and the offer ends in the
    // error below.
    const size_t dot = offer.field.rfind('.');
    const std::string field = dot == std::string::npos ? offer.field : offer.field.substr(dot + 1);
    const TypeInfo* wanted = dot == std::string::npos ? nullptr : TypeInfo::Find(offer.field.substr(0, dot));

    for (Ref<Node> above = offer.node->Parent(); above; above = above->Parent()) {
        bool isBound = false;
        for (const Ref<Component>& component : above->Components()) {
            if (dot == std::string::npos || (wanted && TypeInfo::Of(*component).Is(*wanted->type))) {
                // Each fitting component on this node gets the reference, as `|=` does not cut the
                // evaluation short.
                isBound |= TryToBind(*offer.node, *component, field);
            }
        }
        if (isBound) {
            return;
        }
    }
    throw Error("Nothing above {} has a field '{}' of a class that it has", offer.node->Name(), offer.field);
}

Ref<Object> FieldBinder::Resolve(Node& from, const std::string& text, const ValueType& reference) const {
    if (text.empty()) {
        return nullptr;
    }
    // A leading '@' sends even a reference to a node or component to the assets.
    if (text.starts_with('@') || !LivesInHierarchy(reference)) {
        return Assets::Load(reference, text);
    }
    const Ref<Node> node = FindAround(from, text);
    Object* part = PartOf(*node, reference);
    if (!part) {
        throw Error("{} has no {}", node->Name(), ClassName(*reference.type));
    }
    return part;
}

Ref<Node> FieldBinder::FindBelow(Node& node, const std::string& path) {
    List<Ref<Node>> queue{node};
    // Breadth first: children join the end of the queue while it is walked, hence the index and
    // the copied entry. With Top/Box/Money and Side/Money below the node, 'Money' gives the one in
    // Side, as Side comes before Box.
    for (int index = 0; index < queue.Count(); ++index) {
        const Ref<Node> next = queue[index];
        if (const Ref<Node> found = next->Find(path)) {
            return found;
        }
        queue.AddRange(next->Children());
    }
    return nullptr;
}

Ref<Node> FieldBinder::FindAround(Node& from, const std::string& path) const {
    // A path that starts with a dot is meant from this node alone, so a miss is final.
    if (const Ref<Node> found = from.Find(path); found || path.starts_with('.')) {
        return found ? found : throw Error("There is no node '{}' from {}", path, from.Name());
    }
    for (Ref<Node> around = from; around; around = around->Parent()) {
        if (const Ref<Node> found = FindBelow(*around, path)) {
            return found;
        }
    }
    const size_t slash = std::min(path.find('/'), path.size());
    for (const Ref<Node>& root : _roots) {
        // `Find` compares the names of children and so cannot match the root itself. For
        // 'Hud/Top/Money' the root Hud is therefore picked by name and searched for '/Top/Money'.
        const bool startsAtRoot = root->Name() == path.substr(0, slash);
        if (const Ref<Node> found = startsAtRoot ? root->Find(path.substr(slash)) : FindBelow(*root, path)) {
            return found;
        }
    }
    throw Error("There is no node '{}' around {}", path, from.Name());
}

void FieldBinder::CheckRequiredFields(const Component& component) const {
    const TypeInfo& type = TypeInfo::Of(component);
    for (const Field& field : type.fields) {
        if (!field.isRequired || field.type->GetReference(field.In(AddressOf(component)))) {
            continue;
        }
        // An injected field is filled after the fields are bound, so being empty now is no fault.
        if (type.injections.Any([&](const Injection& injection) { return injection.offset == field.offset; })) {
            continue;
        }
        const auto place = _places.find(&component);
        Faults::Report(fmt::format("{}: {}::{} of {} is not bound", place != _places.end() ? place->second : "content",
                                   type.name, field.name, component.GetNode().Path()));
    }
}

} // namespace engine
