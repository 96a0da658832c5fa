/*
 * Follows each finger from frame to frame and decides what its touch may reach. `Process` drops
 * the pointers of fingers that are gone, lets the double tap guard look at its spot, then finds
 * the graphic under each touch and hands both to that finger's `Pointer`; the wheel comes last.
 * `PressableControls` answers ahead of time what a touch could press, using the same guard and the
 * current input module. Pointers, guard, modules, selection and the enabled switch live in one
 * state that these functions share.
 */
#include "engine/ui/events/EventSystem.h"

#include "engine/core/Engine.h"
#include "engine/physics/Physics.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/events/DoubleTapGuard.h"
#include "engine/ui/events/Handlers.h"
#include "engine/ui/events/Pointer.h"
#include "engine/ui/events/TouchTargets.h"

namespace engine {

namespace {

/// How much a finger may tremble. On a dense screen these units of a canvas are more pixels.
constexpr float DragThresholdUnits = 20;
constexpr float SmallestDragThresholdPixels = 10;

/// Where a graphic is tried along each axis in the search for an uncovered point, from its middle outwards.
constexpr float ProbeFractions[] = {0.5f, 0.3f, 0.7f, 0.1f, 0.9f, 0.02f, 0.98f};

struct EventState {
    List<Pointer> pointers;
    DoubleTapGuard doubleTaps;
    List<Weak<InputModule>> modules;
    Weak<Node> selected;
    bool isEnabled = true;
};

EventState& State() {
    return PerRun<EventState>();
}

Pointer& PointerOf(const Touch& touch) {
    List<Pointer>& pointers = State().pointers;
    const int index = pointers.FindIndex([&](const Pointer& pointer) { return pointer.FingerId() == touch.fingerId; });
    return index >= 0 ? pointers[index] : pointers.Add(Pointer(touch));
}

void ForgetLiftedFingers() {
    // A lifted finger's pointer survives the frame of its lifting and goes at the start of the
    // next `Process`, so `IsPointerOverUI` can still answer for it. A touch that has just begun
    // does not keep an old pointer with the same id, so a reused id starts afresh.
    State().pointers.RemoveAll([](const Pointer& pointer) {
        return !Input::Touches().Any([&](const Touch& touch) {
            return touch.fingerId == pointer.FingerId() && touch.phase != TouchPhase::Began;
        });
    });
}

/// The camera whose world the player sees: the last one that covers the screen.
Ref<Camera> FrontCamera() {
    const List<Ref<Camera>> covering = Camera::All().Where(
        [](const Ref<Camera>& camera) { return !camera->TargetTexture() && camera->Background().a > 0; });
    return covering.IsEmpty() ? Camera::Main() : covering.Last();
}

bool WouldRespond(Node& control) {
    const Ref<InputModule> module = EventSystem::CurrentModule();
    if (module && !module->Allows(control, InputModule::Step::Press)) {
        return false;
    }
    // Each pressable part has to agree, so one disabled part blocks the whole control. A node with
    // no such part passes.
    return HandlersOn<IPressable>(control).All([](const Ref<IPressable>& part) { return part->CanBePressed(); });
}

// Tries up to 49 points, the middle first: for bounds from (100, 200) with a size of (200, 100)
// these are (200, 250), then (160, 250). A point counts only if the frontmost graphic there
// belongs to this control itself, not to something covering it or to another control nested inside
// it.
std::optional<Vec2> FindPointOn(const Ref<Node>& control, const Rect& bounds, const TouchTargets& targets) {
    for (const float y : ProbeFractions) {
        for (const float x : ProbeFractions) {
            const Vec2 point = bounds.Min() + bounds.Size() * Vec2(x, y);
            const Ref<Node> graphic = targets.Frontmost(point);
            if (graphic && graphic->IsUnder(*control) && Pointer::ControlOf(graphic) == control) {
                return point;
            }
        }
    }
    return std::nullopt;
}

} // namespace

void InputModule::HandleClick(const Ref<Node>& target, const Action<>& deliver) {
    // Asked anew on lifting, because the module's answer may have changed since the press.
    if (target && Allows(*target, Step::Release)) {
        deliver();
    }
}

void InputModule::OnEnable() {
    // The list keeps the order of enabling and its last entry is the current module, so disabling
    // that one gives the say back to the one before.
    State().modules.Add(this);
}

void InputModule::OnDisable() {
    State().modules.Remove(this);
}

bool EventSystem::IsPointerOverUI(std::optional<int> fingerId) {
    return State().pointers.Any(
        [&](const Pointer& pointer) { return (!fingerId || pointer.FingerId() == fingerId) && pointer.IsOverUI(); });
}

Ref<Node> EventSystem::Raycast(Vec2 screenPoint) {
    return TouchTargets().Frontmost(screenPoint);
}

List<Ref<Node>> EventSystem::RaycastAll(Vec2 screenPoint) {
    return TouchTargets()
        .FrontToBack()
        .Where([&](const TouchTargets::Target& target) { return target.Catches(screenPoint); })
        .Select([](const TouchTargets::Target& target) { return Ref<Node>(target.node); });
}

Ref<Node> EventSystem::RaycastWorld(Vec2 screenPoint) {
    const Ref<Camera> camera = FrontCamera();
    if (!camera) {
        return nullptr;
    }
    const std::optional<RaycastHit> hit =
        Physics::Raycast(camera->ScreenPointToRay(screenPoint), camera->Layers(), camera->FarClip());
    return hit ? Ref<Node>(hit->GetNode()) : nullptr;
}

List<PressableControl> EventSystem::PressableControls() {
    List<PressableControl> controls;
    if (!IsEnabled()) {
        return controls;
    }
    State().doubleTaps.Watch(); // What this frame has brought up cannot be pressed in the next.
    const TouchTargets targets;
    List<TouchTargets::Target> backToFront = targets.FrontToBack();
    backToFront.Reverse();
    for (const TouchTargets::Target& target : backToFront) {
        const Ref<Node> control = Pointer::ControlOf(target.node);
        const auto isThisControl = [&](const PressableControl& found) { return found.node == control; };
        // A control with several graphics is listed once. One whose first graphic turned out to be
        // covered is not in the list yet, so its other graphics still get their try.
        if (!control || controls.Any(isThisControl) || !WouldRespond(*control)) {
            continue;
        }
        const std::optional<Vec2> point = FindPointOn(control, target.screenBounds, targets);
        if (point && !State().doubleTaps.Refuses(*point)) {
            controls.Add({control, *point});
        }
    }
    return controls;
}

float EventSystem::DragThreshold() {
    const float pixelsPerUnit = CanvasScaler::ScaleToFit(CanvasScaler::DesignSize, Screen::Size());
    // At 0.4 pixels per unit, 20 units are 8 pixels and the floor of 10 applies; at 2 they are 40.
    return std::max(DragThresholdUnits * pixelsPerUnit, SmallestDragThresholdPixels);
}

bool EventSystem::IsEnabled() {
    return State().isEnabled;
}

Ref<InputModule> EventSystem::CurrentModule() {
    const List<Weak<InputModule>>& modules = State().modules;
    return modules.IsEmpty() ? nullptr : modules.Last();
}

Ref<Node> EventSystem::Selected() {
    return State().selected;
}

void EventSystem::Process() {
    ForgetLiftedFingers();
    State().doubleTaps.Watch();
    for (const Touch& touch : Input::Touches()) {
        // Looked up for each touch separately, since delivering the one before may have changed
        // what lies on the screen.
        const Ref<Node> graphic = Raycast(touch.position);
        Pointer& pointer = PointerOf(touch);
        if (!IsEnabled()) {
            // The pointer is still followed below, so that a press under way gets its release.
            pointer.Cancel();
        } else if (touch.phase == TouchPhase::Began && State().doubleTaps.Refuses(touch.position)) {
            State().doubleTaps.TakeSecondTap() ? pointer.Refuse() : pointer.Cancel();
        } else if (touch.phase == TouchPhase::Began) {
            // A press that hits no control clears the selection.
            State().selected = Pointer::ControlOf(graphic);
        } else if (touch.phase == TouchPhase::Ended && !pointer.IsCancelled()) {
            // A cancelled touch leaves the guard's spot and time as they were.
            State().doubleTaps.Remember(touch.position, graphic);
        }
        pointer.Follow(touch, graphic);
    }
    if (float notches = Input::Wheel(); notches != 0 && IsEnabled()) {
        SendTo(NearestWith<IScrollHandler>(Raycast(Input::PointerPosition())), &IScrollHandler::OnScroll, notches);
    }
}

} // namespace engine
