/*
 * Holds what the items of one kind have in common, as plain data with read-only accessors. Several
 * of its arrays belong together in pairs, matched by index, so the two of a pair must keep the
 * same length and order.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// A kind of item.
class ItemStaticModel : public virtual Object {
public:
    static void Describe(Type<ItemStaticModel>& type);

    const List<std::string>& Categories() const { return categories; }
    const List<std::string>& StatsModified() const { return stats_modified; }
    const List<std::string>& StatsModifiedValues() const { return stats_modified_values; }
    const List<std::string>& CraftingMaterials() const { return crafting_materials; }
    const List<int>& CraftingAmount() const { return crafting_amount; }
    const List<std::string>& CraftingStats() const { return crafting_stats; }
    const List<int>& CraftingStatsAmount() const { return crafting_stats_amount; }
    const List<std::string>& FindInLevels() const { return find_in_levels; }
    // Only the first price counts: {50, 80} gives 50, and an empty list gives 0.
    int SellPrice() const { return sell_price.IsEmpty() ? 0 : sell_price.First(); }

    std::string id;
    std::string type; ///< The name of an `ItemType`.
    bool is_stackable = false;
    int stack_size = 0;
    Array<std::string> categories;
    std::string definition_key;
    Array<std::string> stats_modified;
    Array<std::string> stats_modified_values;
    Array<std::string> crafting_materials; ///< Item templates, or just "none".
    // The amount at an index is what one craft takes of the material at that index, for instance 3
    // of the first material.
    Array<int> crafting_amount;
    Array<std::string> crafting_stats;
    Array<int> crafting_stats_amount;
    std::string crafting_currency;
    int crafting_cost = 0;
    Array<std::string> find_in_levels;
    Array<int> sell_price;
};

} // namespace game
