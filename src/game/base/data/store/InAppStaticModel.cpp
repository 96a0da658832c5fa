/*
 * Presents an in-app product's three numbered resource fields as an indexed list.
 */
#include "game/base/data/store/InAppStaticModel.h"

namespace game {

DESCRIBE(InAppStaticModel) {
    FIELDS(id, pseudoprice, code, sku, resource1, amount1, resource2, amount2, resource3, amount3, gacha, event_name,
           show_in_shop, featured, icon, category_id, extra_resource_amount_1, fill_warehouses);
}

int InAppStaticModel::GetResourcesCount() const {
    int count = 3;
    // Drops empty slots from the end only: if just the second slot is filled, the count is 2 and
    // index 0 is an empty slot.
    while (count > 0 && GetResourceType(count - 1) == EmptySlot) {
        --count;
    }
    return count;
}

std::string InAppStaticModel::GetResourceType(int index) const {
    const List<std::string> slots{resource1, resource2, resource3};
    // Indexes outside 0 to 2 give an empty text.
    return slots.HasIndex(index) ? slots[index] : std::string();
}

int InAppStaticModel::GetResourceAmount(int index) const {
    const List<int> slots{amount1, amount2, amount3};
    return slots.HasIndex(index) ? slots[index] : 0;
}

} // namespace game
