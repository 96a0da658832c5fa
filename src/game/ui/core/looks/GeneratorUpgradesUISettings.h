#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game::ui {

/// What can be bought for a facility.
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

/// The look of one upgrade.
class UpgradeUISettings : public virtual Object {
public:
    static void Describe(Type<UpgradeUISettings>& type);

    eGeneratorUpgrade type = eGeneratorUpgrade::PARKING_LEVEL;
    std::string nameKey;
    Ref<Sprite> icon;
    Ref<Sprite> miniIcon;
    Color miniIconColor;
    Color backgroundColor;
};

/// The looks of the facilities' upgrades.
class GeneratorUpgradesUISettings : public virtual Object {
public:
    static void Describe(Type<GeneratorUpgradesUISettings>& type);

    /// By the name of an `eGeneratorUpgrade`: the first match, or nothing.
    Ref<UpgradeUISettings> GetSettings(const std::string& type) const;

    Array<Ref<UpgradeUISettings>> upgradesSettings;
};

} // namespace game::ui
