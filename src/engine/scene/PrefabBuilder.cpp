/*
 * Turns XML elements into trees of nodes with components, and hands the field values to a
 * `FieldBinder`. `Build` makes one root and remembers it. `BuildNode` makes a plain node or, when
 * a prefab file has the tag's name, goes through `BuildPrefab`; `Apply` then puts classes, styles,
 * attributes and children on the result, and ordinary children lead back to `BuildNode`. A `Scope`
 * carries the parameters, slot and depth of the file being read through this recursion. `Finish`
 * belongs after the last `Build`, because layers and references are settled over the whole set of
 * roots.
 */
#include "engine/scene/PrefabBuilder.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/scene/Cloner.h"

#include <cctype>

namespace engine {

namespace {

constexpr int DeepestPrefabNesting = 32;

/// Attributes that steer the building and set no field.
const List<std::string> Directives{"as", "style", "params", "slot", "if", "unless"};

/// The prefab and style files that this run has read.
class PrefabLibrary {
public:
    // The file is read on first use. The reference stays valid while more prefabs are added,
    // because an `unordered_map` never moves its elements; `_styles` relies on this too, as it
    // points into these trees. If reading throws, nothing is stored and the next use tries again.
    const XmlElement& Prefab(const std::string& path) {
        const auto known = _prefabs.find(path);
        return known != _prefabs.end() ? known->second : _prefabs.emplace(path, Content::ReadXml(path)).first->second;
    }

    const XmlElement& Style(const std::string& name) {
        // An unknown name makes the style files be gone through again before it is refused, but
        // those already in `_prefabs` are not parsed a second time.
        if (!_styles.Contains(name)) {
            ReadStyles();
        }
        if (!_styles.Contains(name)) {
            throw Error("There is no style '{}'", name);
        }
        return *_styles.At(name);
    }

private:
    void ReadStyles() {
        for (const std::string& path : Content::Files("prefabs/styles", ".xml")) {
            for (const XmlElement& style : Prefab(path).children) {
                _styles.Set(style.GetOr("name"), &style);
            }
        }
    }

    std::unordered_map<std::string, XmlElement> _prefabs;
    Map<std::string, const XmlElement*> _styles;
};

const TypeInfo& ComponentClass(const std::string& name) {
    const TypeInfo* type = TypeInfo::Find(name);
    if (!type || !type->Is(typeid(Component))) {
        throw Error("'{}' is neither a prefab nor a registered component", name);
    }
    return *type;
}

// Finds the class that a bare field name may bring onto a node by itself. The list is gathered at
// the first call and then kept, so a class has to be registered before that to be found.
const TypeInfo* ImpliedClassWith(const std::string& field) {
    static const List<const TypeInfo*> implied =
        TypeInfo::All().Where([](const auto* type) { return type->isImplied; });
    return implied.FindOrDefault([&](const TypeInfo* type) { return type->FindField(field); });
}

// Removes the attribute as well as returning it, so that a later `Apply` of the same element does
// not take it for a field.
std::optional<std::string> TakeAttribute(XmlElement& element, const std::string& name) {
    const int index = element.attributes.FindIndex([&](const XmlAttribute& each) { return each.name == name; });
    return index >= 0 ? std::optional(element.attributes.TakeAt(index).value) : std::nullopt;
}

// A missing attribute, an empty one and the exact text "false" count as not set. Anything else is
// set, including "0".
bool IsSet(const std::string* value) {
    return value && !value->empty() && *value != "false";
}

/// Replaces each `$name` or `${name}` that is a parameter. Gives nothing when the whole text is one without a value.
std::optional<std::string> Expand(const std::string& text, const Map<std::string, std::optional<std::string>>& values) {
    std::string expanded;
    // `copied` is the end of the text already taken over. With w = 40, "$w px" gives "40" with
    // `copied` at 2, and the rest " px" is added at the end.
    size_t copied = 0;
    for (size_t start = text.find('$'); start != std::string::npos; start = text.find('$', start + 1)) {
        const bool isBraced = text.compare(start, 2, "${") == 0;
        const size_t nameStart = start + (isBraced ? 2 : 1);
        size_t end = nameStart;
        while (end < text.size() && (std::isalnum(static_cast<unsigned char>(text[end])) || text[end] == '_')) {
            ++end;
        }
        const std::optional<std::string>* value = values.Find(text.substr(nameStart, end - nameStart));
        // Leaving `copied` alone keeps an unknown name or an unclosed brace in the text as it was
        // written. For a braced name this test also steps `end` past the closing brace.
        if (!value || (isBraced && text[end++] != '}')) {
            continue;
        }
        // The parameter is the whole text, so its missing value can be passed on as nothing.
        // Inside a longer text a missing value becomes an empty string instead.
        if (end - start == text.size()) {
            return *value;
        }
        expanded += text.substr(copied, start - copied) + value->value_or("");
        copied = end;
    }
    return expanded + text.substr(copied);
}

} // namespace

Ref<Node> PrefabBuilder::Build(const XmlElement& element) {
    Scope scope;
    return _roots.Add(BuildNode(element, scope, nullptr).node);
}

void PrefabBuilder::Finish() {
    for (const Ref<Node>& root : _roots) {
        InheritLayers(*root);
    }
    _binder.Finish(_roots);
}

/// The element with the scope's parameters filled in, or nothing when its condition drops it.
std::optional<XmlElement> PrefabBuilder::Substitute(const XmlElement& element, const Scope& scope) {
    // The children are copied as they are. `Apply` fills in each one when its turn comes, so
    // nothing below a dropped element is expanded.
    XmlElement filled{
        element.tag, {}, element.children, Expand(element.text, scope.parameters).value_or(""), element.place};
    for (const auto& [name, value] : element.attributes) {
        // An attribute that is just a parameter without a value is left out, so the field keeps
        // what it had instead of being set to an empty text.
        if (const std::optional<std::string> expanded = Expand(value, scope.parameters)) {
            filled.attributes.Add({name, *expanded});
        }
    }
    // The first test looks at the original element, because an `if` whose parameter has no value
    // is missing from `filled` and must still drop the element. An `unless` that vanished in the
    // same way keeps it.
    if ((element.Find("if") && !IsSet(filled.Find("if"))) || IsSet(filled.Find("unless"))) {
        return std::nullopt;
    }
    return filled;
}

// The element is taken by value because `BuildPrefab` removes the parameters from it; what is left
// is applied on top of the finished prefab, so the user's attributes win over the prefab's own.
PrefabBuilder::Built PrefabBuilder::BuildNode(XmlElement element, Scope& scope, const Ref<Node>& parent) {
    // Inside a prefab its own name means the component class, not the prefab again. So a prefab
    // file Button can have a `Button` element as its root without building itself forever.
    const bool mayBePrefab = element.tag != "Node" && element.tag != scope.prefab;
    Built built;
    if (const auto path = mayBePrefab ? Content::Find("prefabs", element.tag, ".xml") : std::nullopt) {
        built = BuildPrefab(*path, element, scope, parent);
    } else {
        built.node = built.slot = New<Node>();
        built.node->SetName(element.tag);
        built.node->SetParent(parent, Keep::Local);
        if (element.tag != "Node") {
            AtPlace(element.place, [&] { EnsureComponent(*built.node, ComponentClass(element.tag), element.place); });
        }
    }
    // Set before the children are built, so a slot marked deeper down replaces this one. When the
    // element is itself a prefab, the slot is that prefab's inner slot and not its root.
    if (IsSet(element.Find("slot"))) {
        scope.slot = built.slot;
    }
    Apply(element, scope, built);
    return built;
}

/// Builds the prefab that `use` names, and takes the attributes that are its parameters off `use`.
PrefabBuilder::Built PrefabBuilder::BuildPrefab(const std::string& path, XmlElement& use, const Scope& outer,
                                                const Ref<Node>& parent) {
    // Counts files nested in each other, styles included. The outermost scope has depth 0 and each
    // file adds one, so a cycle ends here once the depth reaches 33.
    if (outer.depth > DeepestPrefabNesting) {
        throw ContentError(use.place, fmt::format("The prefab '{}' contains itself", use.tag));
    }
    const XmlElement& root = PerRun<PrefabLibrary>().Prefab(path);
    // Only the part after the last slash counts as the name: for the tag "ui/Button" it is
    // "Button".
    Scope scope{.prefab = use.tag.substr(use.tag.rfind('/') + 1), .depth = outer.depth + 1};
    for (const std::string& declaration : SplitWords(root.GetOr("params"), ";")) {
        const size_t equals = declaration.find('=');
        const std::string name = Trim(declaration.substr(0, equals));
        std::optional<std::string> value = TakeAttribute(use, name);
        // For the declaration "label; width=40", an element that passes neither gets no value for
        // label and "40" for width. Declaring label is still needed: without an entry in the map,
        // `Expand` would leave "$label" standing as text.
        if (!value && equals != std::string::npos) {
            value = Trim(declaration.substr(equals + 1));
        }
        scope.parameters.Set(name, value);
    }

    // A root dropped by its own condition becomes an empty node, since the caller needs one to
    // apply its attributes and children to.
    const XmlElement filled = Substitute(root, scope).value_or(XmlElement{"Node"});
    const Built built = BuildNode(filled, scope, parent);
    // Replaces the name that the root's tag gave the node. A name from the using element is
    // applied later and so still wins.
    if (!filled.Find("name")) {
        built.node->SetName(scope.prefab);
    }
    return {built.node, scope.slot ? scope.slot : built.slot};
}

// The order decides who wins: classes come first so that their fields exist, styles set values
// next, and the element's own attributes override both. Each step has its own `AtPlace`, so a
// mistake in one does not keep the others from being tried.
void PrefabBuilder::Apply(const XmlElement& element, Scope& scope, const Built& target) {
    for (const std::string& name : SplitWords(element.GetOr("as"))) {
        AtPlace(element.place, [&] { EnsureComponent(*target.node, ComponentClass(name), element.place); });
    }
    for (const std::string& name : SplitWords(element.GetOr("style"))) {
        AtPlace(element.place, [&] { ApplyStyle(name, scope, target); });
    }
    for (const XmlAttribute& attribute : element.attributes) {
        if (!Directives.Contains(attribute.name)) {
            AtPlace(element.place, [&] { ApplyAttribute(attribute, element.place, *target.node); });
        }
    }
    for (const XmlElement& child : element.children) {
        if (const std::optional<XmlElement> filled = Substitute(child, scope)) {
            AtPlace(child.place, [&] { ApplyChild(*filled, scope, target); });
        }
    }
}

void PrefabBuilder::ApplyStyle(const std::string& name, const Scope& scope, const Built& target) {
    if (scope.depth > DeepestPrefabNesting) {
        throw Error("The style '{}' contains itself", name);
    }
    // Works on a copy, because the library's element must keep its name while the node must not be
    // renamed to it.
    XmlElement style = PerRun<PrefabLibrary>().Style(name);
    TakeAttribute(style, "name");
    // A style gets a fresh scope: it sees none of the user's parameters, and a slot marked in it
    // does not reach the prefab. Its children go below the node itself.
    Scope styleScope{.depth = scope.depth + 1};
    Apply(style, styleScope, {target.node, target.node});
}

void PrefabBuilder::ApplyAttribute(const XmlAttribute& attribute, const std::string& place, Node& node) {
    const auto& [name, value] = attribute;
    // The tests run from the most specific meaning to the widest. A field of the node hides one of
    // the same name on a component, which can then be reached only by the dotted form.
    if (name == "field") {
        for (const std::string& field : SplitWords(value, " ,")) {
            _binder.Offer(node, field, place);
        }
    } else if (name == "layer") {
        node.SetLayer(LayerMask::LayerOf(value));
        _nodesWithLayer.insert(&node);
    } else if (TypeInfo::Of(node).FindField(name)) {
        // The last dot separates class and field, so "Button.label" sets label on the node's
        // `Button`, which is added if it is not there yet.
        _binder.Assign(node, node, name, value, place);
    } else if (const size_t dot = name.rfind('.'); dot != std::string::npos) {
        const Ref<Component> component = EnsureComponent(node, ComponentClass(name.substr(0, dot)), place);
        _binder.Assign(node, *component, name.substr(dot + 1), value, place);
    } else {
        _binder.Assign(node, *ComponentWithField(node, name, place), name, value, place);
    }
}

// `With`, `Set` and `Override` change the node itself, while any other tag becomes a new child
// below the slot. For a prefab these can be two different nodes.
void PrefabBuilder::ApplyChild(const XmlElement& child, Scope& scope, const Built& target) {
    if (child.tag == "With") {
        ApplyWith(child, scope, target);
    } else if (child.tag == "Set") {
        ApplyAttribute({child.GetOr("field"), Trim(child.text)}, child.place, *target.node);
    } else if (child.tag == "Override") {
        XmlElement changes = child;
        const std::string path = TakeAttribute(changes, "path").value_or("");
        const Ref<Node> inner = FieldBinder::FindBelow(*target.node, path);
        if (!inner) {
            throw Error("{} has no node '{}'", target.node->Name(), path);
        }
        // Lets a prefab move its slot to a node inside another prefab that it uses.
        if (IsSet(changes.Find("slot"))) {
            scope.slot = inner;
        }
        Apply(changes, scope, {inner, inner});
    } else {
        BuildNode(child, scope, target.slot);
    }
}

void PrefabBuilder::ApplyWith(const XmlElement& element, Scope& scope, const Built& target) {
    Node& node = *target.node;
    const Ref<Component> component = EnsureComponent(node, ComponentClass(element.GetOr("type")), element.place);
    for (const XmlAttribute& attribute : element.attributes) {
        if (attribute.name != "type" && !Directives.Contains(attribute.name)) {
            AtPlace(element.place,
                    [&] { _binder.Assign(node, *component, attribute.name, attribute.value, element.place); });
        }
    }
    for (const XmlElement& child : element.children) {
        // Checked before the condition is looked at, so a wrong tag is refused even if its `if`
        // would have dropped it. The error also ends the work on the elements after it.
        if (child.tag != "Set") {
            throw Error("A <With> holds only <Set> elements");
        }
        if (const std::optional<XmlElement> set = Substitute(child, scope)) {
            _binder.Assign(node, *component, set->GetOr("field"), Trim(set->text), set->place);
        }
    }
}

/// The node's component of a class. A new one takes the place and the values of a component that is its base, so that
/// a prefab's plain button can become a special one.
Ref<Component> PrefabBuilder::EnsureComponent(Node& node, const TypeInfo& type, const std::string& place) {
    const auto isKindOfType = [&](const Ref<Component>& each) { return TypeInfo::Of(*each).Is(*type.type); };
    const auto isBaseOfType = [&](const Ref<Component>& each) { return type.Is(*TypeInfo::Of(*each).type); };
    // A subclass counts as present too, so asking for the plain class after a special one has been
    // added changes nothing.
    if (const Ref<Component> present = node._components.FindOrDefault(isKindOfType)) {
        return present;
    }
    // Looked up before the new component is added, since a class counts as its own base and the
    // search could otherwise find the newcomer.
    const Ref<Component> base = node._components.FindOrDefault(isBaseOfType);
    const Ref<Component> component = node.AddComponent(type);
    _binder.NotePlace(*component, place);
    // A base that the new class requires has to stay beside it. In the other case the values are
    // copied and the binder is retargeted before the old component is retired, so that nothing
    // assigned so far is lost.
    if (base && !type.requiredComponents.Contains(TypeInfo::Of(*base).type)) {
        Cloner().CopyFields(*base, *component);
        _binder.Retarget(*base, *component);
        node._components.Remove(base);
        Retire(*base);
    }
    return component;
}

Ref<Component> PrefabBuilder::ComponentWithField(Node& node, const std::string& field, const std::string& place) {
    // Goes backwards, so of several components with the field the last in the list gets the value.
    // Only when none has it is an implied class added.
    for (int index = node._components.Count() - 1; index >= 0; --index) {
        if (TypeInfo::Of(*node._components[index]).FindField(field)) {
            return node._components[index];
        }
    }
    const TypeInfo* implied = ImpliedClassWith(field);
    if (!implied) {
        throw Error("No component of {} has a field '{}'", node.Name(), field);
    }
    return EnsureComponent(node, *implied, place);
}

void PrefabBuilder::InheritLayers(Node& node) const {
    for (const Ref<Node>& child : node.Children()) {
        // A node with a layer of its own keeps it and passes it on to its subtree. The child is
        // set before the recursion, so a layer reaches any depth. This waits for `Finish` because
        // an override may still give a node a layer until then.
        if (!_nodesWithLayer.contains(child.Get())) {
            child->SetLayer(node.Layer());
        }
        InheritLayers(*child);
    }
}

} // namespace engine
