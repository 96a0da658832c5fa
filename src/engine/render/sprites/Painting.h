#pragma once

#include "engine/core/Math.h"
#include "engine/render/flat/Pixmap.h"

#include <functional>
#include <vector>

namespace engine {

/// How a layer meets what lies under it.
enum class LayerBlend {
    Over,
    /// Shows only where something is painted already.
    Inside,
    /// Rubs out instead of painting.
    Erase,
};

/// A picture that is being painted. Its colours are multiplied by alpha; points are pixels from the top left.
class Painting {
public:
    /// The colour at a point.
    using Brush = std::function<Vec4(Vec2)>;

    Painting(int width, int height);

    /// Replaces every pixel by the brush's colour at its centre.
    void Fill(const Brush& brush);
    void Recolor(const std::function<Vec4(Vec4)>& change);
    /// Lays a painting of the same size on this one.
    void Add(const Painting& layer, LayerBlend blend);

    /// Puts a rim of that width around all that is painted.
    void Outline(float width, Vec4 color);
    /// Puts a moved and blurred silhouette under all that is painted.
    void Shadow(Vec2 offset, float blurRadius, Vec4 color);
    void Blur(float radius);

    Pixmap ToPixmap() const;

private:
    Vec4 At(int x, int y) const;
    bool IsOnEdge(int x, int y) const;
    void StampDisc(std::vector<float>& coverage, glm::ivec2 centre, float radius) const;
    void BlurAlong(glm::ivec2 direction, int reach);

    int _width;
    int _height;
    std::vector<Vec4> _pixels;
};

/// A pixmap's colour at a point in pixels, smoothly between pixels and clear beyond its edges.
Vec4 SamplePixmap(const Pixmap& pixmap, Vec2 point);

} // namespace engine
