#pragma once

#include "engine/scene/Component.h"

namespace engine {

/// A convex patch in a node's own x and z: a rectangle, the ellipse inside it, or an outline of points.
class Footprint : public Component {
public:
    static void Describe(Type<Footprint>& type);

    /// Its corners in the world, in their order round it.
    List<Vec3> Corners() const;

    Vec3 center{};
    Vec2 size{1};
    bool isRound = false;
    List<Vec2> outline; ///< Takes the place of the size.
};

/// Ground that can be walked on. Areas that touch or overlap are joined, and a tilted one is a ramp.
class WalkableArea : public Footprint {};

/// Cuts its footprint out of the walkable ground, from a little below its node up to its height.
class WalkObstacle : public Footprint {
public:
    static void Describe(Type<WalkObstacle>& type);

    float height = 2;
};

/// The walkable mesh of the loaded scenes. The same scene always gives the same paths.
class Navigation {
public:
    /// Builds the mesh anew from the active areas and obstacles, and raises `ScanFinished` before it returns.
    static void Rescan();
    static Event<>& ScanFinished();

    /// The nearest walkable point; none when there is no walkable ground.
    static std::optional<Vec3> NearestPoint(Vec3 point);

    /// The corners of a short way, the first exactly `from` and the last exactly `to`. What the mesh does not cover of
    /// it, at either end or for want of a connection, is a straight line.
    static List<Vec3> FindPath(Vec3 from, Vec3 to);
};

} // namespace engine
