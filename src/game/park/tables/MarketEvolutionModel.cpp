/*
 * Ties the members of an evolution record to the keys of its data. FIELDS uses the member's own
 * name as the key, so renaming such a member also changes the key it is read from; FIELD_AS names
 * the key apart.
 */
#include "game/park/tables/MarketEvolutionModel.h"

namespace game {

DESCRIBE(MarketEvolutionModel) {
    FIELDS(id, price, price_type, unlock_parameters, unlock_goals, navigation_type, navigation_id);
    FIELDS(multiplier, cost_multiplier, evolution_money, scene, icon, target_multiplier, target_multiplier_enabled);
    FIELD_AS(islandId, "island_id");
    FIELD_AS(evolutionIndex, "evolution_index");
    FIELD_AS(newGenerator, "new_generator");
    FIELD_AS(tokenSlots, "token_slots");
    FIELD_AS(generatorsMaxLevelId, "generators_max_level_id");
    FIELD_AS(generatorsMaxLevel, "generators_max_level");
    // Searching the data for variantIndex finds nothing, as the key shares only its last word.
    FIELD_AS(variantIndex, "prefab_index");
    FIELD_AS(smallIcon, "small_icon");
    FIELD_AS(minTimeInterstitial, "min_time_interstitial");
    FIELD_AS(extraTimeInterstitial, "extra_time_interstitial");
    FIELD_AS(autoCollectManagerIds, "auto_collect_manager_ids");
    FIELD_AS(autoCollectManagerLevels, "auto_collect_manager_levels");
}

} // namespace game
