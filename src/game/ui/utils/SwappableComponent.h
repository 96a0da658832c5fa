#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class RawImage;
class RenderTexture;
class Sprite;
} // namespace engine
namespace game {

class MarketSystem;

/// Says whether the other look is wanted.
class ISwapComponentStateProvider : public virtual Object {
public:
    virtual bool GetState() const = 0;
};

/// Puts on the usual look or the other one.
class ISwappableApplicator : public virtual Object {
public:
    virtual void ApplySwap(bool state) = 0;
};

/// Each time that it is enabled, has the applicator on its node show the look that the provider on its node wants.
class SwappableComponent : public Component {
protected:
    void OnEnable() override;
};

/// Wants the other look on the island of a rotating event.
class InsideRotatingEventSwapStateProvider : public Component, public ISwapComponentStateProvider {
public:
    static void Describe(Type<InsideRotatingEventSwapStateProvider>& type);

    bool GetState() const override;

private:
    Inject<MarketSystem> _marketSystem;
};

/// Shows one of two nodes.
class SceneObjectSwappableApplicator : public Component, public ISwappableApplicator {
public:
    static void Describe(Type<SceneObjectSwappableApplicator>& type);

    void ApplySwap(bool state) override;

private:
    Ref<Node> _defaultSceneObject;
    Ref<Node> _swapSceneObject;
};

/// Gives an image one of two sprites and colours.
class ImageSwappableApplicator : public Component, public ISwappableApplicator {
public:
    static void Describe(Type<ImageSwappableApplicator>& type);

    void ApplySwap(bool state) override;

private:
    Ref<Image> _image;
    Ref<Sprite> _conditionsMetSprite;
    Ref<Sprite> _conditionsDefaultSprite;
    Color _conditionsMetColor;
    Color _conditionsDefaultColor;
};

/// Gives a raw image one of two textures and colours.
class RawImageSwappableApplicator : public Component, public ISwappableApplicator {
public:
    static void Describe(Type<RawImageSwappableApplicator>& type);

    void ApplySwap(bool state) override;

private:
    Ref<RawImage> _image;
    Ref<RenderTexture> _conditionsMetTexture;
    Ref<RenderTexture> _conditionsDefaultTexture;
    Color _conditionsMetColor;
    Color _conditionsDefaultColor;
};

} // namespace game
