/*
 * Packs pixmaps onto square pages, in shelves that fill from left to right. `Place` looks a pixmap
 * up by its id and, the first time, reserves a spot, queues its framed pixels and records its
 * region. The pixels wait until `TakeUploads` hands them over, so they must be uploaded before
 * anything drawn with the region.
 */
#include "engine/render/flat/FlatAtlas.h"

#include <stdexcept>
#include <utility>

namespace engine {
namespace {

/// Each pixmap is framed with a copy of its edge, so that filtering never reads a neighbour.
constexpr int FramePixels = 1;
// Rounding heights up lets similar pixmaps share a shelf: 22 pixels, frame included, ask for a
// shelf of 32.
constexpr int ShelfStepPixels = 16;
constexpr int MostPages = 4;

std::vector<uint8_t> Framed(const Pixmap& pixmap) {
    std::vector<uint8_t> bytes;
    for (int y = -FramePixels; y < pixmap.Height() + FramePixels; ++y) {
        for (int x = -FramePixels; x < pixmap.Width() + FramePixels; ++x) {
            const uint8_t* pixel = pixmap.At(x, y);
            bytes.insert(bytes.end(), pixel, pixel + Pixmap::Channels);
        }
    }
    return bytes;
}

} // namespace

const AtlasRegion& FlatAtlas::Place(const Pixmap& pixmap) {
    if (const auto known = _regions.find(pixmap.Id()); known != _regions.end()) {
        return known->second;
    }
    const int width = pixmap.Width() + 2 * FramePixels;
    const int height = pixmap.Height() + 2 * FramePixels;
    if (width > PagePixels || height > PagePixels) {
        throw std::length_error("A picture is larger than a page of the atlas");
    }
    Shelf& shelf = ShelfFor(width, height);
    _uploads.push_back({shelf.page, shelf.usedWidth, shelf.y, width, height, Framed(pixmap)});
    // The region leaves out the frame. Rows are stored top first, so the bottom of the picture has
    // the larger y, and `UvAt` turns it upright.
    const Vec2 topLeft(shelf.usedWidth + FramePixels, shelf.y + FramePixels);
    shelf.usedWidth += width;
    return _regions[pixmap.Id()] = {shelf.page, (topLeft + Vec2(0, pixmap.Height())) / float(PagePixels),
                                    (topLeft + Vec2(pixmap.Width(), 0)) / float(PagePixels)};
}

std::vector<AtlasUpload> FlatAtlas::TakeUploads() {
    return std::exchange(_uploads, {});
}

void FlatAtlas::ForgetIfCrowded() {
    // Pages count from 0, so this is true once a fifth page has been opened. The reset also drops
    // uploads not yet taken.
    if (!_shelves.empty() && _shelves.back().page >= MostPages) {
        *this = {};
    }
}

FlatAtlas::Shelf& FlatAtlas::ShelfFor(int width, int height) {
    const int shelfHeight = (height + ShelfStepPixels - 1) / ShelfStepPixels * ShelfStepPixels;
    for (Shelf& shelf : _shelves) {
        // A shelf twice as high as needed is refused, to limit waste: a need of 32 takes shelves
        // of 32 or 48, but not 64.
        const bool isSnug = shelf.height >= shelfHeight && shelf.height < 2 * shelfHeight;
        if (isSnug && shelf.usedWidth + width <= PagePixels) {
            return shelf;
        }
    }
    if (_shelves.empty()) {
        return _shelves.emplace_back(Shelf{0, 0, shelfHeight});
    }
    const Shelf last = _shelves.back();
    const int y = last.y + last.height;
    const bool fitsPage = y + shelfHeight <= PagePixels;
    return _shelves.emplace_back(fitsPage ? Shelf{last.page, y, shelfHeight} : Shelf{last.page + 1, 0, shelfHeight});
}

} // namespace engine
