#pragma once

#include "game/Game.h"

namespace game {

/// A perk that can be chosen during an event.
class PerkGameStaticModel : public virtual Object {
public:
    static void Describe(Type<PerkGameStaticModel>& type);

    std::string id;
    std::string controller_type;
    std::string rarity;
    std::string affinity;
    float value = 0;
    int max_amount = 0;
    Array<std::string> blockers;
    int tier = 0;
    std::string icon;
    std::string number_format;
};

} // namespace game
