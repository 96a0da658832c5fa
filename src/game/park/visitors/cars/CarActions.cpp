// The actions with which a state graph stops and starts the arrival of cars.

#include "engine/graphs/StateAction.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/cars/CarSystem.h"

namespace game {

/// An action that has to do with cars.
class CarAction : public StateAction {
public:
    static void Describe(Type<CarAction>& type);

protected:
    Inject<MarketSystem> _marketSystem;
    Inject<CarSystem> _carSystem;
};

DESCRIBE(CarAction) {
    INJECT(_marketSystem, _carSystem);
}

/// Lets cars come.
class EnableCarSpawning : public CarAction {
protected:
    void OnEnter() override {
        _marketSystem->EnableCarSpawn();
        Finish();
    }
};
REGISTER(EnableCarSpawning);

/// Keeps new cars away. Those that are here finish their visit.
class DisableCarSpawning : public CarAction {
protected:
    void OnEnter() override {
        _marketSystem->DisableCarSpawn();
        Finish();
    }
};
REGISTER(DisableCarSpawning);

} // namespace game
