#pragma once

#include "engine/core/Error.h"
#include "game/Game.h"

namespace game {

/// How rare a manager is. The game's data uses these names.
enum class eGeneratorManagerRarity { COMMON, RARE, EPIC, LEGENDARY, EVENT };
ENUM_NAMES(eGeneratorManagerRarity, COMMON, RARE, EPIC, LEGENDARY, EVENT);

struct GeneratorManagerRarityUtils {
    static std::string ToStaticId(eGeneratorManagerRarity rarity) { return EnumName(rarity); }

    /// Throws for an id that names no rarity.
    static eGeneratorManagerRarity ToGeneratorManagerRarity(const std::string& id) {
        if (const std::optional<eGeneratorManagerRarity> rarity = ParseEnum<eGeneratorManagerRarity>(id)) {
            return *rarity;
        }
        throw Error("'{}' is no rarity of a manager", id);
    }
};

} // namespace game
