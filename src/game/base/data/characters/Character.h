#pragma once

#include "game/base/data/characters/CharacterDynamicModel.h"
#include "game/base/data/characters/CharacterStaticModel.h"
#include "game/base/data/warehouses/DataWarehouse.h"

namespace game {

class Inventory;
class IStat;
class Item;
class LevelingStaticModel;
class StatsCollection;
struct StatType;

/// A character that the user owns, joined with its template. It wears the items of its inventories.
class Character : public virtual Object {
public:
    using Curves = Map<std::string, Ref<LevelingStaticModel>>;

    /// The inventories go by the ids of their templates.
    Character(Ref<CharacterStaticModel> staticModel, Ref<CharacterDynamicModel> data, Curves leveling,
              Map<std::string, Ref<Inventory>> inventories);

    const std::string& Id() const { return Data->id; }
    const std::string& staticId() const { return Template->id; }
    const std::string& TemplateId() const { return Template->id; }
    const std::string& Name() const { return Template->name; }
    int Rarity() const { return Template->rarity; }
    int MaxLevel() const { return Template->max_level; }
    const List<std::string>& InventoriesIDs() const { return Data->inventories; }

    int Level() const { return Data->Level(); }
    int ExperiencePoints() const { return Data->Xp(); }
    int Fragments() const { return Data->fragments; }
    int HealthPoints() const { return Data->current_health; }
    void SetLevel(int level) { Data->SetLevel(level); }
    void SetExperiencePoints(int points) { Data->SetXp(points); }
    void SetFragments(int fragments) { Data->fragments = fragments; }
    void SetHealthPoints(int points) { Data->current_health = points; }

    Ref<IStat> GetStat(const StatType& type) const;
    float GetStatValue(const StatType& type) const;

    /// The value between the two limits that the curve gives at this character's level, rounded up.
    float CalculateStatValue(const List<int>& statLimits, const List<float>& curve) const;

    Ref<Inventory> GetInventoryByTemplate(const std::string& inventoryTemplateID) const;
    void EquipItem(const Ref<Item>& item);
    void EquipItems(const List<Ref<Item>>& items);
    void UnEquipitem(const Ref<Item>& item);
    void UnEquipItems(List<Ref<Item>> items);

    /// Wears exactly the items of those inventories that act on their owner.
    void EquipAllItems();

    std::string ToString() const;

    Ref<CharacterStaticModel> Template;
    Ref<CharacterDynamicModel> Data;
    Curves leveling;
    Map<std::string, Ref<Inventory>> inventories;
    List<Ref<Item>> equipedItems;
    Weak<Character> EvolutionTarget;
    Ref<StatsCollection> statsCollection;
    Ref<IStat> HP;
    Ref<IStat> MAX_HP;

protected:
    /// Where a kind of character adds stats of its own. Its constructor calls this and then `EquipAllItems`.
    virtual void SetupStats() {}

private:
    float BaseMaxHealth() const;
};

/// Links each character to its evolved form.
class CharacterWarehouse : public DataWarehouse<Character> {
public:
    using DataWarehouse::ResolveReferences;
    bool ResolveReferences(Character& character) override;
};

/// A character at work in a room.
struct Worker {
    std::string character_id;
    double production_boost_factor = 0;
};

} // namespace game
