/*
 * Carries one bus through its trip. Initialize borrows a view and draws the number of passengers,
 * and GoToMarket drives the view in. Its arrival callback starts an endless sequence that calls
 * LetNextOut until the model counts nobody aboard; then the bus drives out, OnLeavesMap is told
 * and the view goes back. Since GoToMarket uses the view unchecked, IsInitialized must hold first.
 */
#include "game/features/boosters/BusBoosterController.h"

#include "game/base/kernel/feedback/Feedback.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/boosters/BusBoosterSystem.h"
#include "game/features/boosters/BusBoosterView.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"

namespace game {

namespace {

constexpr float SecondsPerPassenger = 0.4f;
/// After that the next one gets out even so, or the bus would never leave a park whose entrances are always full.
constexpr float LongestHoldSeconds = 15;
constexpr float SpawnSpread = 0.1f;

/// So many come at once that they are given longer to find a ride.
constexpr float PassengerPatienceSeconds = 90;

} // namespace

DESCRIBE(BusBoosterController) {
    INJECT(_busSystem, _viewFactory, _audioSystem);
}

BusBoosterController::BusBoosterController(BusBoosterModel model) : _model(std::move(model)) {}

void BusBoosterController::Initialize() {
    _view = _viewFactory->Create(Replace(_model.Id(), BUS_BOOSTER_ID_TRIM_TEMPLATE, ""));
    // Without a view the count stays 0 and IsInitialized stays false, by which the system knows to
    // drop this bus.
    if (_view) {
        _model.SetOccupation(Random::Range(_model.StaticModel->min_value, _model.StaticModel->max_value + 1));
    }
}

void BusBoosterController::GoToMarket() {
    _view->EnterParking({this, &BusBoosterController::OnBusReachesMarket});
}

void BusBoosterController::Dispose() {
    _spawnSequence.Kill();
    _model.SetOccupation(0);
    // Emptying _view first makes a second call harmless. That happens on each offered bus:
    // OnLeavesMap leads to PrepareForNextBoost, which disposes of it, and OnLeaveMarketFinished
    // then does so again.
    if (const Ref<BusBoosterView> view = std::exchange(_view, nullptr)) {
        _viewFactory->Dispose(*view);
    }
}

void BusBoosterController::OnBusReachesMarket() {
    _audioSystem->Play("bus_horn");
    _spawnSequence = NewGameplaySequence()
                         .SetLink(*_view)
                         .AppendInterval(SecondsPerPassenger)
                         .AppendCallback({this, &BusBoosterController::LetNextOut})
                         .SetLoops(Tween::Forever);
}

void BusBoosterController::LetNextOut() {
    if (_model.PeopleInsideCount == 0) {
        // The loop has no end of its own, so without this the bus would be told to leave again at
        // each turn.
        _spawnSequence.Kill();
        LeaveMarket();
        return;
    }
    // Those in any other status are dropped. Whoever stands in an entrance queue already lowers
    // RoomAtEntrances and must not be counted twice.
    _onTheWay = _onTheWay.Where([](const Ref<PeopleModel>& visitor) {
        return visitor->status == PeopleModel::eStatus::PARKING ||
               visitor->status == PeopleModel::eStatus::WAY_TO_CHECKOUT;
    });
    _heldSeconds += SecondsPerPassenger;
    // With room for 3 and 3 on the way, the next one is held. The hold breaks on the 38th turn, as
    // 38 times 0.4 is 15.2 seconds.
    if (_onTheWay.Count() < _busSystem->RoomAtEntrances() || _heldSeconds > LongestHoldSeconds) {
        _heldSeconds = 0;
        // The count goes down before SpawnClient, because CreateClient saves the number still
        // aboard and would otherwise include the one getting out.
        _model.SetOccupation(_model.PeopleInsideCount - 1);
        SpawnClient();
    }
}

void BusBoosterController::SpawnClient() {
    const Ref<IPeopleController> visitor = _busSystem->CreateClient();
    if (!visitor) {
        return;
    }
    const float x = Random::Range(-SpawnSpread, SpawnSpread);
    const float z = Random::Range(-SpawnSpread, SpawnSpread);
    const float usualPatience = MarketConfigurationStaticModel::Tuning().maxTimeInWaitingZone;
    // The visitor takes a surplus over the usual time: if that is 60 seconds, the surplus is 30.
    visitor->SetExtraTimeInWaitingZone(PassengerPatienceSeconds - usualPatience);
    visitor->StartFromBus(_busSystem->PeopleSpawnPoint() + Vec3(x, 0, z));
    _onTheWay.Add(visitor->GetModel());
}

void BusBoosterController::LeaveMarket() {
    _view->ExitParking({this, &BusBoosterController::OnLeaveMarketFinished});
}

void BusBoosterController::OnLeaveMarketFinished() {
    OnLeavesMap();
    Dispose();
}

DESCRIBE(BusBoosterControllerFactory) {
    INJECT(_container);
}

Ref<BusBoosterController> BusBoosterControllerFactory::Create(const BusBoosterModel& model) {
    return _container->Create<BusBoosterController>(model);
}

} // namespace game
