#pragma once

#include "game/Game.h"

namespace game {

enum class ShopType { Unknown, FoodTruck, CoffeeShop, IceCreamShop, ItalianRestaurant, Burguer };

/// The kinds of stalls, by the ids that they had in a market.
struct ShopUtils {
    static ShopType ConvertToShopType(const std::string& shopId);
};

} // namespace game
