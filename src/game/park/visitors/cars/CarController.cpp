#include "game/park/visitors/cars/CarController.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {
namespace {

/// The seconds before each visitor gets out.
const RandomWaitForSeconds WaitsToGetOut({0.2f, 0.3f, 0.4f, 0.5f, 0.6f, 0.7f});

} // namespace

DESCRIBE(CarController) {
    INJECT(carSystem, peopleSystem, marketSystem, MessageBus);
    INJECT_ID(gameplayerObjectPool, SceneObjectPool::GameplayId);
}

CarController::CarController(const Ref<CarModel>& model, const Ref<CarView>& view) : _model(model), _view(view) {
    _view->Initialize(_model);
    _view->OnClicked = Action<CarView&>(this, &CarController::OnClickedEvent).Weakly();
    _view->OnParkInSlotFinished = Action<>(this, &CarController::OnParkInSlotFinished).Weakly();
}

void CarController::AddPeople(const Ref<IPeopleController>& visitor) {
    if (visitor) {
        _model->peopleInside.Add(visitor);
    }
}

void CarController::StartParking() {
    _status = eStatus::GOING_TO_PARKING;
    _view->SpawnCar();
    hasParking = _view->EnterParking();
}

void CarController::Tick(float deltaTime) {
    if (_status == eStatus::EXITTING) {
        StateExitting();
    } else if (_status == eStatus::GOING_TO_PARKING) {
        StateGoingToParking();
    }
}

void CarController::StateGoingToParking() {
    if (!_view->IsParkingFinished()) {
        return;
    }
    if (!hasParking) {
        PrepareDeleteCarAndPeople();
        return;
    }
    _status = eStatus::WAITING_TO_RETURN_PEOPLE;
    visitorRoutine = StartRoutine(*this, SpawnPeople());
}

void CarController::StateExitting() {
    if (_view->hasArrivedToZone) {
        PrepareDeleteCarAndPeople();
        _status = eStatus::NONE;
    }
}

void CarController::PrepareDeleteCarAndPeople() {
    carSystem->DeleteCar(_model->id);
    for (const Ref<IPeopleController>& visitor : _model->peopleInside) {
        peopleSystem->DeletePeople(visitor->GetId());
    }
}

void CarController::OnParkInSlotFinished() {
    const Ref<ParkingController> parking = marketSystem->parkingController();
    if (_model->IsParkingSlotUnderground()) {
        parking->OnCarEntersUndergroundParking(_model->undergroundParkingSlotIndex);
        _view->VisualObject()->SetActive(false);
    } else {
        parking->OnCarParkInSurfaceSlotFinished(*_model);
    }
}

Routine CarController::SpawnPeople() {
    const List<Ref<IPeopleController>> visitors = _model->peopleInside;
    for (const Ref<IPeopleController>& visitor : visitors) {
        co_await WaitsToGetOut.GetRandom();
        if (!_view) { // A restart has taken the park away.
            co_return;
        }
        visitor->StartFromCar(_model->parkingSlotIndex, this);
        MessageBus->Notify(PeopleSpawnedFromCarEvent{.People = visitor, .Car = this});
        if (!_model) {
            co_return;
        }
    }
    SetOnlyReturnToCarFirstPeople();
    LeaveWhenAllAreBack();
}

void CarController::SetOnlyReturnToCarFirstPeople() {
    while (_model->peopleInside.Count() > 1) {
        _model->peopleInside.TakeLast()->SetCarNull();
    }
}

void CarController::ForcePark() {
    _view->ForcePark();
}

void CarController::ForceParked() {
    ForcePark();
    _status = eStatus::WAITING_TO_RETURN_PEOPLE;
    for (const Ref<IPeopleController>& visitor : _model->peopleInside) {
        visitor->EnablePerson(_model->parkingSlotIndex, this);
    }
    LeaveWhenAllAreBack();
}

void CarController::OnePeopleReturned() {
    if (_model) {
        ++_model->returnedPeopleCount;
        LeaveWhenAllAreBack();
    }
}

void CarController::LeaveWhenAllAreBack() {
    if (_model->returnedPeopleCount >= _model->peopleInside.Count()) {
        ExitParking();
    }
}

void CarController::ExitParking() {
    _status = eStatus::EXITTING;
    _view->ExitParking();
}

void CarController::Dispose() {
    visitorRoutine.Stop();
    if (_view) {
        _view->Dispose();
        gameplayerObjectPool->unloadObject(_view->GetNode());
    }
    _model = nullptr;
    _view = nullptr;
}

} // namespace game
