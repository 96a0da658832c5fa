#pragma once

#include "game/Game.h"

namespace game::park {

class CarController;

/// The park's cars, by id.
class CarSystem : public Component {
public:
    Ref<CarController> CreateNormalCar();
    Ref<CarController> CreatePremiumCar(const std::string& premiumCarId);
    Ref<CarController> CreateVipCar();
    Ref<CarController> GetCarGoingToParking() const;
};

} // namespace game::park
