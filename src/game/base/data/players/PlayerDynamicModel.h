#pragma once

#include "game/Game.h"

namespace game {

/// What a player owns, by id.
class PlayerDynamicModel : public virtual Object {
public:
    static void Describe(Type<PlayerDynamicModel>& type);

    Array<std::string> ownedCharactersId;
    Array<std::string> ownedItemsId;
    Array<std::string> ownedBuildingsId;
};

} // namespace game
