#pragma once

#include "engine/tween/Tween.h"
#include "engine/ui/controls/Toggle.h"
#include "game/Game.h"

namespace engine {
class Image;
class Label;
class LayoutElement;
class Sprite;
} // namespace engine
namespace game {

class SceneObjectPool;

/// A page's dot that can be tapped. It grows and changes its look as the `Toggle` on its node is switched on.
class ToggleDot : public Component, public IPointerDownHandler, public IPointerUpHandler {
public:
    static void Describe(Type<ToggleDot>& type);

    void Initialize() { SubscribeToEvents(); }
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }

    bool Interactable() const { return Control().IsInteractable(); }
    void SetInteractable(bool interactable) { Control().SetIsInteractable(interactable); }
    bool IsSelected() const { return Control().IsOn(); }
    void SetToggle(bool isOn) { Control().SetIsOn(isOn); }
    void Select() { SetToggle(true); }
    void Deselect() { SetToggle(false); }
    bool IsPressedDown() const { return _isPressedDown; }
    Sequence ShowPressedAnimation() { return NewSequence().SetId("UI"); }

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;

    Event<ToggleDot&> onSelected;
    Event<ToggleDot&> onDeselected;

protected:
    virtual void OnSelected(float duration);
    virtual void OnDeselected(float duration);

    Color _selectedColor;
    Color _unselectedColor;

private:
    Toggle& Control() const { return *GetComponent<Toggle>(); }
    void ShowState();
    void ShowLook(const Tween& resize, const Ref<Sprite>& sprite, Color color, float duration);

    Ref<LayoutElement> _element;
    Ref<Image> _icon;
    Ref<Sprite> _spriteUnselected;
    Ref<Sprite> _spriteSelected;
    Vec2 _normalSize{0};
    Vec2 _expandedSize{0};
    float _animationDuration = 0.2f;
    bool _isPressedDown = false;
    bool _isSubscribedToEvents = false;
};

/// A dot that bears its page's number.
class ToggleDotCounted : public ToggleDot {
public:
    static void Describe(Type<ToggleDotCounted>& type);

    int Index() const { return _index; }

    /// The first page, index 0, reads 1.
    void SetCount(int index);

protected:
    void OnSelected(float duration) override;
    void OnDeselected(float duration) override;

private:
    Ref<Label> _countLabel;
    int _index = 0;
};

/// A row of dots, which it takes from the park's pool.
class ToggleDotGroup : public ToggleGroup {
public:
    static constexpr const char* DEFAULT_CHECK_DOTS = "CheckDot";
    static constexpr const char* COUNTED_CHECK_DOTS = "CheckDotCounted";

    static void Describe(Type<ToggleDotGroup>& type);

    void Initialize() { Dispose(); }
    void CreateDots(int count);
    /// Gives its dots back to the pool.
    void Dispose();

    /// Switches the first ones on, and the rest off. A tap leaves only the tapped one on.
    void SelectDotsNumber(int count);
    void ToggleAllDots(bool isOn) { SelectDotsNumber(isOn ? _checkDots.Count() : 0); }

private:
    Inject<SceneObjectPool> _gameplayPool;
    Ref<Node> _dotsParent;
    bool _dotsCounted = false;
    List<Ref<ToggleDot>> _checkDots;
};

} // namespace game
