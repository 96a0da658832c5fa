#pragma once

#include "game/Game.h"

namespace game {

/// What can be bought for a building. Between a card and its menu's service it travels as its name.
enum class eGeneratorUpgrade {
    PARKING_LEVEL,
    PARKING_GUARDS,
    PARKING_CAMERAS,
    RIDE_LEVEL,
    RIDE_SPEED,
    RIDE_QUEUE,
    RIDE_CAPACITY,
    ENTRY_BUILD,
    ENTRY_LEVEL,
    TOILET_LEVEL,
    TOILET_BUY_WC
};
ENUM_NAMES(eGeneratorUpgrade, PARKING_LEVEL, PARKING_GUARDS, PARKING_CAMERAS, RIDE_LEVEL, RIDE_SPEED, RIDE_QUEUE,
           RIDE_CAPACITY, ENTRY_BUILD, ENTRY_LEVEL, TOILET_LEVEL, TOILET_BUY_WC);

/// Reads the names of upgrades.
struct GeneratorUpgradeUtils {
    /// A name that is not known gives the first value.
    static eGeneratorUpgrade ToGeneratorUpgrade(const std::string& name) {
        return ParseEnum<eGeneratorUpgrade>(ToUpper(name)).value_or(eGeneratorUpgrade::PARKING_LEVEL);
    }

    static bool IsLevelUpgrade(eGeneratorUpgrade upgrade) { return std::string(EnumName(upgrade)).ends_with("LEVEL"); }
};

} // namespace game
