#pragma once

#include <span>
#include <vector>

namespace engine {

/// For each pixel of a shape given by its coverage (0 to 1, row by row), the distance in pixels to the shape's edge:
/// positive outside, negative inside. Glyphs are stored that way.
std::vector<float> SignedDistances(std::span<const float> coverage, int width, int height);

} // namespace engine
