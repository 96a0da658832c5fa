/*
 * Carries out the prestige reset, which trades the current park for points, and forwards bonus
 * purchases to the service. A reset waits for a running server exchange, then collects the points,
 * clears the park, saves a fresh island and starts the park again. The order matters, because the
 * new save takes its points from the live model after they were added. One flag covers the whole
 * way from the request to the restarted park, so two resets cannot overlap.
 */
#include "game/features/prestige/PrestigeUseCases.h"

#include "engine/tween/Tween.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/server/Errand.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/IslandSaveModel.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveService.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/props/FairySystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

namespace {

using Constants = RotatingEventPrestigeConstants;

constexpr float PauseBeforeRestartSeconds = 0.2f;

} // namespace

DESCRIBE(PrestigeUseCases) {
    INJECT(_prestigeService, _managersSystem, _gameplaySystem, _marketSystem, _staticModelProvider, _unitWalkSystem,
           _carSystem, _peopleSystem, _fairySystem, _tutorialSystem, _uiSystem, _saveService, _saveSystem,
           _biGameEvents, _messageBus, _vipSystem, _boostersSystem, _waitingService);
}

// Also calls onCompleted when no reset starts, so the callback does not prove that points were
// gained.
void PrestigeUseCases::ResetToIncreasePrestigePoints(const Action<>& onCompleted) {
    if (_isResetting || !_prestigeService->CanApplyPrestige()) {
        onCompleted();
        return;
    }
    // Set before the routine starts, so a second request is turned away even while the first still
    // waits for the server. OnParkRestarted clears it.
    _isResetting = true;
    StartRoutine(*this, Reset(onCompleted));
}

// Takes the callback by value, because a reference parameter could dangle once the routine is
// suspended.
Routine PrestigeUseCases::Reset(Action<> onCompleted) {
    // Waits until the exchange is over and its popup is gone, so the save is not replaced in the
    // middle of it.
    if (Errand::IsExchangeUnderWay()) {
        _waitingService->CoverErrands();
        co_await Until([this] {
            return !Errand::IsExchangeUnderWay() && !_uiSystem->FindVisibleMenu("WaitingServerResponsePopup");
        });
    }
    const Sequence reset = NewSequence();
    if (!TestABUtils::CarnivalRevamp()) {
        reset.Append(_uiSystem->ShowStellarResetMenu());
    }
    reset.AppendCallback({this, &PrestigeUseCases::ResetSave})
        .AppendInterval(PauseBeforeRestartSeconds)
        .AppendCallback({this, &PrestigeUseCases::RestartPark})
        .OnComplete(onCompleted);
}

void PrestigeUseCases::ResetSave() {
    _gameplaySystem->Pause();
    // Has to precede CreateRestartedIsland, which copies the points and the emptied money into the
    // new save.
    CollectPoints();
    StopPark();

    const Ref<IslandSaveModel> island = CreateRestartedIsland();
    // The evolution survives the reset, so its statistics are set to the value carried over, while
    // the parking level starts again at 0.
    _marketSystem->SetStatistic(QuestConstants::REACH_EVOLUTION, island->evolution);
    _marketSystem->SetStatistic(QuestConstants::GetReachEvolutionInIsland(island->id), island->evolution);
    _marketSystem->SetStatistic(QuestConstants::GetReachParkingLevelStatistic(island->id), 0);

    const Ref<MarketSaveModel> save = _saveService->GenerateSaveModel();
    // Replaces only this island's entry in the full save; the other islands stay as they were
    // generated.
    save->islands.Set(island->id, island);
    _saveSystem->SaveReset(*save);
    _managersSystem->Dispose();
    _messageBus->Notify(SaveModelCreatedEvent{save});
}

void PrestigeUseCases::CollectPoints() {
    // Counted first, so the event sent below includes this reset: the first one reports 1.
    _marketSystem->AddToStatistic(Constants::PRESTIGE_COUNT_STATISTIC, 1, /*ignoreEvent=*/true);
    const double resets = _marketSystem->GetStatistic(Constants::PRESTIGE_COUNT_STATISTIC);
    const double held = _prestigeService->GetCurrentPrestigePoints();
    // Read before AddPrestigePoints, which sets the money behind this number to zero.
    const double gained = _prestigeService->GetPrestigePointsForCurrentMoneyAccumulated();
    _biGameEvents->EnqueueUniqueObjectiveEvent(Constants::PRESTIGE_UNIQUE_OBJECTIVE, {resets, held, gained});
    _prestigeService->AddPrestigePoints(gained);
}

void PrestigeUseCases::StopPark() {
    _unitWalkSystem->EndJob(/*forceEnd=*/true);
    _unitWalkSystem->ResetActiveUnits();
    _uiSystem->DestroyAllProgressWidgets();

    // The points have been collected, so the reset must go on whatever happens here.
    Guarded("prestige", [&] {
        _carSystem->DeleteAll();
        _peopleSystem->DeleteAll();
        _fairySystem->Dispose();
        _vipSystem->DestroyHelicopter();
        _boostersSystem->Dispose();
        _uiSystem->OnBuyEvolution();
    });
    // Stands outside the guard, so it does not depend on the steps inside getting through.
    _marketSystem->DeleteAllGenerators();
}

// Starts from the initial model and copies over just what outlives a reset. Anything else that
// should be kept has to be added here, or it falls back to its initial value.
Ref<IslandSaveModel> PrestigeUseCases::CreateRestartedIsland() const {
    const IslandModel& current = *_marketSystem->CurrentIslandModel();
    const Ref<IslandSaveModel> island = IslandSaveModel::CreateInitialModel(*_staticModelProvider, current.id);
    island->evolution = current.evolution;
    island->currentArena = current.currentArena;
    island->customersServed = current.customersServed;
    island->prestigeSaveModel = _prestigeService->GenerateCurrentSaveModel();
    return island;
}

// The rest of the restart waits in OnParkRestarted, which the gameplay system gets as its
// callback.
void PrestigeUseCases::RestartPark() {
    _unitWalkSystem->Reset();
    _gameplaySystem->Initialize({this, &PrestigeUseCases::OnParkRestarted});
}

void PrestigeUseCases::OnParkRestarted() {
    _isResetting = false;
    // The player may have looked at a corner that is bare again.
    _uiSystem->WorldCameraMovement().MoveTween(_marketSystem->View()->ArrivalSight()->Position(), /*fixAxis=*/false, 0);
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        _saveSystem->OnTimeAwayCounted();
    } else { // The event has ended meanwhile, so this is the park at home.
        _gameplaySystem->TryShowWelcomeBack({});
    }
    // Ends the pause that ResetSave began.
    _gameplaySystem->Resume();
    _tutorialSystem->UnlockInput();
    _biGameEvents->EnqueueGoalEvent();
}

bool PrestigeUseCases::CanPurchaseNextPrestigeBonus() const {
    return _prestigeService->CanPurchaseNextBonus();
}

// The service checks the level and the price again, and calls onFailed when nothing can be bought.
void PrestigeUseCases::PurchaseNextPrestigeBonus(const Action<>& onSuccess, const Action<>& onFailed) {
    _prestigeService->PurchaseNextBonus(onSuccess, onFailed);
}

} // namespace game
