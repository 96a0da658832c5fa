/*
 * Names the reply fields of the building calls and binds the calls for the factory.
 */
#include "game/base/server/calls/BuildingCalls.h"

#include "game/base/server/CallFactory.h"

namespace game {

DESCRIBE(CallBuildingsBase) {
    FIELDS(buildingId, message);
}

DESCRIBE(CallCollect) {
    FIELDS(productionValue);
}

REGISTER(DIBuildingServiceInstaller);

void DIBuildingServiceInstaller::InstallBindings(Container& container) {
    // A new building call has to be added to this list to be bound with the others.
    BindCalls<CallCreateMainBuilding, CallCreate, CallCreateInstantly, CallCancelLevelUp, CallLevelUp,
              CallLevelUpInstantly, CallFinishLevelUp, CallFinishLevelUpInstantly, CallProduce, CallCollect, CallBoost>(
        container);
}

} // namespace game
