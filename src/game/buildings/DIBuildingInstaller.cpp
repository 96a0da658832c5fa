/*
 * Binds the building factory, the building system and `_buildings`, an existing instance that the
 * container hands out as it is.
 */
#include "game/buildings/DIBuildingInstaller.h"

#include "game/buildings/BuildingSystem.h"

namespace game::buildings {

REGISTER(DIBuildingInstaller);

void DIBuildingInstaller::InstallBindings(Container& container) {
    container.Bind<Building::Factory>();
    container.BindInstance(_buildings);
    container.Bind<BuildingSystem>();
}

} // namespace game::buildings
