/*
 * Composes pictures on the CPU from layers of floating-point pixels with premultiplied alpha.
 * Brushes fill a painting, Add merges another one into it, and Outline, Shadow and Blur derive
 * their effects from what is painted so far, so the order of these calls shapes the result. Reads
 * beyond the border give clear pixels, which spares the effects any special cases there. ToPixmap
 * finally rounds everything to bytes, and SamplePixmap reads such bytes back with bilinear
 * smoothing.
 */
#include "engine/render/sprites/Painting.h"

#include <algorithm>

namespace engine {
namespace {

/// Box blurs in a row come close to a bell curve.
constexpr int BlurPasses = 3;
// Pixels up to this coverage count as empty when edges are sought, and neighbours count as full
// from 0.85.
constexpr float FaintestCoverage = 0.15f;

Vec4 Over(Vec4 top, Vec4 bottom) {
    return top + bottom * (1 - top.a);
}

Vec4 Blended(Vec4 top, Vec4 bottom, LayerBlend blend) {
    switch (blend) {
    case LayerBlend::Inside:
        // The resulting alpha equals that of the bottom, so a layer can tint what is there but not
        // extend it.
        return top * bottom.a + bottom * (1 - top.a);
    case LayerBlend::Erase:
        return bottom * (1 - top.a);
    case LayerBlend::Over:
        break;
    }
    return Over(top, bottom);
}

Vec4 PixelOf(const Pixmap& pixmap, int x, int y) {
    if (x < 0 || y < 0 || x >= pixmap.Width() || y >= pixmap.Height()) {
        return Vec4(0);
    }
    const uint8_t* bytes = pixmap.At(x, y);
    return Vec4(bytes[0], bytes[1], bytes[2], bytes[3]) / 255.0f;
}

} // namespace

Painting::Painting(int width, int height) : _width(width), _height(height), _pixels(size_t(width) * height, Vec4(0)) {}

void Painting::Fill(const Brush& brush) {
    for (int y = 0; y < _height; ++y) {
        for (int x = 0; x < _width; ++x) {
            _pixels[y * _width + x] = brush(Vec2(x, y) + 0.5f);
        }
    }
}

void Painting::Recolor(const std::function<Vec4(Vec4)>& change) {
    std::ranges::transform(_pixels, _pixels.begin(), change);
}

void Painting::Add(const Painting& layer, LayerBlend blend) {
    for (size_t i = 0; i < _pixels.size(); ++i) {
        _pixels[i] = Blended(layer._pixels[i], _pixels[i], blend);
    }
}

void Painting::Outline(float width, Vec4 color) {
    // The rim starts from the picture's own alpha, so its colour also lies behind partly covered
    // pixels and leaves no gap along a soft edge.
    std::vector<float> rim(_pixels.size());
    std::ranges::transform(_pixels, rim.begin(), [](Vec4 pixel) { return pixel.a; });
    for (int y = 0; y < _height; ++y) {
        for (int x = 0; x < _width; ++x) {
            // The more of a pixel is covered, the further out the edge runs, which keeps the rim smooth.
            if (IsOnEdge(x, y)) {
                StampDisc(rim, {x, y}, width + At(x, y).a);
            }
        }
    }
    // The pixels change only after all discs are stamped, because the edge search reads their
    // original alpha.
    for (size_t i = 0; i < _pixels.size(); ++i) {
        _pixels[i] = Over(_pixels[i], color * rim[i]);
    }
}

void Painting::Shadow(Vec2 offset, float blurRadius, Vec4 color) {
    const glm::ivec2 shift(glm::round(offset));
    Painting shadow(_width, _height);
    // Each pixel looks back by the shift: with a shift of 3 to the right, pixel 10 takes the alpha
    // of pixel 7. The brush gets pixel centres, which the conversion cuts down to indices.
    shadow.Fill([&](Vec2 point) { return color * At(int(point.x) - shift.x, int(point.y) - shift.y).a; });
    shadow.Blur(blurRadius);
    shadow.Add(*this, LayerBlend::Over);
    *this = std::move(shadow);
}

void Painting::Blur(float radius) {
    // The radius is shared among the passes. A radius of 6 gives a reach of 2, so each pass
    // averages 5 pixels, and one below 1.5 gives 0 and blurs nothing.
    const int reach = int(std::lround(radius / BlurPasses));
    for (int pass = 0; pass < BlurPasses && reach > 0; ++pass) {
        // Blurring rows and then columns equals a square blur at less cost: 10 reads a pixel
        // instead of 25 for a reach of 2.
        BlurAlong({1, 0}, reach);
        BlurAlong({0, 1}, reach);
    }
}

Pixmap Painting::ToPixmap() const {
    std::vector<uint8_t> bytes;
    bytes.reserve(_pixels.size() * Pixmap::Channels);
    for (const Vec4& pixel : _pixels) {
        // Adding a half makes the cut to a byte round to the nearest value, and the clamp before
        // it keeps the result within 255.
        const Vec4 scaled = glm::clamp(pixel, 0.0f, 1.0f) * 255.0f + 0.5f;
        bytes.insert(bytes.end(), {uint8_t(scaled.r), uint8_t(scaled.g), uint8_t(scaled.b), uint8_t(scaled.a)});
    }
    return Pixmap(_width, _height, std::move(bytes));
}

Vec4 Painting::At(int x, int y) const {
    return x >= 0 && y >= 0 && x < _width && y < _height ? _pixels[y * _width + x] : Vec4(0);
}

bool Painting::IsOnEdge(int x, int y) const {
    return At(x, y).a > FaintestCoverage &&
           std::min({At(x - 1, y).a, At(x + 1, y).a, At(x, y - 1).a, At(x, y + 1).a}) < 1 - FaintestCoverage;
}

void Painting::StampDisc(std::vector<float>& coverage, glm::ivec2 centre, float radius) const {
    const int reach = CeilToInt(radius);
    for (int y = std::max(centre.y - reach, 0); y <= std::min(centre.y + reach, _height - 1); ++y) {
        for (int x = std::max(centre.x - reach, 0); x <= std::min(centre.x + reach, _width - 1); ++x) {
            float& covered = coverage[y * _width + x];
            // Coverage is full up to one pixel inside the radius and falls to 0 at the radius.
            // Taking the maximum keeps overlapping discs from adding up.
            covered = std::max(covered, Clamp01(radius - glm::distance(Vec2(x, y), Vec2(centre))));
        }
    }
}

void Painting::BlurAlong(glm::ivec2 direction, int reach) {
    // A separate painting takes the result, since averaging in place would read pixels that are
    // already blurred.
    Painting blurred(_width, _height);
    blurred.Fill([&](Vec2 point) {
        Vec4 sum(0);
        for (int i = -reach; i <= reach; ++i) {
            sum += At(int(point.x) + direction.x * i, int(point.y) + direction.y * i);
        }
        // The divisor stays the same at the border, where the clear pixels beyond count too, so
        // the picture fades out there.
        return sum / float(2 * reach + 1);
    });
    *this = std::move(blurred);
}

Vec4 SamplePixmap(const Pixmap& pixmap, Vec2 point) {
    // Pixel centres lie at halves: 2.5 yields pixel 2 alone, and 3.0 an even mix of pixels 2 and
    // 3. Rounding down, not towards zero, keeps this right just outside the top and left edges.
    const Vec2 corner = glm::floor(point - 0.5f);
    const Vec2 between = point - 0.5f - corner;
    const int x = int(corner.x);
    const int y = int(corner.y);
    return glm::mix(glm::mix(PixelOf(pixmap, x, y), PixelOf(pixmap, x + 1, y), between.x),
                    glm::mix(PixelOf(pixmap, x, y + 1), PixelOf(pixmap, x + 1, y + 1), between.x), between.y);
}

} // namespace engine
