/*
 * Fills in what TimedOfferController needs to sell the general manager: who owns one, which
 * product it is and how its offer is configured. Product and portrait belong to the current
 * island, so they change with it.
 */
#include "game/features/offers/no_ads/GeneralManagerController.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(GeneralManagerController) {
    INJECT(_assetProvider);
}

bool GeneralManagerController::HasCurrentIslandGeneralManager() const {
    return _marketSystem->HasGeneralManager();
}

Ref<Sprite> GeneralManagerController::GetManagerFaceSprite() const {
    return _assetProvider->ProvideResourceByName(CurrentIsland().manager_face_icon);
}

TimedOfferConfig GeneralManagerController::ReadConfig() const {
    // The island's own product goes along as the second argument to Parse.
    return TimedOfferConfig::Parse(Variable("permanent_manager_config"), RegularInAppId());
}

std::string GeneralManagerController::RegularInAppId() const {
    return CurrentIsland().manager_inapp;
}

} // namespace game
