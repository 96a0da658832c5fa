/*
 * Builds a character's stats from its template and keeps them in step with the equipped items. The
 * constructor derives the maximum health from the level, starts health at that value, then equips
 * the items of those inventories that affect their owner. Equipping adds an item's modifiers and
 * lists the item; unequipping undoes both, so the list and the modifiers must change together.
 */
#include "game/base/data/characters/Character.h"

#include "game/base/data/characters/LevelingStaticModel.h"
#include "game/base/data/items/Inventory.h"
#include "game/base/frameworks/stats/StatsCollection.h"
#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

Character::Character(Ref<CharacterStaticModel> staticModel, Ref<CharacterDynamicModel> data, Curves leveling,
                     Map<std::string, Ref<Inventory>> inventories)
    : Template(std::move(staticModel)),
      Data(std::move(data)),
      leveling(std::move(leveling)),
      inventories(std::move(inventories)) {
    MAX_HP = New<Stat>(StatType::MAX_HP, BaseMaxHealth());
    // Read before any item is equipped, so modifiers that items put on MAX_HP do not enter this
    // starting value.
    HP = New<Stat>(StatType::HP, MAX_HP->GetCurrentValue());
    statsCollection = New<StatsCollection>(List<Ref<IStat>>{MAX_HP, HP});
    EquipAllItems();
}

float Character::BaseMaxHealth() const {
    if (Template->hp.Count() < 2) {
        throw Error("The character {} needs two entries in hp: its least and its most health", Template->id);
    }
    const Ref<LevelingStaticModel> curve = leveling.GetOr(Template->hp_curve);
    // Without a curve under that name, the character has its most health at every level.
    return curve ? CalculateStatValue(Template->hp, curve->curve) : static_cast<float>(Template->hp[1]);
}

Ref<IStat> Character::GetStat(const StatType& type) const {
    return statsCollection->GetStat(type);
}

float Character::GetStatValue(const StatType& type) const {
    return GetStat(type)->GetCurrentValue();
}

float Character::CalculateStatValue(const List<int>& statLimits, const List<float>& curve) const {
    // Scales the level to an index into the curve: level 5 of 10 with 20 points gives 5 * 20 / 10
    // = 10. The highest level gives 20, one past the end, which the clamp below brings back to 19.
    const int64_t point = MaxLevel() == 0 ? 0 : static_cast<int64_t>(Level()) * curve.Count() / MaxLevel();
    const auto least = static_cast<float>(statLimits[0]);
    const auto most = static_cast<float>(statLimits[1]);
    return std::ceil((most - least) * curve[Clamp<int64_t>(point, 0, curve.Count() - 1)] + least);
}

Ref<Inventory> Character::GetInventoryByTemplate(const std::string& inventoryTemplateID) const {
    return inventories.GetOr(inventoryTemplateID);
}

void Character::EquipItem(const Ref<Item>& item) {
    if (item) {
        statsCollection->AddModifierList(item->Modifiers());
        equipedItems.Add(item);
    }
}

void Character::EquipItems(const List<Ref<Item>>& items) {
    for (const Ref<Item>& item : items) {
        EquipItem(item);
    }
}

void Character::UnEquipitem(const Ref<Item>& item) {
    if (!equipedItems.Contains(item)) {
        Debug::LogWarning("#Item# trying to delete unequiped item");
        return;
    }
    statsCollection->RemoveModifierList(item->Modifiers());
    equipedItems.Remove(item);
}

// Takes the list by value because EquipAllItems passes equipedItems itself, which UnEquipitem
// shrinks during the loop.
void Character::UnEquipItems(List<Ref<Item>> items) {
    for (const Ref<Item>& item : items) {
        UnEquipitem(item);
    }
}

void Character::EquipAllItems() {
    // Starts from nothing, so that a repeated call does not add the same modifiers twice.
    UnEquipItems(equipedItems);
    for (const auto& [templateId, inventory] : inventories) {
        if (inventory->IsOwnerAffected()) {
            EquipItems(inventory->GetItems());
        }
    }
}

std::string Character::ToString() const {
    return fmt::format("{0}[{1}]", Id(), TemplateId());
}

bool CharacterWarehouse::ResolveReferences(Character& character) {
    const std::string& target = character.Template->evolution_target;
    // No target counts as resolved; a target that is not found gives false and leaves
    // EvolutionTarget null.
    if (target.empty()) {
        return true;
    }
    character.EvolutionTarget = Find(target);
    return character.EvolutionTarget != nullptr;
}

} // namespace game
