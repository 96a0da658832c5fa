/*
 * Mirrors a picture in place and writes it as a PNG, which the encoder hands piece by piece to a
 * file stream.
 */
#include "engine/render/Bitmap.h"

#include <stb/stb_image_write.h>

#include <algorithm>
#include <fstream>
#include <stdexcept>

namespace engine {

void Bitmap::FlipVertically() {
    // Rows trade places in pairs, 0 with 4 and 1 with 3 for a height of 5, and the middle one
    // stays.
    for (int y = 0; y < height / 2; ++y) {
        std::swap_ranges(&At(0, y), &At(0, y) + width, &At(0, height - 1 - y));
    }
}

void Bitmap::SavePng(const std::filesystem::path& file) const {
    std::ofstream out(file, std::ios::binary);
    auto append = [](void* stream, void* bytes, int count) {
        static_cast<std::ofstream*>(stream)->write(static_cast<const char*>(bytes), count);
    };
    constexpr int Channels = sizeof(Pixel);
    bool isEncoded = out && stbi_write_png_to_func(append, &out, width, height, Channels, pixels.data(), 0) != 0;
    // Flushing brings out write errors that the buffer would otherwise hide until the stream
    // closes.
    if (!isEncoded || !out.flush()) {
        throw std::runtime_error("Cannot write the picture " + file.string());
    }
}

} // namespace engine
