#pragma once

#include "game/Game.h"

namespace game {

/// Sales of the same rank.
class SaleTierStaticModel : public virtual Object {
public:
    static void Describe(Type<SaleTierStaticModel>& type);

    std::string id;
    Array<std::string> sales;
    int rotation_hours = 0;
};

} // namespace game
