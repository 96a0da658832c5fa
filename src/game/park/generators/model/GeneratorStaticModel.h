#pragma once

#include "game/Game.h"

namespace game {

/// What a generator is. A `SHOP` is a ride and a `CHECKOUT` an entrance.
enum class eGeneratorCategory { UNKNOWN, PARKING, SHOP, CHECKOUT, TOILET };
ENUM_NAMES(eGeneratorCategory, UNKNOWN, PARKING, SHOP, CHECKOUT, TOILET);

/// The kind of bonus that a tier brings.
enum class eBonusType { UNKNOWN, BONUS_PRODUCTION, BONUS_SPEED, EMPLOYEE };
ENUM_NAMES(eBonusType, UNKNOWN, BONUS_PRODUCTION, BONUS_SPEED, EMPLOYEE);

/// The authored numbers of one ride, entrance, car park or toilet block.
/// A table by evolution repeats its last entry when it is short, and reads 0 when it is empty.
class GeneratorStaticModelBase : public virtual Object {
public:
    static void Describe(Type<GeneratorStaticModelBase>& type);

    eGeneratorCategory Category() const;
    int QueueMaxLevel() const { return salary_price.Count(); }

    double GetBuildCost(int evolution) const;
    double GetBaseCost(int evolution) const;
    double GetGrowCost(int evolution) const;
    double GetStartSellPrice(int evolution) const;
    double GetGrowProduction(int evolution) const;
    float GetBonusParameter(int evolution, int tier) const;

    bool IsConstructionMilestoneLevel(int level) const { return construction_milestone_levels.Contains(level); }

    /// False, with the first problem in `error`, when the three tables of milestones do not agree.
    bool ValidateConstructionMilestones(std::string& error) const;

    // What it is and when it appears.
    std::string id;
    std::string category;
    std::string controller; ///< The kind of controller to take from the pool.
    int id_zone = 0;        ///< The bit under which a visitor remembers it.
    int arena = 0;          ///< Its place in the order of the island's rides.
    int min_evolution_needed = 0;
    bool hide_until_build_possible = false;
    bool hide_until_unlocked = false;
    std::string override_island;
    std::string override_id; ///< Stands in for the id in texts and icons.

    // Levels. The tables are by evolution.
    int max_level = 1;
    Array<int> max_level_by_island;
    std::string build_cost_type; ///< The island whose money pays the build.
    Array<double> build_cost;
    Array<float> build_cost_evolution_multi;
    Array<double> base_cost;
    Array<float> base_cost_evolution_multi; ///< Also scales the prices of speed, employees and queues.
    Array<double> grow_cost;
    Array<double> start_sell_price;
    Array<double> grow_production;
    float gem_level_up_factor = 0;
    int min_level_for_gem_level_up = 0;

    // Tiers.
    Array<int> bonus_at_level; ///< The first level of each.
    Array<std::string> bonus_type;
    Array<Array<float>> bonus_parameter; ///< Multipliers of the production, by evolution and then by tier.

    // Speed.
    double start_speed = 0; ///< Seconds that an employee needs for a visitor.
    double speed_base_cost = 0;
    double speed_grow_cost = 0;
    float speed_base_animation = 0;
    float speed_grow_animation = 0;
    int max_speed_level = 1;

    // Employees: the cabins of a ride, the stalls of a toilet block, the levels of a car park.
    int initial_employees = 0;
    int seats_per_cabin = 0;
    Array<double> employee_price; ///< For an entrance, the ticket by the number of rides built.
    Array<int> cabins_by_level;   ///< The level needed for the next one, by the number that there are.

    // Queue levels.
    int max_queue = 0;
    Array<double> salary_price; ///< For a car park, see `GeneratorModelCommon::eSalaryPriceType`.
    Array<float> salary_bonus;  ///< A ride's queue length, a car park's cars a minute, or else a speed-up.
    Array<int> queue_by_level;  ///< The level needed for the next one.

    float wc_chance = 0;
    Array<int> points_max_rating;

    // Looks.
    Array<std::string> visual_level_prefab;
    Array<int> visual_level_change;
    Array<int> ui_visual_level_change;
    Array<int> queue_visual_level;
    bool reset_animation = false;
    std::string banner_image;
    std::string diorama;

    // The manager, and the levels that each of its own allows.
    std::string generator_manager_associated;
    Array<int> max_level_per_manager_level;
    Array<int> max_speed_level_per_manager_level;

    // Timed constructions.
    int first_build_research_token_cost = 0;
    int first_build_construction_duration_seconds = 0;
    Array<int> construction_milestone_levels;
    Array<int> construction_milestone_research_token_costs;
    Array<int> construction_milestone_duration_seconds;

private:
    std::optional<std::string> FindMilestoneProblem() const;
};

/// A generator that is bought with the island's money.
class GeneratorStaticModelCommon : public GeneratorStaticModelBase {
public:
    static void Describe(Type<GeneratorStaticModelCommon>& type);

    std::string requirement; ///< The zone that must be built before this entrance counts, or "none".
    bool is_premium = false;
    float vault_generation_time = 0; ///< Seconds.
    float vault_generation_multiplier = 1;
};

/// A ride that grants bonuses to the park. The tables of two levels are by level and then by position.
class GeneratorStaticModelCommonWithBonuses : public GeneratorStaticModelCommon {
public:
    static void Describe(Type<GeneratorStaticModelCommonWithBonuses>& type);

    Array<Array<std::string>> bonuses_ids_by_level;
    Array<Array<float>> bonuses_values_by_level;
    Array<Array<std::string>> bonuses_scopes_by_level;
    Array<Array<std::string>> bonuses_local_owner_by_level;
    Array<std::string> bonuses_icons_by_level;
    Array<std::string> bonuses_localization_by_level;
};

/// A special ride that is placed in a token slot.
class GeneratorStaticModelToken : public GeneratorStaticModelCommonWithBonuses {
public:
    static void Describe(Type<GeneratorStaticModelToken>& type);

    Array<std::string> decoration_icons_by_level;
    Array<std::string> decoration_localization_by_level;
    int max_visual_level = 0;
    std::string tokenId; ///< The token entity that holds its level.
};

/// A ride that comes in a store pack.
class GeneratorStaticModelPremium : public GeneratorStaticModelCommonWithBonuses {
public:
    static void Describe(Type<GeneratorStaticModelPremium>& type);

    Array<std::string> requirement_parameters;
    Array<float> requirement_values;
    std::string associated_in_app;
};

} // namespace game
