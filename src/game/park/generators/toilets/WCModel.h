#pragma once

#include "game/Game.h"

namespace game {

class IPeopleController;

/// The state of one stall of a toilet block.
class WCModel : public virtual Object {
public:
    enum class ePhase { NONE, WAITING_TO_SEARCH, READY, WAIT_PEOPLE_TO_ARRIVE, PRODUCING };

    explicit WCModel(int index) : _index(index) {}

    int Index() const { return _index; }

    ePhase phase = ePhase::NONE;
    float nextTimeSearch = 0; ///< The game time at which a waiting stall becomes ready.
    bool remainingCustomersToArrive = false;
    float timeToEndProduction = 0;
    Ref<IPeopleController> peopleDispatching;

private:
    int _index;
};

} // namespace game
