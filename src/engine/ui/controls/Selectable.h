#pragma once

#include "engine/ui/RectTransform.h"
#include "engine/ui/events/PointerEvent.h"

namespace engine {

/// What all controls share. While one is held its `face` sinks by `sinkDepth` and its node takes `pressedScale`;
/// while it is not interactable its graphics are grey, unless `greysOut` is off.
class Selectable : public RectComponent,
                   public IPressable,
                   public IPointerDownHandler,
                   public IPointerUpHandler,
                   public IPointerEnterHandler,
                   public IPointerExitHandler {
public:
    static void Describe(Type<Selectable>& type);

    /// Its own switch.
    bool IsInteractable() const { return _isInteractable; }
    void SetIsInteractable(bool isInteractable);

    /// Interactable, in groups that are too.
    bool CanBePressed() const override;
    bool IsPressed() const { return _isHeld && _isPointerInside; }

    void OnPointerDown(PointerEvent& event) override;
    void OnPointerUp(PointerEvent& event) override;
    void OnPointerEnter(PointerEvent& event) override;
    void OnPointerExit(PointerEvent& event) override;

    Event<> onPress;
    Event<> onRelease; ///< Follows every press, click or not.

protected:
    void OnEnable() override;
    void OnDisable() override;

    /// From an accepted press to its release, wherever the finger goes.
    bool IsHeld() const { return _isHeld; }

private:
    void Release();
    Routine ReleaseUnlessReenabled();
    void ShowSunk(bool isSunk);
    void ShowInteractable();

    Ref<Node> _face;
    float _sinkDepth = 8;
    float _pressedScale = 1;
    Vec3 _restingScale{1};
    bool _greysOut = true;
    bool _isInteractable = true;
    bool _isHeld = false;
    bool _isPointerInside = false;
    bool _isSunk = false;
    bool _looksDisabled = false;
};

} // namespace engine
