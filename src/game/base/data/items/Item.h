/*
 * Presents an owned item as one object: what varies by item is read from and written to its
 * record, while what its kind fixes comes from the template. The parsed type, categories and
 * modifiers are copies made by Init, so a later change to the record or template does not reach
 * them by itself. Both models must be set, since the accessors use them unchecked.
 */
#pragma once

#include "game/base/data/items/ItemDynamicModel.h"
#include "game/base/data/items/ItemStaticModel.h"
#include "game/base/data/items/ItemType.h"
#include "game/base/data/warehouses/DataWarehouse.h"
#include "game/base/frameworks/mvc/IModel.h"

namespace game {

class StatModifier;

/// An item that the user owns, joined with its template.
class Item : public IModel {
public:
    using Factory = engine::Factory<Item>;

    // During construction the virtual CreateAndSetModifiers resolves to Item's own version, so a
    // derived class has to run its override afterwards.
    Item(const Ref<ItemStaticModel>& staticModel, const Ref<ItemDynamicModel>& data) { Init(staticModel, data); }

    void Init(const Ref<ItemStaticModel>& staticModel, const Ref<ItemDynamicModel>& data);

    /// Reads the modifiers anew from the record.
    virtual void CreateAndSetModifiers();
    // To be called after the record's stats change, as Modifiers goes on giving the old list until
    // then.
    void Refresh() { CreateAndSetModifiers(); }

    std::string Id() const override { return Data->id; }
    void SetId(const std::string& id) override { Data->id = id; }
    const std::string& TemplateId() const { return Data->templateId; }
    int Quantity() const { return Data->quantity; }
    void SetQuantity(int quantity) { Data->quantity = quantity; }

    /// From 1.
    int Level() const { return Data->level + 1; }
    // Raises only the stored number: 0 becomes 1, which Level shows as 2.
    void LevelUp() { ++Data->level; }

    bool IsStackable() const { return Template->is_stackable; }
    int StackSize() const { return Template->stack_size; }
    const std::string& DescriptionKey() const { return Template->definition_key; }

    const List<Ref<StatModifier>>& Modifiers() const { return modifiers; }
    // These come from the item's own record and feed the modifiers; the static pair below comes
    // from the template and does not.
    const List<std::string>& StatsModified() const { return Data->stats_modified; }
    const List<std::string>& StatsModifiedValues() const { return Data->stats_modified_values; }
    const List<std::string>& StatsStaticModified() const { return Template->stats_modified; }
    const List<std::string>& StatsStaticModifiedValues() const { return Template->stats_modified_values; }

    const List<std::string>& CraftingMaterials() const { return Template->crafting_materials; }
    const List<int>& CraftingAmount() const { return Template->crafting_amount; }
    const List<std::string>& CraftingStats() const { return Template->crafting_stats; }
    const List<int>& CraftingStatsAmount() const { return Template->crafting_stats_amount; }
    const std::string& GetCraftingCurrency() const { return Template->crafting_currency; }
    int GetCraftingCost() const { return Template->crafting_cost; }

    Ref<ItemStaticModel> Template;
    Ref<ItemDynamicModel> Data;
    ItemType Type;
    List<ItemCategory> Categories;

protected:
    List<Ref<StatModifier>> modifiers;
};

class ItemWarehouse : public DataWarehouse<Item> {};

} // namespace game
