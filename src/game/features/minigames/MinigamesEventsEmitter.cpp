/*
 * Answers the stages of a minigame's life by holding its menu, switching the sound and saving.
 * OnMinigameStartsLoad takes a hold on the MinigameMenu, and OnMinigameLoaded lets it go. Loading
 * also moves the sound from the park to the minigame, and unloading moves it back. The game is
 * saved when a level ends, when a minigame is unloaded and when one is finished.
 */
#include "game/features/minigames/MinigamesEventsEmitter.h"

#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(MinigamesEventsEmitter) {
    INJECT(_uiSystem, _audioSystem, _saveSystem, _gameEvents);
}

void MinigamesEventsEmitter::OnMinigameStartsLoad(IMinigameController& minigame) {
    // Kept in a member because the hold has to outlast this call, until OnMinigameLoaded resets
    // it.
    _loading = _uiSystem->GetMenu<MinigameMenu>().Hold("the minigame loads");
}

void MinigamesEventsEmitter::OnMinigameLoaded(IMinigameController& minigame) {
    _loading.reset();
    _audioSystem->Stop(AudioSystem::eCategory::Music); // The click that has opened the game rings on.
    // The track's name is built from the template's id, so DUCKS plays DUCKS_BACKGROUND_MUSIC. A
    // new kind needs a sound named the same way.
    _audioSystem->Play(minigame.TemplateId() + "_BACKGROUND_MUSIC", AudioSystem::eCategory::Music, 1,
                       AudioSystem::ePlayMode::Loop, AudioSystem::ePriority::High);
    // OnMinigameUnloaded reverses this pair of calls, so a change to one place needs the same
    // change in the other.
    _audioSystem->Mute(AudioSystem::eCategory::Ambient);
    _audioSystem->Unmute(AudioSystem::eCategory::Minigame);
    _gameEvents->EnqueueUniqueObjectiveEvent(MinigamesConstants::MINIGAME_ENTER_KEY, {}, {minigame.TemplateId()});
}

void MinigamesEventsEmitter::OnMinigameLevelEnds(IMinigameController& minigame, bool victory) {
    // Saves after a win and a loss alike; victory is not looked at.
    _saveSystem->Save();
}

void MinigamesEventsEmitter::OnMinigameUnloaded(IMinigameController& minigame) {
    // Its event may have ended in the middle of a throw, a claim or the loading.
    _uiSystem->GetMenu<MinigameMenu>().EndHolds();
    _saveSystem->Save();
    _audioSystem->PlayRandomMusic(AudioSystem::ePlayMode::OneShot, AudioSystem::ePriority::High);
    _audioSystem->Unmute(AudioSystem::eCategory::Ambient);
    _audioSystem->Mute(AudioSystem::eCategory::Minigame);
}

void MinigamesEventsEmitter::OnMinigameFinished(IMinigameController& minigame) {
    _saveSystem->Save();
}

} // namespace game
