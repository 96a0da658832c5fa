/*
 * Fits the pirates game into the minigames system: it loads and unloads the stage, turns the
 * difficulty into a level, scores each level and runs its closing animations. The game controller
 * is made on the first load and kept for later visits. When a level ends, LevelCompletedProcess
 * settles the points and the difficulty at once, and the EndLevel routine then plays the
 * animations, disposes the level and asks the system for the next. Both controllers work on the
 * same PiratesGameModel, so a change made by one is seen by the other.
 */
#include "game/features/minigames/pirates/PiratesMinigameController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/MinigamesPointsService.h"
#include "game/features/minigames/pirates/PiratesConstants.h"
#include "game/features/minigames/pirates/PiratesGameController.h"
#include "game/features/minigames/pirates/PiratesGameModel.h"
#include "game/features/minigames/pirates/PiratesPersistentData.h"
#include "game/features/minigames/pirates/PiratesStaticModel.h"
#include "game/features/minigames/pirates/ui/PiratesUI.h"
#include "game/features/minigames/pirates/views/PiratesGameView.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"

namespace game {

DESCRIBE(PiratesMinigameModel) {
    INJECT(_container);
}

PiratesMinigameModel::PiratesMinigameModel(const std::string& id, Ref<IMinigameStaticModel> staticModel,
                                           Ref<IPiratesStaticModel> levels)
    : MinigameModel(id, std::move(staticModel)), _gameModel(New<PiratesGameModel>(id, std::move(levels))) {}

void PiratesMinigameModel::OnInject() {
    // The game model is made with New in the constructor and not by the container, so its payment
    // service has to be filled in here.
    _container->InjectInto(*_gameModel);
}

Ref<PiratesGameModel> PiratesMinigameModel::GameModel() const {
    return _gameModel;
}

DESCRIBE(PiratesMinigameController) {
    INJECT(_minigamesSystem, _pointsService, _eventsListener, _resourcesCache, _container);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

PiratesMinigameController::PiratesMinigameController(const Ref<PiratesMinigameModel>& model)
    : BaseMinigameController(model), _gameModel(model->GameModel()) {}

Ref<PiratesGameController> PiratesMinigameController::PiratesGame() const {
    return _piratesGame;
}

Ref<IMinigameView> PiratesMinigameController::View() const {
    return _piratesGame ? &_piratesGame->View() : nullptr;
}

// The difficulty index starts at 0 and levels at 1, so index 2 is level 3.
int PiratesMinigameController::Level() const {
    return DifficultyIndex() + 1;
}

bool PiratesMinigameController::HasKeys() const {
    return _piratesGame && _piratesGame->HasKeys();
}

void PiratesMinigameController::SetBlockShuffle(bool value) {
    if (_piratesGame) {
        _piratesGame->SetBlockShuffle(value);
    }
}

Routine PiratesMinigameController::LoadGame(int difficulty) {
    if (!_piratesGame) {
        const Ref<PiratesGameView> view = _gameplayPool->Provide<PiratesGameView>(PiratesConstants::PIRATES_GAME_VIEW);
        view->GetNode().SetActive(false); // Its panel finds the screen when it is activated.
        view->GetNode().SetPosition(MinigamesConstants::StagePosition);
        _piratesGame = _container->Create<PiratesGameController>(view, _gameModel);
    }
    _isLoaded = true;
    // Initialize leaves this flag alone, so a pause from the last visit would otherwise keep the
    // chests shut.
    _gameModel->gamePaused = false;
    // The last visit may have ended before its points had flown.
    _resourcesCache->SetAmount(PiratesConstants::PIRATES_PROGRESS, 0);
    _resourcesCache->SetAmount(PiratesConstants::PIRATES_SAFE_PROGRESS, 0);
    // The view has to be active before its UI is initialized, as its panel finds the screen on
    // activation.
    _piratesGame->View().GetNode().SetActive(true);
    _piratesGame->View().UI().Initialize();
    _piratesGame->View().UI().SetData();
    co_await LoadLevel(difficulty);
}

Routine PiratesMinigameController::LoadLevel(int difficultyIndex) {
    // Handed over once and then forgotten, so the saved state isn't applied again to a later
    // level.
    _piratesGame->LoadPersistentData(std::exchange(_dataToLoad, nullptr));
    _piratesGame->Initialize(Level());
    co_return;
}

void PiratesMinigameController::PreUnloadGame() {
    if (_piratesGame) {
        _piratesGame->View().PreUnload();
    }
}

Routine PiratesMinigameController::UnloadGame() {
    Dispose();
    co_return;
}

void PiratesMinigameController::Dispose() {
    // Stopped first, so the routine can't go on with a level that is being taken down. The
    // exchange below makes a second call harmless and skips a game that was never loaded.
    _levelEnd.Stop();
    if (std::exchange(_isLoaded, false)) {
        _piratesGame->Dispose();
        _piratesGame->View().UI().Dispose();
        _piratesGame->View().GetNode().SetActive(false);
    }
}

void PiratesMinigameController::PauseMinigame() {
    _piratesGame->PauseGame();
}

void PiratesMinigameController::ResumeMinigame() {
    _piratesGame->ResumeGame();
}

void PiratesMinigameController::LevelCompletedProcess(bool victory) {
    const bool hasWithdrawn = _piratesGame->HasWithdrawn();
    // Worked out before FinishGameProcess resets the difficulty, which Level() is derived from.
    // With a MaxLevel of 5, a good chest on level 5 wins the game, while a withdrawal there does
    // not.
    const bool hasWonGame = victory && !hasWithdrawn && Level() == _gameModel->StaticModel()->MaxLevel();
    if (!victory) {
        Debug::LogFormat("#PIRATES# Has opened a skull on level {0}", Level());
        // A skull pays only the secured points, and without effects, because the emitter shows
        // them once the chest is open.
        FinishGameProcess(_gameModel->lastGoalCheckPoints, false);
    } else if (hasWonGame || hasWithdrawn) {
        Debug::LogFormat("#PIRATES# Claim Points {0} on level {1}", _gameModel->points, Level());
        // A withdrawal shows its effects right away; after a win they wait for
        // ClaimWinFinishRewards.
        FinishGameProcess(_gameModel->points, hasWithdrawn);
    } else {
        DifficultySubController().IncreaseDifficulty();
    }
    _eventsListener->MinigameLevelCompleted(victory);
    CompleteFinishAnimation(hasWonGame);
}

void PiratesMinigameController::CompleteFinishAnimation(bool hasWonGame) {
    _levelEnd.Stop();
    _levelEnd = StartRoutine(*this, EndLevel(hasWonGame));
}

void PiratesMinigameController::ClaimWinFinishRewards() {
    if (_gameModel->points > 0) {
        _pointsService->ShowPointsEffects(*this, _gameModel->points);
    } else {
        // With no points there are no effects to wait for, so their end is reported directly.
        _eventsListener->OnMinigamePointsEffectFinished();
    }
    _piratesGame->ResetPoints();
}

void PiratesMinigameController::LoadPersistentData(const Ref<MinigamePersistentData>& data) {
    if (data) {
        DifficultySubController().SetDifficultyIndex(data->difficultyIndex);
        // A record made before the game existed is a plain one without chests or points.
        // Initialize takes a null record as a fresh start.
        _dataToLoad = data.As<PiratesPersistentData>();
    }
}

Ref<MinigamePersistentData> PiratesMinigameController::GeneratePersistentData() const {
    return _piratesGame ? Stamped(_piratesGame->GeneratePersistentData()) : Stamped(New<MinigamePersistentData>());
}

void PiratesMinigameController::FinishGameProcess(int points, bool shouldShowEffects) {
    SendTicketUsedAnalytics(static_cast<float>(points));
    // The flag makes the game controller spend the key after the last pick and play the sweep of
    // earlier chests, and makes EndLevel clear the points.
    _piratesGame->MarkAsFinished();
    DifficultySubController().ResetDifficulty();
    _pointsService->AddPoints(*this, points, shouldShowEffects);
}

Routine PiratesMinigameController::EndLevel(bool hasWonGame) {
    if (hasWonGame) {
        co_await _piratesGame->WinGame();
    }
    co_await _piratesGame->DoSimulateOpenChestsAnimation(hasWonGame);
    co_await _piratesGame->DoEndLevelAnimation();
    // Between two levels of the same run the points are kept.
    if (_gameModel->gameFinished) {
        _piratesGame->ResetPoints();
    }
    // This is the game's Dispose; the one of this class would stop this very routine and hide the
    // view.
    _piratesGame->Dispose();
    co_await _minigamesSystem->ReloadMinigameLevel(Id());
}

} // namespace game
