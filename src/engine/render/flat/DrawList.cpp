/*
 * Turns pictures, polygons and GL textures into one vertex and index list, cut into batches that
 * share a page or texture, a clip and a mask. Corners pass through the current transform at once,
 * so the list holds device coordinates and pictures with different transforms can share a batch.
 * `Begin` must come first, then `SetTransform`, which measures in pixels of the target. Clips and
 * masks form a stack of scopes, and `Append` stamps the innermost one on what it adds.
 */
#include "engine/render/flat/DrawList.h"

#include <glm/matrix.hpp>

#include <algorithm>
#include <stdexcept>

namespace engine {
namespace {

// Rounds to the nearest step, so 0.5 becomes 128. Values above 1 end at 255, and negative ones or
// NaN at 0.
uint8_t ToByte(float value) {
    return value > 0 ? uint8_t(std::min(value, 1.0f) * 255 + 0.5f) : 0;
}

/// Blending adds the colour and covers by the alpha, so an additive ink is one without alpha.
std::array<uint8_t, 4> VertexColorOf(const Ink& ink) {
    const Color& color = ink.color;
    // Only the alpha is capped before the product, so a colour of 2 at alpha 0.5 still reaches
    // full brightness.
    const float alpha = std::min(color.a, 1.0f);
    return {ToByte(color.r * alpha), ToByte(color.g * alpha), ToByte(color.b * alpha),
            ToByte(ink.isAdditive ? 0 : alpha)};
}

} // namespace

// The outer cells have no size and `AddSlices` skips them, which leaves the middle cell as a
// single quad.
Slices Slices::Whole(const Rect& rect) {
    return {{rect.Min(), rect.Min(), rect.Max(), rect.Max()}, {Vec2(0), Vec2(0), Vec2(1), Vec2(1)}};
}

// The corners go round the edge, as the fan in `Append` needs; in an order that crossed over, the
// two triangles would not fill the rectangle.
std::array<FlatCorner, 4> QuadCorners(Vec2 min, Vec2 max, Vec2 minFraction, Vec2 maxFraction) {
    return {{{min, minFraction},
             {{max.x, min.y}, {maxFraction.x, minFraction.y}},
             {max, maxFraction},
             {{min.x, max.y}, {minFraction.x, maxFraction.y}}}};
}

void DrawList::Begin(Vec2 targetSize) {
    // Forgetting voids regions, so it happens here, where the vertices and masks that used them
    // are dropped too.
    _atlas.ForgetIfCrowded();
    _targetSize = targetSize;
    // The bottom scope is the whole target without a mask. `Pop` refuses to remove it, because
    // `Append` and `VisiblePixelsOf` read the last scope unchecked.
    _scopes = {{glm::ivec4(0, 0, targetSize), -1}};
    _vertices.clear();
    _indices.clear();
    _batches.clear();
    _masks.clear();
}

void DrawList::SetTransform(const Mat4& localToClip) {
    _transform = localToClip;
    const Vec2 origin = ToPixel(Vec2(0));
    // The longer axis counts: if one unit covers 2 pixels across and 3 up, the result is 3.
    _pixelsPerUnit = std::max(glm::distance(origin, ToPixel({1, 0})), glm::distance(origin, ToPixel({0, 1})));
}

bool DrawList::IsInView(const Rect& rect) const {
    const glm::ivec4 pixels = VisiblePixelsOf(rect);
    return pixels.x < pixels.z && pixels.y < pixels.w;
}

void DrawList::AddSlices(const Pixmap& picture, const Slices& slices, const Ink& ink) {
    const AtlasRegion& region = _atlas.Place(picture);
    const auto& [at, of] = slices;
    for (int row = 0; row < 3; ++row) {
        for (int column = 0; column < 3; ++column) {
            const Vec2 min(at[column].x, at[row].y);
            const Vec2 max(at[column + 1].x, at[row + 1].y);
            if (min.x == max.x || min.y == max.y) {
                continue;
            }
            Append(region, 0, QuadCorners(min, max, {of[column].x, of[row].y}, {of[column + 1].x, of[row + 1].y}), ink);
        }
    }
}

void DrawList::AddFan(const Pixmap& picture, std::span<const FlatCorner> corners, const Ink& ink) {
    Append(_atlas.Place(picture), 0, corners, ink);
}

void DrawList::AddTexture(unsigned texture, const Rect& rect, const Rect& uvRect, const Ink& ink) {
    // The page is fixed at 0 so that neighbouring quads of the same texture have equal states and
    // merge.
    Append({0, uvRect.Min(), uvRect.Max()}, texture, QuadCorners(rect.Min(), rect.Max()), ink);
}

void DrawList::PushClip(const Rect& rect) {
    _scopes.push_back({VisiblePixelsOf(rect), _scopes.back().mask});
}

void DrawList::PushMask(const Pixmap& shape, const Slices& slices, bool isCutOut) {
    const Vec2 origin = ToPixel(Vec2(0));
    const glm::mat3 toPixel(Vec3(ToPixel({1, 0}) - origin, 0), Vec3(ToPixel({0, 1}) - origin, 0), Vec3(origin, 1));
    // A cut-out leaves everything outside its shape visible, so its bounds must not narrow the
    // clip.
    const glm::ivec4 clip = isCutOut ? _scopes.back().clip : VisiblePixelsOf(slices.Bounds());
    // A transform that flattens the plane has no inverse. A scope is pushed all the same, to keep
    // the matching `Pop` in step.
    if (glm::determinant(toPixel) == 0) {
        _scopes.push_back({clip, _scopes.back().mask});
        return;
    }
    _scopes.push_back({clip, int(_masks.size())});
    _masks.push_back({_atlas.Place(shape), slices, glm::inverse(toPixel), isCutOut});
}

void DrawList::Pop() {
    if (_scopes.size() <= 1) {
        throw std::logic_error("A draw list was popped more often than pushed");
    }
    _scopes.pop_back();
}

const Pixmap& DrawList::White() {
    static const Pixmap white(1, 1, {255, 255, 255, 255});
    return white;
}

Vec3 DrawList::ToDevice(Vec2 local) const {
    // Flat pictures lie at z = 0, so the third column of the matrix drops out.
    const Vec4 clip = _transform[0] * local.x + _transform[1] * local.y + _transform[3];
    return Vec3(clip) / clip.w;
}

Vec2 DrawList::ToPixel(Vec2 local) const {
    return (Vec2(ToDevice(local)) + 1.0f) * 0.5f * _targetSize;
}

glm::ivec4 DrawList::VisiblePixelsOf(const Rect& rect) const {
    Vec2 min(INFINITY);
    Vec2 max(-INFINITY);
    for (const FlatCorner& corner : QuadCorners(rect.Min(), rect.Max())) {
        const Vec2 pixel = ToPixel(corner.position);
        min = glm::min(min, pixel);
        max = glm::max(max, pixel);
    }
    // Rounds outwards and stays within the current clip, so nested clips can only shrink: 10.2 to
    // 20.5 becomes 10 to 21. The upper end is clamped from `min` on, so a rectangle outside gives
    // an empty box and not a negative one.
    const Vec4 clip(_scopes.back().clip);
    const Vec2 clipMin(clip.x, clip.y);
    const Vec2 clipMax(clip.z, clip.w);
    min = glm::clamp(glm::floor(min), clipMin, clipMax);
    return glm::ivec4(min, glm::clamp(glm::ceil(max), min, clipMax));
}

void DrawList::Append(const AtlasRegion& region, unsigned texture, std::span<const FlatCorner> corners,
                      const Ink& ink) {
    if (corners.size() < 3 || ink.color.a <= 0) {
        return;
    }
    const FlatBatch::State state{region.page, texture, _scopes.back().clip, _scopes.back().mask};
    // Only the last batch is compared; joining an earlier one would break the back to front order.
    if (_batches.empty() || _batches.back().state != state) {
        _batches.push_back({state, int(_indices.size())});
    }
    const auto first = uint32_t(_vertices.size());
    const auto color = VertexColorOf(ink);
    // The bias puts half coverage exactly on the edge: with edge 0.5 and sharpness 8 it is -3.5,
    // and a distance of 0.5 gives 0.5 * 8 - 3.5 = 0.5.
    const Vec3 effect(ink.isGrey ? 1 : 0, ink.sharpness, 0.5f - ink.edge * ink.sharpness);
    for (const FlatCorner& corner : corners) {
        _vertices.push_back({ToDevice(corner.position), region.UvAt(corner.fraction), color, effect});
    }
    // Four corners give the triangles 0 1 2 and 0 2 3, counted from `first`.
    for (uint32_t i = 2; i < corners.size(); ++i) {
        _indices.insert(_indices.end(), {first, first + i - 1, first + i});
    }
    _batches.back().indexCount = int(_indices.size()) - _batches.back().firstIndex;
}

} // namespace engine
