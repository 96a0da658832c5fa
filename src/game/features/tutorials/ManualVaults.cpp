/*
 * Searches the current island's generators, in the order its static model lists them, for a
 * finished ride whose vault is not collected automatically.
 */
#include "game/features/tutorials/ManualVaults.h"

#include "game/park/generators/controllers/GeneratorControllerCommon.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/vault/GeneratorVaultSubController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"

namespace game {

Ref<GeneratorControllerCommon> FindFirstRideWithManualVault(const MarketSystem& market) {
    for (const std::string& id : market.CurrentIslandModel()->staticModel->generators) {
        const auto ride = market.FindController(id).As<GeneratorControllerCommon>();
        // The null check comes first, because the lookup and cast may give no ride for an id.
        if (ride && ride->Model()->IsBuilt() && !ride->Model()->IsConstructionInProgress() &&
            !ride->VaultSubController()->CanBeAutoCollected()) {
            return ride;
        }
    }
    return nullptr;
}

} // namespace game
