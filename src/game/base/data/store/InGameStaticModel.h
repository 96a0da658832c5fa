#pragma once

#include "game/Game.h"

namespace game {

/// A purchase that is paid with a currency of the game.
class InGameStaticModel : public virtual Object {
public:
    static void Describe(Type<InGameStaticModel>& type);

    std::string id;
    std::string code;
    std::string resource; ///< The currency paid.
    int amount = 0;       ///< The price.
    std::string result_resource;
    int amount_result = 0;
    std::string gacha;
    std::string event_name;
};

} // namespace game
