#pragma once

#include "engine/render/Mesh.h"

namespace engine::drawing {

/// What a camera sees, reduced to what drawing needs.
struct View {
    bool Sees(const Extent& extent) const;

    /// How many pixels across a box appears, roughly.
    float PixelSizeOf(const Extent& extent) const;

    Mat4 toClip{1};
    Quat rotation{1, 0, 0, 0};
    Vec2 pixelSize{1};
    bool isOrthographic = true;
};

/// One mesh at one place.
struct Item {
    /// Whether its colours are just the mesh's own times an opaque tint.
    bool IsPlain() const { return tint.a >= 1 && glow == 0 && grey == 0; }

    /// Adds some of its triangles to a batch, with its place and material worked in.
    void AppendTo(Geometry& batch, const Geometry& triangles) const;

    bool operator==(const Item&) const = default;

    Ref<Mesh> mesh;
    Mat4 matrix{1};
    Vec4 tint{1};
    float glow = 0;
    float grey = 0;
    Shadow shadow = Shadow::Cast;
    std::uint64_t id = 0; ///< The same from frame to frame.
};

} // namespace engine::drawing
