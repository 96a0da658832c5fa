/*
 * Shapes text with HarfBuzz and draws its glyphs with FreeType, from three faces that one shared
 * library object holds. Text is cut into runs of one face, and each run is shaped into glyphs
 * measured in ems. A glyph's picture is made when it is first asked for and then kept: a distance
 * field for letters, a halved colour bitmap for emoji. The public functions hold the library's
 * mutex throughout, since they share the shaping buffer, the faces' glyph slots and the map of
 * pictures.
 */
#include "engine/render/text/Fonts.h"

#include "engine/render/text/DistanceField.h"
#include "engine/render/text/FontFiles.h"

#include <fmt/core.h>
#include <freetype/freetype.h>
#include <hb.h>

#include <algorithm>
#include <array>
#include <map>
#include <memory>
#include <mutex>
#include <stdexcept>

namespace engine {
namespace {

constexpr int FieldPixelsPerEm = 56;
// The field falls to 0 a quarter of an em outside the edge, so the margin is 56 * 0.5 / 2 = 14
// pixels; with less, the falloff would be cut off.
constexpr int FieldMarginPixels = int(FieldPixelsPerEm * Fonts::FieldRangeEm / 2);
/// A field is measured on a glyph that is drawn this much larger; odd, so that a field pixel has a middle sample.
constexpr int Oversampling = 3;

// The deleter has no state, so the handle takes no more room than a plain pointer.
template <typename T, auto Release>
using Owned = std::unique_ptr<T, decltype([](T* handle) { Release(handle); })>;

/// One font file, opened for shaping and for drawing.
class Face {
public:
    Face(FT_Library library, const std::string& file) {
        FT_Face face = nullptr;
        if (FT_New_Face(library, file.c_str(), 0, &face) != 0) {
            throw std::runtime_error(fmt::format("Cannot open the font {}", file));
        }
        // Owned from here on, so that the face is closed if a later step throws.
        _outlines.reset(face);
        // A font of bitmaps cannot be set to any size, so its first one is taken. Outlines are set
        // to 56 * 3 = 168 pixels per em.
        if (FT_HAS_FIXED_SIZES(face)) {
            FT_Select_Size(face, 0);
        } else {
            FT_Set_Pixel_Sizes(face, 0, FieldPixelsPerEm * Oversampling);
        }
        // Both handles are let go at the end of the constructor; HarfBuzz counts references, and
        // the font keeps what it needs.
        const Owned<hb_blob_t, hb_blob_destroy> blob(hb_blob_create_from_file(file.c_str()));
        const Owned<hb_face_t, hb_face_destroy> tables(hb_face_create(blob.get(), 0));
        // A new HarfBuzz font is scaled to its units per em, so dividing positions by this number
        // gives ems.
        _unitsPerEm = float(hb_face_get_upem(tables.get()));
        _shaper.reset(hb_font_create(tables.get()));
    }

    // Index 0 is the glyph for a missing character.
    bool Has(char32_t character) const { return FT_Get_Char_Index(_outlines.get(), character) != 0; }

    std::vector<ShapedGlyph> Shape(hb_buffer_t* buffer, int faceNumber) const {
        // Without ligatures, text that is typed out appears letter by letter.
        const hb_feature_t noLigatures{HB_TAG('l', 'i', 'g', 'a'), 0, HB_FEATURE_GLOBAL_START, HB_FEATURE_GLOBAL_END};
        // Sets script and direction from the text in the buffer, which must therefore be filled
        // before the call.
        hb_buffer_guess_segment_properties(buffer);
        hb_shape(_shaper.get(), buffer, &noLigatures, 1);
        unsigned count = 0;
        const hb_glyph_info_t* infos = hb_buffer_get_glyph_infos(buffer, &count);
        const hb_glyph_position_t* places = hb_buffer_get_glyph_positions(buffer, nullptr);
        std::vector<ShapedGlyph> glyphs;
        for (unsigned i = 0; i < count; ++i) {
            // After shaping, codepoint holds a glyph index, and cluster the position in the text
            // that was handed over.
            glyphs.push_back({{faceNumber, infos[i].codepoint},
                              int(infos[i].cluster),
                              float(places[i].x_advance) / _unitsPerEm,
                              Vec2(places[i].x_offset, places[i].y_offset) / _unitsPerEm});
        }
        return glyphs;
    }

    float PixelsPerEm() const { return _outlines->size->metrics.y_ppem; }

    /// Null when the glyph has no ink.
    FT_GlyphSlot Draw(unsigned index, int flags) const {
        const bool isDrawn = FT_Load_Glyph(_outlines.get(), index, FT_LOAD_RENDER | flags) == 0;
        const FT_GlyphSlot slot = _outlines->glyph;
        // The slot belongs to the face and is overwritten by its next Draw, so the bitmap must be
        // copied before that.
        return isDrawn && slot->bitmap.width > 0 && slot->bitmap.rows > 0 ? slot : nullptr;
    }

private:
    Owned<FT_FaceRec, FT_Done_Face> _outlines;
    Owned<hb_font_t, hb_font_destroy> _shaper;
    float _unitsPerEm = 1;
};

FT_Library StartFreeType() {
    FT_Library library = nullptr;
    if (FT_Init_FreeType(&library) != 0) {
        throw std::runtime_error("Cannot start the font rasteriser");
    }
    return library;
}

// The place of the emoji in Library's array of faces; the two must stay in step.
constexpr int EmojiFace = 2;
constexpr char32_t InColor = 0xFE0F; ///< Follows a character that is to be an emoji.

struct Library {
    std::mutex mutex;
    // Must stand before the faces: members are destroyed in reverse order, and a face has to be
    // closed before the library that opened it.
    Owned<FT_LibraryRec_, FT_Done_FreeType> freeType{StartFreeType()};
    Owned<hb_buffer_t, hb_buffer_destroy> buffer{hb_buffer_create()};
    std::array<Face, 3> faces{Face(freeType.get(), FontFiles::Rounded()), Face(freeType.get(), FontFiles::Plain()),
                              Face(freeType.get(), FontFiles::Emoji())};
    // An empty value marks a glyph without ink, so that it is not drawn again. Nodes of a map stay
    // where they are, which keeps the pointers from PictureOf valid as others are added.
    std::map<GlyphId, std::optional<GlyphPicture>> pictures;

    /// The first one that has the character there, or the first of all. Any character can ask to be an emoji.
    int FaceAt(std::u32string_view text, size_t at) const {
        if (at + 1 < text.size() && text[at + 1] == InColor && faces[EmojiFace].Has(text[at])) {
            return EmojiFace;
        }
        const auto face = std::ranges::find_if(faces, [&](const Face& each) { return each.Has(text[at]); });
        return face == faces.end() ? 0 : int(face - faces.begin());
    }

    /// Where the run ends that begins there and is set in one face. Joined emoji are one, whatever they are made of.
    size_t EndOfRun(std::u32string_view text, size_t start) const {
        constexpr char32_t Joiner = 0x200D;
        const int face = FaceAt(text, start);
        // Called for places after the start, so there is a character before. A joiner, the mark
        // for colour and whatever follows a joiner stay in an emoji run, even if FaceAt would
        // choose another face for them.
        const auto continues = [&](size_t at) {
            const bool isJoined = text[at] == Joiner || text[at] == InColor || text[at - 1] == Joiner;
            return FaceAt(text, at) == face || (face == EmojiFace && isJoined);
        };
        size_t end = start + 1;
        while (end < text.size() && continues(end)) {
            ++end;
        }
        return end;
    }
};

Library& TheLibrary() {
    static Library library;
    return library;
}

GlyphPicture MeasureField(const FT_GlyphSlotRec& glyph) {
    const FT_Bitmap& ink = glyph.bitmap;
    // Rounds up to whole field pixels: ink 100 samples wide gives 34, and 62 with both margins.
    const int width = (int(ink.width) + Oversampling - 1) / Oversampling + 2 * FieldMarginPixels;
    const int height = (int(ink.rows) + Oversampling - 1) / Oversampling + 2 * FieldMarginPixels;
    const int fineWidth = width * Oversampling;
    const int fineHeight = height * Oversampling;
    const int fineMargin = FieldMarginPixels * Oversampling;
    const float finePerEm = FieldPixelsPerEm * Oversampling;

    std::vector<float> coverage(size_t(fineWidth) * fineHeight);
    for (int y = 0; y < int(ink.rows); ++y) {
        for (int x = 0; x < int(ink.width); ++x) {
            coverage[(y + fineMargin) * fineWidth + x + fineMargin] = float(ink.buffer[y * ink.pitch + x]) / 255;
        }
    }
    const std::vector<float> distances = SignedDistances(coverage, fineWidth, fineHeight);

    std::vector<uint8_t> bytes;
    // Takes the middle sample of each block of 3 by 3, beginning at 1.
    for (int y = Oversampling / 2; y < fineHeight; y += Oversampling) {
        for (int x = Oversampling / 2; x < fineWidth; x += Oversampling) {
            // The edge itself gives 0.5, stored as 128. A quarter of an em outside is 42 samples:
            // 0.5 - 42 / 168 / 0.5 = 0.
            const float value = 0.5f - distances[y * fineWidth + x] / finePerEm / Fonts::FieldRangeEm;
            bytes.insert(bytes.end(), Pixmap::Channels, uint8_t(std::clamp(value, 0.0f, 1.0f) * 255 + 0.5f));
        }
    }
    // The lower left corner, with y upwards: bitmap_top is the height of the top row above the
    // baseline, from which the full height is taken.
    const Vec2 corner = Vec2(glyph.bitmap_left - fineMargin, glyph.bitmap_top + fineMargin - fineHeight) / finePerEm;
    const Vec2 size = Vec2(fineWidth, fineHeight) / finePerEm;
    return {Pixmap(width, height, std::move(bytes)), Rect{corner.x, corner.y, size.x, size.y}};
}

Pixmap FromBlueFirst(const FT_Bitmap& bitmap) {
    std::vector<uint8_t> bytes;
    for (int y = 0; y < int(bitmap.rows); ++y) {
        for (int x = 0; x < int(bitmap.width); ++x) {
            // FreeType stores colour as blue, green, red, alpha. Rows are stepped by pitch, which
            // may be more than the width needs.
            const uint8_t* pixel = &bitmap.buffer[y * bitmap.pitch + x * Pixmap::Channels];
            bytes.insert(bytes.end(), {pixel[2], pixel[1], pixel[0], pixel[3]});
        }
    }
    return Pixmap(int(bitmap.width), int(bitmap.rows), std::move(bytes));
}

/// At half the font's size, which is about that of a text on a large screen.
GlyphPicture PictureOfEmoji(const FT_GlyphSlotRec& glyph, float pixelsPerEm) {
    // Reckoned from the full bitmap, so that halving the picture does not change the room it
    // covers.
    const Vec2 size = Vec2(glyph.bitmap.width, glyph.bitmap.rows) / pixelsPerEm;
    const Vec2 corner = Vec2(glyph.bitmap_left, glyph.bitmap_top) / pixelsPerEm - Vec2(0, size.y);
    return {FromBlueFirst(glyph.bitmap).Halved(), Rect{corner.x, corner.y, size.x, size.y}, true};
}

} // namespace

std::vector<ShapedGlyph> Fonts::Shape(std::u32string_view text) {
    Library& library = TheLibrary();
    const std::scoped_lock lock(library.mutex);
    const std::vector<uint32_t> codes(text.begin(), text.end());
    std::vector<ShapedGlyph> glyphs;
    // A run holds at least one character, so the loop moves on.
    for (size_t start = 0, end = 0; start < text.size(); start = end) {
        const int face = library.FaceAt(text, start);
        end = library.EndOfRun(text, start);
        hb_buffer_clear_contents(library.buffer.get());
        // HarfBuzz gets the whole text with the run marked in it. It sees the neighbours as
        // context, and the clusters count from the start of the text, not of the run.
        hb_buffer_add_utf32(library.buffer.get(), codes.data(), int(codes.size()), unsigned(start), int(end - start));
        std::ranges::copy(library.faces[face].Shape(library.buffer.get(), face), std::back_inserter(glyphs));
    }
    return glyphs;
}

const GlyphPicture* Fonts::PictureOf(GlyphId glyph) {
    Library& library = TheLibrary();
    const std::scoped_lock lock(library.mutex);
    // One lookup both finds and reserves the entry; it stays empty if Draw yields nothing.
    const auto [entry, isNew] = library.pictures.try_emplace(glyph);
    if (isNew) {
        const Face& face = library.faces.at(glyph.face);
        const bool isEmoji = glyph.face == EmojiFace;
        if (const FT_GlyphSlot drawn = face.Draw(glyph.index, isEmoji ? FT_LOAD_COLOR : FT_LOAD_NO_HINTING)) {
            entry->second = isEmoji ? PictureOfEmoji(*drawn, face.PixelsPerEm()) : MeasureField(*drawn);
        }
    }
    return entry->second ? &*entry->second : nullptr;
}

std::optional<Pixmap> Fonts::Emoji(std::string_view text) {
    Library& library = TheLibrary();
    const std::scoped_lock lock(library.mutex);
    hb_buffer_clear_contents(library.buffer.get());
    hb_buffer_add_utf8(library.buffer.get(), text.data(), int(text.size()), 0, int(text.size()));
    const std::vector<ShapedGlyph> glyphs = library.faces[EmojiFace].Shape(library.buffer.get(), EmojiFace);
    // Without a glyph for the first character there is no emoji. A joined sequence that the font
    // knows comes out as one glyph, and the first is the one drawn.
    if (glyphs.empty() || glyphs.front().id.index == 0) {
        return std::nullopt;
    }
    const FT_GlyphSlot drawn = library.faces[EmojiFace].Draw(glyphs.front().id.index, FT_LOAD_COLOR);
    // FromBlueFirst reads four channels per pixel, so another kind of bitmap must not reach it.
    if (!drawn || drawn->bitmap.pixel_mode != FT_PIXEL_MODE_BGRA) {
        return std::nullopt;
    }
    return FromBlueFirst(drawn->bitmap);
}

} // namespace engine
