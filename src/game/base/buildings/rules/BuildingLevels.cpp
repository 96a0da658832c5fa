/*
 * Turns a template's parallel arrays into one row for a level. An index outside an array reads as
 * 0 or "none", so arrays of different lengths do no harm to each other.
 */
#include "game/base/buildings/rules/BuildingLevels.h"

namespace game {

namespace {

int NumberAt(const List<int>& numbers, int index) {
    return numbers.HasIndex(index) ? numbers[index] : 0;
}

std::string ResourceAt(const List<std::string>& resources, int index) {
    return resources.HasIndex(index) ? resources[index] : NoResource;
}

} // namespace

// The level is not bounded here: with three entries, level 3 costs nothing and takes no time.
Construction::Construction(const BuildingStaticModel& staticModel, int level) {
    costs.Add({ResourceAt(staticModel.build_resource_1, level), NumberAt(staticModel.build_cost_1, level)});
    costs.Add({ResourceAt(staticModel.build_resource_2, level), NumberAt(staticModel.build_cost_2, level)});
    duration = NumberAt(staticModel.build_duration, level);
    experience = NumberAt(staticModel.experience_reward, level);
}

// Each array is bounded by its own length: with three entries, level 5 reads index 2 and level -1
// reads index 0.
Output::Output(const BuildingStaticModel& staticModel, int level) {
    resource = ResourceAt(staticModel.resource_produced, BoundedIndex(level, staticModel.resource_produced));
    rate = NumberAt(staticModel.resource_production, BoundedIndex(level, staticModel.resource_production));
    storage = NumberAt(staticModel.resource_storage, BoundedIndex(level, staticModel.resource_storage));
    boostCost = NumberAt(staticModel.boost_cost, BoundedIndex(level, staticModel.boost_cost));
}

} // namespace game
