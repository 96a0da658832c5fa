#pragma once

#include "game/Game.h"

namespace game {

/// One field of the roulette: its prize, its chance and its colours.
class GameRouletteRewardStaticModel : public virtual Object {
public:
    static void Describe(Type<GameRouletteRewardStaticModel>& type);

    std::string id;
    std::string type;
    std::string internal_id;
    float amount = 0;
    float weight = 0;
    std::string base_color;
    std::string gradient_color;
    std::string frame_color;
};

} // namespace game
