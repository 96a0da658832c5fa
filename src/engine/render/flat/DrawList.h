#pragma once

#include "engine/core/Math.h"
#include "engine/render/flat/FlatAtlas.h"

#include <array>
#include <optional>
#include <span>
#include <vector>

namespace engine {

/// How a picture is put down.
struct Ink {
    /// Multiplies the picture.
    Color color{1, 1, 1, 1};
    bool isGrey = false;
    /// Adds light instead of covering, for sparkles and glows.
    bool isAdditive = false;
    /// Above 0 the picture is a distance field, filled where it exceeds `edge` and this steep across the edge.
    float sharpness = 0;
    float edge = 0.5f;
};

/// A corner of a polygon: its place, and the point of the picture that it shows, from (0, 0) to (1, 1).
struct FlatCorner {
    Vec2 position;
    Vec2 fraction;
};

/// A picture stretched over a rectangle in nine slices: where its four cuts on each axis land, and where they lie in
/// the picture (0 to 1). Without borders the inner cuts coincide with the outer ones.
struct Slices {
    static Slices Whole(const Rect& rect);

    Rect Bounds() const { return Rect::Between(positions.front(), positions.back()); }

    std::array<Vec2, 4> positions;
    std::array<Vec2, 4> fractions;
};

/// A shape that the pictures under it show through, or are cut by.
struct FlatMask {
    AtlasRegion region;
    Slices slices;
    /// From a pixel of the target to the units of `slices`.
    glm::mat3 fromPixel{1};
    bool isCutOut = false;
};

struct FlatVertex {
    Vec3 position;
    Vec2 uv;
    std::array<uint8_t, 4> color;
    /// Greyness; the scale and the bias that turn a distance into coverage.
    Vec3 effect;
};

/// A run of triangles that is drawn with one call.
struct FlatBatch {
    /// What must be the same for all of them.
    struct State {
        int page = 0;
        /// A texture of its own instead of the page, when it is not 0.
        unsigned texture = 0;
        /// Left, bottom, right and top, in pixels of the target.
        glm::ivec4 clip{0};
        /// An index into the list's masks, or -1.
        int mask = -1;

        bool operator==(const State&) const = default;
    };

    State state;
    int firstIndex = 0;
    int indexCount = 0;
};

/// The flat pictures of one pass, back to front, merged into batches. It needs no GL: `FlatRenderer` draws it.
class DrawList {
public:
    /// Empties the list for a target of that many pixels.
    void Begin(Vec2 targetSize);

    /// Sets the space (y up) of all that follows, by its matrix to clip space.
    void SetTransform(const Mat4& localToClip);
    const Mat4& Transform() const { return _transform; }
    float PixelsPerUnit() const { return _pixelsPerUnit; }
    /// False when nothing of the rectangle could be seen, so that its pictures need not even be painted.
    bool IsInView(const Rect& rect) const;

    void AddSlices(const Pixmap& picture, const Slices& slices, const Ink& ink);
    /// A polygon that can be drawn as a fan from its first corner.
    void AddFan(const Pixmap& picture, std::span<const FlatCorner> corners, const Ink& ink);
    /// The part `uvRect` of a GL texture whose colours are multiplied by alpha.
    void AddTexture(unsigned texture, const Rect& rect, const Rect& uvRect, const Ink& ink);

    /// Until the matching `Pop`, draws only within the rectangle's upright bounds.
    void PushClip(const Rect& rect);
    /// Until the matching `Pop`, draws only where the shape is opaque, or with `isCutOut` only where it is not. Of
    /// nested masks the innermost acts by its shape, and the others by their bounds.
    void PushMask(const Pixmap& shape, const Slices& slices, bool isCutOut);
    void Pop();

    /// A picture of one white pixel.
    static const Pixmap& White();

    FlatAtlas& Atlas() { return _atlas; }
    const std::vector<FlatVertex>& Vertices() const { return _vertices; }
    const std::vector<uint32_t>& Indices() const { return _indices; }
    const std::vector<FlatBatch>& Batches() const { return _batches; }
    const std::vector<FlatMask>& Masks() const { return _masks; }

private:
    struct Scope {
        glm::ivec4 clip;
        int mask;
    };

    Vec3 ToDevice(Vec2 local) const;
    Vec2 ToPixel(Vec2 local) const;
    glm::ivec4 VisiblePixelsOf(const Rect& rect) const;
    void Append(const AtlasRegion& region, unsigned texture, std::span<const FlatCorner> corners, const Ink& ink);

    FlatAtlas _atlas;
    Vec2 _targetSize{0};
    Mat4 _transform{1};
    float _pixelsPerUnit = 1;
    std::vector<Scope> _scopes;
    std::vector<FlatVertex> _vertices;
    std::vector<uint32_t> _indices;
    std::vector<FlatBatch> _batches;
    std::vector<FlatMask> _masks;
};

/// The corners of a rectangle that shows the part of a picture between two fractions.
std::array<FlatCorner, 4> QuadCorners(Vec2 min, Vec2 max, Vec2 minFraction = Vec2(0), Vec2 maxFraction = Vec2(1));

} // namespace engine
