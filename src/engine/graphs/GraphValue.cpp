/*
 * Finds the scene object that a graph's field stands for, anew at each read, from a start node and
 * a path that copies share.
 */
#include "engine/graphs/GraphValue.h"

#include "engine/scene/Scene.h"

namespace engine {

GraphNode::GraphNode(Node& owner, std::string path) {
    // An empty path leaves no start, so that `Value` gives none.
    if (!path.empty()) {
        *_place = {owner, path == "." ? "" : std::move(path)};
    }
}

Ref<Node> GraphNode::Value() const {
    const auto& [start, path] = *_place;
    if (path.empty() || !start) {
        return start;
    }
    if (const Ref<Node> node = start->Find(path)) {
        return node;
    }
    if (const Ref<Node> node = start->FindDescendant(path)) {
        return node;
    }
    return Scenes::FindNode(path, Inactive::Include);
}

void GraphNode::SetValue(const Ref<Node>& node) const {
    *_place = {node};
}

} // namespace engine
