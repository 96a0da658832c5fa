/*
 * Passes what happens in the pirates game on to the menus, the sound, the tutorials, the resource
 * cache and the minigame being played. Points enter the cache when they are won, and the flights
 * shown later name the same cache entry. A pick and a withdrawal both end in CompleteLevel, where
 * the minigame scores the level and starts its end. The selection filter set by OnGameInitialized
 * lasts until OnGameDisposed, so the two have to be called in turn.
 */
#include "game/features/minigames/pirates/PiratesGameEventsEmitter.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/MinigamesPointsService.h"
#include "game/features/minigames/pirates/PiratesConstants.h"
#include "game/features/minigames/pirates/PiratesGameController.h"
#include "game/features/minigames/pirates/PiratesParticlesUseCases.h"
#include "game/features/minigames/pirates/ui/PiratesUI.h"
#include "game/features/minigames/pirates/ui/PiratesWithdrawPopup.h"
#include "game/features/minigames/pirates/ui/WithdrawWidget.h"
#include "game/features/minigames/pirates/views/PiratesGameView.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/minigames/ui/MinigameTicketEffectsWidget.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/tutorials/TutorialsController.h"
#include "game/park/common/GalvoraSounds.h"
#include "game/park/selection/SelectSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

DESCRIBE(PiratesGameEventsEmitter) {
    INJECT(_selectSystem, _minigamesSystem, _pointsService, _eventsListener, _resourcesCache, _particles, _uiSystem,
           _tutorialSystem, _audioSystem);
}

void PiratesGameEventsEmitter::OnGameInitialized() {
    // Lets go of the hold taken at the last pick. OnGameDisposed leaves it in place, so the menu
    // stays held between two levels.
    _openChest.reset();
    _selectSystem->Filter(SelectController::eType::MANUAL_BLOCK);
}

void PiratesGameEventsEmitter::OnGameDisposed() {
    _selectSystem->Unfilter();
}

void PiratesGameEventsEmitter::OnChestShow() {
    TellTutorial(TUTORIAL_CHEST_SHOW);
}

void PiratesGameEventsEmitter::OnVisualsSetup() {
    TellTutorial(TUTORIAL_SETUP_VISUALS_EVENT);
}

void PiratesGameEventsEmitter::OnChestOpened(PiratesGameController& game, bool success) {
    Debug::LogFormat("#PIRATES# OnChestOpened -> HasReward = {0}", success);
    game.View().UI().Refresh();
    _audioSystem->Play(success ? GalvoraSounds::MINIGAME_PIRATES_GOOD_CHEST
                               : GalvoraSounds::MINIGAME_PIRATES_BAD_CHEST);
    // Taken before CompleteLevel, which starts the end of the level, so the menu is held from the
    // first step of it.
    _openChest = _uiSystem->GetMenu<MinigameMenu>().Hold("a chest has been opened");
    CompleteLevel(success);
    if (const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>()) {
        menu->TicketEffects().PlayPirateChestOpenedAnimation(success);
    }
    TellTutorial(TUTORIAL_CHEST_OPEN);
}

void PiratesGameEventsEmitter::OnWithdraw() {
    Debug::Log("#PIRATES# OnClaimRewards");
    if (_uiSystem->FindVisibleMenu<PiratesWithdrawPopup>()) {
        _uiSystem->Popups->HideCurrentPopup();
    }
    // A withdrawal counts as a victory here; the minigame asks HasWithdrawn to tell it from a good
    // chest.
    CompleteLevel(true);
}

void PiratesGameEventsEmitter::OnPointsAdded(int pointsWon) {
    _resourcesCache->AddCacheAmount(PiratesConstants::PIRATES_PROGRESS, pointsWon);
}

void PiratesGameEventsEmitter::OnSafePointsAdded(int pointsAdded) {
    _resourcesCache->AddCacheAmount(PiratesConstants::PIRATES_SAFE_PROGRESS, pointsAdded);
}

void PiratesGameEventsEmitter::OnChestSuccessOpened(int pointsWon, Node& origin, Node& target) {
    _particles->ShowProgressPoints(pointsWon, origin, target, PiratesConstants::PIRATES_PROGRESS, true);
}

void PiratesGameEventsEmitter::OnAcceptSafePoints(Node& origin, Node& target) {
    // The amount comes from the cache and not from the caller. If nothing is held back there, no
    // flight starts.
    if (const double points = _resourcesCache->GetCachedAmount(PiratesConstants::PIRATES_SAFE_PROGRESS); points > 0) {
        _particles->ShowProgressPoints(points, origin, target, PiratesConstants::PIRATES_SAFE_PROGRESS, true);
    }
}

// Only a skull needs work here. The minigame has by then added the secured points without effects,
// so they are shown now that the chest is open. A minigame has to be playing when this is called.
void PiratesGameEventsEmitter::OnChestFinishOpen(PiratesGameController& game, bool success, int pointsWon) {
    if (!success) {
        game.View().UI().GetWithdrawWidget().LoseRiskPoint();
        _pointsService->ShowPointsEffects(*_minigamesSystem->PlayingMinigame(), pointsWon);
    }
}

void PiratesGameEventsEmitter::OnAllChestsOpened(bool hasWonGame) {
    // A level passed midway, a skull and a withdrawal all end without the popup; it is for a run
    // that got through its last level.
    if (hasWonGame) {
        _eventsListener->OnMinigameClaimRewardsStarted();
        _uiSystem->Popups->ShowPiratesWinPopup();
    }
}

// With no minigame playing, the level isn't scored and its end doesn't start.
void PiratesGameEventsEmitter::CompleteLevel(bool victory) {
    if (const Ref<IMinigameController> minigame = _minigamesSystem->PlayingMinigame()) {
        minigame->LevelCompletedProcess(victory);
    }
}

void PiratesGameEventsEmitter::TellTutorial(const std::string& eventName) {
    if (const Ref<TutorialsController> tutorials = _tutorialSystem->Controller()) {
        tutorials->SendEventToController(eventName);
    }
}

} // namespace game
