/*
 * Plays the levels of a pirates run and keeps the score in a model shared with the minigame
 * controller. Initialize restores or draws the chests and starts their animation, and the end of
 * that animation opens input. A pick or a withdrawal closes input and goes through the emitter to
 * the minigame, which decides whether the run is over and starts the closing animations. That path
 * reads the points and flags back, so they have to be set before the emitter is told. Dispose
 * returns the chests to the pool, after which Initialize may be called again.
 */
#include "game/features/minigames/pirates/PiratesGameController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/kernel/utils/MathUtil.h"
#include "game/features/minigames/pirates/PiratesActionsPaymentService.h"
#include "game/features/minigames/pirates/PiratesConstants.h"
#include "game/features/minigames/pirates/PiratesGameEventsEmitter.h"
#include "game/features/minigames/pirates/PiratesStaticModel.h"
#include "game/features/minigames/pirates/ui/PiratesUI.h"
#include "game/features/minigames/pirates/views/PiratesChestView.h"
#include "game/features/minigames/pirates/views/PiratesGameAnimations.h"
#include "game/features/minigames/pirates/views/PiratesGameView.h"

namespace game {
namespace {

// The first SkullsAmount entries become skulls worth 0 and the others draw their points: 5 chests
// with 2 skulls give skulls at 0 and 1 and points at 2 to 4. The shuffle then breaks up that
// order.
List<ChestContentPersistentData> GenerateChests(const IPiratesLevelGameStaticModel& level) {
    List<ChestContentPersistentData> contents;
    for (int index = 0; index < level.ChestsAmount(); ++index) {
        const bool hasSkull = index < level.SkullsAmount();
        contents.Add({hasSkull, hasSkull ? 0 : Random::Range(level.MinPoints(), level.MaxPoints() + 1)});
    }
    MathUtil::Shuffle(contents);
    return contents;
}

} // namespace

DESCRIBE(PiratesGameController) {
    INJECT(_emitter, _paymentService);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

PiratesGameController::PiratesGameController(Ref<PiratesGameView> view, Ref<PiratesGameModel> model)
    : _view(std::move(view)), _model(std::move(model)) {}

void PiratesGameController::Initialize(int level) {
    _model->level = level;
    // Taken out of the field, so a record serves one level only and the next one draws new chests.
    const Ref<PiratesPersistentData> record = std::exchange(_dataToLoad, nullptr);
    CreateChests(record ? Restore(*record) : List<ChestContentPersistentData>());
    // Cleared after Restore, which may spend the key of a finished run and set hasConsumedKey on
    // that run's behalf, not for the one that starts now.
    _model->hasConsumedKey = _model->gameFinished = _hasWithdrawn = _canOpenChest = false;
    if (!HasKeys()) {
        _paymentService->TryToAddKey(_model->MinigameId());
    }
    // A level without static data has no chests. Input then stays closed, as only the end of the
    // chests' animation opens it.
    if (!_chests.IsEmpty()) {
        SetupVisuals();
    }
    _emitter->OnGameInitialized();
}

void PiratesGameController::Dispose() {
    _canOpenChest = false;
    _view->Dispose();
    ClearChests();
    // The end animation clears these itself when it runs to its end, but it may have been stopped
    // midway.
    ClearSweepAnimationChests();
    _emitter->OnGameDisposed();
}

PiratesGameModel& PiratesGameController::Model() const {
    return *_model;
}

PiratesGameView& PiratesGameController::View() const {
    return *_view;
}

const List<Ref<IPiratesChestController>>& PiratesGameController::Chests() const {
    return _chests;
}

// Pausing leaves _canOpenChest alone, so resuming brings back the state from before the pause.
bool PiratesGameController::CanOpenChest() const {
    return _canOpenChest && !_model->gamePaused;
}

bool PiratesGameController::HasKeys() const {
    return _model->HasKeys();
}

void PiratesGameController::PauseGame() {
    SetPaused(true);
}

void PiratesGameController::ResumeGame() {
    SetPaused(false);
}

void PiratesGameController::SetBlockShuffle(bool value) {
    _view->Animations().SetBlockShuffle(value);
}

void PiratesGameController::OnTryOpenChest(int index) {
    if (!CanOpenChest()) {
        return;
    }
    if (HasKeys()) {
        OpenChest(index);
    } else if (_paymentService->CanAddKey(_model->MinigameId())) {
        // The index waits here for the payment service's answer. OnKeyAdded then opens this chest,
        // or shows the purchase menu if no key came.
        _indexChestToOpen = index;
        _paymentService->TryToAddKey(_model->MinigameId(), {this, &PiratesGameController::OnKeyAdded});
    }
}

void PiratesGameController::Withdraw() {
    if (_model->level == 1) {
        Debug::LogError("#PIRATES# Not possible to claim rewards at Level 1");
        return;
    }
    // The exchange closes input at once, so a second call, or one made after a pick, ends here
    // without spending another key.
    if (!std::exchange(_canOpenChest, false)) {
        return;
    }
    ConsumeKey();
    // Set before the emitter is told, as LevelCompletedProcess reads it to tell a withdrawal from
    // a level that was won.
    _hasWithdrawn = true;
    _view->UI().Refresh();
    _emitter->OnWithdraw();
}

void PiratesGameController::AcceptSafePoints() {
    _emitter->OnAcceptSafePoints(_view->UI().RiskPointsObject(), _view->UI().SafePointsObject());
}

// A chest that isn't marked as opened only informs the animations. For one that is, the points
// fly, and the key is spent if the run is over, which relies on MarkAsFinished having been called
// before the chest is done opening.
void PiratesGameController::OnChestFinishOpen(const IPiratesChestModel& chest, Node& pointsSource) {
    if (chest.IsOpened()) {
        if (!chest.HasSkull()) {
            _emitter->OnChestSuccessOpened(chest.Points(), pointsSource, _view->UI().RiskPointsObject());
        }
        if (_model->gameFinished) {
            ConsumeKey();
            // A skull leaves what the last goal check secured: with 50 points of which 20 are
            // secured, 20 are passed on.
            _emitter->OnChestFinishOpen(*this, !chest.HasSkull(),
                                        chest.HasSkull() ? _model->lastGoalCheckPoints : _model->points);
        }
    }
    _view->Animations().OnChestFinishOpen();
}

void PiratesGameController::MarkAsFinished() {
    _model->gameFinished = true;
}

void PiratesGameController::ResetPoints() {
    _model->points = _model->lastGoalCheckPoints = 0;
}

Routine PiratesGameController::WinGame() {
    co_await _view->ShowWinMessage();
}

Routine PiratesGameController::DoSimulateOpenChestsAnimation(bool hasWonGame) {
    co_await _view->Animations().SimulateOpenChestsAnimations(
        _hasWithdrawn, {this, [this, hasWonGame] { _emitter->OnAllChestsOpened(hasWonGame); }});
}

Routine PiratesGameController::DoEndLevelAnimation() {
    if (_model->gameFinished) {
        CreateSweepAnimationChests();
        co_await _view->Animations().EndLevelAnimation(_sweepChests);
        ClearSweepAnimationChests();
    }
}

// The level isn't part of what is filled in here; the minigame controller gets it back from the
// difficulty index.
Ref<PiratesPersistentData> PiratesGameController::GeneratePersistentData() const {
    const auto record = New<PiratesPersistentData>();
    for (const Ref<IPiratesChestController>& chest : _chests) {
        record->chestsContent.Add({chest->Model().HasSkull(), chest->Model().Points(), chest->Model().IsOpened()});
    }
    record->points = _model->points;
    record->lastGoalCheckPoints = _model->lastGoalCheckPoints;
    record->hasConsumedKey = _model->hasConsumedKey;
    record->gameFinished = _model->gameFinished;
    return record;
}

void PiratesGameController::PrintLogs() const {
    std::string text = fmt::format("#PIRATES#\nPoints: {0}\nLevel: {1}\n", _model->points, _model->level);
    text += _chests.IsEmpty() ? "No chests available." : "Chests Contents:";
    for (const Ref<IPiratesChestController>& each : _chests) {
        const IPiratesChestModel& chest = each->Model();
        text += fmt::format("\n  Chest {0}: IsOpened = {1}, Points = {2}, HasSkull = {3}", chest.Index() + 1,
                            chest.IsOpened(), chest.Points(), chest.HasSkull());
    }
    Debug::Log(text);
}

List<ChestContentPersistentData> PiratesGameController::Restore(const PiratesPersistentData& record) {
    if (record.gameFinished) {
        // A run can be saved after it was decided but before its last chest was done opening,
        // which is when the key is spent, so that is made up for here.
        if (!record.hasConsumedKey) {
            ConsumeKey();
        }
        ResetPoints();
        return {};
    }
    _model->points = record.points;
    _model->lastGoalCheckPoints = record.lastGoalCheckPoints;
    // An opened chest means that the pick was made and its points are already in the total. An
    // empty answer makes CreateChests draw new chests, so nobody picks twice from the same set.
    const bool wasPicked = record.chestsContent.Any([](const auto& chest) { return chest.isOpened; });
    return wasPicked ? List<ChestContentPersistentData>() : record.chestsContent;
}

void PiratesGameController::CreateChests(const List<ChestContentPersistentData>& saved) {
    ClearChests();
    const Ref<IPiratesLevelGameStaticModel> level = _model->CurrentLevelGameStaticModel();
    if (!level) {
        return;
    }
    for (const ChestContentPersistentData& content : saved.IsEmpty() ? GenerateChests(*level) : saved) {
        CreateChest({content.hasSkull, content.points, content.isOpened, level->ChestVisual()});
    }
}

void PiratesGameController::CreateChest(const CreateChestParams& params) {
    // The count before the chest is added is also its position in _chests, which is how OpenChest
    // finds it.
    const auto model = New<PiratesChestModel>(_chests.Count(), params.hasSkull, params.points);
    model->isOpened = params.isOpened;
    _chests.Add(New<PiratesChestController>(model, CreateChestView(params.visualName), *this));
}

Ref<PiratesChestView> PiratesGameController::CreateChestView(const std::string& visualName) {
    const Ref<PiratesChestView> view =
        _gameplayPool->Provide<PiratesChestView>(PiratesConstants::CHEST_VIEW_PREFIX + visualName);
    // The view comes from a pool and may have shown its points in an earlier use, so they are
    // shrunk away again.
    view->PointsContent().SetLocalScale(Vec3(0));
    return view;
}

void PiratesGameController::ClearChests() {
    // The field is emptied before the loop, so a call that comes in while chests are disposed
    // finds no half-cleared list, and a second clearing does nothing.
    for (const Ref<IPiratesChestController>& chest : std::exchange(_chests, {})) {
        chest->Dispose();
        _gameplayPool->unloadObject(chest->View().SceneObject());
    }
}

void PiratesGameController::SetupVisuals() {
    _view->Initialize();
    _view->SetData(_model, _chests);
    _view->UI().Refresh();
    _view->AnimateLevelChests({this, &PiratesGameController::EnableUserInteraction},
                              {_emitter, &IPiratesGameEventsEmitter::OnChestShow});
}

void PiratesGameController::EnableUserInteraction() {
    _canOpenChest = true;
    _view->UI().Refresh();
    _emitter->OnVisualsSetup();
}

void PiratesGameController::SetPaused(bool isPaused) {
    _model->gamePaused = isPaused;
    _view->UI().RefreshWithdrawButton();
}

void PiratesGameController::OnKeyAdded(bool isAdded) {
    if (isAdded) {
        OpenChest(_indexChestToOpen);
    } else {
        _paymentService->ShowPurchaseTicketsMenu(_model->MinigameId());
    }
}

void PiratesGameController::OpenChest(int chestIndex) {
    if (!_chests.HasIndex(chestIndex)) {
        Debug::LogErrorFormat("Not valid index when opening chest -> {0}", chestIndex);
        return;
    }
    // A reference of its own keeps the chest alive until the end of this method, even if _chests
    // is cleared while the emitter is told.
    const Ref<IPiratesChestController> picked = _chests[chestIndex];
    _canOpenChest = false;
    for (const Ref<IPiratesChestController>& chest : _chests) {
        chest->View().SetDarkened(chest != picked);
    }
    picked->OpenChest(false);
    if (!picked->Model().HasSkull()) {
        AddPoints(picked->Model().Points());
    }
    _emitter->OnChestOpened(*this, !picked->Model().HasSkull());
}

void PiratesGameController::AddPoints(int points) {
    _model->points += points;
    // With 50 points of which 20 are secured, 10 more at a goal check make 60. Then 60 - 20 = 40
    // are reported as newly safe, and lastGoalCheckPoints becomes 60. On other levels it stays
    // behind at 20.
    if (_model->CurrentLevelGameStaticModel()->GoalCheck()) {
        _emitter->OnSafePointsAdded(_model->points - std::exchange(_model->lastGoalCheckPoints, _model->points));
    }
    _emitter->OnPointsAdded(points);
}

void PiratesGameController::ConsumeKey() {
    _paymentService->ConsumeKey(_model->MinigameId());
    // Goes into the saved record, where it keeps Restore from spending a second key on the same
    // run.
    _model->hasConsumedKey = true;
}

void PiratesGameController::CreateSweepAnimationChests() {
    // Covers the levels before the one reached: a run that ended on level 4 gets three lists, for
    // 1, 2 and 3, and one that ended on level 1 gets none. The model still holds that level
    // although the difficulty has been reset, since it changes only in Initialize.
    for (int number = 1; number < _model->level; ++number) {
        const Ref<IPiratesLevelGameStaticModel> level = _model->StaticModel()->GetStaticLevelInfo(number);
        List<Ref<IPiratesChestView>>& views = _sweepChests.Add({});
        while (views.Count() < level->ChestsAmount()) {
            views.Add(CreateChestView(level->ChestVisual()));
        }
    }
}

void PiratesGameController::ClearSweepAnimationChests() {
    for (const List<Ref<IPiratesChestView>>& views : std::exchange(_sweepChests, {})) {
        for (const Ref<IPiratesChestView>& view : views) {
            _gameplayPool->unloadObject(view->SceneObject());
        }
    }
}

} // namespace game
