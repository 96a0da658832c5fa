#pragma once

#include "engine/scene/Node.h"

#include <vector>

namespace engine {

/// Where the job wants one node in the world. What it leaves empty stays as it is.
struct Placement {
    std::optional<Vec3> position;
    std::optional<Quat> rotation;
};

/// The once-a-frame job over all walkers. It works out every placement in a buffer of its own, and then moves the
/// nodes in one sweep. That takes less time than waking a thread would, so it is complete when `Run` returns, and
/// whatever the frame does to a walker afterwards holds.
class PlacementJob {
public:
    /// Answers the node's index. A node that is destroyed keeps its index and is passed over.
    int Add(Node& node);

    /// Gives the index of a node that has been destroyed to another. False while that node is still there.
    bool TryReuse(int index, Node& node);
    int Count() const { return static_cast<int>(_walkers.size()); }

    /// Calls `place(index, placement)` for every index.
    template <class Place>
    void Run(const Place& place) {
        for (int index = 0; index < Count(); ++index) {
            _placements[index] = {};
            place(index, _placements[index]);
        }
        MoveNodes();
    }

private:
    struct Walker {
        explicit Walker(Node& node) : node(node), memory(&node) {}

        Weak<Node> node;
        const Node* memory; ///< Outlasts the node, so it is only good for fetching ahead.
    };

    void MoveNodes();
    void FetchAhead(size_t index) const;

    std::vector<Walker> _walkers;
    std::vector<Placement> _placements;
};

} // namespace engine
