/*
 * Moves and repeats an image's pattern by changing its UV rectangle: the position scrolls and the
 * size sets how many tiles show. BackgroundParallax works its tiling out once, from the screen,
 * while ParallaxEffect checks on each tick whether its rectangle or scale has changed.
 */
#include "game/ui/utils/Parallax.h"

#include "engine/render/Screen.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/graphics/Image.h"

namespace game {
namespace {

void Scroll(Image& image, Vec2 tiles) {
    const Rect uv = image.UvRect();
    // Wraps into 0 to 1, so the offset never grows: 0.9 + 0.3 gives 0.2, and 0.1 - 0.3 gives 0.8.
    const Vec2 position = glm::fract(uv.Min() + tiles);
    image.SetUvRect({position.x, position.y, uv.width, uv.height});
}

void SetTiling(Image& image, Vec2 tiling, bool keepsX, bool keepsY) {
    const Rect uv = image.UvRect();
    image.SetUvRect({uv.x, uv.y, keepsX ? uv.width : tiling.x, keepsY ? uv.height : tiling.y});
}

} // namespace

DESCRIBE(BackgroundParallax) {
    FIELDS(_image, _baseTile, _baseResolution, _offsetSpeed, _blockY, _blockX, _useEngineUpdate);
}

void BackgroundParallax::Initialize() {
    if (_isInitialized) {
        return;
    }
    const Ref<CanvasScaler> scaler = GetNode().GetComponentInParent<CanvasScaler>();
    const bool matchesWidth = !scaler || scaler->MatchWidthOrHeight() == 0;
    const Vec2 stretch = Screen::Size() / _baseResolution;
    // Dividing by the matched axis leaves only the difference in shape. With a base of 1080x1920,
    // a 1080x2400 screen stretches by (1, 1.25): a tile of (1, 1) becomes (1, 1.25) when matching
    // width, or (0.8, 1) when matching height.
    SetTiling(*_image, _baseTile * stretch / (matchesWidth ? stretch.x : stretch.y), _blockX, _blockY);
    _isInitialized = true;
}

void BackgroundParallax::Tick(float seconds) {
    Scroll(*_image, _offsetSpeed * seconds);
}

void BackgroundParallax::ChangeColor(Color color) {
    _image->SetColor(color);
}

void BackgroundParallax::OnUpdate() {
    if (_useEngineUpdate) {
        Tick(Time::DeltaTime());
    }
}

DESCRIBE(ParallaxEffect) {
    FIELDS(_image, _speed, _keepHorizontalUVIntact, _keepVerticalUVIntact, _uvScale);
}

void ParallaxEffect::InitializeInternal() {
    KeepProportion();
}

void ParallaxEffect::TickInternal(float seconds) {
    // Negated because moving the UV window one way shifts the pattern the other way.
    Scroll(*_image, -_speed * seconds);
    KeepProportion();
}

void ParallaxEffect::KeepProportion() {
    const Vec2 size = _image->GetRectTransform().Size();
    if (size == _rectSize && _uvScale == _lastScale) {
        return;
    }
    _rectSize = size;
    _lastScale = _uvScale;
    // A rectangle 300 wide with a sprite 100 wide and a scale of 1.5 shows 2 tiles.
    SetTiling(*_image, size / _image->GetSprite()->Size() / _uvScale, _keepHorizontalUVIntact, _keepVerticalUVIntact);
}

void ParallaxEffect::ChangeColor(Color color) {
    _image->SetColor(color);
}

Rect ParallaxEffect::UVRect() const {
    return _image->UvRect();
}

Image& ParallaxEffect::GetImage() const {
    return *_image;
}

} // namespace game
