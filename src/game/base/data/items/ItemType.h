/*
 * Gives items two independent labels, one for their sort and one for the inventory slots that take
 * them, each a small value type built from a text. The values are declared inside their class,
 * where it is still incomplete, and defined below it as inline constants, so that several sources
 * can include the header and share one object per value. A new value needs both its declaration
 * and its definition.
 */
#pragma once

#include "game/base/kernel/utils/EnumBaseType.h"

namespace game {

/// What sort of thing an item is.
struct ItemType : EnumBaseTypeOf<ItemType> {
    using EnumBaseTypeOf::EnumBaseTypeOf;
    static ItemType GetDefaultValue() { return NONE; }

    static const ItemType NONE, ITEM, CRAFTING, PETFRAGMENT, SLOTITEM, CHEST, DraftBooster, TimeWarp, noads_temporal,
        Booster;
};

inline const ItemType ItemType::NONE{"NONE"};
inline const ItemType ItemType::ITEM{"ITEM"};
inline const ItemType ItemType::CRAFTING{"CRAFTING"};
inline const ItemType ItemType::PETFRAGMENT{"PETFRAGMENT"};
inline const ItemType ItemType::SLOTITEM{"SLOTITEM"};
inline const ItemType ItemType::CHEST{"CHEST"};
// The text repeats the constant's name letter for letter, mixed case included.
inline const ItemType ItemType::DraftBooster{"DraftBooster"};
inline const ItemType ItemType::TimeWarp{"TimeWarp"};
inline const ItemType ItemType::noads_temporal{"noads_temporal"};
inline const ItemType ItemType::Booster{"Booster"};

/// Which slots of an inventory take an item.
struct ItemCategory : EnumBaseTypeOf<ItemCategory> {
    using EnumBaseTypeOf::EnumBaseTypeOf;
    static ItemCategory GetDefaultValue() { return NONE; }

    // NONE, CHEST and CRAFTING are names in `ItemType` too, with equal texts but of another type.
    static const ItemCategory NONE, WEAPON, SHIELD, HEAD, CHEST, FEET, ONE_HAND, EQUIPPABLE, CONSUMABLE, CRAFTING,
        FRAGMENTS, ALL;
};

inline const ItemCategory ItemCategory::NONE{"NONE"};
inline const ItemCategory ItemCategory::WEAPON{"WEAPON"};
inline const ItemCategory ItemCategory::SHIELD{"SHIELD"};
inline const ItemCategory ItemCategory::HEAD{"HEAD"};
inline const ItemCategory ItemCategory::CHEST{"CHEST"};
inline const ItemCategory ItemCategory::FEET{"FEET"};
inline const ItemCategory ItemCategory::ONE_HAND{"ONE_HAND"};
inline const ItemCategory ItemCategory::EQUIPPABLE{"EQUIPPABLE"};
inline const ItemCategory ItemCategory::CONSUMABLE{"CONSUMABLE"};
inline const ItemCategory ItemCategory::CRAFTING{"CRAFTING"};
inline const ItemCategory ItemCategory::FRAGMENTS{"FRAGMENTS"};
inline const ItemCategory ItemCategory::ALL{"ALL"};

} // namespace game
