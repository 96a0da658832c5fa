#pragma once

#include "engine/input/Input.h"
#include "engine/ui/events/PointerEvent.h"

namespace engine {

/// Follows one finger for the event system, and tells the nodes that it meets.
class Pointer {
public:
    explicit Pointer(const Touch& touch);

    /// Takes this frame's state of its finger, and the graphic under that, if any.
    void Follow(const Touch& touch, const Ref<Node>& graphic);

    /// Ends its press and its drag without a click. It then only keeps track of whether it is over the UI.
    void Cancel();

    /// Takes its press for a slip. What lies under it is not meant, so it counts as one over the UI, until it turns out
    /// to be a drag or a pinch.
    void Refuse();

    int FingerId() const { return _event.fingerId; }
    bool IsCancelled() const { return _isFinished; }
    bool IsOverUI() const { return _isOverUI || _cameDownOnUI || _isStray; }

    /// The control that a press on a graphic goes to, or none.
    static Ref<Node> ControlOf(const Ref<Node>& graphic);

private:
    void Hover(const Ref<Node>& node);
    void Press();
    void Drag();
    void Lift();
    void Click();
    void ReleasePress();
    void Finish();
    void LeaveCollider();
    Ref<Node> PressableCollider() const;

    /// Sends the event afresh, whoever has used it before.
    template <class Handler>
    void Send(const Ref<Node>& node, void (Handler::*method)(PointerEvent&));

    PointerEvent _event;
    List<Weak<Node>> _entered; ///< Innermost first.
    Weak<Node> _target;        ///< The control that it came down on, or else the graphic.
    Weak<Node> _collider;
    bool _hasTravelled = false; ///< Also when it has come back since.
    bool _hasLeftCollider = false;
    bool _isPressAllowed = false;
    bool _isOverUI = false;
    bool _cameDownOnUI = false;
    bool _isStray = false;
    bool _isFinished = false;
};

} // namespace engine
