#pragma once

#include "engine/core/Math.h"
#include "engine/render/flat/Pixmap.h"

#include <unordered_map>
#include <vector>

namespace engine {

/// Where a pixmap lies in the atlas, in texture coordinates.
struct AtlasRegion {
    int page = 0;
    Vec2 bottomLeft{0};
    Vec2 topRight{0};

    /// The texture coordinates of a point of the pixmap; (0, 0) is its bottom left and (1, 1) its top right.
    Vec2 UvAt(Vec2 fraction) const { return bottomLeft + (topRight - bottomLeft) * fraction; }
};

/// Pixels that wait to be copied into a page's texture.
struct AtlasUpload {
    int page;
    int x;
    int y;
    int width;
    int height;
    std::vector<uint8_t> bytes;
};

/// Packs the sprites and glyphs that are really drawn onto shared pages, so that a whole menu is a few draw calls.
class FlatAtlas {
public:
    static constexpr int PagePixels = 2048;

    /// The pixmap's region; the first call finds it a place.
    const AtlasRegion& Place(const Pixmap& pixmap);

    std::vector<AtlasUpload> TakeUploads();

    /// Starts afresh when the pages have piled up. Regions handed out before are void, so call it between frames.
    void ForgetIfCrowded();

private:
    /// A strip of a page that is filled from left to right with pixmaps of about its height.
    struct Shelf {
        int page;
        int y;
        int height;
        int usedWidth = 0;
    };

    Shelf& ShelfFor(int width, int height);

    std::unordered_map<uint64_t, AtlasRegion> _regions;
    std::vector<Shelf> _shelves;
    std::vector<AtlasUpload> _uploads;
};

} // namespace engine
