#pragma once

#include "game/Game.h"

namespace game {

/// An item, or a stack of them, that the user owns.
class ItemDynamicModel : public virtual Object {
public:
    static void Describe(Type<ItemDynamicModel>& type);

    std::string id;
    std::string templateId;
    int level = 0; ///< 0 for a new item.
    int quantity = 0;
    Array<std::string> stats_modified;
    Array<std::string> stats_modified_values;
    std::string inventory;
};

} // namespace game
