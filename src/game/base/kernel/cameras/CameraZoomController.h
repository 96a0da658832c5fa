#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
struct Gesture;
} // namespace engine

namespace game {

class CameraMovementController;

/// Zooms the park's camera by pinches and the wheel. A factor of 0 is the closest view, and 1 the widest.
class CameraZoomController : public Component {
public:
    static void Describe(Type<CameraZoomController>& type);

    /// The orthographic sizes at the factors 0 and 1.
    float MaxZoom() const { return _zoom.x; }
    float MinZoom() const { return _zoom.y; }
    float CurrentZoomFactor() const { return _currentZoomFactor; }
    float DistanceToGround() const;

    void SetZoom(float factor);
    void ZoomIn(float amount) { SetZoom(_currentZoomFactor + amount); }
    void ZoomOut(float amount) { SetZoom(_currentZoomFactor - amount); }
    void SetZoomAnimated(float factor, float duration, const Action<>& onComplete = {});

    /// Whether the player may zoom.
    void EnableZoom();
    void DisableZoom();
    void EnableZoomFromTutorial() { EnableZoom(); }
    void DisableZoomFromTutorial() { DisableZoom(); }
    bool ListeningEvents() const { return _isListening; }

    Weak<engine::Camera> Camera;

protected:
    void OnEnable() override;
    void OnDisable() override { DisableZoom(); }

private:
    float SizeAt(float factor) const { return Lerp(MaxZoom(), MinZoom(), factor); }
    bool IsForPark(const Gesture& gesture) const;
    void OnPinch(const Gesture& gesture);
    void OnPinchIn(const Gesture& gesture);
    void OnPinchOut(const Gesture& gesture);
    void OnPinchEnd();

    Weak<CameraMovementController> cameraMovement;
    Vec2 _zoom{12, 40};
    float _initialZoom = 0.5f;
    float ZOOM_INVERSE_SPEED = 750; ///< The pixels of a pinch that cover the whole range.
    float _currentZoomFactor = 0;
    bool initialized = false;
    bool wasCameraMovementEnabled = false;
    bool _isListening = false;
};

} // namespace game
