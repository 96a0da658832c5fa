/*
 * Describes the bands and factors of the gem level-up price under their own names.
 */
#include "game/park/currencies/conversion/ConversorGameGeneratorGemLevelUpStaticModel.h"

namespace game {

DESCRIBE(ConversorGameGeneratorGemLevelUpStaticModel) {
    FIELDS(threshold_tier, threshold_factor, factor_ride_base, factor_multiplier_base, factor_multiplier_limit);
}

} // namespace game
