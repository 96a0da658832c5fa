/*
 * Turns pinches into a zoom factor, and the factor into the camera's orthographic size. During a
 * pinch it stops the swipes of the movement controller, and gives them back at the end only if it
 * had stopped them itself. The gestures are connected while zooming is enabled.
 */
#include "game/base/kernel/cameras/CameraZoomController.h"

#include "engine/input/Gestures.h"
#include "engine/render/Camera.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/cameras/CameraMovementController.h"

namespace game {

DESCRIBE(CameraZoomController) {
    FIELDS(Camera, _zoom, _initialZoom, ZOOM_INVERSE_SPEED);
    OPTIONAL_FIELDS(cameraMovement);
}

float CameraZoomController::DistanceToGround() const {
    // Half the depth that the camera sees, such as 50 for clip planes at 0 and 100, which leaves
    // room before and behind the ground.
    return (Camera->FarClip() - Camera->NearClip()) / 2;
}

void CameraZoomController::SetZoom(float factor) {
    _currentZoomFactor = Clamp01(factor);
    Camera->SetOrthographicSize(SizeAt(factor));
}

void CameraZoomController::SetZoomAnimated(float factor, float duration, const Action<>& onComplete) {
    const auto getSize = [this] { return Camera->OrthographicSize(); };
    const auto setSize = [this](float size) { Camera->SetOrthographicSize(size); };
    const auto finish = [this, factor, onComplete] {
        // Recorded only at the end; until then `CurrentZoomFactor` gives the old factor.
        _currentZoomFactor = Clamp01(factor);
        onComplete();
    };
    Tweens::To(*this, getSize, setSize, SizeAt(factor), duration).OnComplete({this, finish});
}

void CameraZoomController::EnableZoom() {
    // A second call must not add the handlers again, or each pinch would zoom twice.
    if (std::exchange(_isListening, true)) {
        return;
    }
    Gestures& gestures = Gestures::Current();
    gestures.pinch.Add({this, &CameraZoomController::OnPinch});
    gestures.pinchIn.Add({this, &CameraZoomController::OnPinchIn});
    gestures.pinchOut.Add({this, &CameraZoomController::OnPinchOut});
    gestures.pinchEnd.Add({this, &CameraZoomController::OnPinchEnd});
}

void CameraZoomController::DisableZoom() {
    if (!std::exchange(_isListening, false)) {
        return;
    }
    Gestures& gestures = Gestures::Current();
    for (auto* event : {&gestures.pinch, &gestures.pinchIn, &gestures.pinchOut, &gestures.pinchEnd}) {
        event->RemoveAllOf(this);
    }
    // Zooming may be disabled in the middle of a pinch, whose end would no longer be heard, and
    // the swipes would stay off.
    OnPinchEnd();
}

void CameraZoomController::OnEnable() {
    // The initial zoom is set once, so that enabling it again keeps the player's own.
    if (!std::exchange(initialized, true)) {
        SetZoom(_initialZoom);
    }
    EnableZoom();
}

/// The world map and the arcade's games are no UI, but the park behind them is not to be seen.
bool CameraZoomController::IsForPark(const Gesture& gesture) const {
    return !gesture.isOverUI && Camera->IsActiveAndEnabled();
}

/// A pinch never pans.
void CameraZoomController::OnPinch(const Gesture& gesture) {
    if (!gesture.isOverUI && cameraMovement && cameraMovement->ListeningEvents()) {
        wasCameraMovementEnabled = true;
        cameraMovement->StopListening();
    }
}

void CameraZoomController::OnPinchIn(const Gesture& gesture) {
    if (IsForPark(gesture)) {
        // Raises the factor, towards the wide view: a `deltaPinch` of 150 at the default 750 adds
        // 0.2.
        ZoomIn(gesture.deltaPinch / ZOOM_INVERSE_SPEED);
    }
}

void CameraZoomController::OnPinchOut(const Gesture& gesture) {
    if (IsForPark(gesture)) {
        ZoomOut(gesture.deltaPinch / ZOOM_INVERSE_SPEED);
    }
}

void CameraZoomController::OnPinchEnd() {
    if (std::exchange(wasCameraMovementEnabled, false) && cameraMovement) {
        cameraMovement->StartListening();
    }
}

} // namespace game
