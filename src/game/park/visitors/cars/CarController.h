#pragma once

#include "game/Game.h"

namespace game::park {

class IPeopleController;

/// One car, from its arrival until it has left.
class CarController : public virtual Object {
public:
    void AddPeople(const Ref<IPeopleController>& visitor);
    void StartParking();
    void ForceParked();
};

} // namespace game::park
