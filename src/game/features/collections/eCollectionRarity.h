#pragma once

#include "game/Game.h"

namespace game {

/// How rare a collectible is. The game's data uses these names.
enum class eCollectionRarity { COMMON, RARE, EPIC };
ENUM_NAMES(eCollectionRarity, COMMON, RARE, EPIC);

struct CollectionRarityUtils {
    static std::string ToStaticId(eCollectionRarity rarity) { return EnumName(rarity); }
};

} // namespace game
