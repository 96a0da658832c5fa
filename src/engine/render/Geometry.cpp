/*
 * Packs vertices into bytes, measures their bounds and merges placed copies of one geometry into
 * another. Append keeps normals and winding facing outwards under uneven scales and mirrors, and
 * shifts the copied indices past the vertices that are already there.
 */
#include "engine/render/Geometry.h"

namespace engine {

Vertex::Vertex(Vec3 position, Vec3 normal, Vec4 color, float glow) : position(position) {
    // Set before SetNormal, which repacks all four bytes and carries this one over.
    normalAndGlow.w = static_cast<std::uint8_t>(std::clamp(glow, 0.0f, 1.0f) * 255);
    SetNormal(normal);
    SetRgba(color);
}

Extent Extent::Transformed(const Mat4& matrix) const {
    // The corners of an empty box lie at the limits of float, and the arithmetic below would
    // overflow.
    if (IsEmpty()) {
        return {};
    }
    Vec3 center = engine::Transformed(matrix, Center());
    Vec3 half = Size() * 0.5f;
    // The absolute axes give the reach of the turned box: a quarter turn about z takes a half size
    // of (2, 1, 0) to (1, 2, 0).
    Vec3 reach(glm::abs(matrix[0]) * half.x + glm::abs(matrix[1]) * half.y + glm::abs(matrix[2]) * half.z);
    return {center - reach, center + reach};
}

Extent Geometry::Measure() const {
    Extent extent;
    for (const Vertex& vertex : vertices) {
        extent.Add(vertex.position);
    }
    return extent;
}

void Geometry::Append(const Geometry& other, const Mat4& placement, Vec4 tint) {
    auto first = static_cast<std::uint32_t>(vertices.size());
    bool isMirrored = IsMirroring(placement);
    bool isTinted = tint != Vec4(1);
    Vec3 x(placement[0]), y(placement[1]), z(placement[2]);
    // These cross products are the inverse transpose times the determinant, so normals stay
    // perpendicular to unevenly scaled faces without a division by a determinant that may be 0. A
    // mirror makes the determinant negative, and the sign undoes that.
    glm::mat3 normalMatrix =
        glm::mat3(glm::cross(y, z), glm::cross(z, x), glm::cross(x, y)) * (isMirrored ? -1.0f : 1.0f);

    // Most corners have their neighbour's normal and colour, and take over what was made of these.
    const Vertex* neighbour = nullptr;
    for (const Vertex& corner : other.vertices) {
        Vertex placed = corner;
        placed.position = Transformed(placement, corner.position);
        if (neighbour && neighbour->normalAndGlow == corner.normalAndGlow) {
            placed.normalAndGlow = vertices.back().normalAndGlow;
        } else {
            placed.SetNormal(DirectionOr(normalMatrix * corner.Normal(), Vec3(0, 1, 0)));
        }
        if (isTinted && neighbour && neighbour->color == corner.color) {
            placed.color = vertices.back().color;
        } else if (isTinted) {
            placed.SetRgba(corner.Rgba() * tint);
        }
        vertices.push_back(placed);
        neighbour = &corner;
    }
    for (size_t i = 0; i < other.indices.size(); i += 3) {
        indices.push_back(first + other.indices[i]);
        // A mirror reverses the winding, so the last two corners change places: with 4 vertices
        // already there, 0 1 2 becomes 4 6 5.
        indices.push_back(first + other.indices[i + (isMirrored ? 2 : 1)]);
        indices.push_back(first + other.indices[i + (isMirrored ? 1 : 2)]);
    }
}

void Geometry::Clear() {
    vertices.clear();
    indices.clear();
}

} // namespace engine
