/*
 * Translates a shop id into its ShopType through a fixed table.
 */
#include "game/features/shop/ShopUtils.h"

namespace game {

ShopType ShopUtils::ConvertToShopType(const std::string& shopId) {
    // Built once, on the first call. Keys must match exactly: "FRUIT" gives FoodTruck, while
    // "fruit" gives Unknown.
    static const Map<std::string, ShopType> Types = {{"FRUIT", ShopType::FoodTruck},
                                                     {"BAKERY", ShopType::CoffeeShop},
                                                     {"MEAT", ShopType::IceCreamShop},
                                                     {"FISH", ShopType::ItalianRestaurant},
                                                     {"CLOTHING", ShopType::Burguer}};
    return Types.GetOr(shopId, ShopType::Unknown);
}

} // namespace game
