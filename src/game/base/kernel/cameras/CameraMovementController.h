#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
struct Gesture;
} // namespace engine

namespace game {

class CameraZoomController;

/// Pans the park's camera: by swipes, with a glide after the finger lifts, and on request. It keeps the camera inside
/// the island's bounds, and at a fixed distance from the ground under the middle of the screen.
class CameraMovementController : public Component {
public:
    enum class enumStatus { NONE, SWIPE, INTERTIA, AUTOMOVE };
    enum class enumAxis { BOTH, HORIZONTAL, VERTICAL };

    static void Describe(Type<CameraMovementController>& type);

    /// Runs by itself at the start, unless it has been called before.
    void Initialize();
    bool IsInitialized() const { return _isInitialized; }
    Ref<Camera> CurrentCamera() const;
    enumStatus Status() const { return status; }

    /// While it is locked, swipes do not move it. Locked on an element, it follows that.
    void Lock() { _isLocked = true; }
    void LockOnElement(const Ref<Node>& element);
    void Unlock();
    bool IsLocked() const { return _isLocked; }
    bool IsLockedOnElement() const { return static_cast<bool>(_elementLockedOn); }
    Ref<Node> ElementLockedOn() const { return _elementLockedOn; }

    // Bringing a point to the middle of the screen.

    void FocusOnWorldPointAnimated(Vec3 point, float duration, const Action<>& onFinished = {});

    /// One frame of smooth following.
    void FocusOnWorldPoint(Vec3 point);

    /// Stays inside the bounds. With `fixAxis`, it moves only along the axis that swipes may.
    void MoveTween(Vec3 point, bool fixAxis, float duration);
    static Vec3 CalculateCameraPositionToFocusOnPoint(const Camera& camera, Vec3 point);

    /// The ground under the middle of the view; zero when the camera does not look at the ground.
    static Vec3 CalculateFocusedPoint(const Camera& camera);

    // Placing the camera.

    /// Glides as if the ground had been dragged by so many units along the camera's own axes.
    void ApplyMovement(Vec2 movement);

    /// Places it, corrects its distance to the ground, and answers where it ended up.
    Vec3 SetCameraPosition(Vec3 position);
    Vec3 GetCorrectedCameraPosition(Vec3 position) const;

    /// Pulls it back inside the bounds.
    void RepositionCamera();

    /// Walks from `start` until it is inside the bounds, and settles on their edge.
    void IteratePosition(Vec3 start, bool checkHorizontal, bool checkDepth, Vec3 direction);
    bool IsValidPosition(bool checkHorizontal, bool checkDepth) const;

    /// The least and the greatest corner of where the camera itself may be.
    Ref<Node> CameraBound1() const { return priorityBound1 ? priorityBound1 : _cameraBound1; }
    Ref<Node> CameraBound2() const { return priorityBound2 ? priorityBound2 : _cameraBound2; }
    void RefreshBounds(Vec3& min, Vec3& max) const;

    // Who may swipe.

    void StartListening();
    void StopListening();
    bool ListeningEvents() const { return _isListening; }
    void OnDisableFromTutorial();
    void OnEnableFromTutorial();
    bool DisabledEventsFromTutorial() const { return _isTakenByTutorial; }

    /// An island's own bounds, which go before the scene's.
    Weak<Node> priorityBound1;
    Weak<Node> priorityBound2;
    /// The nearest left and the farthest right point, along the screen's axes. They cut off the bounds' corners, which
    /// lie far out at sea.
    Weak<Node> viewBound1;
    Weak<Node> viewBound2;
    Weak<CameraZoomController> cameraZoom;
    enumAxis Axis = enumAxis::BOTH;

protected:
    void OnStart() override;
    void OnEnable() override { StartListening(); }
    void OnDisable() override { StopListening(); }

private:
    void OnUpdate() override;
    void ApproachTarget();
    void Glide();
    void PlaceInsideBounds(Vec3 position);
    Vec3 InsideViewBounds(Vec3 position) const;
    Vec3 GroundAt(Vec2 screenPoint) const;
    Vec3 OnAllowedAxis(Vec3 point) const;

    void SubscribeToSwipes();
    void UnsubscribeFromSwipes();
    void OnSwipeStart(const Gesture& gesture);
    void OnSwipe(const Gesture& gesture);
    void OnSwipeEnd() { status = enumStatus::INTERTIA; }

    Weak<Node> _cameraBound1;
    Weak<Node> _cameraBound2;
    Weak<Node> _elementLockedOn;
    enumStatus status = enumStatus::NONE;
    Vec2 _lastTouch{};
    Vec3 targetPosition{};
    Vec3 lastMove{};
    Vec3 _velocity{};
    bool lastSwipeStartOk = false;
    bool _isInitialized = false;
    bool _isLocked = false;
    bool _isListening = false;
    bool _isTakenByTutorial = false;
};
ENUM_NAMES(CameraMovementController::enumAxis, BOTH, HORIZONTAL, VERTICAL);

} // namespace game
