#include "engine/navigation/PlacementJob.h"

namespace engine {
namespace {

/// As many as are moved in the time that memory takes to answer.
constexpr size_t WalkersFetchedAhead = 6;

constexpr size_t CacheLineBytes = 64;

} // namespace

int PlacementJob::Add(Node& node) {
    _walkers.emplace_back(node);
    _placements.emplace_back();
    return Count() - 1;
}

bool PlacementJob::TryReuse(int index, Node& node) {
    if (_walkers.at(index).node) {
        return false;
    }
    _walkers[index] = Walker(node);
    return true;
}

void PlacementJob::MoveNodes() {
    for (size_t index = 0; index < _walkers.size(); ++index) {
        FetchAhead(index + WalkersFetchedAhead);
        const auto& [position, rotation] = _placements[index];
        Node* node = position || rotation ? _walkers[index].node.Get() : nullptr;
        if (node && position) {
            node->SetPosition(*position);
        }
        if (node && rotation) {
            node->SetRotation(*rotation);
        }
    }
}

/// The walkers lie all over memory, and waiting for one after the other would take most of the time.
void PlacementJob::FetchAhead(size_t index) const {
    if (index >= _walkers.size() || !_placements[index].position) {
        return;
    }
    __builtin_prefetch(_walkers[index].node.GetLifetime());
    const char* memory = reinterpret_cast<const char*>(_walkers[index].memory);
    for (size_t offset = 0; offset < sizeof(Node); offset += CacheLineBytes) {
        __builtin_prefetch(memory + offset);
    }
}

} // namespace engine
