/*
 * Describes the fields of the building calls and binds the concrete call types into the container.
 */
#include "game/server/calls/BuildingCalls.h"

#include "game/server/CallFactory.h"

namespace game::server {

DESCRIBE(CallBuildingsBase) {
    FIELDS(buildingId, message);
}

DESCRIBE(CallCollect) {
    FIELDS(productionValue);
}

REGISTER(DIBuildingServiceInstaller);

void DIBuildingServiceInstaller::InstallBindings(Container& container) {
    // The list is explicit, so a new building call gets no binding from here until it is added.
    BindCalls<CallCreateMainBuilding, CallCreate, CallCreateInstantly, CallCancelLevelUp, CallLevelUp,
              CallLevelUpInstantly, CallFinishLevelUp, CallFinishLevelUpInstantly, CallProduce, CallCollect, CallBoost>(
        container);
}

} // namespace game::server
