#pragma once

#include "engine/core/Type.h"

namespace game {

using namespace engine;

/// A kind of building. The arrays about a construction go by the level that it leads to, and those about
/// production by the level at which the building stands.
class BuildingStaticModel : public virtual Object {
public:
    static void Describe(Type<BuildingStaticModel>& type);

    std::string id;
    std::string name;
    int width = 0;
    int height = 0;
    std::string category;
    std::string worker_required; ///< A resource, or "none".
    Array<std::string> build_resource_1;
    Array<int> build_cost_1;
    Array<std::string> build_resource_2;
    Array<int> build_cost_2;
    Array<int> build_duration; ///< Seconds; a negative entry cannot be built.
    Array<int> experience_reward;
    Array<int> main_building_requeriment; ///< Empty when nothing is required.
    Array<int> max_per_main_building_level;
    Array<std::string> resource_produced;
    Array<int> resource_production; ///< Units an hour.
    Array<int> resource_storage;
    Array<int> boost_cost;
    int boost_duration = 0; ///< In seconds.
    double boost_factor = 0;
    bool produce_when_full = false;
};

} // namespace game
