/*
 * Maps the table's columns to the fields, two of them under snake-case names.
 */
#include "game/features/videos/upgrades/AdsUpgradeLevelsStaticModel.h"

namespace game {

DESCRIBE(AdsUpgradeLevelsStaticModel) {
    FIELDS(id, cooldown);
    FIELD_AS(dailyAds, "daily_ads");
    FIELD_AS(levelsAmount, "levels_amount");
}

} // namespace game
