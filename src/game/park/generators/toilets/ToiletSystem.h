#pragma once

#include "game/Game.h"

namespace game {

class IPeopleController;
class MarketSystem;
class PeopleSystem;

/// Keeps the island's list of the visitors who wait for a toilet block to call them.
class ToiletSystem : public Component {
public:
    static void Describe(Type<ToiletSystem>& type);

    void AddToToiletQueue(int visitorId);
    void RemoveFromWaitingWC(int visitorId);
    /// Takes them all off the list.
    List<Ref<IPeopleController>> GetAllToiletUsers();

private:
    Inject<PeopleSystem> _peopleSystem;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
