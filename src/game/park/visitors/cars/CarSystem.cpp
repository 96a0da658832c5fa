/*
 * Builds cars from pooled views and keeps their controllers in one map by id, VIP cars among them.
 * Ids come from a single counter, so cars of different kinds do not clash. Removal takes two
 * steps: DeleteCar notes the id and ProcessDeletedCars later disposes of the car, so a car may ask
 * to be removed while Tick walks the map.
 */
#include "game/park/visitors/cars/CarSystem.h"

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/vip/CarVIPController.h"
#include "game/park/visitors/vip/VIPSystem.h"

namespace game {

DESCRIBE(CarSystem) {
    INJECT(carFactory, _vipSystem, _marketSystem);
    INJECT_ID(gameplayPool, SceneObjectPool::GameplayId);
    FIELDS(premiumCars);
}

void CarSystem::Tick(float deltaTime) {
    for (const auto& [id, car] : activeCars) {
        car->Tick(deltaTime);
    }
}

Ref<CarController> CarSystem::CreateNormalCar() {
    const Ref<CarView> view = gameplayPool->getObject("CarView")->GetComponent<CarView>();
    RandomizeVisuals(*view);
    return CreateCarController(GetCardId(), view);
}

Ref<CarController> CarSystem::CreatePremiumCar(const std::string& premiumCarId) {
    const Ref<CarView> view = gameplayPool->getObject("CarView")->GetComponent<CarView>();
    view->SetVisuals(premiumCars.Find(premiumCarId));
    return CreateCarController(GetCardId(), view);
}

Ref<CarController> CarSystem::CreateCarController(int id, const Ref<CarView>& view) {
    return activeCars.Add(id, carFactory->Create(New<CarModel>(id), view));
}

void CarSystem::RandomizeVisuals(CarView& view) const {
    const Ref<CustomCarVisuals>& custom = _marketSystem->View()->CarVisuals();
    // An empty custom set counts as none, since a random pick needs at least one entry.
    if (custom && !custom->CarVisuals.Cars.IsEmpty()) {
        view.SetVisuals(IEnumerableUtils::GetRandomElement(custom->CarVisuals.Cars));
    } else {
        view.RandomizeVisuals();
    }
}

bool CarSystem::CanSpawnVIPCar() const {
    return _vipSystem->CanSpawnVIPCar();
}

Ref<CarController> CarSystem::CreateVipCar() {
    const Ref<CarVIPController> car = _vipSystem->CreateCar(GetCardId());
    return activeCars.Add(car->Model()->id, car);
}

Ref<CarVIPView> CarSystem::CreateVIPCarView() {
    return gameplayPool->getObject("CarVIPView")->GetComponent<CarVIPView>();
}

void CarSystem::DeleteCar(int carId) {
    // Unknown ids and those already noted are ignored, so a car deleted twice is disposed of once.
    if (activeCars.Contains(carId) && !carsToDelete.Contains(carId)) {
        carsToDelete.Add(carId);
    }
}

void CarSystem::ProcessDeletedCars() {
    // Ids are taken one at a time, so any noted during a Dispose are handled in the same call.
    while (!carsToDelete.IsEmpty()) {
        const int carId = carsToDelete.TakeAt(0);

        // First, since a disposed car no longer knows its passengers.
        if (_vipSystem->IsVIPCar(carId)) {
            _vipSystem->RemoveCar(carId);
        }
        if (const Ref<CarController> car = activeCars.GetOr(carId)) {
            // Removed before Dispose, so that a DeleteCar for this id from within it finds nothing
            // and is ignored.
            activeCars.Remove(carId);
            car->Dispose();
        }
    }
}

void CarSystem::DeleteAll() {
    // DeleteCar only notes ids and leaves activeCars unchanged, so the keys can be walked here.
    for (int carId : activeCars.Keys()) {
        DeleteCar(carId);
    }
    ProcessDeletedCars();
}

void CarSystem::ParkAllCars() {
    for (const Ref<CarController>& car : activeCars.Values()) {
        car->ForcePark();
    }
}

Ref<CarController> CarSystem::GetCarGoingToParking() const {
    // Gives the first match in the map's order, or an empty reference when no car is on its way
    // in.
    return activeCars.Values().FindOrDefault([](const Ref<CarController>& car) { return car->IsGoingToParking(); });
}

int CarSystem::CarsParkedCount() const {
    return activeCars.Values().CountIf([](const Ref<CarController>& car) { return car->IsCarParked(); });
}

} // namespace game
