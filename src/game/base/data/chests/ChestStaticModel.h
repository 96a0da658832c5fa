#pragma once

#include "game/Game.h"

namespace game {

/// A kind of chest that takes time to open.
class ChestStaticModel : public virtual Object {
public:
    static void Describe(Type<ChestStaticModel>& type);

    std::string id;
    std::string gacha;
    int time_to_open = 0; ///< In seconds.
    std::string icon;
    std::string name;
};

} // namespace game
