#pragma once

namespace game {

/// Rounds to three significant figures, so that a price reads well: 12,345 becomes 12,300.
double RoundPrice(double price);

/// The rounded price at a level, where that of level 1 is `firstPrice` and each level adds the share `growth`.
double GrownPrice(double firstPrice, double growth, int level, double multiplier);

} // namespace game
