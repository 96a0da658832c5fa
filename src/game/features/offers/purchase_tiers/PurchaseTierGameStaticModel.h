#pragma once

#include "game/Game.h"

namespace game {

/// The limits of spending that sort players into tiers.
class PurchaseTierGameStaticModel : public virtual Object {
public:
    static void Describe(Type<PurchaseTierGameStaticModel>& type);

    std::string id;
    Array<float> tier_limits;
    int decrement = 0;
    int duration = 0;
};

} // namespace game
