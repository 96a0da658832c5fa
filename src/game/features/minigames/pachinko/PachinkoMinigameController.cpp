/*
 * Runs a pachinko game from entering its scene to leaving it: charges tickets for drops, keeps the
 * score, pays it out and sells the power-up. TryPayment charges for a drop, AddBall records the
 * ball with its ticket price, RemoveBallAndAddPoints settles its points, and LevelCompletedProcess
 * hands the total to the points service. The state of the level lives in the model, which is
 * written to and restored from a persistent record. _loadingScene and _sceneLoaded keep loading
 * and unloading from overlapping.
 */
#include "game/features/minigames/pachinko/PachinkoMinigameController.h"

#include "engine/scene/Scene.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/scenes/KernelSettings.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/MinigamesPointsService.h"
#include "game/features/minigames/pachinko/PachinkoDifficultySubController.h"
#include "game/features/minigames/pachinko/PachinkoGameView.h"
#include "game/features/minigames/pachinko/PachinkoMinigameModel.h"
#include "game/features/minigames/pachinko/balls/BallController.h"
#include "game/features/minigames/tickets/MinigamesTicketsUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {
namespace {

constexpr float PollSeconds = 0.5f;

// The list is taken by value, so a hook may add or remove listeners while the loop runs over the
// copy. Entries whose listener is gone are skipped.
template <class Listener>
void Tell(List<Weak<Listener>> listeners, void (Listener::*hook)()) {
    for (const Weak<Listener>& listener : listeners) {
        if (listener) {
            ((*listener).*hook)();
        }
    }
}

} // namespace

DESCRIBE(PachinkoPersistentData) {
    OPTIONAL_FIELDS(points, isPowerupActive, pointsInTheAir, ticketsInTheAir);
}

DESCRIBE(PachinkoMinigameController::Settings) {
    FIELDS(initialMultipliers, defaultRewards, powerupRewards, powerupCurrencyId);
}

DESCRIBE(PachinkoMinigameController) {
    INJECT(_settings, _kernel, _pointsService, _currenciesSystem, _gemSpending, _eventsListener, _ticketsUseCases,
           _container);
}

PachinkoMinigameController::PachinkoMinigameController(const Ref<PachinkoMinigameModel>& model)
    : BaseMinigameController(model), _model(model) {}

const PachinkoMinigameModel& PachinkoMinigameController::PachinkoModel() const {
    return *_model;
}

Ref<IMinigameView> PachinkoMinigameController::View() const {
    return _gameView;
}

void PachinkoMinigameController::Initialize() {
    _difficultySubController = _container->Create<PachinkoDifficultySubController>();
    _difficultySubController->ResetDifficulty();
}

void PachinkoMinigameController::Dispose() {
    _powerupListeners.Clear();
    _pauseListeners.Clear();
}

Routine PachinkoMinigameController::LoadGame(int difficulty) {
    if (_sceneLoaded || _loadingScene) {
        co_return;
    }
    // A saved level wins over the argument, so it resumes at the difficulty it was saved with.
    DifficultySubController().SetDifficultyIndex(_lastLoadData ? _lastLoadData->difficultyIndex : difficulty);
    // Forced, because a power-up restored from the save would otherwise refuse the change.
    SetInitialMultiplier(0, true);
    // Set before the first wait, so that a second LoadGame returns at the guard and UnloadGame
    // waits for this load to end.
    _loadingScene = true;
    _kernel->EnterScene(_kernel->settings->GetSceneByName(SceneName));
    co_await SceneChange();
    _gameView = Scenes::FindComponent<PachinkoGameView>();
    _gameView->Initialize();
    _loadingScene = false;
    _sceneLoaded = true;
}

Routine PachinkoMinigameController::LoadLevel(int difficultyIndex) {
    co_return;
}

void PachinkoMinigameController::PreUnloadGame() {
    if (_gameView) {
        _gameView->PreUnload();
    }
}

Routine PachinkoMinigameController::UnloadGame() {
    // Lets a load or an earlier unload finish first. After an earlier unload _sceneLoaded is
    // false, so a second call does not leave the scene twice.
    co_await Until([this] { return !_loadingScene; });
    if (!_sceneLoaded) {
        co_return;
    }
    _model->balls.Clear();
    _loadingScene = true;
    _gameView->Dispose();
    _gameView->GetNode().Root().SetActive(false); // The HUD is on its way back, and belongs over the park.
    _kernel->ExitSecondaryScene(_kernel->settings->GetSceneByName(SceneName));
    co_await SceneChange();
    // Both flags stay set for this extra half second, so LoadGame still refuses to start.
    co_await Seconds(PollSeconds);
    _loadingScene = _sceneLoaded = false;
}

void PachinkoMinigameController::TryPayment(const Action<>& onPaySuccess, const Action<>& onPayFail) {
    if (!_ticketsUseCases->HasEnoughSpecificTickets(Currency(), PriceOfDrop())) {
        onPayFail();
    } else if (_ticketsUseCases->TryToSpendTicketForAction(Currency(), PriceOfDrop())) {
        onPaySuccess();
    }
}

// Asks for a single ticket, not for the price of a drop: with 3 tickets and a price of 5 this is
// true, though TryPayment would fail.
bool PachinkoMinigameController::HasBalls() const {
    return _ticketsUseCases->HasEnoughSpecificTickets(Currency(), 1);
}

// LevelCompletedProcess calls back here, but it has set the points to 0 by then, so the second
// pass cannot complete the level again and the two do not loop.
void PachinkoMinigameController::TryReloadBalls() {
    if (HasBalls()) {
        return;
    }
    if (_model->points > 0 && _model->balls.IsEmpty()) { // No prize has ended the level that won them.
        LevelCompletedProcess(false);
    } else {
        _ticketsUseCases->ShowSpendTicketsPopup(Id());
    }
}

void PachinkoMinigameController::SetInitialMultiplier(int index, bool force) {
    if (force || !_model->IsPowerupActive) {
        _model->InitialMultiplierIndex = index;
        _model->InitialMultiplier = ArrayUtils::SafeGet(_settings->initialMultipliers, index);
    }
}

void PachinkoMinigameController::AddBall(IBallController& ball) {
    _model->isPowerupUnused = false;
    // A ball keeps the price it was added at, so a later change of multiplier does not alter the
    // tickets counted for it.
    if (!_model->balls.Contains(ball)) {
        _model->balls.Add(ball, PriceOfDrop());
    }
}

// Moves the ball's points into the settled ones without changing the total: with 50 settled and 30
// on the ball, Points() gives 80 before and after. Left in the map, the ball would count twice.
void PachinkoMinigameController::RemoveBallAndAddPoints(IBallController& ball) {
    _model->balls.Remove(ball);
    _model->points += ball.GetPoints();
}

int PachinkoMinigameController::GetCurrentPoints() const {
    return _model->Points();
}

float PachinkoMinigameController::GetRewardForIndex(int index) const {
    const List<float>& rewards = _model->IsPowerupActive ? _settings->powerupRewards : _settings->defaultRewards;
    return rewards.HasIndex(index) ? rewards[index] : 0;
}

void PachinkoMinigameController::LevelCompletedProcess(bool victory) {
    // Points() includes balls still in the air, so the payout comes before the map is cleared.
    // Points and map are then emptied so that nothing is paid twice.
    _pointsService->AddPoints(*this, _model->Points(), true);
    _model->points = 0;
    _model->balls.Clear();
    // A bomb never takes it, nor does a prize if it was bought while the machine cheered for the last ball.
    if (victory && !_model->isPowerupUnused) {
        _model->IsPowerupActive = false;
        Tell(_powerupListeners, &PowerupListener::OnPowerupDeactivated);
    }
    _eventsListener->MinigameLevelCompleted(victory);
    TryReloadBalls();
}

void PachinkoMinigameController::TryActivatePowerup(const Action<>& onSuccess, const Action<>& onFail) {
    const auto activate = [this, onSuccess] {
        SetInitialMultiplier(0, true);
        _model->IsPowerupActive = true;
        // A ball already falling at the purchase counts as use, so the next victory ends the
        // power-up. With none in the air, it outlasts victories until a ball is added.
        _model->isPowerupUnused = _model->balls.IsEmpty();
        Tell(_powerupListeners, &PowerupListener::OnPowerupActivated);
        onSuccess();
    };
    if (_model->IsPowerupActive) {
        onSuccess();
    } else if (_currenciesSystem->GetPremiumCurrencyController(_settings->powerupCurrencyId)) {
        _gemSpending->Spend(GetPowerupCost(), {TemplateId()}, {this, activate}, onFail);
    }
}

// The price goes by difficulty index. NoPowerupCost means that nothing is for sale, because the
// power-up is running or no prices are listed.
int PachinkoMinigameController::GetPowerupCost() const {
    const List<int>& prices = _model->StaticModel()->PowerupGems();
    const bool isForSale = !_model->IsPowerupActive && !prices.IsEmpty();
    return !isForSale ? MinigamesConstants::NoPowerupCost : ArrayUtils::SafeGet(prices, DifficultyIndex());
}

void PachinkoMinigameController::PauseMinigame() {
    Tell(_pauseListeners, &PauseListener::OnPachinkoPaused);
}

void PachinkoMinigameController::ResumeMinigame() {
    Tell(_pauseListeners, &PauseListener::OnPachinkoResumed);
}

void PachinkoMinigameController::AddPowerupListener(PowerupListener& listener) {
    if (!_powerupListeners.Contains(&listener)) {
        _powerupListeners.Add(listener);
    }
}

void PachinkoMinigameController::RemovePowerupListener(PowerupListener& listener) {
    _powerupListeners.Remove(&listener);
}

void PachinkoMinigameController::AddPauseListener(PauseListener& listener) {
    if (!_pauseListeners.Contains(&listener)) {
        _pauseListeners.Add(listener);
    }
}

void PachinkoMinigameController::RemovePauseListener(PauseListener& listener) {
    _pauseListeners.Remove(&listener);
}

void PachinkoMinigameController::LoadPersistentData(const Ref<MinigamePersistentData>& data) {
    if (const auto record = data.As<PachinkoPersistentData>()) {
        _lastLoadData = record;
        DifficultySubController().SetDifficultyIndex(record->difficultyIndex);
        _model->points = record->points;
        _model->IsPowerupActive = record->isPowerupActive;
        TakeBackFromTheAir(*record);
    }
}

/// The record may be loaded again, but its tickets come back once.
void PachinkoMinigameController::TakeBackFromTheAir(PachinkoPersistentData& record) {
    // The tickets go back to the player, so the points of those balls must no longer count in
    // PointsInPlay().
    record.pointsInTheAir = 0;
    // Reads the count and zeroes it in one step. _lastLoadData holds the same record, so loading
    // it again adds nothing. With 4 tickets owned and 6 in the air, the player ends up with 10.
    if (const int tickets = std::exchange(record.ticketsInTheAir, 0); tickets > 0) {
        _currenciesSystem->SetAmount(Currency(), _currenciesSystem->GetAmount(Currency()) + tickets);
    }
}

Ref<MinigamePersistentData> PachinkoMinigameController::GeneratePersistentData() const {
    const auto record = New<PachinkoPersistentData>();
    record->points = _model->points;
    record->pointsInTheAir = _model->Points() - _model->points;
    record->ticketsInTheAir = _model->TicketsInTheAir();
    record->isPowerupActive = _model->IsPowerupActive;
    return Stamped(record);
}

std::string PachinkoMinigameController::Currency() const {
    return _model->StaticModel()->ResourceCostType();
}

// With a cost of 2 per try and a multiplier of 5, a drop costs 10 tickets.
int PachinkoMinigameController::PriceOfDrop() const {
    return _model->StaticModel()->TicketCostPerTry() * _model->InitialMultiplier;
}

// Returns at once if no change is running, so the change has to be requested first. LoadGame
// depends on this wait, because it then looks for the view in the new scene.
Routine PachinkoMinigameController::SceneChange() {
    while (_kernel->ChangingSecondaryScene()) {
        co_await Seconds(PollSeconds);
    }
}

} // namespace game
