/*
 * Turns the elements of a model description into solids. A table pairs each tag with its
 * attributes and a function; a caller finds the entry by tag and calls the function with the
 * element and the curves named so far. The functions read attributes with defaults, build a flat
 * outline, profile or curve, and leave the triangles to Solid. Outlines lie on the ground as (x,
 * z) and are extruded upwards from y = 0, and upright shapes are made the same way and then stood
 * up.
 */
#include "engine/render/models/Shapes.h"

namespace engine::models {
namespace {

constexpr int DefaultSides = 12;
constexpr int DefaultCornerSteps = 3;

/// Turns what stands on the ground towards the viewer: (x, z) becomes (x, y), and the lid faces -z.
const Mat4 StandUp(Vec4(1, 0, 0, 0), Vec4(0, 0, -1, 0), Vec4(0, 1, 0, 0), Vec4(0, 0, 0, 1));

// Scales first and then moves, since the offset sits in the last column.
Mat4 Stretch(Vec3 scale, Vec3 offset = Vec3(0)) {
    return Mat4(Vec4(scale.x, 0, 0, 0), Vec4(0, scale.y, 0, 0), Vec4(0, 0, scale.z, 0), Vec4(offset, 1));
}

Solid Moved(Solid solid, const Mat4& matrix) {
    solid.Transform(matrix);
    return solid;
}

int Sides(const Element& element, int fallback = DefaultSides) {
    return element.Count("sides", fallback, 3);
}

// Corners are rounded first, while they are still sharp, and the result is smoothed afterwards.
// `isClosed` tells whether the last point joins the first, so that those corners are treated too.
// Curves share this code, which is why outlines pass through it as points in space.
std::vector<Vec3> Softened(std::vector<Vec3> points, const Element& element, bool isClosed) {
    if (float radius = element.Number("round", 0); radius > 0) {
        points = WithRoundCorners(points, radius, element.Count("steps", DefaultCornerSteps), isClosed);
    }
    return element.Has("flow") ? Smoothed(points, element.Count("flow", 1), isClosed) : points;
}

std::vector<Vec3> OnGround(const Outline& outline) {
    std::vector<Vec3> points;
    for (Vec2 point : outline) {
        points.emplace_back(point.x, 0, point.y);
    }
    return points;
}

Outline FromAbove(const std::vector<Vec3>& points) {
    Outline outline;
    for (Vec3 point : points) {
        outline.emplace_back(point.x, point.z);
    }
    return outline;
}

// Tips and inner corners alternate, starting with a tip at +z: five tips make ten points 36
// degrees apart. The order is clockwise, which Solid turns round itself.
Outline Star(float radius, float innerRadius, int tips) {
    Outline outline;
    for (int i = 0; i < tips * 2; ++i) {
        float angle = glm::radians(180.0f * i / tips);
        outline.push_back(Vec2(std::sin(angle), std::cos(angle)) * (i % 2 == 0 ? radius : innerRadius));
    }
    return outline;
}

// The first attribute present wins, in the order points, path, size, star; without them it is a
// circle.
Outline PlainOutline(const Element& element, const Curves& curves) {
    if (element.Has("points")) {
        return FromAbove(element.Points("points"));
    }
    if (element.Has("path")) {
        Outline outline;
        auto curve = ReadCurve(element, "path", curves);
        for (const Curve::Station& station : curve->Stations()) {
            outline.emplace_back(station.position.x, station.position.z);
        }
        // A closed curve ends where it began, while an outline closes itself, so the repeated
        // point is dropped. It would make an edge without length.
        outline.resize(outline.size() - (curve->IsClosed() ? 1 : 0));
        return outline;
    }
    if (element.Has("size")) {
        return Rectangle(element.Pair("size", Vec2(1)));
    }
    float radius = element.Number("r", 0.5f);
    if (element.Has("star")) {
        return Star(radius, element.Number("inner", radius / 2), element.Count("star", 5, 2));
    }
    return Circle(radius, Sides(element));
}

Outline ReadOutline(const Element& element, const Curves& curves) {
    Outline outline = FromAbove(Softened(OnGround(PlainOutline(element, curves)), element, true));
    // Growing is a negative inset and comes after the softening. A growth of 0.1 moves each side
    // out by 0.1, so a square of side 1 gets a side of 1.2.
    return element.Has("grow") ? Inset(outline, -element.Number("grow", 0)) : outline;
}

Solid Extruded(const Outline& outline, float height, const Element& element) {
    return Solid::Extrusion(outline, height, element.Number("bevel", 0), element.Pair("taper", Vec2(1)));
}

Solid Turned(const Outline& profile, const Element& element, int sides = DefaultSides) {
    return Solid::Lathe(profile, Sides(element, sides), element.Number("arc", 360));
}

/// A unit sphere from a latitude up to its pole, stretched to the element's radii.
Solid Globe(const Element& element, float fromDegrees) {
    constexpr int Sides = 10;
    int sides = element.Count("sides", Sides, 3);
    // The default spacing of rings follows the number of sides: with 10 sides a whole sphere gets
    // 6 rings and a dome 3.
    int rings = element.Count("rings", std::max(2, static_cast<int>(sides * (90 - fromDegrees) / 300 + 0.5f)));
    Outline profile;
    for (int i = 0; i < rings; ++i) {
        float latitude = glm::radians(glm::mix(fromDegrees, 90.0f, static_cast<float>(i) / rings));
        // The cosine at -90 degrees can come out slightly below zero in floats, and a negative
        // radius would turn the ring inside out.
        profile.emplace_back(std::max(0.0f, std::cos(latitude)), std::sin(latitude));
    }
    // The pole is added exactly, so that its ring is a single point and the collapsed triangles
    // there are dropped.
    profile.emplace_back(0, 1);
    return Moved(Turned(profile, element, sides), Stretch(element.Triple("r", Vec3(0.5f))));
}

// The cross-section is in (right, up) of the curve that it follows; `offset` moves it off that
// curve.
Outline ReadSection(const Element& element) {
    constexpr int TubeSides = 5;
    Outline section = element.Has("section") ? FromAbove(element.Points("section"))
                      : element.Has("size")  ? Rectangle(element.Pair("size", Vec2(1)))
                                             : Circle(element.Number("r", 0.05f), Sides(element, TubeSides));
    Vec2 offset = element.Pair("offset", Vec2(0));
    for (Vec2& point : section) {
        point += offset;
    }
    return section;
}

Solid MakeBox(const Element& element, const Curves&) {
    Vec3 size = element.Triple("size", Vec3(1));
    // The rounding works on the ground outline, so it softens the upright edges; the upper rim is
    // left to `bevel`.
    return Extruded(FromAbove(Softened(OnGround(Rectangle({size.x, size.z})), element, true)), size.y, element);
}

Solid MakeCylinder(const Element& element, const Curves&) {
    // The first radius is at the bottom and the second at the top.
    Vec2 radii = element.Pair("r", Vec2(0.5f));
    float height = element.Number("h", 1);
    float bevel = element.Number("bevel", 0);
    // Radius 0.5, height 1 and bevel 0.1 give the profile (0.5, 0), (0.5, 0.9), (0.4, 1).
    Outline profile{{radii.x, 0}, {radii.y, height - bevel}};
    if (bevel > 0) {
        profile.emplace_back(radii.y - bevel, height);
    }
    return Turned(profile, element);
}

Solid MakeCone(const Element& element, const Curves&) {
    return Turned({{element.Number("r", 0.5f), 0}, {0, element.Number("h", 1)}}, element);
}

Solid MakeSphere(const Element& element, const Curves&) {
    return Globe(element, -90);
}

Solid MakeDome(const Element& element, const Curves&) {
    return Globe(element, 0);
}

Solid MakeTorus(const Element& element, const Curves&) {
    Outline profile = Circle(element.Number("thick", 0.2f) / 2, element.Count("rings", 6, 3));
    // Repeating the first point closes the profile, and Lathe adds no end faces when both ends
    // meet. With radius 0.5 and thickness 0.2 the ring reaches from 0.4 to 0.6.
    profile.push_back(profile.front());
    float radius = element.Number("r", 0.5f);
    for (Vec2& point : profile) {
        point.x += radius;
    }
    return Turned(profile, element, 16);
}

// The x of a point is its distance from the axis and its z the height. The outer side of the
// profile has to run upwards for the faces to point outwards, because nothing reorders a profile.
Solid MakeLathe(const Element& element, const Curves&) {
    return Turned(FromAbove(Softened(element.Points("points"), element, false)), element);
}

Solid MakeExtrude(const Element& element, const Curves& curves) {
    return Extruded(ReadOutline(element, curves), element.Number("h", 1), element);
}

Solid MakePanel(const Element& element, const Curves& curves) {
    float depth = element.Number("depth", 0.1f);
    // Standing up puts the body between z = 0 and -depth; the shift then centres it, so a depth of
    // 0.1 spans 0.05 to -0.05.
    return Moved(Extruded(ReadOutline(element, curves), depth, element), Stretch(Vec3(1), {0, 0, depth / 2}) * StandUp);
}

Solid MakeRoof(const Element& element, const Curves&) {
    Vec3 size = element.Triple("size", Vec3(1));
    // The top shrinks to a line, as its z scale is 0. A size of 4 3 2 with ridge 0.5 gives a ridge
    // 2 long at height 3; ridge 0 makes a pyramid. The top face has no area and is dropped.
    return Solid::Extrusion(Rectangle({size.x, size.z}), size.y, 0, {element.Number("ridge", 1), 0});
}

Solid MakeFlat(const Element& element, const Curves& curves) {
    return Solid::Sheet(ReadOutline(element, curves));
}

Solid MakeDecal(const Element& element, const Curves& curves) {
    // A flat sheet faces up, so standing it up makes it face -z.
    return Moved(MakeFlat(element, curves), StandUp);
}

Solid MakeRim(const Element& element, const Curves& curves) {
    return Solid::Rim(ReadOutline(element, curves), element.Number("width", 0.5f), element.Number("h", 0));
}

Solid MakeTube(const Element& element, const Curves& curves) {
    return Solid::Sweep(*ReadCurve(element, "path", curves), ReadSection(element));
}

Solid MakeStrip(const Element& element, const Curves& curves) {
    return Solid::Ribbon(*ReadCurve(element, "path", curves), element.Number("width", 1),
                         element.Pair("offset", {0, 0}));
}

// The leading space separates these names from the last one before them when the literals are
// joined.
#define OUTLINE_ATTRIBUTES " points path size r sides star inner grow"

constexpr Shape Shapes[] = {
    {"Box", "size bevel taper", MakeBox},
    {"Cylinder", "r h bevel sides", MakeCylinder},
    {"Cone", "r h sides", MakeCone},
    {"Sphere", "r sides rings", MakeSphere},
    {"Dome", "r sides rings", MakeDome},
    {"Torus", "r thick sides rings", MakeTorus},
    {"Lathe", "points sides", MakeLathe},
    {"Roof", "size ridge", MakeRoof},
    {"Extrude", "h bevel taper" OUTLINE_ATTRIBUTES, MakeExtrude},
    {"Panel", "depth bevel taper" OUTLINE_ATTRIBUTES, MakePanel},
    {"Flat", OUTLINE_ATTRIBUTES, MakeFlat},
    {"Decal", OUTLINE_ATTRIBUTES, MakeDecal},
    {"Rim", "width h" OUTLINE_ATTRIBUTES, MakeRim},
    {"Tube", "path r sides size section offset", MakeTube},
    {"Strip", "path width offset", MakeStrip},
};
#undef OUTLINE_ATTRIBUTES

} // namespace

// The result points into the constant table, so it stays valid for the whole run; it is null for
// an unknown tag, which must match in case too.
const Shape* FindShape(std::string_view tag) {
    auto shape = std::ranges::find(Shapes, tag, &Shape::tag);
    return shape != std::end(Shapes) ? shape : nullptr;
}

std::shared_ptr<const Curve> ReadCurve(const Element& element, const char* attribute, const Curves& curves) {
    // Points given in place are shaped by this element's attributes. A named curve is shared as it
    // was made, so `closed`, `round` and `flow` on this element do not change it.
    if (!element.IsOneWord(attribute)) {
        bool isClosed = element.Flag("closed");
        return std::make_shared<Curve>(Softened(element.Points(attribute), element, isClosed), isClosed);
    }
    std::string name = element.Word(attribute);
    auto named = curves.find(name);
    if (named == curves.end()) {
        throw std::invalid_argument(fmt::format("no curve named '{}' stands before this", name));
    }
    return named->second;
}

} // namespace engine::models
