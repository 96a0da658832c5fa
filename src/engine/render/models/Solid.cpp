/*
 * Builds triangle bodies from rings of points and paints them into renderable geometry.
 * Extrusions, lathes, rims, sweeps and ribbons compute rings and hand them to one loft, which
 * joins neighbouring rings, and some then close their ends with a triangulated outline. The code
 * relies on anticlockwise outlines and on rings of equal size stored one after another. Faces
 * carry a stripe, a band and a lid mark, from which painting picks colours, before it merges equal
 * vertices at each point.
 */
#include "engine/render/models/Solid.h"

#include "engine/render/models/Curve.h"

namespace engine::models {
namespace {

constexpr float SmallestArea = 1e-9f;
// Limits how far a sharp corner is pushed out, both in insets and at the bends of a curve.
constexpr float LongestMitre = 2.5f;

using Ring = std::vector<Vec3>;

float Cross(Vec2 a, Vec2 b) {
    return a.x * b.y - a.y * b.x;
}

void MakeAnticlockwise(Outline& outline) {
    if (outline.size() < 3) {
        throw std::invalid_argument("an outline needs three points");
    }
    float area = 0;
    for (size_t i = 0; i < outline.size(); ++i) {
        // The sum is twice the signed area: an anticlockwise unit square gives 2, a clockwise one
        // -2.
        area += Cross(outline[i], outline[(i + 1) % outline.size()]);
    }
    if (area < 0) {
        std::ranges::reverse(outline);
    }
}

bool IsEar(const Outline& outline, const std::vector<int>& remaining, std::array<int, 3> corners) {
    Vec2 a = outline[corners[0]], b = outline[corners[1]], c = outline[corners[2]];
    auto isInside = [&](int index) {
        Vec2 p = outline[index];
        // Compares places instead of indices, so another point lying exactly on a corner does not
        // block the ear.
        bool isCorner = p == a || p == b || p == c;
        return !isCorner && Cross(b - a, p - a) >= 0 && Cross(c - b, p - b) >= 0 && Cross(a - c, p - c) >= 0;
    };
    // An ear bends outwards and holds no other remaining point. The small tolerance also lets
    // straight corners go; AddFace later drops their flat triangles.
    return Cross(b - a, c - b) >= -SmallestArea && std::ranges::none_of(remaining, isInside);
}

/// Cuts an anticlockwise outline into triangles by clipping its ears.
std::vector<std::array<int, 3>> Triangulate(const Outline& outline) {
    std::vector<int> remaining(outline.size());
    std::iota(remaining.begin(), remaining.end(), 0);
    std::vector<std::array<int, 3>> triangles;
    // Each clip removes one point, so n points give n - 2 triangles. The position moves on after a
    // clip, which spreads the triangles around the outline. More misses in a row than points are
    // left means that no ear exists, and without that check the loop would not end.
    for (size_t at = 0, misses = 0; remaining.size() >= 3; ++at) {
        size_t count = remaining.size();
        at %= count;
        std::array corners{remaining[(at + count - 1) % count], remaining[at], remaining[(at + 1) % count]};
        if (count == 3 || IsEar(outline, remaining, corners)) {
            triangles.push_back(corners);
            remaining.erase(remaining.begin() + at);
            misses = 0;
        } else if (++misses > count) {
            throw std::invalid_argument("the outline crosses itself");
        }
    }
    return triangles;
}

// Skips triangles without area, which arise wherever a ring shrinks to a point or a line, such as
// the tip of a cone or the ridge of a roof. The builders count on this and do not treat such rings
// apart.
void AddFace(Solid& solid, const Solid::Face& face) {
    auto [a, b, c] = face.corners;
    if (glm::length(FaceNormal(solid.points[a], solid.points[b], solid.points[c])) > SmallestArea) {
        solid.faces.push_back(face);
    }
}

/// Stretches a skin over rings of equally many points.
Solid Loft(const std::vector<Ring>& rings, bool areRingsClosed) {
    Solid solid;
    for (const Ring& ring : rings) {
        solid.points.insert(solid.points.end(), ring.begin(), ring.end());
    }
    int size = static_cast<int>(rings.front().size());
    for (int band = 0; band + 1 < std::ssize(rings); ++band) {
        for (int stripe = 0; stripe < (areRingsClosed ? size : size - 1); ++stripe) {
            int here = band * size + stripe;
            // In a closed ring the last stripe wraps round: with 4 points per ring, band 1 and
            // stripe 3 join point 7 to point 4. An open ring has one stripe fewer. Faces point
            // outwards when the rings are anticlockwise and rise.
            int next = band * size + (stripe + 1) % size;
            AddFace(solid, {{here, here + size, next}, stripe, band});
            AddFace(solid, {{next, here + size, next + size}, stripe, band});
        }
    }
    return solid;
}

/// Closes the first and the last ring of a loft, which both have the given outline.
void CloseEnds(Solid& solid, const Outline& outline) {
    // The first ring must be at the start of the points and the last at their end. Three rings of
    // 4 points put the last one at 8, and its band is 8 / 4 - 1 = 1. The upper triangles swap two
    // corners so that they face away from the lower ones.
    int last = static_cast<int>(solid.points.size() - outline.size());
    int lastBand = std::max(0, last / static_cast<int>(outline.size()) - 1);
    for (auto [a, b, c] : Triangulate(outline)) {
        AddFace(solid, {.corners = {a, b, c}, .isEnd = true});
        AddFace(solid, {{last + a, last + c, last + b}, 0, lastBand, true, true});
    }
}

// Scales about the origin, not about the middle of the outline.
Ring RingAt(const Outline& outline, float y, Vec2 scale = Vec2(1)) {
    Ring ring;
    for (Vec2 point : outline) {
        ring.emplace_back(point.x * scale.x, y, point.y * scale.y);
    }
    return ring;
}

/// Rings of (right, up) points along a curve, widened at the bends so that the sides stay parallel.
std::vector<Ring> RingsAlong(const Curve& curve, const Outline& section) {
    const auto& stations = curve.Stations();
    std::vector<Ring> rings;
    for (size_t i = 0; i < stations.size(); ++i) {
        const Curve::Station& station = stations[i];
        // The last station has no piece after it and uses the one before. At least two stations
        // are needed, or the subtraction wraps round.
        size_t from = std::min(i, stations.size() - 2);
        Vec3 piece = glm::normalize(stations[from + 1].position - stations[from].position);
        // If the piece leaves at 45 degrees to the station's direction, the dot product is 0.707
        // and the ring is stretched 1.41 times along the bend. On a straight run `bend` is zero
        // and nothing changes.
        float mitre = 1 / std::max(glm::dot(piece, station.forward), 1 / LongestMitre);
        Vec3 bend = DirectionOr(piece - station.forward * glm::dot(piece, station.forward), Vec3(0));

        Ring& ring = rings.emplace_back();
        for (Vec2 point : section) {
            Vec3 offset = station.Right() * point.x + station.up * point.y;
            ring.push_back(station.position + offset + bend * glm::dot(offset, bend) * (mitre - 1));
        }
    }
    return rings;
}

// A lid colour goes first, then bands, then stripes, and lists repeat when they are too short.
// Without bands there has to be at least one stripe, as the remainder would otherwise be taken by
// zero.
Vec4 ColorOf(const Solid::Face& face, const Paint& paint) {
    if (face.isLid && paint.lid) {
        return *paint.lid;
    }
    if (!paint.bands.empty()) {
        return paint.bands[face.band % paint.bands.size()];
    }
    return paint.stripes[face.stripe % paint.stripes.size()];
}

/// The normals of a solid's corners: each is shared with the neighbouring faces that lie within the crease angle.
class CornerNormals {
public:
    CornerNormals(const Solid& solid, float creaseDegrees)
        : _facesAtPoint(solid.points.size()), _sharpest(std::cos(glm::radians(creaseDegrees)) - 1e-4f) {
        for (const Solid::Face& face : solid.faces) {
            auto [a, b, c] = face.corners;
            Vec3 weighted = FaceNormal(solid.points[a], solid.points[b], solid.points[c]);
            _directions.push_back(DirectionOr(weighted, Vec3(0, 1, 0)));
            for (int corner = 0; corner < 3; ++corner) {
                Vec3 point = solid.points[face.corners[corner]];
                Vec3 toNext = DirectionOr(solid.points[face.corners[(corner + 1) % 3]] - point, Vec3(0));
                Vec3 toLast = DirectionOr(solid.points[face.corners[(corner + 2) % 3]] - point, Vec3(0));
                float angle = std::acos(std::clamp(glm::dot(toNext, toLast), -1.0f, 1.0f));
                // Weighting by angle as well as size makes a flat square count the same whichever
                // way it is cut: two triangles with 45 degrees at a corner weigh as much as one
                // with 90.
                _facesAtPoint[face.corners[corner]].push_back({_directions.back(), glm::length(weighted) * angle});
            }
        }
    }

    // Faces are compared with the asking face, so one point can have several normals. `face` is
    // the index in the solid's own list, since the directions are stored in that order.
    Vec3 At(size_t face, int point) const {
        Vec3 sum(0);
        for (auto [direction, weight] : _facesAtPoint[point]) {
            if (glm::dot(direction, _directions[face]) >= _sharpest) {
                sum += direction * weight;
            }
        }
        return DirectionOr(sum, _directions[face]);
    }

private:
    std::vector<Vec3> _directions;
    std::vector<std::vector<std::pair<Vec3, float>>> _facesAtPoint;
    float _sharpest;
};

} // namespace

Outline Circle(float radius, int sides) {
    Outline outline;
    for (int i = 0; i < sides; ++i) {
        // The half step puts the middle of a side, not a corner, at -90 degrees. Four sides start
        // at -45 and make a square in line with the axes.
        float angle = glm::radians(360 * (i + 0.5f) / sides - 90);
        outline.push_back(radius * Vec2(std::cos(angle), std::sin(angle)));
    }
    return outline;
}

Outline Rectangle(Vec2 size) {
    Vec2 half = size * 0.5f;
    return {{-half.x, -half.y}, {half.x, -half.y}, {half.x, half.y}, {-half.x, half.y}};
}

// Returns as many points as it got, in anticlockwise order, so that Loft can join the result to
// the outline. A negative distance moves the edges outwards.
Outline Inset(Outline outline, float distance) {
    MakeAnticlockwise(outline);
    auto inwards = [](Vec2 from, Vec2 to) { return Vec2(DirectionOr({from.y - to.y, to.x - from.x, 0}, Vec3(0))); };
    Outline result;
    for (size_t i = 0, count = outline.size(); i < count; ++i) {
        Vec2 before = inwards(outline[(i + count - 1) % count], outline[i]);
        Vec2 after = inwards(outline[i], outline[(i + 1) % count]);
        // At a right angle the dot product is 0 and the point moves by the full distance along
        // both normals; on a straight edge the two normals add up to 2 and are halved. The lower
        // limit holds back sharp spikes.
        float spread = std::max(1 + glm::dot(before, after), 1 / LongestMitre);
        result.push_back(outline[i] + (before + after) * distance / spread);
    }
    return result;
}

Solid Solid::Extrusion(Outline outline, float height, float bevel, Vec2 taper) {
    MakeAnticlockwise(outline);
    std::vector<Ring> rings{RingAt(outline, 0)};
    if (bevel > 0) {
        // With height 1 and bevel 0.1 the rings lie at 0, 0.9 and 1. A bevel higher than the body
        // starts at the ground.
        rings.push_back(RingAt(outline, std::max(0.0f, height - bevel), taper));
    }
    rings.push_back(RingAt(bevel > 0 ? Inset(outline, bevel) : outline, height, taper));

    Solid solid = Loft(rings, true);
    // The bevel counts as part of the lid. This has to come before the ends are closed: without a
    // bevel the top face is in band 0, and the loop would clear its lid mark.
    for (Face& face : solid.faces) {
        face.isLid = face.band > 0;
    }
    CloseEnds(solid, outline);
    return solid;
}

Solid Solid::Sheet(Outline outline) {
    MakeAnticlockwise(outline);
    Solid solid{RingAt(outline, 0)};
    for (auto [a, b, c] : Triangulate(outline)) {
        AddFace(solid, {{a, c, b}});
    }
    return solid;
}

Solid Solid::Rim(Outline outline, float width, float rise) {
    // The outline is turned here although Inset turns its own copy, because both rings must run
    // the same way for their points to pair up.
    MakeAnticlockwise(outline);
    return Loft({RingAt(Inset(outline, -width), 0), RingAt(outline, rise)}, true);
}

Solid Solid::Lathe(const std::vector<Vec2>& profile, int sides, float arcDegrees) {
    if (profile.size() < 2) {
        throw std::invalid_argument("a profile needs two points");
    }
    bool isWhole = arcDegrees >= 360;
    Outline around = Circle(1, sides);
    if (!isWhole) {
        around.clear();
        // An arc gets one point more than it has sides, since its ends do not meet: 90 degrees in
        // 3 sides gives 0, 30, 60 and 90. It is left open, without end faces.
        for (int i = 0; i <= sides; ++i) {
            float angle = glm::radians(arcDegrees * i / sides);
            around.emplace_back(std::cos(angle), std::sin(angle));
        }
    }

    std::vector<Ring> rings;
    for (Vec2 point : profile) {
        rings.push_back(RingAt(around, point.y, Vec2(point.x)));
    }
    Solid solid = Loft(rings, isWhole);
    // A profile that returns to its start, such as a torus, has no ends to close.
    if (isWhole && glm::distance(profile.front(), profile.back()) > 1e-5f) {
        CloseEnds(solid, around);
    }
    return solid;
}

Solid Solid::Sweep(const Curve& curve, Outline section) {
    MakeAnticlockwise(section);
    Solid solid = Loft(RingsAlong(curve, section), true);
    // On a closed curve the last ring lies on the first, so there is nothing to close. The ends
    // have to be there before the swap below, which turns them as well.
    if (!curve.IsClosed()) {
        CloseEnds(solid, section);
    }
    // (right, forward, up) is the mirror image of the (x, y, z) that a loft expects.
    for (Face& face : solid.faces) {
        std::swap(face.corners[1], face.corners[2]);
    }
    return solid;
}

Solid Solid::Ribbon(const Curve& curve, float width, Vec2 offset) {
    // The section runs from left to right, so the ribbon's single side faces the curve's up
    // direction.
    return Loft(RingsAlong(curve, {offset - Vec2(width / 2, 0), offset + Vec2(width / 2, 0)}), false);
}

void Solid::Transform(const Mat4& matrix) {
    for (Vec3& point : points) {
        point = Transformed(matrix, point);
    }
    // A mirroring reverses the corner order, and without the swap the faces would point inwards.
    if (IsMirroring(matrix)) {
        for (Face& face : faces) {
            std::swap(face.corners[1], face.corners[2]);
        }
    }
}

Geometry Painted(const Solid& solid, const Paint& paint) {
    Extent extent;
    for (Vec3 point : solid.points) {
        extent.Add(point);
    }
    CornerNormals normals(solid, paint.creaseDegrees);

    Geometry geometry;
    std::vector<std::vector<std::uint32_t>> verticesAtPoint(solid.points.size());
    for (size_t face = 0; face < solid.faces.size(); ++face) {
        for (int point : solid.faces[face].corners) {
            Vec3 position = solid.points[point];
            Vec4 color = ColorOf(solid.faces[face], paint);
            // The fade grows with height, from none at the lowest point to full at the highest. A
            // flat solid has no height to divide by and keeps its colour.
            if (paint.fade && extent.Size().y > 0) {
                color = glm::mix(color, *paint.fade, (position.y - extent.min.y) / extent.Size().y);
            }
            Vertex vertex(position, normals.At(face, point), color, paint.glow);

            auto& known = verticesAtPoint[point];
            // A point needs several vertices where normals or colours differ: a box in one colour
            // with hard edges has 8 points but ends up with 24 vertices. Searching among the
            // vertices of the same point keeps the comparison short.
            auto same = std::ranges::find_if(known, [&](auto index) { return geometry.vertices[index] == vertex; });
            if (same == known.end()) {
                same = known.insert(known.end(), static_cast<std::uint32_t>(geometry.vertices.size()));
                geometry.vertices.push_back(vertex);
            }
            geometry.indices.push_back(*same);
        }
    }
    return geometry;
}

} // namespace engine::models
