/*
 * Registers the fields of an island record and joins its zone ids into one list.
 */
#include "game/park/tables/IslandStaticModel.h"

namespace game {

DESCRIBE(IslandStaticModel) {
    FIELDS(id, index, is_event_island, name, icon);
    FIELDS(generators, security, parking, toilet);
    FIELDS(evolutions, evolution_start_index, initial_money, allows_prestige, finish_spin);
    FIELDS(unlock_parameters, unlock_goals, navigation_type, navigation_id, unlock_cost, unlock_cost_type);
    FIELDS(general_manager, golden_gate);
    FIELDS(manager_icon, manager_face_icon, manager_background, manager_localization_key, manager_inapp);
    FIELDS(quality_name_localization_key, quality_description_localization_key, quality_inapp, quality_research_id);
}

List<std::string> IslandStaticModel::Zones() const {
    // Starts from a copy, so the record's own list stays as it is. Three rides and two entrances
    // give seven ids, since the car park and the toilets add one each, even when empty.
    List<std::string> zoneIds = generators;
    zoneIds.AddRange(security);
    zoneIds.Add(parking);
    zoneIds.Add(toilet);
    return zoneIds;
}

} // namespace game
