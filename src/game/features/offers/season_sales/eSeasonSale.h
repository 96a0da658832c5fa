#pragma once

#include "game/Game.h"

namespace game {

enum class eSeasonSale {
    NONE,
    BLACK_FRIDAY,
    CHINESE_NEW_YEAR,
    SAINT_VALENTINE,
    SPRING,
    EASTER,
    SUMMER,
    FIREWORKS,
    CHRISTMAS
};
ENUM_NAMES(eSeasonSale, NONE, BLACK_FRIDAY, CHINESE_NEW_YEAR, SAINT_VALENTINE, SPRING, EASTER, SUMMER, FIREWORKS,
           CHRISTMAS);

/// The season that a sale's `visual_id` names, or `NONE`.
inline eSeasonSale SeasonOf(const std::string& visualId) {
    return ParseEnum<eSeasonSale>(ToUpper(visualId)).value_or(eSeasonSale::NONE);
}

} // namespace game
