/*
 * Moves the camera by setting a target position and closing in on it frame by frame. Swipes and
 * `ApplyMovement` set `targetPosition` and `status`; `OnUpdate` then approaches the target, and
 * afterwards lets the last step die away as a glide. Following an element goes before this, and a
 * plain lock halts it. Approach and glide both place the camera through `PlaceInsideBounds`, which
 * corrects the distance to the ground and then applies the bounds. The correction needs
 * `cameraZoom`.
 */
#include "game/base/kernel/cameras/CameraMovementController.h"

#include "engine/input/Gestures.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/events/EventSystem.h"
#include "game/base/kernel/cameras/CameraRemoteAudioListener.h"
#include "game/base/kernel/cameras/CameraZoomController.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/utils/MathUtil.h"

namespace game {

namespace {

constexpr float FollowSeconds = 0.3f;
// The share of the remaining way per second of frame time: at 60 frames a second, 15 / 60 covers a
// quarter of it in each frame.
constexpr float ApproachPerSecond = 15;
constexpr float GlideDecayPerSecond = 5;
// The length of one frame's step, in world units, below which a glide ends.
constexpr float SlowestGlidePerFrame = 0.05f;
constexpr float ArrivalDistance = 0.1f;

constexpr int SearchSteps = 150;
constexpr float SearchStepLength = 5;
constexpr int SearchBisections = 20;

Vec2 ScreenCenter() {
    return {Screen::Width() / 2, Screen::Height() / 2};
}

/// One step of a critically damped spring.
Vec3 SmoothDamp(Vec3 from, Vec3 to, Vec3& velocity, float smoothSeconds, float seconds) {
    // Solves the spring's motion exactly instead of adding up small steps, so a long frame stays
    // as stable as a short one. From rest, with 0.3 s of smoothing and a step of 0.3 s, stiffness
    // times seconds is 2, and (1 + 2) * e^-2, or about 0.41 of the gap, is left.
    const float stiffness = 2 / smoothSeconds;
    const float decay = std::exp(-stiffness * seconds);
    const Vec3 gap = from - to;
    const Vec3 push = (velocity + gap * stiffness) * seconds;
    velocity = (velocity - push * stiffness) * decay;
    return to + (gap + push) * decay;
}

} // namespace

DESCRIBE(CameraMovementController) {
    FIELDS(cameraZoom, Axis);
    OPTIONAL_FIELDS(_cameraBound1, _cameraBound2);
}

void CameraMovementController::Initialize() {
    _isInitialized = true;
    targetPosition = GetNode().Position();
    SetCameraPosition(targetPosition);
    // After the camera is placed, because the listener goes to the ground that the camera then
    // looks at.
    if (const auto listener = GetComponent<CameraRemoteAudioListener>()) {
        listener->Reposition();
    }
    // A lock taken before the initialisation does not outlast it.
    Unlock();
}

Ref<Camera> CameraMovementController::CurrentCamera() const {
    return GetComponent<Camera>();
}

void CameraMovementController::LockOnElement(const Ref<Node>& element) {
    _elementLockedOn = element;
    Lock();
}

void CameraMovementController::Unlock() {
    _isLocked = false;
    _elementLockedOn = nullptr;
}

void CameraMovementController::FocusOnWorldPointAnimated(Vec3 point, float duration, const Action<>& onFinished) {
    const Vec3 position = CalculateCameraPositionToFocusOnPoint(*CurrentCamera(), point);
    // The tween moves the node directly, without the bounds and the distance correction that
    // `MoveTween` applies.
    Tweens::Move(GetNode(), position, duration).OnComplete(onFinished);
}

void CameraMovementController::FocusOnWorldPoint(Vec3 point) {
    const Vec3 position = CalculateCameraPositionToFocusOnPoint(*CurrentCamera(), point);
    // `_velocity` carries over between calls, so the speed changes smoothly from one frame to the
    // next.
    GetNode().SetPosition(SmoothDamp(GetNode().Position(), position, _velocity, FollowSeconds, Time::DeltaTime()));
}

void CameraMovementController::MoveTween(Vec3 point, bool fixAxis, float duration) {
    // The camera shifts by the way from the ground now in the middle of the screen to the point
    // that should be there.
    const Vec3 shift = (fixAxis ? OnAllowedAxis(point) : point) - GroundAt(ScreenCenter());
    targetPosition = GetCorrectedCameraPosition(GetNode().Position() + shift);
    if (duration == 0) {
        PlaceInsideBounds(targetPosition);
        return;
    }
    // The tween sets uncorrected positions on its way, so each update puts the result back inside
    // the bounds.
    const auto keepInside = [this] { PlaceInsideBounds(GetNode().Position()); };
    Tweens::Move(GetNode(), targetPosition, duration).SetEase(Ease::OutQuad).OnUpdate({this, keepInside});
}

Vec3 CameraMovementController::CalculateCameraPositionToFocusOnPoint(const Camera& camera, Vec3 point) {
    const Vec3 shift = point - CalculateFocusedPoint(camera);
    // The height is left out of the shift, so the camera slides level.
    return camera.GetNode().Position() + Vec3(shift.x, 0, shift.z);
}

Vec3 CameraMovementController::CalculateFocusedPoint(const Camera& camera) {
    return MathUtil::CastOnGround(camera.ViewportPointToRay({0.5f, 0.5f}));
}

void CameraMovementController::ApplyMovement(Vec2 movement) {
    const Node& node = GetNode();
    // Dragging the ground to the right means moving the camera to the left, hence the minus signs.
    targetPosition = GetCorrectedCameraPosition(node.Position() - node.Right() * movement.x - node.Up() * movement.y);
    status = enumStatus::AUTOMOVE;
}

Vec3 CameraMovementController::SetCameraPosition(Vec3 position) {
    const Vec3 corrected = GetCorrectedCameraPosition(position);
    GetNode().SetPosition(corrected);
    return corrected;
}

Vec3 CameraMovementController::GetCorrectedCameraPosition(Vec3 position) const {
    // Moves the middle sight line along to the new position without touching the node, and finds
    // where it meets the ground. The camera is then set on that line at the wanted distance: if it
    // would be 80 from the ground point and should be 50, it comes 30 closer, and the same point
    // stays in the middle of the screen.
    Ray sight = CurrentCamera()->ScreenPointToRay(ScreenCenter());
    sight.origin += position - GetNode().Position();
    const Vec3 ground = MathUtil::GetPointInPlane(sight);
    return ground + Normalized(position - ground) * cameraZoom->DistanceToGround();
}

void CameraMovementController::RepositionCamera() {
    if (!CameraBound1() || !CameraBound2()) {
        return;
    }
    const Vec3 min = CameraBound1()->Position();
    const Vec3 max = CameraBound2()->Position();
    const Vec3 position = GetNode().Position();
    // Takes `CameraBound1` as the least corner in x and z, without sorting the two. The height
    // stays.
    const Vec3 inside{Clamp(position.x, min.x, max.x), position.y, Clamp(position.z, min.z, max.z)};
    GetNode().SetPosition(viewBound1 && viewBound2 ? InsideViewBounds(inside) : inside);
}

Vec3 CameraMovementController::InsideViewBounds(Vec3 position) const {
    const Vec3 right = GetNode().Right();
    // `right` turned by a quarter on the ground, so that (1, 0, 0) gives (0, 0, 1). The two axes
    // are perpendicular, and a correction along one does not disturb the other.
    const Vec3 ahead{-right.z, 0, right.x};
    const auto correctionAlong = [&](Vec3 axis) {
        // How far the position lies along the axis. At 12, with bounds at -10 and 10, the
        // correction is -2 along it.
        const float way = glm::dot(position, axis);
        return axis *
               (Clamp(way, glm::dot(viewBound1->Position(), axis), glm::dot(viewBound2->Position(), axis)) - way);
    };
    return position + correctionAlong(right) + correctionAlong(ahead);
}

void CameraMovementController::IteratePosition(Vec3 start, bool checkHorizontal, bool checkDepth, Vec3 direction) {
    const Vec3 original = GetNode().Position();
    std::optional<Vec3> inside;
    for (int step = 0; step < SearchSteps && !inside; ++step) {
        // Each trial moves the camera itself, since `IsValidPosition` judges the node's position.
        // With a direction of length 1, the trials lie 0, 5, 10 and so on up to 745 units from
        // `start`.
        const Vec3 placed = SetCameraPosition(start + direction * (SearchStepLength * step));
        if (IsValidPosition(checkHorizontal, checkDepth)) {
            inside = placed;
        }
    }
    if (!inside) {
        Debug::LogError("IteratePosition(): Valid position not found!");
        // The trials have moved the camera, so a failed search must put it back.
        GetNode().SetPosition(original);
        return;
    }

    // The border lies between the two. Close in on it from the inside.
    Vec3 outside = start;
    Vec3 best = original;
    // Twenty halvings narrow the gap about a million times.
    for (int bisection = 0; bisection < SearchBisections; ++bisection) {
        const Vec3 middle = SetCameraPosition((*inside + outside) / 2.0f);
        if (IsValidPosition(checkHorizontal, checkDepth)) {
            inside = best = middle;
        } else {
            outside = middle;
        }
    }
    SetCameraPosition(best);
}

bool CameraMovementController::IsValidPosition(bool checkHorizontal, bool checkDepth) const {
    // Both bounds must be set, even when neither check is asked for. A position exactly on a bound
    // counts as outside.
    const Vec3 min = CameraBound1()->Position();
    const Vec3 max = CameraBound2()->Position();
    const Vec3 position = GetNode().Position();
    return (!checkHorizontal || (min.x < position.x && position.x < max.x)) &&
           (!checkDepth || (min.z < position.z && position.z < max.z));
}

void CameraMovementController::RefreshBounds(Vec3& min, Vec3& max) const {
    min = max = Vec3(0);
    if (CameraBound1() && CameraBound2()) {
        // Sorted in each coordinate, so it does not matter which node is which: (5, 0, -3) and
        // (-5, 0, 3) give (-5, 0, -3) and (5, 0, 3). Without both nodes, the two results stay
        // zero.
        min = glm::min(CameraBound1()->Position(), CameraBound2()->Position());
        max = glm::max(CameraBound1()->Position(), CameraBound2()->Position());
    }
}

void CameraMovementController::StartListening() {
    // While the tutorial holds the swipes, only the flag is set, and `OnEnableFromTutorial`
    // subscribes later.
    if (!_isTakenByTutorial) {
        SubscribeToSwipes();
    }
    _isListening = true;
}

void CameraMovementController::StopListening() {
    if (!_isTakenByTutorial) {
        UnsubscribeFromSwipes();
        _isListening = false;
    }
}

void CameraMovementController::OnDisableFromTutorial() {
    UnsubscribeFromSwipes();
    _isTakenByTutorial = true;
}

void CameraMovementController::OnEnableFromTutorial() {
    // Does nothing unless the tutorial had really taken the swipes.
    if (std::exchange(_isTakenByTutorial, false)) {
        SubscribeToSwipes();
    }
}

void CameraMovementController::OnStart() {
    if (!_isInitialized) {
        Initialize();
    }
}

void CameraMovementController::OnUpdate() {
    // Must be asked before `_isLocked`, which `LockOnElement` sets as well.
    if (_elementLockedOn) {
        FocusOnWorldPoint(_elementLockedOn->Position());
    } else if (_isLocked || status == enumStatus::NONE) {
        return;
    } else if (status == enumStatus::INTERTIA) {
        Glide();
    } else {
        ApproachTarget();
    }
}

void CameraMovementController::ApproachTarget() {
    const Vec3 position = GetNode().Position();
    // The clamp keeps a frame longer than 1/15 s from overshooting the target. The step is kept,
    // because `Glide` carries on with it.
    lastMove = (targetPosition - position) * Clamp01(Time::DeltaTime() * ApproachPerSecond);
    PlaceInsideBounds(position + lastMove);
    // A swipe does not end by arriving, as the finger may only be resting; `OnSwipeEnd` starts its
    // glide.
    if (status == enumStatus::AUTOMOVE && glm::distance(GetNode().Position(), targetPosition) < ArrivalDistance) {
        status = enumStatus::INTERTIA;
    }
}

void CameraMovementController::Glide() {
    PlaceInsideBounds(GetNode().Position() + lastMove);
    // At 60 frames a second, a step keeps 11/12 of its length each frame. One of 0.6 falls below
    // 0.05 after 29 frames.
    lastMove *= 1 - Clamp01(Time::DeltaTime() * GlideDecayPerSecond);
    if (glm::length(lastMove) < SlowestGlidePerFrame) {
        status = enumStatus::NONE;
    }
}

void CameraMovementController::PlaceInsideBounds(Vec3 position) {
    SetCameraPosition(position);
    // The bounds come last, since the distance correction can shift the camera sideways too.
    RepositionCamera();
}

Vec3 CameraMovementController::GroundAt(Vec2 screenPoint) const {
    return MathUtil::GetPointInPlane(*CurrentCamera(), screenPoint);
}

Vec3 CameraMovementController::OnAllowedAxis(Vec3 point) const {
    if (Axis == enumAxis::BOTH) {
        return point;
    }
    // Swaps the coordinate that is not allowed for the middle of the screen. On a screen of 800 by
    // 600, VERTICAL turns (500, 450) into (400, 450), which leaves only an upward shift.
    const Vec2 onScreen = CurrentCamera()->WorldToScreenPoint(point);
    return GroundAt(Axis == enumAxis::VERTICAL ? Vec2(ScreenCenter().x, onScreen.y)
                                               : Vec2(onScreen.x, ScreenCenter().y));
}

void CameraMovementController::SubscribeToSwipes() {
    // Keeps a repeated call from adding the handlers twice, which would count each swipe double.
    UnsubscribeFromSwipes();
    Gestures& gestures = Gestures::Current();
    gestures.swipeStart.Add({this, &CameraMovementController::OnSwipeStart});
    gestures.swipe.Add({this, &CameraMovementController::OnSwipe});
    gestures.swipeEnd.Add({this, &CameraMovementController::OnSwipeEnd});
}

void CameraMovementController::UnsubscribeFromSwipes() {
    Gestures& gestures = Gestures::Current();
    gestures.swipeStart.RemoveAllOf(this);
    gestures.swipe.RemoveAllOf(this);
    gestures.swipeEnd.RemoveAllOf(this);
}

void CameraMovementController::OnSwipeStart(const Gesture& gesture) {
    // Decided once for the whole swipe: one that begins on the UI does not pan, even after it
    // leaves it.
    lastSwipeStartOk = !gesture.isOverUI && !EventSystem::IsPointerOverUI(gesture.fingerIndex);
    if (lastSwipeStartOk) {
        // Drops what was left of an earlier approach, so the drag begins from where the camera
        // stands.
        targetPosition = GetNode().Position();
        status = enumStatus::SWIPE;
        _lastTouch = gesture.position;
    }
}

/// The ground that is under the finger stays under it.
void CameraMovementController::OnSwipe(const Gesture& gesture) {
    if (!lastSwipeStartOk || gesture.touchCount > 1) {
        return;
    }
    // Both points are cast from the camera's present place, so its own movement since the last
    // event does not enter the difference.
    Vec3 delta = GroundAt(gesture.position) - GroundAt(_lastTouch);
    if (Axis == enumAxis::HORIZONTAL) {
        delta.y = 0;
    } else if (Axis == enumAxis::VERTICAL) {
        delta.x = 0;
    }
    _lastTouch = gesture.position;
    // Only the target moves now; `ApproachTarget` brings the camera after it.
    targetPosition -= delta;
}

} // namespace game
