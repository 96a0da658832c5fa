#pragma once

#include "game/Game.h"

namespace game {

/// A place on the orders board, and the orders that can appear in it.
class OrderSlotGameStaticModel : public virtual Object {
public:
    static void Describe(Type<OrderSlotGameStaticModel>& type);

    std::string id;
    Array<std::string> orders;
    std::string character_prefix;
    std::string type;
};

} // namespace game
