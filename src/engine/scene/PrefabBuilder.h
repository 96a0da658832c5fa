#pragma once

#include "engine/core/Content.h"
#include "engine/scene/Component.h"
#include "engine/scene/FieldBinder.h"

#include <unordered_set>

namespace engine {

/// Turns the elements of a scene or prefab into nodes (docs/content.md has the format). A mistake is reported as a
/// fault with its place and the building goes on, so that one run shows them all.
class PrefabBuilder {
public:
    /// Builds an element's nodes, outside any scene. References are left for `Finish`.
    Ref<Node> Build(const XmlElement& element);

    /// Binds the references among everything built, and checks that no required one is left empty.
    void Finish();

private:
    /// The file that is being read: its name, what its user passed, and where its user's children go.
    struct Scope {
        std::string prefab;
        Map<std::string, std::optional<std::string>> parameters;
        Ref<Node> slot;
        int depth = 0;
    };

    struct Built {
        Ref<Node> node;
        Ref<Node> slot;
    };

    Built BuildNode(XmlElement element, Scope& scope, const Ref<Node>& parent);
    Built BuildPrefab(const std::string& path, XmlElement& use, const Scope& outer, const Ref<Node>& parent);
    void Apply(const XmlElement& element, Scope& scope, const Built& target);
    void ApplyStyle(const std::string& name, const Scope& scope, const Built& target);
    void ApplyAttribute(const XmlAttribute& attribute, const std::string& place, Node& node);
    void ApplyChild(const XmlElement& child, Scope& scope, const Built& target);
    void ApplyWith(const XmlElement& element, Scope& scope, const Built& target);
    Ref<Component> EnsureComponent(Node& node, const TypeInfo& type, const std::string& place);
    Ref<Component> ComponentWithField(Node& node, const std::string& field, const std::string& place);
    void InheritLayers(Node& node) const;

    static std::optional<XmlElement> Substitute(const XmlElement& element, const Scope& scope);

    FieldBinder _binder;
    List<Ref<Node>> _roots;
    std::unordered_set<const Node*> _nodesWithLayer;
};

} // namespace engine
