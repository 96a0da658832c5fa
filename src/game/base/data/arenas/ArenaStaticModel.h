#pragma once

#include "game/Game.h"

namespace game {

/// A band of ratings in which players meet.
class ArenaStaticModel : public virtual Object {
public:
    static void Describe(Type<ArenaStaticModel>& type);

    std::string id;
    int min_elo = 0;
    int max_elo = 0;
    std::string gacha_on_win;
};

} // namespace game
