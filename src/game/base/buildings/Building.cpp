/*
 * Answers questions about a building's costs, rewards and output by looking up a level in the
 * template's lists. The level is always the caller's and not the one in Data, so a screen can ask
 * about a level not yet reached.
 */
#include "game/base/buildings/Building.h"

#include "game/base/kernel/collections/ArrayUtils.h"

namespace game {

using ArrayUtils::SafeGet;

// Replaces both references. A Building made without arguments needs this before its getters are
// used, as they follow the references without a check.
void Building::Init(const Ref<BuildingStaticModel>& staticModel, const Ref<BuildingDynamicModel>& data) {
    Template = staticModel;
    Data = data;
}

// The first and second resource are kept in separate lists, and the same index picks the matching
// cost in GetBuildCost. Any other index gives "none", with a cost of 0.
std::string Building::GetBuildResource(int level, int resourceIndex) const {
    if (resourceIndex != 0 && resourceIndex != 1) {
        return "none";
    }
    return SafeGet(resourceIndex == 0 ? Template->build_resource_1 : Template->build_resource_2, level);
}

int Building::GetBuildCost(int level, int resourceIndex) const {
    if (resourceIndex != 0 && resourceIndex != 1) {
        return 0;
    }
    return SafeGet(resourceIndex == 0 ? Template->build_cost_1 : Template->build_cost_2, level);
}

int Building::GetBuildDuration(int level) const {
    return SafeGet(Template->build_duration, level);
}

int Building::GetExperienceReward(int level) const {
    return SafeGet(Template->experience_reward, level);
}

int Building::GetMainBuildingRequirement(int level) const {
    return SafeGet(Template->main_building_requeriment, level);
}

std::string Building::GetResourceProduced(int level) const {
    return SafeGet(Template->resource_produced, level);
}

int Building::GetResourceProduction(int level) const {
    return SafeGet(Template->resource_production, level);
}

int Building::GetResourceStorage(int level) const {
    return SafeGet(Template->resource_storage, level);
}

int Building::GetBoostCost(int level) const {
    return SafeGet(Template->boost_cost, level);
}

int Building::GetMaxPerMainBuildingLevel(int mainBuildingLevel) const {
    return SafeGet(Template->max_per_main_building_level, mainBuildingLevel);
}

} // namespace game
