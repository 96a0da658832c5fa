/*
 * Binds the shop's gacha data by field name and turns the `items_quantity` text into a map on
 * first request.
 */
#include "game/features/rewards/spins/GachaViewStaticModel.h"

#include "engine/core/JsonMapper.h"

namespace game {

DESCRIBE(GachaViewStaticModel) {
    FIELDS(id, gacha, card_amounts, card_amounts_range, gacha_index, spins, items_quantity, icon_gacha,
           icon_gacha_small, rarity_probabilities);
}

const Map<std::string, int>& GachaViewStaticModel::ItemsQuantity() const {
    if (!_itemsQuantity) {
        try {
            _itemsQuantity = FromJson<Map<std::string, int>>(Json::Parse(items_quantity));
        } catch (const JsonError&) {
            // Unreadable text is cached as an empty map, so it is parsed once and callers still
            // get a valid reference.
            _itemsQuantity.emplace();
        }
    }
    return *_itemsQuantity;
}

} // namespace game
