#pragma once

#include "game/Game.h"

namespace game {

/// How a sale is presented, and the other sales that it depends on.
class SaleInfoStaticModel : public virtual Object {
public:
    static void Describe(Type<SaleInfoStaticModel>& type);

    int popup_color = 0;
    std::string x_value;
    float discount = 0;
    List<int> card_amounts;
    int gacha_index = 0;
    std::string illustration;
    std::string shop_illustration;
    std::string hud_icon;
    std::string description_key;
    std::string title_key;
    List<std::string> exclude_if_purchased;
    std::optional<List<std::string>> include_if_purchased;
    std::string island_needed;
    bool always_visible = false;
    std::string background_gradient;
    std::string background_pattern;
    std::string gradient_color;
};

} // namespace game
