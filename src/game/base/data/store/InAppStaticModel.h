#pragma once

#include "game/Game.h"

namespace game {

/// A pack of the store, paid with real money.
class InAppStaticModel : public virtual Object {
public:
    static void Describe(Type<InAppStaticModel>& type);

    static constexpr const char* EmptySlot = "-";

    /// The number of the last of the three slots that is not the `EmptySlot`.
    int GetResourcesCount() const;

    /// Empty, and 0, for an index other than 0, 1 or 2.
    std::string GetResourceType(int index) const;
    int GetResourceAmount(int index) const;

    bool IsWarehouseFilled(const std::string& resourceName) const { return fill_warehouses.Contains(resourceName); }

    std::string id;
    int pseudoprice = 0; ///< The price as the game's data states it.
    std::string code;
    std::string sku; ///< The store's name for the product.
    std::string resource1;
    int amount1 = 0;
    std::string resource2;
    int amount2 = 0;
    std::string resource3;
    int amount3 = 0;
    std::string gacha;
    std::string event_name;
    bool show_in_shop = false;
    std::string featured;
    std::string icon;
    int category_id = 0;
    int extra_resource_amount_1 = 0;
    Array<std::string> fill_warehouses; ///< The resources whose storage the pack fills.
};

} // namespace game
