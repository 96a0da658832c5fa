#pragma once

#include "game/Game.h"

namespace game {

/// A manager that the player can collect.
class GeneratorManagerStaticModel : public virtual Object {
public:
    static void Describe(Type<GeneratorManagerStaticModel>& type);

    std::string id;
    std::string rarity;
    std::string type;
    std::string icon;
    std::string bonus_icon;
};

} // namespace game
