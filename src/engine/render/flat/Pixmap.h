#pragma once

#include <cstdint>
#include <vector>

namespace engine {

/// A finished picture in memory: four bytes a pixel, colours multiplied by alpha, top row first. It never changes, so
/// an atlas can know it again by its id.
class Pixmap {
public:
    static constexpr int Channels = 4;

    Pixmap(int width, int height, std::vector<uint8_t> bytes);

    uint64_t Id() const { return _id; }
    int Width() const { return _width; }
    int Height() const { return _height; }

    /// The four bytes of a pixel; beyond an edge, those of the nearest pixel.
    const uint8_t* At(int x, int y) const;

    /// The same picture at half the width and height.
    Pixmap Halved() const;

private:
    uint64_t _id;
    int _width;
    int _height;
    std::vector<uint8_t> _bytes;
};

} // namespace engine
