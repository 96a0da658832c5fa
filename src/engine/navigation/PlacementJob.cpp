#include "engine/navigation/PlacementJob.h"

namespace engine {

int PlacementJob::Add(Node& node) {
    _nodes.emplace_back(node);
    _placements.emplace_back();
    return Count() - 1;
}

bool PlacementJob::TryReuse(int index, Node& node) {
    if (_nodes.at(index)) {
        return false;
    }
    _nodes[index] = node;
    return true;
}

void PlacementJob::Clear() {
    _nodes.clear();
    _placements.clear();
}

void PlacementJob::MoveNodes() {
    for (size_t index = 0; index < _nodes.size(); ++index) {
        Node* node = _nodes[index].Get();
        const auto& [position, rotation] = _placements[index];
        if (node && position) {
            node->SetPosition(*position);
        }
        if (node && rotation) {
            node->SetRotation(*rotation);
        }
    }
}

} // namespace engine
