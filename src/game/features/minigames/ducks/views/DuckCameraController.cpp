/*
 * Moves the camera up and down with a swipe, lets it glide on after the release, and fits the view
 * to the shape of the screen. The gesture handlers set the status and the target height, and
 * OnUpdate does the moving. Initialize has to record the camera's own sizes before SetBoundaries
 * runs, because the fitting is worked out from them.
 */
#include "game/features/minigames/ducks/views/DuckCameraController.h"

#include "engine/render/Camera.h"

namespace game {
namespace {

constexpr float FollowRate = 15;
constexpr float GlideRate = 5;
constexpr float RestingMove = 0.05f; ///< Units a frame.

} // namespace

DESCRIBE(DuckCameraController) {
    FIELDS(speedFactor, distanceFromObjects, padding, targetWorldSize, height, offset, referenceResolution,
           matchOriginalResolutionOrReference, ensureViewFitsScreen);
}

void DuckCameraController::Initialize(float worldWidth, float worldHeight) {
    _referenceFOV = CurrentCamera()->FieldOfView();
    _referenceOrthographicSize = CurrentCamera()->OrthographicSize();
    _isInitialized = true;
    SetBoundaries(worldWidth, worldHeight);
}

void DuckCameraController::SetBoundaries(float worldWidth, float worldHeight) {
    targetWorldSize = worldWidth;
    height = worldHeight;
    // Moving to the present height looks idle, but MoveTo clamps it, which brings the camera
    // inside the new limits.
    MoveTo(Y());
    AdjustViewWithScreen();
}

Ref<Camera> DuckCameraController::CurrentCamera() const {
    return GetComponent<Camera>();
}

bool DuckCameraController::ListeningEvents() const {
    return IsActiveAndEnabled();
}

void DuckCameraController::OnCreate() {
    // An Initialize made before creation keeps its sizes; otherwise the described fields supply
    // them.
    if (!_isInitialized) {
        Initialize(targetWorldSize, height);
    }
}

void DuckCameraController::OnEnable() {
    Gestures::Current().swipeStart.Add({this, &DuckCameraController::OnSwipeStart});
    Gestures::Current().swipe.Add({this, &DuckCameraController::OnSwipe});
    Gestures::Current().swipeEnd.Add({this, [this] { _status = enumStatus::INTERTIA; }});
}

void DuckCameraController::OnDisable() {
    Gestures::Current().swipeStart.RemoveAllOf(this);
    Gestures::Current().swipe.RemoveAllOf(this);
    Gestures::Current().swipeEnd.RemoveAllOf(this);
    _status = enumStatus::NONE;
}

void DuckCameraController::OnUpdate() {
    const float pace = Time::DeltaTime() * speedFactor;
    if (_status == enumStatus::SWIPE) {
        // Covers a share of the remaining distance each frame. At 0.1 seconds and a speed factor
        // of 0.2 the share is 0.3; a glide then loses a tenth of its move per frame, so 0.3
        // becomes 0.27. The clamp keeps a long frame from overshooting.
        _lastMove = (_targetPosition - Y()) * Clamp01(pace * FollowRate);
        MoveTo(Y() + _lastMove);
    } else if (_status == enumStatus::INTERTIA) {
        MoveTo(Y() + _lastMove);
        _lastMove *= 1 - Clamp01(pace * GlideRate);
        if (std::abs(_lastMove) < RestingMove) {
            _status = enumStatus::NONE;
        }
    }
}

void DuckCameraController::OnSwipeStart(const Gesture& swipe) {
    _lastSwipeStartOk = !swipe.isOverUI;
    if (_lastSwipeStartOk) {
        // Starting from the present height stops a running glide without a jump.
        _targetPosition = Y();
        _status = enumStatus::SWIPE;
        _lastTouch = swipe.position;
    }
}

void DuckCameraController::OnSwipe(const Gesture& swipe) {
    if (_lastSwipeStartOk && swipe.touchCount <= 1) {
        // Subtracted so that the booth follows the finger: a finger rising by 1 unit lowers the
        // target by 1. Both points are converted with the camera where it is now, so its own
        // movement is not counted as the finger's.
        _targetPosition -= WorldYOf(swipe.position) - WorldYOf(std::exchange(_lastTouch, swipe.position));
    }
}

void DuckCameraController::AdjustViewWithScreen() {
    if (!ensureViewFitsScreen) {
        return;
    }
    Camera& camera = *CurrentCamera();
    const float referenceAspect = referenceResolution.x / referenceResolution.y;
    const float aspect = Lerp(camera.Aspect(), referenceAspect, matchOriginalResolutionOrReference);
    // The orthographic size is half the view's height, so half the wanted width is divided by the
    // aspect: (2 + 7) / 2 / 0.5625 = 8.
    camera.SetOrthographicSize(std::max((padding + targetWorldSize) / 2 / aspect, _referenceOrthographicSize));
    camera.SetFieldOfView(_referenceFOV * referenceAspect / camera.Aspect());
}

float DuckCameraController::WorldYOf(Vec2 screenPoint) const {
    return CurrentCamera()->ScreenToWorldPoint({screenPoint, distanceFromObjects}).y;
}

float DuckCameraController::Y() const {
    return GetNode().LocalPosition().y;
}

void DuckCameraController::MoveTo(float y) {
    const Vec3 position = GetNode().LocalPosition();
    // With an offset of 20 and a height of 2, y stays between 20 and 22.
    GetNode().SetLocalPosition({position.x, Clamp(y, offset.y, offset.y + height), position.z});
}

} // namespace game
