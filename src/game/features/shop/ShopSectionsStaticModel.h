#pragma once

#include "game/Game.h"

namespace game {

/// A section of the store, which shows once each of its statistics has reached its goal.
class ShopSectionsStaticModel : public virtual Object {
public:
    static void Describe(Type<ShopSectionsStaticModel>& type);

    std::string id;
    Array<std::string> unlockParameters;
    Array<float> unlockGoals;
};

} // namespace game
