#pragma once

#include "engine/core/List.h"
#include "engine/core/Math.h"

#include <memory>

namespace engine {

/// The ground that a mesh is built from, in the world and in metres. Every outline is convex.
struct WalkableGround {
    struct Obstacle {
        List<Vec3> outline;
        float height = 0;

        bool operator==(const Obstacle&) const = default;
    };

    List<List<Vec3>> areas;
    List<Obstacle> obstacles;
    float cellSize = 0.25f;
    float walkerRadius = 0.25f; ///< Paths keep this far from every edge.
    float stepHeight = 0.4f;

    bool operator==(const WalkableGround&) const = default;
};

/// The polygons that can be walked on, and the search for ways across them.
class WalkableMesh {
public:
    /// Throws when the ground is too large.
    explicit WalkableMesh(const WalkableGround& ground);
    ~WalkableMesh();

    std::optional<Vec3> NearestPoint(Vec3 point) const;

    /// The corners between the walkable points nearest to the two, or as far as the ground leads.
    List<Vec3> FindCorners(Vec3 from, Vec3 to) const;

private:
    struct Search;

    std::unique_ptr<Search> _search; ///< Empty when nothing is walkable.
};

} // namespace engine
