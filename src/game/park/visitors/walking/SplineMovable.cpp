/*
 * Puts a node on one of its authored points, and turns a list of points into lines and marks that
 * show how a path would be walked. The sketch takes its curves from the formula that the walk
 * segments use, so both have the same shape. Lines and marks pile up over calls, as nothing here
 * clears them.
 */
#include "game/park/visitors/walking/SplineMovable.h"

#include "game/park/visitors/walking/Paths.h"
#include "game/park/visitors/walking/UnitWalkSegment.h"

namespace game {
namespace {

constexpr float PointMarkSize = 0.2f;
constexpr float CornerMarkSize = 0.1f;
constexpr Color CornerMarkColor = Color::Rgb(0x00FF00);
constexpr int LinesPerCurve = 10;

} // namespace

DESCRIBE(SplineMovable) {
    FIELDS(_pathNodes);
}

Vec3 SplineMovable::CalculateCurvePosition(Vec3 a, Vec3 b, Vec3 pivot, float progress) {
    return UnitWalkSegment::CurvePosition(a, b, pivot, Clamp01(progress));
}

void SplineMovable::TeleportToPathNode(int index) {
    if (!_pathNodes.HasIndex(index)) {
        return;
    }
    GetNode().SetPosition(_pathNodes[index]);

    // Node 0 has none before it, so it faces away from node 1. A lone node is its own neighbour:
    // the direction is zero, and the rotation stays as it was.
    const int neighbour = index == 0 ? std::min(1, _pathNodes.Count() - 1) : index - 1;
    const Vec3 direction = _pathNodes[index] - _pathNodes[neighbour];
    if (!Paths::IsZero(direction)) {
        GetNode().SetRotation(LookRotation(direction));
    }
}

void SplineDrawer::DrawPath(const List<Vec3>& points, float curveAngle, float curveDistance, Color color) {
    for (Vec3 point : points) {
        marks.Add({point, PointMarkSize, Color()});
    }
    if (points.IsEmpty()) {
        return;
    }

    Vec3 cursor = points.First();
    for (int index = 1; index < points.Count(); ++index) {
        const Vec3 corner = points[index];
        const Vec3 wayIn = corner - cursor;
        // The last point has no way out. Its angle counts as 0, so the path ends in a straight
        // line.
        const Vec3 wayOut = points.HasIndex(index + 1) ? points[index + 1] - corner : Vec3(0);
        if (Paths::AngleBetween(wayIn, wayOut) <= curveAngle) {
            lines.Add({cursor, corner, color});
            cursor = corner;
            continue;
        }

        const Vec3 curveStart = corner - Normalized(wayIn) * curveDistance;
        lines.Add({cursor, curveStart, color});
        marks.Add({corner, CornerMarkSize, CornerMarkColor});
        // The next way in starts where the curve ends, not at the corner. With a distance of 1.4
        // and a corner at x = 10 reached along x, the line stops at 8.6.
        cursor = corner + Normalized(wayOut) * curveDistance;
        DrawCurve(curveStart, cursor, corner, color);
    }
}

void SplineDrawer::DrawCurve(Vec3 from, Vec3 to, Vec3 pivot, Color color) {
    const auto pointAt = [&](int step) {
        return SplineMovable::CalculateCurvePosition(from, to, pivot, static_cast<float>(step) / LinesPerCurve);
    };
    for (int step = 0; step < LinesPerCurve; ++step) {
        lines.Add({pointAt(step), pointAt(step + 1), color});
    }
}

} // namespace game
