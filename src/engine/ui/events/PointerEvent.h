#pragma once

#include "engine/scene/Node.h"

namespace engine {

/// One finger's dealings with the UI, from its press to its release. Positions are screen pixels.
struct PointerEvent {
    int fingerId = 0;
    Vec2 position{0};
    Vec2 delta{0}; ///< Since the last frame.
    Vec2 pressPosition{0};

    Weak<Node> hovered;     ///< The graphic under the finger now.
    Weak<Node> pressed;     ///< The node that took the press.
    Weak<Node> clickTarget; ///< The node that a release over it would click.
    Weak<Node> dragged;     ///< The node that takes the drag, if it comes to one.

    bool isDragging = false;
    bool isEligibleForClick = false;
    bool isLifted = false;
    bool isUsed = false;

    void Use() { isUsed = true; }
};

// An event goes to the nearest node, from the one touched upwards, that has a running component with its interface.
// Entering and leaving are told to all the nodes on the way.

class IPointerDownHandler : public virtual Object {
public:
    virtual void OnPointerDown(PointerEvent& event) = 0;
};

/// Goes to the node that took the press, wherever the finger is by then.
class IPointerUpHandler : public virtual Object {
public:
    virtual void OnPointerUp(PointerEvent& event) = 0;
};

class IPointerClickHandler : public virtual Object {
public:
    virtual void OnPointerClick(PointerEvent& event) = 0;
};

class IPointerEnterHandler : public virtual Object {
public:
    virtual void OnPointerEnter(PointerEvent& event) = 0;
};

/// Also told when the finger is lifted, after the release and the click.
class IPointerExitHandler : public virtual Object {
public:
    virtual void OnPointerExit(PointerEvent& event) = 0;
};

/// When a drag begins on another node than the pressed one, the press is released without a click.
class IDragHandler : public virtual Object {
public:
    /// A finger is down, and a drag would come here.
    virtual void OnPotentialDrag(PointerEvent& event) {}
    virtual void OnBeginDrag(PointerEvent& event) {}
    virtual void OnDrag(PointerEvent& event) = 0;
    virtual void OnEndDrag(PointerEvent& event) {}
};

/// A drag has ended over this node.
class IDropHandler : public virtual Object {
public:
    virtual void OnDrop(PointerEvent& event) = 0;
};

class IScrollHandler : public virtual Object {
public:
    /// The wheel was turned over this node, by notches away from the player.
    virtual void OnScroll(float notches) = 0;
};

/// A press on a collider of this very node, where no UI covers it. Input modules do not filter these.
class IColliderPressHandler : public virtual Object {
public:
    virtual void OnColliderDown() {}
    virtual void OnColliderUp() {}

    /// Released where it was pressed, with no swipe between.
    virtual void OnColliderClick() {}
};

/// A control that can say whether a press would do anything; one that cannot is always taken to be pressable.
class IPressable : public virtual Object {
public:
    virtual bool CanBePressed() const = 0;

    /// When false it gets no pointer events, and they go on to the nodes above.
    virtual bool TakesTouches() const { return true; }
};

} // namespace engine
