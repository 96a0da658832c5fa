#pragma once

#include "game/Game.h"

namespace game {

/// What the shop shows of a gacha before it is launched.
class GachaViewStaticModel : public virtual Object {
public:
    static void Describe(Type<GachaViewStaticModel>& type);

    /// Amounts by item id, from the JSON text `items_quantity`; empty when that cannot be read.
    const Map<std::string, int>& ItemsQuantity() const;

    std::string id;
    std::string gacha;
    Array<int> card_amounts;
    Array<int> card_amounts_range;
    int gacha_index = 0;
    int spins = 0;
    std::string items_quantity;
    std::string icon_gacha;
    std::string icon_gacha_small;
    Array<float> rarity_probabilities;

private:
    mutable std::optional<Map<std::string, int>> _itemsQuantity;
};

} // namespace game
