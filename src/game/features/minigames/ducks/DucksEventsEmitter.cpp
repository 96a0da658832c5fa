/*
 * Passes the booth's events on to the selection system, the tutorials and the minigame being
 * played. The selection filter is set when the game is initialized and lifted when it is disposed,
 * so those two calls belong in pairs.
 */
#include "game/features/minigames/ducks/DucksEventsEmitter.h"

#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/ducks/DucksMinigameController.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/tutorials/TutorialsController.h"
#include "game/park/selection/SelectSystem.h"

namespace game {

DESCRIBE(DucksEventsEmitter) {
    INJECT(_selectSystem, _minigamesSystem, _tutorialSystem);
}

void DucksEventsEmitter::OnGameInitialized() {
    _selectSystem->Filter(SelectController::eType::MANUAL_BLOCK);
}

void DucksEventsEmitter::OnGameDisposed() {
    _selectSystem->Unfilter();
}

void DucksEventsEmitter::OnSlotDiscovered(int index, bool success, bool levelCompleted) {
    if (const Ref<TutorialsController> tutorials = _tutorialSystem->Controller()) {
        tutorials->SendEventToController(TUTORIAL_SLOT_EVENT);
    }
    const auto minigame = _minigamesSystem->PlayingMinigame().As<DucksMinigameController>();
    // The last shot is left out here because LevelCompletedProcess, reached through
    // OnLevelFinished, sends its ticket together with the level's points; sending both would count
    // that shot twice.
    if (minigame && !levelCompleted) {
        minigame->SendTicketUsedAnalytics(0);
    }
    if (minigame && success) {
        minigame->HandleSlotSuccess(index);
    }
}

void DucksEventsEmitter::OnLevelFinished() {
    if (const Ref<IMinigameController> minigame = _minigamesSystem->PlayingMinigame()) {
        minigame->LevelCompletedProcess(true);
    }
}

} // namespace game
