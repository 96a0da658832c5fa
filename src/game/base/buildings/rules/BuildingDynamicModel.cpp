/*
 * Lists the fields by which the engine's type description knows a building's record.
 */
#include "game/base/buildings/rules/BuildingDynamicModel.h"

namespace game {

DESCRIBE(BuildingDynamicModel) {
    FIELDS(id, templateId, level, storedResources, lastProductionTime, startBuildTime, bIsBuilding, bIsBoosted,
           boostStartTime, position);
}

} // namespace game
