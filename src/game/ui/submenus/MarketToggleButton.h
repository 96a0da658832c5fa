/*
 * Declares a tab button whose state lives in a Toggle and not in a flag of its own. Changes of
 * that toggle, while subscribed, lead to the protected OnSelected and OnDeselected, which animate
 * and then raise the public events. The animation methods can also be called alone, to change the
 * look without touching the toggle or telling anyone.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "engine/ui/events/PointerEvent.h"
#include "game/Game.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
class LayoutElement;
class Sprite;
class Toggle;
} // namespace engine

namespace game {

class AudioSystem;

/// A tab, beside a toggle, that grows and changes colour while it is selected.
class MarketToggleButton : public Component, public IPointerDownHandler, public IPointerUpHandler {
public:
    static void Describe(Type<MarketToggleButton>& type);

    /// Leaves it subscribed and deselected.
    void Initialize();
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }

    void Select();
    void Deselect();
    bool IsSelected() const;
    bool Interactable() const;
    void SetInteractable(bool isInteractable);
    // Looked up on every call and dereferenced, which relies on the Toggle that Describe requires.
    Toggle& GetToggle() const;

    Sequence ShowSelectedAnimation(float duration);
    Sequence ShowDeselectedAnimation(float duration);

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;
    bool IsPressedDown() const { return _isPressedDown; }

    Event<MarketToggleButton&> onSelected;
    Event<MarketToggleButton&> onDeselected;

protected:
    // An override should call the base method, which starts the animation and raises the event.
    virtual void OnSelected(float duration);
    virtual void OnDeselected(float duration);

private:
    void OnValueChanged(bool isOn);
    void Recolor(const Sequence& sequence, Color background, Color label, Color icon, float duration);
    void ScaleTo(float scale, Ease ease);

    // Optional: without it the release plays no sound.
    Inject<AudioSystem> _audioSystem;
    Ref<LayoutElement> _element;
    Ref<Label> _label;
    Ref<Image> _icon;
    Ref<Image> _background;
    Ref<CanvasGroup> _nameGroup; ///< Shows only while it is selected.
    // Preferred sizes given to the layout element, not scales; the press effect scales the node
    // independently.
    Vec2 _normalSize{0};
    Vec2 _expandedSize{0};
    Ref<Sprite> _normalBackground;
    Ref<Sprite> _expandedBackground;
    Color _normalBackgroundColor = Color::Rgb(0xFFFFFF);
    Color _normalLabelColor = Color::Rgb(0xFFFFFF);
    Color _normalIconColor = Color::Rgb(0xFFFFFF);
    Color _expandedBackgroundColor = Color::Rgb(0xFFFFFF);
    Color _expandedLabelColor = Color::Rgb(0xFFFFFF);
    Color _expandedIconColor = Color::Rgb(0xFFFFFF);
    // In seconds; shared by the selection animations and the press scaling.
    float _animationDuration = 0.2f;
    // Set by an accepted press and cleared by the release.
    bool _isPressedDown = false;
    bool _isSubscribedToEvents = false;
};

} // namespace game
