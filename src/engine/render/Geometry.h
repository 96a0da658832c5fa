#pragma once

#include "engine/core/Math.h"

#include <cstdint>
#include <vector>

namespace engine {

/// A corner of a triangle, packed as the device reads it.
struct Vertex {
    using Bytes = glm::vec<4, std::uint8_t>;

    Vertex() = default;
    Vertex(Vec3 position, Vec3 normal, Vec4 color, float glow = 0);

    Vec3 Normal() const { return Vec3(normalAndGlow) / 127.5f - 1.0f; }
    void SetNormal(Vec3 normal) { normalAndGlow = Bytes(Vec4(normal * 127.0f + 128.0f, normalAndGlow.w)); }
    Vec4 Rgba() const { return Vec4(color) / 255.0f; }
    void SetRgba(Vec4 rgba) { color = Bytes(glm::clamp(rgba, 0.0f, 1.0f) * 255.0f + 0.5f); }

    /// From 0, lit by the sun, to 1, shining in its own colour.
    float Glow() const { return normalAndGlow.w / 255.0f; }

    bool operator==(const Vertex&) const = default;

    Vec3 position{0};
    Bytes normalAndGlow{0};
    Bytes color{0};
};

/// The smallest upright box around some points; it starts out empty.
struct Extent {
    void Add(Vec3 point) {
        min = glm::min(min, point);
        max = glm::max(max, point);
    }
    void Add(const Extent& other) {
        min = glm::min(min, other.min);
        max = glm::max(max, other.max);
    }

    bool IsEmpty() const { return min.x > max.x; }
    Vec3 Center() const { return (min + max) * 0.5f; }
    Vec3 Size() const { return max - min; }
    Extent Transformed(const Mat4& matrix) const;

    Vec3 min{std::numeric_limits<float>::max()};
    Vec3 max{std::numeric_limits<float>::lowest()};
};

/// Coloured triangles. Seen from its front, a triangle runs clockwise.
struct Geometry {
    bool IsEmpty() const { return indices.empty(); }
    int TriangleCount() const { return static_cast<int>(indices.size() / 3); }
    Extent Measure() const;

    /// Adds a placed and tinted copy of other triangles.
    void Append(const Geometry& other, const Mat4& placement, Vec4 tint = Vec4(1));
    void Clear();

    bool operator==(const Geometry&) const = default;

    std::vector<Vertex> vertices;
    std::vector<std::uint32_t> indices;
};

inline Vec3 Transformed(const Mat4& matrix, Vec3 point) {
    return Vec3(matrix * Vec4(point, 1));
}

/// Whether a matrix turns things inside out, as a mirror does.
inline bool IsMirroring(const Mat4& matrix) {
    return glm::dot(glm::cross(Vec3(matrix[0]), Vec3(matrix[1])), Vec3(matrix[2])) < 0;
}

/// Points out of a triangle's front, and is twice as long as its area.
inline Vec3 FaceNormal(Vec3 a, Vec3 b, Vec3 c) {
    return glm::cross(b - a, c - a);
}

/// The direction of a vector, or `fallback` when it has none.
inline Vec3 DirectionOr(Vec3 vector, Vec3 fallback) {
    float length = glm::length(vector);
    return length > 1e-12f ? vector / length : fallback;
}

} // namespace engine
