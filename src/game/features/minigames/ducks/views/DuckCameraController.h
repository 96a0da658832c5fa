#pragma once

#include "engine/input/Gestures.h"
#include "game/Game.h"

namespace engine {
class Camera;
}

namespace game {

/// Lets the player swipe up to the shelves. The booth follows the finger, and glides on after it.
class DuckCameraController : public Component {
public:
    static void Describe(Type<DuckCameraController>& type);

    enum class enumStatus { NONE, SWIPE, INTERTIA };

    void Initialize(float worldWidth, float worldHeight);
    /// The height is how far it can climb.
    void SetBoundaries(float worldWidth, float worldHeight);
    Ref<Camera> CurrentCamera() const;
    bool IsInitialized() const { return _isInitialized; }
    bool ListeningEvents() const;

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void OnUpdate() override;
    void OnSwipeStart(const Gesture& swipe);
    void OnSwipe(const Gesture& swipe);
    /// Never shows less than it was authored to, so that a tablet still sees the gun.
    void AdjustViewWithScreen();
    float WorldYOf(Vec2 screenPoint) const;
    float Y() const;
    void MoveTo(float y);

    float speedFactor = 0.2f;
    float distanceFromObjects = 80;
    float padding = 2;
    float targetWorldSize = 7;
    float height = 2;
    Vec3 offset{0, 20, 0}; ///< Its y is the camera's lowest.
    Vec2 referenceResolution{1080, 1920};
    float matchOriginalResolutionOrReference = 0;
    bool ensureViewFitsScreen = false;

    enumStatus _status = enumStatus::NONE;
    Vec2 _lastTouch{};
    float _targetPosition = 0;
    float _lastMove = 0;
    float _referenceFOV = 0;
    float _referenceOrthographicSize = 0;
    bool _lastSwipeStartOk = false;
    bool _isInitialized = false;
};

} // namespace game
