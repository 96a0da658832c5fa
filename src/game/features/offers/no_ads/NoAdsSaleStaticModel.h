#pragma once

#include "game/Game.h"

namespace game {

/// A price of the no-ads pack, and the statistic that opens it.
class NoAdsSaleStaticModel : public virtual Object {
public:
    static void Describe(Type<NoAdsSaleStaticModel>& type);

    std::string id;
    std::string statistic_id;
    double statistic_value = 0;
    float discount = 0;
};

} // namespace game
