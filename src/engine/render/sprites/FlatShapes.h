#pragma once

#include "engine/core/Math.h"

#include <functional>
#include <vector>

namespace engine {

/// A flat shape, as the distance from a point to its edge: positive outside, negative inside.
using FlatShape = std::function<float(Vec2)>;

/// The shapes that sprites are composed of. They are centred on the origin, with y down.
namespace FlatShapes {

/// The radii go clockwise from the top left.
FlatShape RoundedRect(Vec2 size, Vec4 radii);
FlatShape Ellipse(Vec2 size);
/// Grown by `radius`, which rounds its corners.
FlatShape Polygon(std::vector<Vec2> points, float radius);
/// A path with round ends and joints.
FlatShape Line(std::vector<Vec2> points, float width);
/// With one tip straight up; `inner` is the distance of the notches as a fraction of that of the tips.
FlatShape Star(Vec2 size, int tips, float inner, float radius);
/// A part of an ellipse's rim; degrees go clockwise from the top.
FlatShape Arc(Vec2 size, float fromDegrees, float toDegrees, float width);
/// A band along the inside of a shape's edge.
FlatShape Rim(FlatShape shape, float width);

} // namespace FlatShapes
} // namespace engine
