/*
 * Plays the show for an evolution as one timed sequence. StartAnimation locks the input and
 * schedules the steps: TakeCamera turns the screen white, the park is swapped behind it, StartClip
 * hands the camera to the clip, Reveal removes the white, and Finish gives everything back. Camera
 * control, the input lock, the main menu, the header and the music are all changed on the way, so
 * a step that takes one of them relies on a later step to restore it.
 */
#include "game/features/evolution/EvolutionAnimationController.h"

#include "engine/animation/ClipPlayer.h"
#include "engine/audio/AudioPlayer.h"
#include "engine/render/Camera.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/cameras/CameraZoomController.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

constexpr const char* CelebrationMusic = "prestige_music";

// Also the length of the music's fade, so the old track is silent by the time the park is swapped.
constexpr float ChangeVisualsAtSeconds = 0.25f;
constexpr float ClipStartsAtSeconds = 1;
constexpr float HeaderShowSeconds = 0.2f;

// Shares of the clip's length.
constexpr float RevealAt = 0.1f;
// The menu opened by Reveal is hidden here, while the last tenth of the clip still plays.
constexpr float HideMenuAt = 0.9f;

} // namespace

DESCRIBE(EvolutionAnimationController) {
    FIELDS(_normalCamera, _evolutionAnimation, _evolutionCameraFollow);
    INJECT(_audioSystem, _messageBus, _tutorialSystem, _uiSystem, _cameraMovement, _cameraZoom);
}

// Locks the input at once and leaves the rest to the sequence. With a clip of 10 seconds, the
// visuals change at 0.25, the clip starts at 1, the reveal comes at 2, the menu hides at 10 and
// Finish runs at 11.
void EvolutionAnimationController::StartAnimation(int evolutionLevel, const Action<>& changeVisuals,
                                                  const Action<>& onFinished) {
    // Finish holds the matching unlock, so the sequence has to reach its end for the player to
    // regain control.
    _tutorialSystem->LockInput(InputConstants::LOCK_ALL_FILTER);
    _onFinished = onFinished;

    const float clipSeconds = _evolutionAnimation->Clip()->Length();
    // The action is captured by value because it runs after StartAnimation has returned, when the
    // caller's own may be gone.
    const auto swapPark = [this, changeVisuals] {
        _uiSystem->DisableMainMenu();
        changeVisuals();
    };
    _sequence =
        NewSequence()
            .SetId("UI")
            .SetLink(*this)
            .InsertCallback(0, {this, &EvolutionAnimationController::TakeCamera})
            .InsertCallback(ChangeVisualsAtSeconds, {this, swapPark})
            .InsertCallback(ClipStartsAtSeconds, {this, &EvolutionAnimationController::StartClip})
            .InsertCallback(ClipStartsAtSeconds + RevealAt * clipSeconds, {this, &EvolutionAnimationController::Reveal})
            .InsertCallback(ClipStartsAtSeconds + HideMenuAt * clipSeconds,
                            {_uiSystem, &GalvoraUISystem::HidePrestigeMenu})
            .InsertCallback(ClipStartsAtSeconds + clipSeconds, {this, &EvolutionAnimationController::Finish});
}

void EvolutionAnimationController::TakeCamera() {
    AllowCameraControl(false);
    _uiSystem->ShowWhitePanel();
    // The next park would begin with its own music, and be cut short by the celebration's.
    _audioSystem->SetVolume(AudioSystem::eCategory::Music, 0, ChangeVisualsAtSeconds);
}

void EvolutionAnimationController::StartClip() {
    _evolutionAnimation->GetNode().SetActive(true);
    // Only now: under an inactive node the camera would be off.
    _normalCamera->GetNode().SetParent(_evolutionCameraFollow, Keep::World);
    _evolutionAnimation->Play();
    _audioSystem->Stop(AudioSystem::eCategory::Music);
    // The fade left the music at 0. The volume comes back only after the old track is stopped, so
    // that track is not heard again, and before the celebration starts, which would otherwise be
    // silent.
    _audioSystem->SetVolume(AudioSystem::eCategory::Music, 1);
    _audioSystem->Play(CelebrationMusic, AudioSystem::eCategory::Music, 1, AudioSystem::ePlayMode::OneShot,
                       AudioSystem::ePriority::High);
    // Finish may start the theme, so its clip is made ready while the celebration plays.
    Audio::MakeReady(*_audioSystem->FindClip(_audioSystem->Theme(), AudioSystem::eCategory::Music));
}

void EvolutionAnimationController::Reveal() {
    // Attaching the camera kept its place in the world. Clearing the local offset makes it jump
    // onto the node it follows, and this must come before the white panel is hidden or the player
    // would see the jump.
    _normalCamera->GetNode().SetLocalPosition({});
    _normalCamera->GetNode().SetLocalRotation(NoRotation);
    _uiSystem->HideHeaderInstantly();
    _uiSystem->HideWhitePanel();
    _uiSystem->ShowPrestigeMenu();
}

void EvolutionAnimationController::Finish() {
    AllowCameraControl(true);
    // The camera has to leave the animation's node before that node is deactivated at the end, or
    // it would be switched off with it.
    _normalCamera->GetNode().SetParent(nullptr, Keep::World);
    _uiSystem->EnableMainMenu();
    _uiSystem->ShowHeader(HeaderShowSeconds);
    _messageBus->Notify(EvolutionTutorialFinishedEvent{});
    _tutorialSystem->UnlockInput();
    OnDirectorAnimationFinished();

    // When that has ended by itself, the island's own music has begun.
    if (_audioSystem->Stop(CelebrationMusic)) {
        // Stop reported that the celebration was still playing, so the theme must be started by
        // hand.
        _audioSystem->Play(_audioSystem->Theme(), AudioSystem::eCategory::Music, 1, AudioSystem::ePlayMode::OneShot,
                           AudioSystem::ePriority::High);
    }
    _evolutionAnimation->GetNode().SetActive(false);
}

void EvolutionAnimationController::OnDirectorAnimationFinished() {
    _audioSystem->Unmute(AudioSystem::eCategory::Music);
    // The caller is told after the camera, the menus and the input are back, so it can open
    // something of its own.
    _onFinished();
}

// Movement and zoom are switched together, since either one could disturb the camera while the
// clip moves it.
void EvolutionAnimationController::AllowCameraControl(bool isAllowed) {
    if (isAllowed) {
        _cameraMovement->OnEnableFromTutorial();
        _cameraZoom->EnableZoomFromTutorial();
    } else {
        _cameraMovement->OnDisableFromTutorial();
        _cameraZoom->DisableZoomFromTutorial();
    }
}

} // namespace game
