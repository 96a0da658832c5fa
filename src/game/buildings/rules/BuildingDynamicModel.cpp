/*
 * Registers a building's changing state, such as its level and build times, with its type
 * description.
 */
#include "game/buildings/rules/BuildingDynamicModel.h"

namespace game::buildings {

DESCRIBE(BuildingDynamicModel) {
    FIELDS(id, templateId, level, storedResources, lastProductionTime, startBuildTime, bIsBuilding, bIsBoosted,
           boostStartTime, position);
}

} // namespace game::buildings
