#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game::ui {

/// The figures that a facility's menu shows.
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
ENUM_NAMES(eStat, PRICE, SPACES, VISITORS, SEATS, QUEUE, DURATION, ENTRANCES, TOILET_TOTAL_SPACES, TOILET_USED_SPACES,
           INCOME_PER_MINUTE);

/// The look of one figure.
class StatUISettings : public virtual Object {
public:
    static void Describe(Type<StatUISettings>& type);

    eStat stat = eStat::PRICE;
    std::string nameKey;
    Ref<Sprite> icon;
    Ref<Node> fx;
};

/// The looks of the facilities' figures.
class GeneratorStatsUISettings : public virtual Object {
public:
    static void Describe(Type<GeneratorStatsUISettings>& type);

    /// The first match, or nothing.
    Ref<StatUISettings> GetSettings(eStat stat) const;

    Array<Ref<StatUISettings>> statsSettings;
};

} // namespace game::ui
