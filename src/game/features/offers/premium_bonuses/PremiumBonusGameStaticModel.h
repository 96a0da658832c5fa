#pragma once

#include "game/Game.h"

namespace game {

/// A lasting bonus for one generator that gems buy.
class PremiumBonusGameStaticModel : public virtual Object {
public:
    static void Describe(Type<PremiumBonusGameStaticModel>& type);

    std::string id;
    std::string generator_id;
    std::string bonus_id;
    float bonus_value = 0;
    int price = 0;
};

} // namespace game
