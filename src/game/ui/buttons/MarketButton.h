#pragma once

#include "engine/ui/events/PointerEvent.h"
#include "game/ui/buttons/ButtonFeedback.h"
#include "game/ui/buttons/HoldToRepeat.h"

namespace engine {
class Button;
class CanvasGroup;
class Image;
class ParticleSystem;
class ScrollRect;
class Sprite;
} // namespace engine

namespace game {

/// The plain button, which is no widget and needs no initialising. It adds sound, motion and the tutorials' event to
/// the engine's `Button` on its node; on a button of the kit it needs no fields.
class MarketButton : public Component,
                     public ButtonFeedback,
                     public IPointerDownHandler,
                     public IPointerUpHandler,
                     public IPointerEnterHandler,
                     public IPointerExitHandler {
public:
    static constexpr float INCH_THRESHOLD = 0.5f;

    static void Describe(Type<MarketButton>& type);

    /// Switched on, in groups that are interactable too.
    bool Interactable() const;
    void SetInteractable(bool interactable);
    bool IsParentGroupInteractable() const;
    void SetBackground(const Ref<Sprite>& sprite);

    double TimeLastClick() const { return _timeLastClick; }
    bool IsPressedDown() const { return _isPressedDown; }
    bool IsPointerInside() const { return _isPointerInside; }
    Ref<CanvasGroup> ParentGroup() const;
    Ref<ScrollRect> ParentScroll() const;
    bool IsHorizontalScroll() const;
    bool IsVerticalScroll() const;

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;
    void OnPointerEnter(PointerEvent& event) override;
    void OnPointerExit(PointerEvent& event) override;

    // Drags go straight to the list around it. These pass them on for a subclass that takes drags itself.
    virtual void OnBeginDrag(PointerEvent& event) {}
    virtual void OnDrag(PointerEvent& event);
    virtual void OnEndDrag(PointerEvent& event);

    Event<> onClick;
    Event<> onClickReleased; ///< Once the background has its colour back.

protected:
    static constexpr float AnimSeconds = 0.2f;

    void OnCreate() override;

    virtual void StartClick();
    virtual void ReleaseClick();
    virtual void ShowClickAnimation();

    /// Clicks, unless the finger has left or dragged.
    virtual void OnClickDetected();
    virtual void StartDrag(PointerEvent& event);

    void PlaySound() const { PlayClip(_soundName); }
    void ShowPressAnimation();
    void ShowReleaseAnimation();

    /// Each replaces what else was moving its node.
    void Shrink(float scale);
    void SpringBack();

    /// By default the image on its node.
    Ref<Image> Background();

    bool _isPressedDown = false;

private:
    Button& Control() const;

    Ref<Button> _button;
    Ref<Image> _background;
    Ref<ParticleSystem> _onClickedFx;
    std::string _soundName = DefaultClickSound;

    Color _originalColor;
    Vec2 _acumulatedDelta{0};
    double _timeLastClick = 0;
    bool _isPointerInside = false;
    bool _isDraggin = false;
};

/// A plain button that clicks for as long as it is held, and meanwhile keeps the list around it still.
class MarketRepeatableButton : public MarketButton, public HoldToRepeat {
protected:
    void OnDisable() override;
    void StartClick() override;
    void ReleaseClick() override;
    void ShowClickAnimation() override;

private:
    void OnUpdate() override;
    void SetScrollEnabled(bool isEnabled) const;
};

} // namespace game
