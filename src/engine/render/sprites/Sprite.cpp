/*
 * Finds sprites by name in the run's table or decodes them from image bytes, and turns a recipe
 * into pixels only when somebody asks for a picture. The layout methods lay a sprite over a
 * rectangle as slices; `PictureFor` then reads from those slices how finely it must be painted and
 * keeps one picture for each power of two. A decoded sprite holds its single picture from the
 * start and is never painted. Slices cover the painted size with its overhang, while `Size` leaves
 * the overhang out.
 */
#include "engine/render/sprites/Sprite.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/render/flat/DrawList.h"
#include "engine/render/sprites/SpritePainter.h"
#include "engine/render/sprites/SpriteTable.h"

#include <stb/stb_image.h>

namespace engine {
namespace {

// The longer side of a painted picture, overhang included, stays between these two.
constexpr float FewestPixels = 32;
constexpr float MostPixels = 1024;
/// A picture is rather enlarged by this much than painted again at twice the size.
constexpr float ToleratedEnlargement = 1.12f;
/// Where a decoded sprite keeps its one picture.
constexpr int DecodedLevel = std::numeric_limits<int>::max();
constexpr int LongestDecodedSide = 4096;

std::optional<Pixmap> DecodePixmap(std::string_view file) {
    const auto* bytes = reinterpret_cast<const stbi_uc*>(file.data());
    const int length = ToInt(static_cast<double>(file.size()));
    // The signature is checked first because stb_image also reads other formats, which are to be
    // refused here.
    const bool isPngOrJpeg = file.starts_with("\x89PNG") || file.starts_with("\xFF\xD8");
    int width = 0;
    int height = 0;
    int channels = 0;
    // The header alone gives the size, so a picture that is too large is refused before memory for
    // its pixels is taken.
    if (!isPngOrJpeg || !stbi_info_from_memory(bytes, length, &width, &height, &channels) ||
        std::max(width, height) > LongestDecodedSide) {
        return std::nullopt;
    }
    const std::unique_ptr<stbi_uc, decltype(&stbi_image_free)> decoded(
        stbi_load_from_memory(bytes, length, &width, &height, &channels, Pixmap::Channels), stbi_image_free);
    if (!decoded) {
        return std::nullopt;
    }
    std::vector<uint8_t> pixels(decoded.get(), decoded.get() + width * height * Pixmap::Channels);
    for (size_t pixel = 0; pixel < pixels.size(); pixel += Pixmap::Channels) {
        for (int colour = 0; colour < 3; ++colour) {
            // Colours are stored premultiplied: 200 at an alpha of 128 becomes 200 * 128 / 255 =
            // 100.
            pixels[pixel + colour] = static_cast<uint8_t>(pixels[pixel + colour] * pixels[pixel + 3] / 255);
        }
    }
    return Pixmap(width, height, std::move(pixels));
}

} // namespace

DESCRIBE(Sprite) {
    type.LoadWith([](const std::string& name) -> Ref<Object> { return Load(name); });
}

Ref<Sprite> Sprite::Load(const std::string& name) {
    Ref<Sprite> sprite = Find(name);
    if (!sprite) {
        throw ContentError("sprites", fmt::format("there is no sprite \"{}\"", name));
    }
    return sprite;
}

Ref<Sprite> Sprite::Find(const std::string& name) {
    return PerRun<SpriteTable>().Find(name);
}

Ref<Sprite> Sprite::FindOrReport(const std::string& name) {
    return PerRun<SpriteTable>().FindOrReport(name);
}

List<std::string> Sprite::AllNames() {
    return PerRun<SpriteTable>().Names();
}

Ref<Sprite> Sprite::Decode(std::string name, std::string_view file) {
    std::optional<Pixmap> picture = DecodePixmap(file);
    if (!picture) {
        return nullptr;
    }
    SpriteRecipe recipe;
    // Taken before the halving below, so that a picture of 4096 pixels still measures 4096 units
    // though only 1024 pixels are kept.
    recipe.size = Vec2(picture->Width(), picture->Height());
    while (static_cast<float>(std::max(picture->Width(), picture->Height())) > MostPixels) {
        picture = picture->Halved();
    }
    const auto sprite = New<Sprite>(std::move(name), std::move(recipe));
    sprite->_pictures[DecodedLevel] = std::make_unique<Pixmap>(std::move(*picture));
    return sprite;
}

Sprite::Sprite(std::string name, SpriteRecipe recipe)
    : _name(std::move(name)), _recipe(std::make_unique<SpriteRecipe>(std::move(recipe))) {}

// Defined here because the header only declares `SpriteRecipe` and `Pixmap`, and a `unique_ptr`
// needs the whole type to delete it.
Sprite::~Sprite() = default;

Vec2 Sprite::Size() const {
    return _recipe->size;
}

bool Sprite::HasBorder() const {
    return _recipe->border != Vec4(0);
}

Rect Sprite::FitInto(const Rect& rect) const {
    const Vec2 scale = rect.Size() / Size();
    // The tighter side decides: a sprite of 100 x 50 in a rectangle of 200 x 200 has scales 2 and
    // 4, takes 2 and becomes 200 x 100.
    const Vec2 half = Size() * std::min(scale.x, scale.y) / 2.0f;
    return Rect::Between(rect.Center() - half, rect.Center() + half);
}

Slices Sprite::StretchedOver(const Rect& rect) const {
    // The overhang stretches with each axis, so the sprite's own edges land exactly on `rect`.
    const Vec2 overhang = _recipe->overhang * rect.Size() / Size();
    return Slices::Whole(Rect::Between(rect.Min() - overhang, rect.Max() + overhang));
}

Slices Sprite::SlicedOver(const Rect& rect, float borderScale) const {
    if (!HasBorder()) {
        return StretchedOver(rect);
    }
    const Vec2 leftBottom(_recipe->border[0], _recipe->border[3]);
    const Vec2 rightTop(_recipe->border[2], _recipe->border[1]);
    // Two borders of 20 in a height of 30 leave room for 0.75 of them, so they are drawn 15 high
    // and the middle vanishes. The lower bound of 1 avoids dividing by zero where both borders are
    // 0.
    const Vec2 room = rect.Size() / glm::max(leftBottom + rightTop, Vec2(1));
    const float scale = std::max(0.0f, std::min({borderScale, room.x, room.y}));
    const float overhang = _recipe->overhang;
    const Vec2 whole = _recipe->PaintedSize();
    return {{rect.Min() - overhang * scale, rect.Min() + leftBottom * scale, rect.Max() - rightTop * scale,
             rect.Max() + overhang * scale},
            {Vec2(0), (leftBottom + overhang) / whole, 1.0f - (rightTop + overhang) / whole, Vec2(1)}};
}

const Pixmap& Sprite::PictureFor(const Slices& slices, float pixelsPerUnit) {
    if (const auto decoded = _pictures.find(DecodedLevel); decoded != _pictures.end()) {
        return *decoded->second;
    }
    // The corners decide, since the middle of a sliced sprite is meant to be stretched.
    const int cut = slices.fractions[1] != Vec2(0) ? 1 : 3;
    const Vec2 whole = _recipe->PaintedSize();
    const float drawnLength = glm::distance(slices.positions[0], slices.positions[cut]);
    // Pixels on the screen for each unit of the recipe, measured along the diagonal of that corner
    // or of the whole picture.
    const float wanted = pixelsPerUnit * drawnLength / glm::length(slices.fractions[cut] * whole);
    const float longestSide = std::max(whole.x, whole.y);
    // With a longest side of 64 units, a wanted 2.2 gives log2(2.2 / 1.12) = 0.97 and so level 1,
    // which is 2 pixels per unit. The cap there is log2(1024 / 64) = 4.
    const int level =
        std::min(CeilToInt(std::log2(std::max(FewestPixels / longestSide, wanted / ToleratedEnlargement))),
                 FloorToInt(std::log2(MostPixels / longestSide)));
    std::unique_ptr<Pixmap>& picture = _pictures[level];
    if (!picture) {
        // A sprite that cannot be painted is reported once and then stays clear.
        picture = std::make_unique<Pixmap>(1, 1, std::vector<uint8_t>(Pixmap::Channels));
        Guarded("sprite " + _name, [&] { *picture = PaintSprite(*_recipe, std::ldexp(1.0f, level)); });
    }
    return *picture;
}

} // namespace engine
