#pragma once

#include "engine/render/Geometry.h"

namespace engine::models {

class Curve;

/// A flat shape, given by its corners in either direction.
using Outline = std::vector<Vec2>;

Outline Circle(float radius, int sides);
Outline Rectangle(Vec2 size);

/// Moves every edge inwards; a negative distance moves it outwards.
Outline Inset(Outline outline, float distance);

/// The uncoloured surface of one shape.
struct Solid {
    struct Face {
        std::array<int, 3> corners;
        int stripe = 0; ///< Counts around the shape.
        int band = 0;   ///< Counts along it.
        bool isLid = false;
        bool isEnd = false; ///< Closes one of its two ends.
    };

    /// Raises an outline of (x, z) from the ground. `taper` scales its top, and `bevel` cuts the top edge.
    static Solid Extrusion(Outline outline, float height, float bevel = 0, Vec2 taper = Vec2(1));

    /// An outline of (x, z) that lies on the ground and faces up.
    static Solid Sheet(Outline outline);

    /// A flat rim around an outline. Its inner edge is raised by `rise`.
    static Solid Rim(Outline outline, float width, float rise);

    /// Turns a profile of (radius, y), listed from the bottom up, around the y axis.
    static Solid Lathe(const std::vector<Vec2>& profile, int sides, float arcDegrees = 360);

    /// Pulls an outline of (right, up) along a curve.
    static Solid Sweep(const Curve& curve, Outline section);

    /// A strip along a curve that faces up.
    static Solid Ribbon(const Curve& curve, float width, Vec2 offset);

    void Transform(const Mat4& matrix);

    std::vector<Vec3> points;
    std::vector<Face> faces;
};

/// How a solid is coloured and shaded.
struct Paint {
    std::vector<Vec4> stripes; ///< At least one colour.
    std::vector<Vec4> bands;   ///< Used instead of the stripes when there are any.
    std::optional<Vec4> lid;
    std::optional<Vec4> fade; ///< The colour that the shape turns into towards its top.
    float glow = 0;
    float creaseDegrees = 0; ///< Faces that meet at a smaller angle are shaded as one curved surface.
};

Geometry Painted(const Solid& solid, const Paint& paint);

} // namespace engine::models
