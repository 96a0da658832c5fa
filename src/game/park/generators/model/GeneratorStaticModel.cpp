/*
 * Lists the fields of the generator records by name, reads their tables by evolution and checks
 * the milestones of timed constructions. The getters leave short and empty tables to `SafeGet`, so
 * none of them tests the evolution itself. The milestone check walks three parallel tables, in
 * which one index stands for one milestone, and reports the first problem as text.
 */
#include "game/park/generators/model/GeneratorStaticModel.h"

#include "game/base/kernel/collections/ArrayUtils.h"

namespace game {

DESCRIBE(GeneratorStaticModelBase) {
    FIELDS(id, category, controller, id_zone, arena, min_evolution_needed, hide_until_build_possible,
           hide_until_unlocked, override_island, override_id);
    FIELDS(max_level, max_level_by_island, build_cost_type, build_cost, build_cost_evolution_multi, base_cost,
           base_cost_evolution_multi, grow_cost, start_sell_price, grow_production, gem_level_up_factor,
           min_level_for_gem_level_up);
    FIELDS(bonus_at_level, bonus_type, bonus_parameter);
    FIELDS(start_speed, speed_base_cost, speed_grow_cost, speed_base_animation, speed_grow_animation, max_speed_level);
    FIELDS(initial_employees, seats_per_cabin, employee_price, cabins_by_level);
    FIELDS(max_queue, salary_price, salary_bonus, queue_by_level, wc_chance, points_max_rating);
    FIELDS(visual_level_prefab, visual_level_change, ui_visual_level_change, queue_visual_level, reset_animation,
           banner_image, diorama);
    FIELDS(generator_manager_associated, max_level_per_manager_level, max_speed_level_per_manager_level);
    FIELDS(first_build_research_token_cost, first_build_construction_duration_seconds, construction_milestone_levels,
           construction_milestone_research_token_costs, construction_milestone_duration_seconds);
}

// Text that matches no name of the enum gives `UNKNOWN` instead of failing. The record keeps only
// the text, so it is parsed on each call.
eGeneratorCategory GeneratorStaticModelBase::Category() const {
    return ParseEnum<eGeneratorCategory>(category).value_or(eGeneratorCategory::UNKNOWN);
}

// With a table of three entries, evolution 7 reads the third. The getters by evolution below
// follow the same rule.
double GeneratorStaticModelBase::GetBuildCost(int evolution) const {
    return ArrayUtils::SafeGet(build_cost, evolution);
}

double GeneratorStaticModelBase::GetBaseCost(int evolution) const {
    return ArrayUtils::SafeGet(base_cost, evolution);
}

double GeneratorStaticModelBase::GetGrowCost(int evolution) const {
    return ArrayUtils::SafeGet(grow_cost, evolution);
}

double GeneratorStaticModelBase::GetStartSellPrice(int evolution) const {
    return ArrayUtils::SafeGet(start_sell_price, evolution);
}

double GeneratorStaticModelBase::GetGrowProduction(int evolution) const {
    return ArrayUtils::SafeGet(grow_production, evolution);
}

// The evolution picks the row and the tier the entry in it. Both are plain integers, so swapped
// arguments would compile and read another multiplier.
float GeneratorStaticModelBase::GetBonusParameter(int evolution, int tier) const {
    return ArrayUtils::SafeGet(bonus_parameter, evolution, tier);
}

// `error` is overwritten on each call and ends up empty on success. Emptiness is also what decides
// the result, so a problem must never be described by an empty text.
bool GeneratorStaticModelBase::ValidateConstructionMilestones(std::string& error) const {
    error = FindMilestoneProblem().value_or("");
    return error.empty();
}

std::optional<std::string> GeneratorStaticModelBase::FindMilestoneProblem() const {
    const List<int>& levels = construction_milestone_levels;
    const List<int>& costs = construction_milestone_research_token_costs;
    const List<int>& durations = construction_milestone_duration_seconds;
    // This comes first because the loop below uses one index for all three tables. Three empty
    // tables pass.
    if (levels.Count() != costs.Count() || levels.Count() != durations.Count()) {
        return fmt::format(
            "Construction milestone arrays length mismatch. levels={0}, researchCosts={1}, durations={2}",
            levels.Count(), costs.Count(), durations.Count());
    }

    for (int index = 0; index < levels.Count(); ++index) {
        const int level = levels[index];
        // Zero passes in each table; only negative values are turned down.
        if (level < 0 || costs[index] < 0 || durations[index] < 0) {
            return fmt::format("Construction milestone values must be non-negative. level={0}, researchCost={1}, "
                               "duration={2}, index={3}",
                               level, costs[index], durations[index], index);
        }
        // `IndexOf` finds the first place of the level, so an earlier place means a repeat: in 10,
        // 25, 10 the last entry finds index 0. Testing this before the order reports such a list
        // as a duplicate, not as a descent.
        if (levels.IndexOf(level) < index) {
            return fmt::format("Construction milestone level {0} is duplicated.", level);
        }
        // Equal neighbours have already been caught as duplicates, so `<` is enough to keep the
        // order strict.
        if (index > 0 && level < levels[index - 1]) {
            return fmt::format("Construction milestone levels must be strictly ascending. Previous={0}, current={1}",
                               levels[index - 1], level);
        }
    }
    return std::nullopt;
}

// Names only what this type adds to its base, as do the descriptions below; a new field belongs in
// the list of the type that declares it.
DESCRIBE(GeneratorStaticModelCommon) {
    FIELDS(requirement, is_premium, vault_generation_time, vault_generation_multiplier);
}

DESCRIBE(GeneratorStaticModelCommonWithBonuses) {
    FIELDS(bonuses_ids_by_level, bonuses_values_by_level, bonuses_scopes_by_level, bonuses_local_owner_by_level,
           bonuses_icons_by_level, bonuses_localization_by_level);
}

DESCRIBE(GeneratorStaticModelToken) {
    FIELDS(decoration_icons_by_level, decoration_localization_by_level, max_visual_level, tokenId);
}

DESCRIBE(GeneratorStaticModelPremium) {
    FIELDS(requirement_parameters, requirement_values, associated_in_app);
}

} // namespace game
