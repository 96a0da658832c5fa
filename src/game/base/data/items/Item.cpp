/*
 * Builds an item from its template and its owned record, deriving the parsed type, categories and
 * modifiers.
 */
#include "game/base/data/items/Item.h"

#include "game/base/frameworks/stats/StatModifier.h"

namespace game {

void Item::Init(const Ref<ItemStaticModel>& staticModel, const Ref<ItemDynamicModel>& data) {
    Template = staticModel;
    Data = data;
    Type = ItemType::Parse(staticModel->type);
    Categories = ItemCategory::Parse(staticModel->categories);
    CreateAndSetModifiers();
}

void Item::CreateAndSetModifiers() {
    modifiers.Clear();
    // The two lists run in parallel: the value at an index belongs to the stat at that index.
    // Empty names and NONE give no modifier.
    for (int index = 0; index < StatsModified().Count(); ++index) {
        const std::string& name = StatsModified()[index];
        const StatType stat = name.empty() ? StatType::NONE : StatType::Parse(name);
        if (stat != StatType::NONE) {
            modifiers.Add(
                StatModifierFactory::Parse(StatsModifiedValues()[index], stat, false, false, EStatValueType::Equipped));
        }
    }
}

} // namespace game
