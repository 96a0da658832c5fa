#pragma once

#include "game/Game.h"

namespace game {

/// What a collectible of one rarity is recycled and bought for.
class GameCollectibleRarityStaticModel : public virtual Object {
public:
    static void Describe(Type<GameCollectibleRarityStaticModel>& type);

    std::string id;
    int recycle_value = 0;
    int purchase_value = 0;
};

} // namespace game
