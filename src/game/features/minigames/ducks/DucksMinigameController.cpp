/*
 * Runs the ducks booth level after level, with one game controller that is created at the first
 * load and then reused. A load resumes the game, hands over saved data if there is any, sets up
 * the line and then tries to have it paid. Hits come in through HandleSlotSuccess, and a finished
 * level through LevelCompletedProcess, which raises the difficulty and starts a delayed reload.
 * Two flags carry state between these calls: one guards the teardown, the other decides what a
 * save contains.
 */
#include "game/features/minigames/ducks/DucksMinigameController.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/MinigamesPointsService.h"
#include "game/features/minigames/ducks/DuckGameController.h"
#include "game/features/minigames/ducks/DuckGameModel.h"
#include "game/features/minigames/ducks/DuckSettings.h"
#include "game/features/minigames/ducks/DucksPersistentData.h"
#include "game/features/minigames/ducks/IDucksStaticModel.h"
#include "game/features/minigames/ducks/views/DuckGameView.h"
#include "game/features/minigames/ducks/views/DuckSlotView.h"

namespace game {
namespace {

constexpr float NextLevelSeconds = 2;

} // namespace

DuckMinigameModel::DuckMinigameModel(const std::string& id, Ref<IMinigameStaticModel> staticModel,
                                     Ref<IDucksStaticModel> scoring)
    : MinigameModel(id, std::move(staticModel)), _gameModel(New<DuckGameModel>(id, std::move(scoring))) {}

Ref<DuckGameModel> DuckMinigameModel::GameModel() const {
    return _gameModel;
}

DESCRIBE(DucksMinigameController) {
    INJECT(_minigamesSystem, _pointsService, _eventsListener, _container);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

DucksMinigameController::DucksMinigameController(const Ref<DuckMinigameModel>& model)
    : BaseMinigameController(model), _gameModel(model->GameModel()) {}

Ref<DuckGameController> DucksMinigameController::DucksGame() const {
    return _ducksGame;
}

Ref<IMinigameView> DucksMinigameController::View() const {
    return _ducksGame ? &_ducksGame->View() : nullptr;
}

bool DucksMinigameController::HasAnyDiscoveredSlot() const {
    return _ducksGame && _ducksGame->HasAnyDiscoveredSlot();
}

bool DucksMinigameController::HasBullets() const {
    return _ducksGame && _ducksGame->HasBullets();
}

Routine DucksMinigameController::LoadGame(int difficulty) {
    if (!_ducksGame) {
        const Ref<DuckGameView> view = _gameplayPool->Provide<DuckGameView>(DuckConstants::DUCK_GAME_VIEW);
        view->GetNode().SetPosition(MinigamesConstants::StagePosition);
        _ducksGame = _container->Create<DuckGameController>(_gameModel, view);
    }
    ResumeMinigame();
    co_await LoadLevel(difficulty);
}

Routine DucksMinigameController::LoadLevel(int difficultyIndex) {
    _isLoaded = true;
    _isLevelPaid = false;
    _ducksGame->View().GetNode().SetActive(true);
    // The exchange leaves null behind, so a saved line is restored once and later levels start
    // without it.
    _ducksGame->LoadPersistentData(std::exchange(_dataToLoad, nullptr));
    _ducksGame->Initialize(ArrayUtils::SafeGet(Model()->StaticModel()->DifficultyProgress(), difficultyIndex));
    // If the game is paused while it loads, payment waits here until ResumeMinigame clears the
    // flag.
    co_await Until([this] { return !_gameModel->gamePaused; });
    // A line can come back from the save with all its ducks discovered; it has no shots left to
    // pay for.
    if (!_ducksGame->CurrentLine()->IsAllDiscovered()) {
        _ducksGame->TryPayLine();
    }
}

Routine DucksMinigameController::UnloadGame() {
    Dispose();
    co_return;
}

void DucksMinigameController::Dispose() {
    // Stopped first, or a waiting LoadNextLevel would still reload the level after the game was
    // unloaded.
    _nextLevel.Stop();
    // Clearing the flag as it is read makes a second call do nothing. It also covers a call before
    // the first load, when there is no game to dispose of.
    if (std::exchange(_isLoaded, false)) {
        _ducksGame->Dispose();
        _ducksGame->View().GetNode().SetActive(false);
    }
}

void DucksMinigameController::PauseMinigame() {
    _gameModel->gamePaused = true;
}

void DucksMinigameController::ResumeMinigame() {
    _gameModel->gamePaused = false;
}

void DucksMinigameController::OnResourceConverted() {
    if (_ducksGame) {
        _ducksGame->OnResourceConverted();
    }
}

// Without a scoring model a hit earns no points. Otherwise they start from the success root of the
// duck that was hit.
void DucksMinigameController::HandleSlotSuccess(int slotIndex) {
    if (_gameModel->StaticModel) {
        const float points = ArrayUtils::SafeGet(_gameModel->StaticModel->PointsPerSlotSuccess(), DifficultyIndex());
        _pointsService->AddPointsFromOrigin(*this, points,
                                            _ducksGame->CurrentLine()->SlotAt(slotIndex).View().SuccessRoot(), true);
    }
}

void DucksMinigameController::LevelCompletedProcess(bool victory) {
    // Looked up before IncreaseDifficulty, so that the points are those of the level just finished
    // and not of the next one.
    const float points = ArrayUtils::SafeGet(Model()->StaticModel()->DifficultyGamePointsAmount(), DifficultyIndex());
    // Set before the points are added, so that any save made from here on leaves the won line out.
    // LoadLevel clears it again.
    _isLevelPaid = true;
    _pointsService->AddPoints(*this, points, true);
    SendTicketUsedAnalytics(points);
    DifficultySubController().IncreaseDifficulty();
    _eventsListener->MinigameLevelCompleted(victory);
    _nextLevel = StartRoutine(*this, LoadNextLevel());
}

void DucksMinigameController::LoadPersistentData(const Ref<MinigamePersistentData>& data) {
    if (data) {
        DifficultySubController().SetDifficultyIndex(data->difficultyIndex);
        // A record of the base kind gives null here: its difficulty is still used, but the level
        // begins with a new line.
        _dataToLoad = data.As<DucksPersistentData>();
    }
}

Ref<MinigamePersistentData> DucksMinigameController::GeneratePersistentData() const {
    if (!_ducksGame) {
        return Stamped(New<MinigamePersistentData>());
    }
    // The empty ducks record of a paid level has no current line, which makes the next load begin
    // a new level.
    return Stamped(_isLevelPaid ? New<DucksPersistentData>() : _ducksGame->GeneratePersistentData());
}

Routine DucksMinigameController::LoadNextLevel() {
    // The finished line stays in view for these 2 seconds. Dispose can stop the routine during the
    // wait, through the handle in _nextLevel.
    co_await Seconds(NextLevelSeconds);
    _ducksGame->Dispose();
    co_await _minigamesSystem->ReloadMinigameLevel(Id());
}

} // namespace game
