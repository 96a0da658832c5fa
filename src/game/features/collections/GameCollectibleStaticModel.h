#pragma once

#include "game/Game.h"

namespace game {

/// One piece of a collection.
class GameCollectibleStaticModel : public virtual Object {
public:
    static void Describe(Type<GameCollectibleStaticModel>& type);

    std::string id;
    std::string rarity;
    std::string icon;
};

} // namespace game
