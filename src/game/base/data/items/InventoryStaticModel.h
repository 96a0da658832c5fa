#pragma once

#include "game/Game.h"

namespace game {

/// A kind of inventory.
class InventoryStaticModel : public virtual Object {
public:
    static void Describe(Type<InventoryStaticModel>& type);

    std::string id;
    bool affect_owner = false; ///< Its items act on their owner.
    Array<int> size;           ///< Slots, by level.
    std::string upgrade_resource;
    Array<int> upgrade_cost;
    Array<std::string> slot_groups; ///< The category allowed in each slot.
};

} // namespace game
