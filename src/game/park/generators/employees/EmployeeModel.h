#pragma once

#include "game/Game.h"

namespace game {

class IPeopleController;

/// The state of one cabin of a ride.
class EmployeeModel : public virtual Object {
public:
    enum class ePhase { NONE, WAITING_TO_SEARCH, READY, WAIT_PEOPLE_TO_ARRIVE, PRODUCING };

    explicit EmployeeModel(int index) : _index(index) {}

    int Index() const { return _index; }

    ePhase phase = ePhase::NONE;
    float nextTimeSearch = 0; ///< The game time at which a waiting cabin becomes ready.
    bool remainingCustomersToArrive = false;
    float timeToEndProduction = 0;
    List<Ref<IPeopleController>> peopleDispatching;
    int customersWaitingToSit = 0;
    int customersLeftToUnload = 0;

private:
    int _index;
};

} // namespace game
