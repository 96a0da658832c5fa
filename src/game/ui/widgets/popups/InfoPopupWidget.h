#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
class RectTransform;
} // namespace engine

namespace game {

class UIVisibilityAnimationBase;

/// The part of an info popup that does not depend on its model: where it stands, and how it grows and shrinks.
class InfoPopup : public virtual Object {
public:
    static constexpr float DEFAULT_VISIBILITY_DURATION = 0.15f; ///< Seconds.
    static constexpr float DEFAULT_SHOW_STARTING_SCALE = 0.25f;

    static void Describe(Type<InfoPopup>& type);

    /// Where it stands, at a node, or at a position of the menus' world. One that is visible already only moves.
    /// An offset replaces the popup's own.
    Sequence Show();
    Sequence Show(const Ref<Node>& showPoint, std::optional<Vec2> screenOffsetPos = {});
    Sequence Show(Vec3 position, std::optional<Vec2> screenOffsetPos = {});
    /// One that has to be read first grows and stays, however short the tap.
    Sequence Hide();
    void HideInstantly();

    virtual void SetPosition(const Ref<Node>& showPoint, std::optional<Vec2> screenOffsetPos = {});
    virtual void SetPosition(Vec3 position, std::optional<Vec2> screenOffsetPos = {});

    /// From the start of its show to the end of its hide.
    bool IsVisible() const { return _phase != Phase::Hidden; }
    bool IsTransitioningToVisible() const { return _phase == Phase::Showing; }
    bool IsTransitioningToHidden() const { return _phase == Phase::Hiding; }
    bool IsTransitioning() const { return IsTransitioningToVisible() || IsTransitioningToHidden(); }

    /// In seconds.
    float HideLength() const;

protected:
    virtual Sequence ShowInternal();
    virtual Sequence HideInternal();
    virtual void PreShow() {}
    virtual void PostShow() {}
    virtual void PreHide() {}
    virtual void PostHide() {}
    virtual Node& PopupNode() const = 0;

    void InitializePopup();
    void DisposePopup();
    void KeepPlace();

    Vec2 _screenOffsetPos{0};
    Ref<RectTransform> _elementToPosition; ///< By default its own rectangle.
    bool _shouldFollow = false;
    Ref<UIVisibilityAnimationBase> _visibilityAnimation; ///< Replaces the growing and shrinking.
    float _secondsToRead = 0; ///< For how long it is shown at least, unless it is hidden instantly.
    Ref<CanvasGroup> _fadeGroup;
    Sequence _sequence;
    Weak<Node> _showPoint;

private:
    enum class Phase { Hidden, Showing, Shown, Hiding };

    Sequence ShowCoreSequence(Vec3 position, std::optional<Vec2> screenOffsetPos);
    Sequence StayUntilRead();
    Sequence StartNow(const Sequence& sequence);
    void ApplyLook(bool isShown);
    void EndShow();
    void EndHide();

    Phase _phase = Phase::Hidden;
    double _shownAt = 0; ///< In the engine's seconds.
    std::optional<Vec3> _lastPosition;
    Vec2 _lastAppliedScreenOffsetPos{0}; ///< Its own offset at that time, so that a change moves it.
};

/// A bubble inside a menu, shown beside something. An override of one of these hooks must call this class's.
template <class T, class Listener = void>
class InfoPopupWidget : public BaseWidgetOf<T, Listener>, public InfoPopup {
protected:
    void InitializeInternal() override { InitializePopup(); }
    void DisposeInternal() override { DisposePopup(); }
    void TickInternal(float deltaTime) override { KeepPlace(); }

private:
    Node& PopupNode() const final { return this->GetNode(); }
};

} // namespace game
