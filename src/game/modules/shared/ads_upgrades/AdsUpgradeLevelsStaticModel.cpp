/*
 * Describes the ad upgrade levels, with two members stored under snake_case keys.
 */
#include "game/modules/shared/ads_upgrades/AdsUpgradeLevelsStaticModel.h"

namespace game::modules {

DESCRIBE(AdsUpgradeLevelsStaticModel) {
    FIELDS(id, cooldown);
    FIELD_AS(dailyAds, "daily_ads");
    FIELD_AS(levelsAmount, "levels_amount");
}

} // namespace game::modules
