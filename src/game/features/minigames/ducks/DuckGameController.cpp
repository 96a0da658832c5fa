/*
 * Runs a level of the duck game from loading to its end. A shot takes the next value from the
 * model's chamber, lets the duck judge it, and tells the view and the emitter. Once no duck is
 * covered, a routine either shelves a copy of the line and covers the misses again, or plays the
 * finish and reports the level as done. The PaidLine flag in the model ties payment to an attempt,
 * and saved data enters only through LoadLevel.
 */
#include "game/features/minigames/ducks/DuckGameController.h"

#include "engine/tween/Tweens.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/ducks/DuckActionsPaymentService.h"
#include "game/features/minigames/ducks/DuckColorsService.h"
#include "game/features/minigames/ducks/DuckLineController.h"
#include "game/features/minigames/ducks/DuckSettings.h"
#include "game/features/minigames/ducks/DucksEventsEmitter.h"
#include "game/features/minigames/ducks/views/DuckGameView.h"
#include "game/features/minigames/ducks/views/DuckLineView.h"
#include "game/features/minigames/ducks/views/DuckSlotView.h"
#include "game/features/minigames/ducks/views/DucksGunView.h"

namespace game {
namespace {

constexpr float RestoreSeconds = 0.5f;
constexpr float CheerDelaySeconds = 0.5f;
constexpr float WaveStepSeconds = 0.025f;
constexpr float PulseSeconds = 0.15f;
constexpr float WaveScale = 1.15f;
constexpr float BounceScale = 1.2f;

// Two yoyo loops go up and back, so a pulse lasts 0.3 seconds. The target is worked out from the
// duck's scale at the moment of this call, not when the tween starts.
Tween Pulse(Node& duck, float scale) {
    return Tweens::Scale(duck, duck.LocalScale().x * scale, PulseSeconds).SetLoops(2, LoopKind::Yoyo);
}

} // namespace

DESCRIBE(DuckGameController) {
    INJECT(_paymentService, _container, _emitter, _colorsService, _audioSystem, _duckSettings);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

DuckGameController::DuckGameController(Ref<DuckGameModel> model, Ref<DuckGameView> view)
    : _model(std::move(model)), _view(std::move(view)) {}

void DuckGameController::Initialize(int numberOfSlots) {
    LoadLevel(numberOfSlots);
    _emitter->OnGameInitialized();
}

// The current line is the sign that a level is loaded, so a second call does nothing and the event
// is not sent twice.
void DuckGameController::Dispose() {
    if (_model->currentLine) {
        UnloadLevel();
        _emitter->OnGameDisposed();
    }
}

DuckGameModel& DuckGameController::Model() const {
    return *_model;
}

DuckGameView& DuckGameController::View() const {
    return *_view;
}

Ref<DuckLineController> DuckGameController::CurrentLine() const {
    return _model->currentLine;
}

const List<Ref<DuckLineController>>& DuckGameController::CachedLines() const {
    return _cachedLines;
}

bool DuckGameController::HasAnyDiscoveredSlot() const {
    return CurrentLine() && CurrentLine()->IsAnyDiscovered();
}

void DuckGameController::PauseGame() {
    _model->gamePaused = true;
}

void DuckGameController::ResumeGame() {
    _model->gamePaused = false;
}

bool DuckGameController::HasBullets() const {
    return _paymentService->HasBullets(_model->MinigameId());
}

bool DuckGameController::NeedsToPay() const {
    return !_model->PaidLine;
}

// An attempt that is already paid returns at once without spending. The flag stays set until the
// line is restored or the level is won.
bool DuckGameController::TryPayLine() {
    if (NeedsToPay()) {
        _model->PaidLine = _paymentService->TryPayForAction(_model->MinigameId());
    }
    return _model->PaidLine;
}

// Reached with no bullets, TryPayForAction takes its menu branch, so this offers more tickets and
// spends none.
void DuckGameController::TryReloadBullets() {
    if (NeedsToPay() && !HasBullets()) {
        _paymentService->TryPayForAction(_model->MinigameId());
    }
}

void DuckGameController::OnResourceConverted() {
    PayInAdvance();
}

void DuckGameController::OnSlotSelected(int slotIndex) {
    if (!_model->gamePaused && CurrentLine()) {
        DuckSlotView& slot = CurrentLine()->SlotAt(slotIndex).View();
        slot.ShowAsSelected();
        _view->AimToTarget(slot.SuccessRoot());
    }
}

// This works during a pause too, unlike the selection, so that a duck selected before the pause
// can still lose its highlight.
void DuckGameController::OnSlotUnselected(int slotIndex) {
    if (CurrentLine()) {
        CurrentLine()->SlotAt(slotIndex).View().ShowAsUnselected();
        _view->ResetAim();
    }
}

void DuckGameController::OnSlotShooted(int slotIndex) {
    // Payment stands last because it can spend a ticket or open a menu. A paused game or a duck
    // that cannot be discovered must stop the shot before that.
    if (!_model->gamePaused && CurrentLine() && CurrentLine()->SlotAt(slotIndex).CanBeDiscovered() && TryPayLine()) {
        DiscoverSlot(slotIndex);
    }
}

// Neither the pause nor the payment is checked here; OnSlotShooted does that for the player's
// shots. A current line must exist.
void DuckGameController::DiscoverSlot(int slotIndex) {
    DuckSlotController& slot = CurrentLine()->SlotAt(slotIndex);
    if (!slot.CanBeDiscovered()) {
        return;
    }
    // Taken only after the check above, since a refused shot must not use up a value. BulletsUsed,
    // read below, already counts this one.
    const int value = _model->slotsValuesAvailable.TakeAt(0);
    const bool isHit = slot.Discover(value);
    const auto onShoot = [this, isHit] {
        _view->RefreshGun();
        _audioSystem->Play(isHit ? DuckConstants::SOUND_SHOOT_SUCCEED : DuckConstants::SOUND_SHOOT_FAIL());
    };
    _view->AnimateDiscover(slotIndex, _model->BulletsUsed(), value, isHit, {this, onShoot});
    // Listeners hear of the last shot before the check below can start to end the attempt.
    _emitter->OnSlotDiscovered(slotIndex, isHit, CurrentLine()->IsAllDiscovered());
    CheckEndOfGameIfAllShot();
}

Ref<DucksPersistentData> DuckGameController::GeneratePersistentData() const {
    const auto record = New<DucksPersistentData>();
    record->paidLine = _model->PaidLine;
    // Between levels only the payment is saved. The record's line then has no slots, which
    // LoadLevel takes as the sign to build a new level.
    if (CurrentLine()) {
        record->cachedLines = _cachedLines.Select([](const auto& line) { return line->GeneratePersistentData(); });
        record->currentLine = CurrentLine()->GeneratePersistentData();
        record->numberOfSlots = _model->numberOfSlots;
        record->colorsSelected = _colorsService->ColorsSelectedIndices();
        record->slotsValuesAvailable = _model->slotsValuesAvailable;
    }
    return record;
}

void DuckGameController::PrintLogs() const {
    std::string text = "#DUCKS# Printing game state:\n Cached values:\n";
    for (const Ref<DuckLineController>& line : _cachedLines) {
        text += line->ToString() + "\n";
    }
    text += " Current value:\n" + (CurrentLine() ? CurrentLine()->ToString() : "") + "\n Available values:\n";
    for (const int value : _model->slotsValuesAvailable) {
        text += fmt::format("{} ", value);
    }
    Debug::Log(text);
}

void DuckGameController::LoadLevel(int numberOfSlots) {
    UnloadLevel();
    // The record is taken out of the field, so it serves one load and the next level starts fresh.
    const Ref<DucksPersistentData> record = std::exchange(_dataToLoad, nullptr);
    if (record) {
        // Has to come before PayInAdvance below, or an attempt paid before saving would be charged
        // again.
        _model->PaidLine = record->paidLine;
    }
    if (record && !record->currentLine.slots.IsEmpty()) {
        LoadLevelFromPersistence(*record);
    } else {
        LoadNewLevel(numberOfSlots);
    }
    _view->SetData(_model);
    _view->Initialize();
    _view->OrderCachedLines();
    _view->Refresh();
    PayInAdvance();
    // A record can hold a line that was shot through but not yet restored or finished. Nothing
    // more can be shot on it, so its end has to be started from here.
    CheckEndOfGameIfAllShot();
}

void DuckGameController::LoadNewLevel(int numberOfSlots) {
    _colorsService->GenerateRandomColors(numberOfSlots);
    _model->numberOfSlots = numberOfSlots;
    _model->currentLine = CreateLine(_view->CurrentLineParent());
    CurrentLine()->LoadLevel(numberOfSlots);
    // The values come sorted, so a new level of four ducks fires 0, 1, 2, 3.
    _model->slotsValuesAvailable = CurrentLine()->GetRealValuesUncovered();
}

void DuckGameController::LoadLevelFromPersistence(const DucksPersistentData& record) {
    _colorsService->LoadRandomColors(record.colorsSelected);
    _model->numberOfSlots = record.numberOfSlots;
    for (const DuckLinePersistentData& line : record.cachedLines) {
        Shelve(line);
    }
    _model->currentLine = CreateLine(_view->CurrentLineParent());
    CurrentLine()->LoadLevel(record.currentLine);
    // An empty saved chamber is filled again from the ducks that are still to be found.
    _model->slotsValuesAvailable =
        record.slotsValuesAvailable.IsEmpty() ? CurrentLine()->GetRealValuesUncovered() : record.slotsValuesAvailable;
}

void DuckGameController::UnloadLevel() {
    // The routine and the animation work on the current line, so both stop before it is disposed.
    _endCheck.Stop();
    _finishAnimation.Kill();
    // The list is emptied before its lines are disposed, so the field never holds a line whose
    // views have gone back to the pool.
    for (const Ref<DuckLineController>& line : std::exchange(_cachedLines, {})) {
        line->Dispose();
    }
    if (const Ref<DuckLineController> line = std::exchange(_model->currentLine, nullptr)) {
        line->Dispose();
    }
    _view->Dispose();
}

// The line gets this controller as the receiver of its ducks' events. The position is reset
// because a view from the pool can bring along an old one, which Keep::Local preserves.
Ref<DuckLineController> DuckGameController::CreateLine(Node& parent) {
    const Ref<DuckLineView> view = _gameplayPool->Provide<DuckLineView>(DuckConstants::DUCK_LINE_VIEW);
    view->GetNode().SetParent(parent, Keep::Local);
    view->GetNode().SetLocalPosition({});
    return _container->Create<DuckLineController>(view, *this);
}

// The attempt is rebuilt from its record with views of its own, so the line in play can change
// without touching the shelf.
void DuckGameController::Shelve(const DuckLinePersistentData& attempt) {
    _cachedLines.Add(CreateLine(_view->CachedLinesParent()))->LoadLevel(attempt);
}

// With payOnShot set nothing is paid here, and the first shot pays through OnSlotShooted.
void DuckGameController::PayInAdvance() {
    if (!_duckSettings->payOnShot && CurrentLine() && !CurrentLine()->IsAllDiscovered()) {
        TryPayLine();
    }
}

void DuckGameController::CheckEndOfGameIfAllShot() {
    if (CurrentLine()->IsAllDiscovered()) {
        _endCheck = StartRoutine(*this, CheckEndOfGame());
    }
}

Routine DuckGameController::CheckEndOfGame() {
    if (!CurrentLine()->AllSucceed()) {
        // Leaves the last miss in sight for half a second before the ducks are covered.
        co_await Seconds(RestoreSeconds);
        RestoreLine();
        co_return;
    }
    // Cleared before the animation, so that data saved while it plays does not carry this payment
    // into the next attempt.
    _model->PaidLine = false;
    _finishAnimation = PlayFinishLevelAniamtion();
    co_await _finishAnimation;
    _emitter->OnLevelFinished();
}

void DuckGameController::RestoreLine() {
    // The copy must be made before CoverFailed, or the shelf would show the misses as covered
    // ducks.
    Shelve(CurrentLine()->GeneratePersistentData());
    _view->RaiseCachedLines();
    CurrentLine()->CoverFailed();
    // Only the missed values are loaded again: if 0 and 3 of five were hits, the chamber holds 1,
    // 2, 4.
    _model->slotsValuesAvailable = CurrentLine()->GetRealValuesUncovered();
    _view->Refresh();
    // Must precede PayInAdvance, which would otherwise find the line paid and let the new attempt
    // go free.
    _model->PaidLine = false;
    PayInAdvance();
    _emitter->OnLineRestored();
}

Sequence DuckGameController::PlayFinishLevelAniamtion() {
    const Sequence sequence = NewSequence().SetLink(*_view);
    sequence.InsertCallback(CheerDelaySeconds, {this, [this] { _audioSystem->Play(DuckConstants::SOUND_EXPERIENCE); }});
    const auto startOfWave = [](int index) { return CheerDelaySeconds + WaveStepSeconds * static_cast<float>(index); };
    // With five ducks the last wave pulse starts at 0.6 seconds and ends at 0.9, when the common
    // bounce begins.
    const float waveEnd = startOfWave(CurrentLine()->NumberOfSlots() - 1) + 2 * PulseSeconds;
    for (const Ref<DuckSlotController>& slot : CurrentLine()->Slots()) {
        sequence.Insert(startOfWave(slot->Model().SlotIndex()), Pulse(slot->View().SuccessRoot(), WaveScale));
        sequence.Insert(waveEnd, Pulse(slot->View().SuccessRoot(), BounceScale));
    }
    return sequence;
}

} // namespace game
