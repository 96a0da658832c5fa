#pragma once

#include "game/Game.h"

namespace game {

/// An item that multiplies the income for a while.
class DraftBoosterStaticModel : public virtual Object {
public:
    static void Describe(Type<DraftBoosterStaticModel>& type);

    std::string id;
    int group = 0;
    std::string booster_type;
    float booster_multiplier = 0;
};

} // namespace game
