/*
 * Edits the list of waiting visitor ids that the current island's model holds, so what is read or
 * changed depends on which island is current at the call.
 */
#include "game/park/generators/toilets/ToiletSystem.h"

#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

DESCRIBE(ToiletSystem) {
    INJECT(_peopleSystem, _marketSystem);
}

void ToiletSystem::AddToToiletQueue(int visitorId) {
    _marketSystem->CurrentIslandModel()->toiletUsersID.Add(visitorId);
}

void ToiletSystem::RemoveFromWaitingWC(int visitorId) {
    _marketSystem->CurrentIslandModel()->toiletUsersID.Remove(visitorId);
}

List<Ref<IPeopleController>> ToiletSystem::GetAllToiletUsers() {
    List<Ref<IPeopleController>> users;
    // The exchange empties the list before the loop starts, so an id is handed out once. An id
    // without a controller is dropped.
    for (const int id : std::exchange(_marketSystem->CurrentIslandModel()->toiletUsersID, {})) {
        if (const Ref<IPeopleController> user = _peopleSystem->GetControllerFor(id)) {
            users.Add(user);
        }
    }
    return users;
}

} // namespace game
