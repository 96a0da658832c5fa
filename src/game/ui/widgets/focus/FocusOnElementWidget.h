#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Camera;
class CanvasGroup;
class Image;
class Mask;
class RectTransform;
class Sprite;
} // namespace engine

namespace game {

/// Dims the screen but for a framed window over a part of a menu or a thing in the park.
class FocusOnElementWidget : public Component {
public:
    static void Describe(Type<FocusOnElementWidget>& type);

    /// Logs an error, and shows nothing, for a target without a rectangle.
    void SetOnUIElement(const Ref<Node>& target, Vec2 posOffset, Vec2 sizeOffset, bool followElement);
    void SetOnUIElement(const Ref<Node>& target, Vec2 posOffset, bool followElement);
    void SetOnUIElement(const Ref<Node>& target, bool followElement);
    void SetOnWorldElement(const Ref<Node>& target, Vec2 sizeDelta, Vec2 posOffset,
                           const Ref<Camera>& cameraRenderingTarget, bool followElement);
    void Hide();

private:
    void OnLateUpdate() override;

    void ChooseFrame(Vec2 windowSize);
    void RefreshUIPosition();
    void RefreshWorldPosition();
    void Show();
    RectTransform& Window() const;

    Ref<CanvasGroup> _fadeGroup;
    Ref<Mask> _mask;
    float _targetAlpha = 0.7f;
    float _showDuration = 0.4f;
    float _hideDuration = 0.3f;
    Ref<Image> _decorationImage;
    Ref<Sprite> _roundDecorationSprite;
    Ref<Sprite> _rectDecorationSprite;
    Ref<Sprite> _roundWindow;
    Ref<Sprite> _rectWindow;

    Weak<Camera> _cameraRenderingTarget;
    Sequence _sequence;
    Weak<Node> _target;
    Weak<RectTransform> _targetRect;
    Vec2 _sizeDelta{0};
    Vec2 _posOffset{0};
    Vec2 _sizeOffset{0};
    bool _followElement = false;
};

} // namespace game
