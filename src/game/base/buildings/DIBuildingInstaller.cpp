/*
 * Offers one shared rules object, together with the building factory and `BuildingSystem`, which
 * has both injected.
 */
#include "game/base/buildings/DIBuildingInstaller.h"

#include "game/base/buildings/BuildingSystem.h"

namespace game {

REGISTER(DIBuildingInstaller);

void DIBuildingInstaller::InstallBindings(Container& container) {
    container.Bind<Building::Factory>();
    container.BindInstance(_buildings);
    container.Bind<BuildingSystem>();
}

} // namespace game
