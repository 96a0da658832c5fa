#pragma once

#include "game/park/visitors/cars/CarVisuals.h"

namespace game {

class CarController;
class CarView;
class CarVIPView;
class MarketSystem;
class SceneObjectPool;
class VIPSystem;

/// Owns the park's cars, by id. A new one stands still until it is told to start parking.
class CarSystem : public Component {
public:
    using Visuals = CarVisualSet;

    static void Describe(Type<CarSystem>& type);

    void Init() { IdCounter = 0; }
    void Tick(float deltaTime);

    Ref<CarController> CreateNormalCar();
    Ref<CarController> CreatePremiumCar(const std::string& premiumCarId);
    bool CanSpawnVIPCar() const;
    Ref<CarController> CreateVipCar();
    Ref<CarVIPView> CreateVIPCarView();

    /// Takes the next id.
    int GetCardId() { return IdCounter++; }

    /// The car stays active until `ProcessDeletedCars`.
    void DeleteCar(int carId);
    void ProcessDeletedCars();
    void DeleteAll();

    /// Puts every car where it was heading, for when the car park has been rebuilt under it.
    void ParkAllCars();

    Ref<CarController> GetCarGoingToParking() const;
    int CarsParkedCount() const;
    int ActiveCarsCount() const { return activeCars.Count(); }

private:
    Ref<CarController> CreateCarController(int id, const Ref<CarView>& view);
    void RandomizeVisuals(CarView& view) const;

    Inject<SceneObjectPool> gameplayPool;
    Inject<Factory<CarController>> carFactory;
    Inject<VIPSystem> _vipSystem;
    Inject<MarketSystem> _marketSystem;

    Visuals premiumCars;

    int IdCounter = 0;
    Map<int, Ref<CarController>> activeCars;
    List<int> carsToDelete;
};

} // namespace game
