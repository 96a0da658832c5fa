#pragma once

#include "game/park/ui/generators/eGeneratorUpgrade.h"

namespace engine {
class Sprite;
class UIParticles;
} // namespace engine

namespace game {

/// The looks of the figures at the top of a building's menu.
class GeneratorStatsUISettings : public virtual Object {
public:
    enum class eStat {
        PRICE,
        SPACES,
        VISITORS,
        SEATS,
        QUEUE,
        DURATION,
        ENTRANCES,
        TOILET_TOTAL_SPACES,
        TOILET_USED_SPACES,
        INCOME_PER_MINUTE
    };

    class StatUISettings : public virtual Object {
    public:
        static void Describe(Type<StatUISettings>& type);

        eStat stat = eStat::PRICE;
        std::string nameKey;
        Ref<Sprite> icon;
        Ref<UIParticles> fx; ///< Played when the figure improves.
    };

    static void Describe(Type<GeneratorStatsUISettings>& type);

    /// The first match, or nothing.
    Ref<StatUISettings> GetSettings(eStat stat) const;

    Array<Ref<StatUISettings>> statsSettings;
};
ENUM_NAMES(GeneratorStatsUISettings::eStat, PRICE, SPACES, VISITORS, SEATS, QUEUE, DURATION, ENTRANCES,
           TOILET_TOTAL_SPACES, TOILET_USED_SPACES, INCOME_PER_MINUTE);

/// The looks of the upgrade cards.
class GeneratorUpgradesUISettings : public virtual Object {
public:
    class UpgradeUISettings : public virtual Object {
    public:
        static void Describe(Type<UpgradeUISettings>& type);

        eGeneratorUpgrade type = eGeneratorUpgrade::PARKING_LEVEL;
        std::string nameKey;
        Ref<Sprite> icon;
        Ref<Sprite> miniIcon; ///< Stands beside the gain.
        Color miniIconColor = Color::Rgb(0xFFFFFF);
        Color backgroundColor = Color::Rgb(0xFFFFFF);
    };

    static void Describe(Type<GeneratorUpgradesUISettings>& type);

    /// The first match, or nothing.
    Ref<UpgradeUISettings> GetSettings(const std::string& upgradeName) const;

    Array<Ref<UpgradeUISettings>> upgradesSettings;
};

} // namespace game
