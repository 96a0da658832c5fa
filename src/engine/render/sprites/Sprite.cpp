#include "engine/render/sprites/Sprite.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/render/flat/DrawList.h"
#include "engine/render/sprites/SpritePainter.h"
#include "engine/render/sprites/SpriteTable.h"

namespace engine {
namespace {

constexpr float FewestPixels = 32;
constexpr float MostPixels = 1024;
/// A picture is rather enlarged by this much than painted again at twice the size.
constexpr float ToleratedEnlargement = 1.12f;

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

Sprite::Sprite(std::string name, SpriteRecipe recipe)
    : _name(std::move(name)), _recipe(std::make_unique<SpriteRecipe>(std::move(recipe))) {}

Sprite::~Sprite() = default;

Vec2 Sprite::Size() const {
    return _recipe->size;
}

bool Sprite::HasBorder() const {
    return _recipe->border != Vec4(0);
}

Rect Sprite::FitInto(const Rect& rect) const {
    const Vec2 scale = rect.Size() / Size();
    const Vec2 half = Size() * std::min(scale.x, scale.y) / 2.0f;
    return Rect::Between(rect.Center() - half, rect.Center() + half);
}

Slices Sprite::StretchedOver(const Rect& rect) const {
    const Vec2 overhang = _recipe->overhang * rect.Size() / Size();
    return Slices::Whole(Rect::Between(rect.Min() - overhang, rect.Max() + overhang));
}

Slices Sprite::SlicedOver(const Rect& rect, float borderScale) const {
    if (!HasBorder()) {
        return StretchedOver(rect);
    }
    const Vec2 leftBottom(_recipe->border[0], _recipe->border[3]);
    const Vec2 rightTop(_recipe->border[2], _recipe->border[1]);
    const Vec2 room = rect.Size() / glm::max(leftBottom + rightTop, Vec2(1));
    const float scale = std::max(0.0f, std::min({borderScale, room.x, room.y}));
    const float overhang = _recipe->overhang;
    const Vec2 whole = _recipe->PaintedSize();
    return {{rect.Min() - overhang * scale, rect.Min() + leftBottom * scale, rect.Max() - rightTop * scale,
             rect.Max() + overhang * scale},
            {Vec2(0), (leftBottom + overhang) / whole, 1.0f - (rightTop + overhang) / whole, Vec2(1)}};
}

const Pixmap& Sprite::PictureFor(const Slices& slices, float pixelsPerUnit) {
    // The corners decide, since the middle of a sliced sprite is meant to be stretched.
    const int cut = slices.fractions[1] != Vec2(0) ? 1 : 3;
    const Vec2 whole = _recipe->PaintedSize();
    const float drawnLength = glm::distance(slices.positions[0], slices.positions[cut]);
    const float wanted = pixelsPerUnit * drawnLength / glm::length(slices.fractions[cut] * whole);
    const float longestSide = std::max(whole.x, whole.y);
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
