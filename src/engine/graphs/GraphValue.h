#pragma once

#include "engine/core/JsonMapper.h"
#include "engine/scene/Node.h"

#include <memory>

namespace engine {

/// A field of a state's action that holds a constant, or stands for a variable of the graph: `Duration="$fadeTime"`.
/// Copies share their value.
template <class T>
class GraphValue {
public:
    GraphValue(T value = T()) : _value(std::make_shared<T>(std::move(value))) {}

    const T& Value() const { return *_value; }
    void SetValue(T value) const { *_value = std::move(value); }

    friend Json WriteJson(const GraphValue& slot) { return ToJson(slot.Value()); }
    friend void ReadJson(const Json& json, GraphValue& slot) { slot = FromJson<T>(json); }

private:
    std::shared_ptr<T> _value;
};

using GraphBool = GraphValue<bool>;
using GraphInt = GraphValue<int>;
using GraphFloat = GraphValue<float>;
using GraphText = GraphValue<std::string>;
using GraphVec2 = GraphValue<Vec2>;
using GraphVec3 = GraphValue<Vec3>;

/// The same for a scene object. A constant is "." for the graph's own node, or a path or name that is looked for below
/// that node and then in all scenes, each time that it is read.
class GraphNode {
public:
    GraphNode() = default;
    GraphNode(Node& owner, std::string path);

    /// Empty when there is none.
    Ref<Node> Value() const;
    void SetValue(const Ref<Node>& node) const;

    friend Json WriteJson(const GraphNode& slot) { return slot._place->path; }
    friend void ReadJson(const Json& json, GraphNode& slot) { slot._place->path = json.AsText(); }

private:
    struct Place {
        Weak<Node> node; ///< The node itself, or where the path starts.
        std::string path;
    };

    std::shared_ptr<Place> _place = std::make_shared<Place>();
};

/// The name of an event that an action may send. An empty one is never sent.
using GraphEvent = std::string;

} // namespace engine
