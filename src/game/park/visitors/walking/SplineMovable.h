#pragma once

#include "game/Game.h"

namespace game {

/// An object with an authored line of nodes, to which it can be put.
class SplineMovable : public Component {
public:
    static void Describe(Type<SplineMovable>& type);

    /// The point of the curve from `a` to `b` round `pivot`; the progress is clamped.
    static Vec3 CalculateCurvePosition(Vec3 a, Vec3 b, Vec3 pivot, float progress);

    /// It faces away from the node before. An index that it does not have is ignored.
    void TeleportToPathNode(int index);
    void TeleportToLastPathNode() { TeleportToPathNode(_pathNodes.Count() - 1); }

private:
    Array<Vec3> _pathNodes;
};

/// Sketches a path with its curved corners, for whoever lays one out.
class SplineDrawer {
public:
    struct Line {
        Vec3 from;
        Vec3 to;
        Color color;
    };

    /// A wire cube.
    struct Mark {
        Vec3 center;
        float size;
        Color color;
    };

    void DrawPath(const List<Vec3>& points, float curveAngle, float curveDistance, Color color);

    List<Line> lines;
    List<Mark> marks;

private:
    void DrawCurve(Vec3 from, Vec3 to, Vec3 pivot, Color color);
};

} // namespace game
