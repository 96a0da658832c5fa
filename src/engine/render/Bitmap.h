#pragma once

#include <cstdint>
#include <filesystem>
#include <vector>

namespace engine {

/// A picture in memory: four bytes a pixel, the top row first, colours not multiplied by alpha.
struct Bitmap {
    struct Pixel {
        std::uint8_t r = 0;
        std::uint8_t g = 0;
        std::uint8_t b = 0;
        std::uint8_t a = 0;

        bool operator==(const Pixel&) const = default;
    };

    Bitmap() = default;
    Bitmap(int width, int height) : width(width), height(height), pixels(static_cast<size_t>(width) * height) {}

    Pixel& At(int x, int y) { return pixels[static_cast<size_t>(y) * width + x]; }
    const Pixel& At(int x, int y) const { return pixels[static_cast<size_t>(y) * width + x]; }

    void FlipVertically();

    /// Throws when the file cannot be written.
    void SavePng(const std::filesystem::path& file) const;

    int width = 0;
    int height = 0;
    std::vector<Pixel> pixels;
};

} // namespace engine
