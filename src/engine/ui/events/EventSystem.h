#pragma once

#include "engine/scene/Component.h"
#include "engine/ui/events/PointerEvent.h"

namespace engine {

/// A say in which presses reach the UI. The one that was enabled last is asked; without one, all do.
class InputModule : public Component {
public:
    enum class Step { Press, Release, Drop };

    /// Whether a step of a touch is delivered to a node: the control that would take it, or else the graphic touched.
    /// It must change nothing, since it is also asked what could be pressed.
    virtual bool Allows(const Node& target, Step step) const { return true; }

    /// A finger was lifted from what it had pressed; `target` is empty when that was no UI, or the press was refused.
    /// Calling `deliver` runs the target's release and click handlers.
    virtual void HandleClick(const Ref<Node>& target, const Action<>& deliver);

protected:
    void OnEnable() override;
    void OnDisable() override;
};

/// A control, and a screen point at which a touch would press it.
struct PressableControl {
    Ref<Node> node;
    Vec2 point{0};
};

/// Turns touches into the pointer events of graphics and colliders. It is always there and needs no node.
class EventSystem {
public:
    /// Whether a finger, even one lifted in this frame, is over a graphic or came down on one. Without a finger: any.
    static bool IsPointerOverUI(std::optional<int> fingerId = std::nullopt);

    /// The frontmost node whose graphic catches a touch at a screen point, or all of them, front to back.
    static Ref<Node> Raycast(Vec2 screenPoint);
    static List<Ref<Node>> RaycastAll(Vec2 screenPoint);

    /// The node of the nearest collider that the main camera sees at a screen point.
    static Ref<Node> RaycastWorld(Vec2 screenPoint);

    /// The controls that a touch could press right now: not covered, clipped away, disabled or filtered out.
    static List<PressableControl> PressableControls();

    /// How many pixels a finger travels before it drags.
    static float DragThreshold();

    /// While it is disabled no presses are delivered, and those under way are released without a click.
    static bool IsEnabled();

    static Ref<InputModule> CurrentModule();

    /// The node that took the latest press, or none if that hit no control.
    static Ref<Node> Selected();

    /// Delivers this frame's touches and wheel. `Input` calls it.
    static void Process();
};

} // namespace engine
