#pragma once

#include "engine/input/Gestures.h"
#include "game/Game.h"

namespace engine {
class CameraBlender;
class OrbitCamera;
class VirtualCamera;
} // namespace engine

namespace game {

class IWorldGlobeSystem;
class IWorldMapMenuUIService;
class TutorialSystem;
class WorldGlobeView;

/// Once the view has glided to a node's camera, puts the globe's own camera there too, so that a swipe starts from it.
class WorldGlobeCameraTransitionHandler : public Component {
public:
    void Initialize(const Ref<CameraBlender>& cameraBlender, const Ref<OrbitCamera>& globeFreeLookCamera);
    void Tick(float deltaTime);
    void Dispose();

private:
    void OnCameraActivated(const Ref<VirtualCamera>& camera, const Ref<VirtualCamera>& previous);

    Ref<CameraBlender> _cameraBlender;
    Ref<OrbitCamera> _globeFreeLookCamera;
    Ref<VirtualCamera> _currentCamera;
    bool _isBlending = false;
};

/// Turns the view around the globe by swipes, and lets it coast.
class WorldGlobeCamera : public Component {
public:
    // Of the globe's virtual cameras.
    static constexpr int LivePriority = 10;
    static constexpr int RestingPriority = 0;

    static void Describe(Type<WorldGlobeCamera>& type);

    void Initialize();
    void Tick(float deltaTime);
    void Dispose();

private:
    void SetUp();
    void OnSwipeStarts(const Gesture& gesture);
    void OnSwipe(const Gesture& gesture);
    void OnSwipeEnd(const Gesture& gesture);
    bool CanTurn() const;
    void Turn(Vec2 pixels);

    Inject<TutorialSystem> _tutorialsSystem;
    Inject<IWorldMapMenuUIService> _worldMapMenuUIService;
    Inject<IWorldGlobeSystem> _worldGlobeSystem;

    Ref<WorldGlobeCameraTransitionHandler> _worldGlobeCameraTransitionHandler;
    Ref<CameraBlender> _cameraBlender;
    Ref<OrbitCamera> _globeFreeLookCamera;
    Ref<Node> _globeTargetSphere;
    float _targetHorizontalRotationDegrees = 180; ///< For a swipe across the whole screen, like the next.
    float _targetVerticalYAxisRange = 1;
    float _decelerationRate = 5;
    float _minInertiaSpeed = 0.01f;

    float _calculatedHorizontalSwipeSensitivity = 0; ///< For each pixel, like the next.
    float _calculatedVerticalSwipeSensitivity = 0;
    bool _isSwiping = false;
    Vec2 _inertiaVelocity{0}; ///< Pixels a frame.
    Weak<WorldGlobeView> _worldGlobeView;
};

} // namespace game
