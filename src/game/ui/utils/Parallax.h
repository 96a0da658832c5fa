#pragma once

#include "game/Game.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

/// Scrolls a pattern behind a menu, repeated to suit the screen's shape.
class BackgroundParallax : public Component {
public:
    static void Describe(Type<BackgroundParallax>& type);

    void Initialize();
    void Tick(float seconds);
    void ChangeColor(Color color);

private:
    void OnUpdate() override;

    Ref<Image> _image;
    Vec2 _baseTile{1};
    Vec2 _baseResolution{1080, 1920};
    Vec2 _offsetSpeed{0}; ///< Tiles a second.
    bool _blockY = false;
    bool _blockX = false;
    bool _useEngineUpdate = false; ///< Otherwise its owner ticks it.
    bool _isInitialized = false;
};

/// Scrolls a pattern that keeps its own size, however large its rectangle is.
class ParallaxEffect : public BaseWidget {
public:
    static void Describe(Type<ParallaxEffect>& type);

    void ChangeColor(Color color);

    Rect UVRect() const;
    Image& GetImage() const;

protected:
    void InitializeInternal() override;
    void TickInternal(float seconds) override;

private:
    void KeepProportion();

    Ref<Image> _image;
    Vec2 _speed{0}; ///< Tiles a second.
    bool _keepHorizontalUVIntact = false;
    bool _keepVerticalUVIntact = false;
    float _uvScale = 1;
    float _lastScale = 0;
    Vec2 _rectSize{0};
};

} // namespace game
