#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Camera;
class ClipPlayer;
} // namespace engine

namespace game {

class AudioSystem;
class CameraMovementController;
class CameraZoomController;
class GalvoraUISystem;
class IMessageBus;
class TutorialSystem;

/// The show around an evolution or the arrival on a new island: the screen goes white, the park is swapped behind it,
/// and the camera rides an authored clip over the result.
class EvolutionAnimationController : public Component {
public:
    static void Describe(Type<EvolutionAnimationController>& type);

    void Initialize() { _isInitialized = true; }
    bool IsInitialized() const { return _isInitialized; }

    /// `changeVisuals` runs while the screen is white. The show is the same for every level.
    void StartAnimation(int evolutionLevel, const Action<>& changeVisuals, const Action<>& onFinished);
    bool IsAnimationActive() const { return _sequence.IsPlaying(); }

private:
    void TakeCamera();
    void StartClip();
    void Reveal();
    void Finish();
    void OnDirectorAnimationFinished();
    void AllowCameraControl(bool isAllowed);

    Ref<Camera> _normalCamera;
    Ref<ClipPlayer> _evolutionAnimation;
    Ref<Node> _evolutionCameraFollow;

    Inject<AudioSystem> _audioSystem;
    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<CameraMovementController> _cameraMovement;
    Inject<CameraZoomController> _cameraZoom;

    Action<> _onFinished;
    Sequence _sequence;
    bool _isInitialized = false;
};

} // namespace game
