/*
 * Holds the pixels of a picture under an id that marks its content. A copy keeps the id along with
 * the same bytes, while `Halved` builds a new pixmap with an id of its own.
 */
#include "engine/render/flat/Pixmap.h"

#include <algorithm>
#include <atomic>
#include <stdexcept>

namespace engine {

Pixmap::Pixmap(int width, int height, std::vector<uint8_t> bytes)
    : _width(width), _height(height), _bytes(std::move(bytes)) {
    if (width <= 0 || height <= 0 || _bytes.size() != size_t(width) * height * Channels) {
        throw std::invalid_argument("A pixmap's bytes do not match its size");
    }
    static std::atomic<uint64_t> lastId;
    // Ids start at 1, and the atomic counter keeps them distinct when several threads make
    // pixmaps.
    _id = ++lastId;
}

const uint8_t* Pixmap::At(int x, int y) const {
    return &_bytes[size_t(std::clamp(y, 0, _height - 1) * _width + std::clamp(x, 0, _width - 1)) * Channels];
}

Pixmap Pixmap::Halved() const {
    const int width = (_width + 1) / 2;
    const int height = (_height + 1) / 2;
    std::vector<uint8_t> bytes;
    bytes.reserve(size_t(width) * height * Channels);
    for (int y = 0; y < _height; y += 2) {
        for (int x = 0; x < _width; x += 2) {
            for (int c = 0; c < Channels; ++c) {
                // With an odd size `At` repeats the last column or row, so a width of 5 becomes 3.
                // Adding 2 before the division rounds to the nearest value: a sum of 42 gives 11.
                const int sum = At(x, y)[c] + At(x + 1, y)[c] + At(x, y + 1)[c] + At(x + 1, y + 1)[c];
                bytes.push_back(uint8_t((sum + 2) / 4));
            }
        }
    }
    return Pixmap(width, height, std::move(bytes));
}

} // namespace engine
