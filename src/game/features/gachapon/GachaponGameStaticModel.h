#pragma once

#include "game/Game.h"

namespace game {

/// The gachapon machine: its price, its prizes and how its tickets come back.
class GachaponGameStaticModel : public virtual Object {
public:
    static void Describe(Type<GachaponGameStaticModel>& type);

    std::string id;
    int cost = 0;
    std::string spinId;
    Array<int> index_forced_gacha_ids;
    Array<std::string> forced_gacha_ids;
    int gachapon_tickets_amount_generated = 0;
    float gachapon_tickets_generation_interval_seconds = 0;
    int max_gachapon_tickets_amount = 0;
};

} // namespace game
