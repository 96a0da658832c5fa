#pragma once

#include "game/Game.h"

namespace game {

/// A set of collectibles, and the spin that completing it earns.
class GameCollectionStaticModel : public virtual Object {
public:
    static void Describe(Type<GameCollectionStaticModel>& type);

    std::string id;
    Array<std::string> collectibles;
    std::string reward_spin;
};

} // namespace game
