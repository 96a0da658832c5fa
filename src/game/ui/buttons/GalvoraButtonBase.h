#pragma once

#include "engine/tween/Tween.h"
#include "engine/ui/events/PointerEvent.h"
#include "game/ui/buttons/ButtonFeedback.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Graphic;
class Image;
class Label;
class Material;
class ParticleSystem;
class ScrollRect;
class Sprite;
} // namespace engine

namespace game {

/// More of a button that takes its enabled or disabled material.
struct MaterialChangeTarget {
    static void Describe(Type<MaterialChangeTarget>& type);

    void ApplyMaterial(const Ref<Material>& material) const;

    Ref<Graphic> _graphic;
    Ref<Label> _richText;
};

/// A button that is a widget. It shrinks and darkens under the finger, clicks on release, and hands a drag over to the
/// list around it. On a button of the kit it needs no fields, and turns that grey while it is not interactable.
class GalvoraButtonBase : public BaseWidget,
                          public ButtonFeedback,
                          public IPressable,
                          public IPointerDownHandler,
                          public IPointerUpHandler,
                          public IPointerEnterHandler,
                          public IPointerExitHandler,
                          public IDragHandler {
public:
    static constexpr float DEFAULT_ANIM_DURATION = 0.2f; ///< Seconds.

    static void Describe(Type<GalvoraButtonBase>& type);

    /// Its own switch.
    bool Interactable() const { return _interactable; }
    void SetInteractable(bool interactable);

    /// Interactable, in groups that are too.
    bool CanBePressed() const override;

    /// Also the colour that a press returns to.
    virtual void SetColorBackground(Color color);
    virtual void SetTargetScale(const Ref<Node>& target) { _scaleTarget = target; }
    virtual float AnimDuration() const { return DEFAULT_ANIM_DURATION; }

    double TimeLastClick() const { return _timeLastClick; }
    bool IsPressedDown() const { return _isPressedDown; }
    bool IsPointerInside() const { return _isPointerInside; }
    bool IsDragThresholdPassed() const;
    Ref<ScrollRect> ParentScroll() const;

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;
    void OnPointerEnter(PointerEvent& event) override;
    void OnPointerExit(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

    Event<> onClickStarted;
    Event<> onClickReleasedImmediately; ///< At every release, click or not.
    Event<> onClick;
    Event<> onClickReleased; ///< Once the release has been animated.

protected:
    void OnCreate() override;
    void OnDisable() override;
    void InitializeInternal() override;
    void DisposeInternal() override;

    virtual void StartClick();
    virtual void ReleaseClick(bool isValidClick);
    virtual void ShowClickFxFeedback();
    virtual void PlaySound();
    virtual void OnClickInvoke() { onClick.Invoke(); }
    virtual void OnInteractableSet();
    virtual void OnStartDragInternal() {}
    virtual void OnEndDragInternal() {}
    virtual void TrySetParentComponentsInternal() {}
    virtual Sequence ShowClickDownAnimationInternal();
    virtual Sequence ShowClickReleasedAnimationInternal(bool isValidClick);

    void OnClickDetected();
    void ShowClickReleasedAnimation(bool isValidClick);
    Sequence PressAnimation(Ease scaleEase, float overshoot = DefaultOvershoot);
    Sequence ReleaseAnimation(float overshoot);

    Ref<Image> _background; ///< By default the image on its node.
    bool _playSound = true;
    bool _isPressedDown = false;
    bool _isDragging = false;

private:
    void FindParts();
    void RememberRestingLook();
    void TrySetParentComponents();
    bool IsOverNestedScroll(const PointerEvent& event) const;
    void EndPress();
    void StartDrag(PointerEvent& event);
    void JoinBackgroundLook(const Sequence& sequence, Color color, const Ref<Sprite>& sprite);

    bool _interactable = true;
    bool _changeSprite = false;
    Ref<Sprite> _enabledSprite;
    Ref<Sprite> _disabledSprite;
    bool _changeColor = false;
    Color _enabledColor;
    Color _disabledColor;
    bool _changeMaterial = false;
    Ref<Material> _enabledMaterial;
    Ref<Material> _disabledMaterial;
    List<MaterialChangeTarget> _materialTargets;

    bool _animateOnClick = true;
    bool _animateScaleOnClick = true;
    bool _animateColorOnClick = true;
    bool _animateSpriteOnClick = false;
    Ref<Node> _scaleTarget; ///< By default its own node.
    float _targetScale = 0.9f;
    Color _targetColor{0, 0, 0, 1};
    float _targetColorIntensity = 0.25f;
    Ref<Sprite> _defaultSprite;
    Ref<Sprite> _pressedSprite;

    bool _useCustomSound = false;
    std::string _soundName;
    Ref<ParticleSystem> _onClickedFx;
    bool _forceDragDetection = false;

    Color _originalColor;
    bool _isDarkened = false; ///< From the press until the release is being animated.
    Vec2 _acumulatedDelta{0};
    Sequence _clickSequence;
    Weak<ScrollRect> _parentScroll;
    double _timeLastClick = 0;
    bool _parentsRetrievalAttempDone = false;
    bool _clickCancelledByDrag = false;
    bool _isPointerInside = false;
};

} // namespace game
