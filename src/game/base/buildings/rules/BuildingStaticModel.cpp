/*
 * Lists the fields by which the engine's type description knows a template; the rules' JSON is
 * read into records of this type.
 */
#include "game/base/buildings/rules/BuildingStaticModel.h"

namespace game {

DESCRIBE(BuildingStaticModel) {
    FIELDS(id, name, width, height, category, worker_required, build_resource_1, build_cost_1, build_resource_2,
           build_cost_2, build_duration, experience_reward, main_building_requeriment, max_per_main_building_level,
           resource_produced, resource_production, resource_storage, boost_cost, boost_duration, boost_factor,
           produce_when_full);
}

} // namespace game
