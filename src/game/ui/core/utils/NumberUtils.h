#pragma once

#include "game/Game.h"

namespace game::ui {

/// Amounts as the player reads them.
struct NumberUtils {
    static std::string ToReadableValue(double value);
};

} // namespace game::ui
