/*
 * Turns the coverage of a shape into signed distances. Two grids are seeded, one with squared
 * distances to the shape and one to the ground around it; each is transformed by columns and then
 * by rows, and the difference of their roots is the result.
 */
#include "engine/render/text/DistanceField.h"

#include <algorithm>
#include <cmath>

namespace engine {
namespace {

// Large but finite: two infinite seeds would make Crossing subtract infinity from infinity.
constexpr float Far = 1e12f;

/// The exact squared distance transform, one line at a time, as the lower envelope of a parabola per pixel.
class SquaredDistances {
public:
    SquaredDistances(int width, int height)
        : _width(width),
          _height(height),
          _line(std::max(width, height)),
          _apexes(_line.size()),
          _starts(_line.size() + 1) {}

    void Transform(std::vector<float>& grid) {
        for (int x = 0; x < _width; ++x) {
            TransformLine(&grid[x], _width, _height);
        }
        for (int y = 0; y < _height; ++y) {
            TransformLine(&grid[size_t(y) * _width], 1, _width);
        }
    }

private:
    // Where the parabolas of pixels a and b meet; with equal values at 4 and 0 that is 16 / 8 = 2.
    // The two must differ.
    float Crossing(int a, int b) const { return (_line[a] - _line[b] + float(a * a - b * b)) / float(2 * (a - b)); }

    void TransformLine(float* values, int stride, int count) {
        for (int i = 0; i < count; ++i) {
            _line[i] = values[i * stride];
        }
        int last = 0;
        _apexes[0] = 0;
        _starts[0] = -INFINITY;
        for (int i = 1; i < count; ++i) {
            // Drops parabolas that the new one hides. The first start is minus infinity, which
            // ends the loop before the list is empty.
            while (Crossing(i, _apexes[last]) <= _starts[last]) {
                --last;
            }
            _starts[last + 1] = Crossing(i, _apexes[last]);
            _apexes[++last] = i;
        }
        _starts[last + 1] = INFINITY;
        for (int i = 0, lowest = 0; i < count; ++i) {
            while (_starts[lowest + 1] < float(i)) {
                ++lowest;
            }
            const int apex = _apexes[lowest];
            values[i * stride] = _line[apex] + float((i - apex) * (i - apex));
        }
    }

    int _width;
    int _height;
    // Declared before the two vectors below, which take their sizes from it.
    std::vector<float> _line;
    std::vector<int> _apexes;
    std::vector<float> _starts;
};

/// A partly covered pixel lies less than a pixel from the edge, which keeps the field smooth.
float SeedFor(float coverage) {
    if (coverage <= 0.02f) {
        return Far;
    }
    const float gap = std::max(0.0f, 0.5f - coverage);
    // Squared like the whole grid: a coverage of 0.3 gives 0.2 * 0.2 = 0.04.
    return gap * gap;
}

} // namespace

std::vector<float> SignedDistances(std::span<const float> coverage, int width, int height) {
    std::vector<float> toShape(coverage.size());
    std::vector<float> toGround(coverage.size());
    for (size_t i = 0; i < coverage.size(); ++i) {
        toShape[i] = SeedFor(coverage[i]);
        toGround[i] = SeedFor(1 - coverage[i]);
    }
    SquaredDistances squared(width, height);
    squared.Transform(toShape);
    squared.Transform(toGround);
    for (size_t i = 0; i < coverage.size(); ++i) {
        toShape[i] = std::sqrt(toShape[i]) - std::sqrt(toGround[i]);
    }
    return toShape;
}

} // namespace engine
