/*
 * Turns swipes into rotation of an orbit camera around the globe and lets the motion run out
 * afterwards. A swipe passes through start, move and end: the start claims it, each move turns the
 * view, and the end leaves its last movement as the speed for `Tick` to use up. Meanwhile the
 * transition handler watches for the blender activating another camera and, when that blend is
 * over, copies its axes to the orbit camera. Swipes are refused during blends, so that the two do
 * not work against each other.
 */
#include "game/features/world_map/globe/WorldGlobeCamera.h"

#include "engine/input/Gestures.h"
#include "engine/render/Screen.h"
#include "engine/render/cameras/CameraBlender.h"
#include "engine/render/cameras/VirtualCamera.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/features/world_map/globe/WorldGlobeView.h"
#include "game/features/world_map/ui/WorldMapMenuUIService.h"

#include <glm/geometric.hpp>

namespace game {

REGISTER(WorldGlobeCameraTransitionHandler);

void WorldGlobeCameraTransitionHandler::Initialize(const Ref<CameraBlender>& cameraBlender,
                                                   const Ref<OrbitCamera>& globeFreeLookCamera) {
    _cameraBlender = cameraBlender;
    _globeFreeLookCamera = globeFreeLookCamera;
    _isBlending = false;
    _cameraBlender->cameraActivated.Add({this, &WorldGlobeCameraTransitionHandler::OnCameraActivated});
}

void WorldGlobeCameraTransitionHandler::Tick(float deltaTime) {
    // Waits for the end of a blend that `OnCameraActivated` has noted; until then swipes are
    // blocked, so the orbit camera can stay where it was.
    if (!_isBlending || _cameraBlender->IsBlending()) {
        return;
    }
    // Axes can only be taken from another orbit camera. After a blend to any other kind the
    // globe's camera keeps its old position.
    if (const Ref<OrbitCamera> orbit = _currentCamera.As<OrbitCamera>(); orbit && _globeFreeLookCamera) {
        _globeFreeLookCamera->CopyAxes(*orbit);
    }
    _isBlending = false;
}

void WorldGlobeCameraTransitionHandler::Dispose() {
    if (const Ref<CameraBlender> blender = std::exchange(_cameraBlender, nullptr)) {
        blender->cameraActivated.RemoveAllOf(this);
    }
    _globeFreeLookCamera = nullptr;
    _isBlending = false;
}

void WorldGlobeCameraTransitionHandler::OnCameraActivated(const Ref<VirtualCamera>& camera,
                                                          const Ref<VirtualCamera>& previous) {
    // The globe's own camera is left out, since copying its axes to itself would achieve nothing.
    if (camera && camera != previous && camera.Get() != _globeFreeLookCamera.Get()) {
        _currentCamera = camera;
        _isBlending = true;
    }
}

DESCRIBE(WorldGlobeCamera) {
    INJECT(_tutorialsSystem, _worldMapMenuUIService, _worldGlobeSystem);
    FIELDS(_worldGlobeCameraTransitionHandler, _cameraBlender, _targetHorizontalRotationDegrees,
           _targetVerticalYAxisRange, _decelerationRate, _minInertiaSpeed);
    OPTIONAL_FIELDS(_globeFreeLookCamera, _globeTargetSphere);
}

void WorldGlobeCamera::Initialize() {
    Gestures::Current().swipeStart.Add({this, &WorldGlobeCamera::OnSwipeStarts});
    Gestures::Current().swipeEnd.Add({this, &WorldGlobeCamera::OnSwipeEnd});
    Gestures::Current().swipe.Add({this, &WorldGlobeCamera::OnSwipe});
    _isSwiping = false;
    SetUp();
    _worldGlobeCameraTransitionHandler->Initialize(_cameraBlender, _globeFreeLookCamera);
}

void WorldGlobeCamera::SetUp() {
    if (!_globeFreeLookCamera || !_globeTargetSphere) {
        Debug::LogError(_globeFreeLookCamera ? "The globe's camera has no target sphere"
                                             : "The globe has no orbit camera");
        // With the component disabled `OnSwipeStarts` never claims a swipe, so `CanTurn` stays
        // false and `Turn` does not reach the missing camera.
        SetComponentEnabled(false);
        return;
    }
    _globeFreeLookCamera->SetLookAt(_globeTargetSphere);
    _globeFreeLookCamera->SetFollow(_globeTargetSphere);
    // On a screen 1080 wide, 180 degrees give 1/6 degree a pixel, so a swipe of 540 pixels turns
    // the globe by 90.
    _calculatedHorizontalSwipeSensitivity = _targetHorizontalRotationDegrees / Screen::Size().x;
    _calculatedVerticalSwipeSensitivity = _targetVerticalYAxisRange / Screen::Size().y;
    _inertiaVelocity = Vec2(0);
    _worldGlobeView = _globeTargetSphere->GetComponent<WorldGlobeView>();
}

void WorldGlobeCamera::Tick(float deltaTime) {
    // A tutorial suspends both the coasting and the handler; they go on from the same state when
    // it is over.
    if (_tutorialsSystem->IsAnyTutorialRunning()) {
        return;
    }
    // A node that takes the view over ends the coasting, or the next swipe would not start from there.
    if (_cameraBlender->IsBlending() || glm::length(_inertiaVelocity) <= _minInertiaSpeed) {
        _inertiaVelocity = Vec2(0);
    } else if (!_isSwiping) {
        Turn(_inertiaVelocity);
        // Each frame takes off a share of the speed: at a rate of 5 and a frame of 0.02 seconds
        // that is a tenth, so 20 becomes 18 and then 16.2. This only approaches zero, hence the
        // minimum speed above.
        _inertiaVelocity = Lerp(_inertiaVelocity, Vec2(0), Time::DeltaTime() * _decelerationRate);
    }
    _worldGlobeCameraTransitionHandler->Tick(deltaTime);
}

void WorldGlobeCamera::Dispose() {
    Gestures::Current().swipeStart.RemoveAllOf(this);
    Gestures::Current().swipeEnd.RemoveAllOf(this);
    Gestures::Current().swipe.RemoveAllOf(this);
    _worldGlobeCameraTransitionHandler->Dispose();
}

void WorldGlobeCamera::OnSwipeStarts(const Gesture& gesture) {
    if (IsComponentEnabled() && !_cameraBlender->IsBlending() && !gesture.isOverUI) {
        _isSwiping = true;
        _inertiaVelocity = Vec2(0);
    }
}

void WorldGlobeCamera::OnSwipe(const Gesture& gesture) {
    if (!CanTurn() || gesture.touchCount > 1) {
        return;
    }
    // The nodes' cameras give up their priority before the orbit camera takes the live one, so
    // none of them competes with it for the view.
    _worldGlobeSystem->ResetEvolutionCamerasPriority();
    _globeFreeLookCamera->SetPriority(LivePriority);
    _inertiaVelocity = Vec2(0);
    Turn(gesture.deltaPosition);
}

void WorldGlobeCamera::OnSwipeEnd(const Gesture& gesture) {
    // A swipe that could not turn the globe does not set it coasting either.
    if (CanTurn()) {
        _inertiaVelocity = gesture.deltaPosition;
    }
    // Must come after the test above, because `CanTurn` requires a swipe in progress.
    _isSwiping = false;
}

bool WorldGlobeCamera::CanTurn() const {
    // Without a view, no island counts as changing and swipes are not held back for it.
    const bool isChangingIsland = _worldGlobeView && _worldGlobeView->IsTransitioning();
    return _isSwiping && !isChangingIsland && !_tutorialsSystem->IsAnyTutorialRunning() &&
           !_worldMapMenuUIService->IsAnimatingInauguration() && !_cameraBlender->IsBlending();
}

void WorldGlobeCamera::Turn(Vec2 pixels) {
    OrbitCamera& orbit = *_globeFreeLookCamera;
    orbit.horizontalAxis += pixels.x * _calculatedHorizontalSwipeSensitivity;
    // The vertical axis runs from 0 to 1 and stops at its ends: at 0.9, a swipe worth another 0.2
    // ends at 1, not 1.1. The horizontal axis has no limit, so the globe can be turned round and
    // round.
    orbit.verticalAxis = Clamp01(orbit.verticalAxis - pixels.y * _calculatedVerticalSwipeSensitivity);
}

} // namespace game
