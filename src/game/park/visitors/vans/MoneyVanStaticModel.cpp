/*
 * Names the fields of the van table for the engine's type description; a field added to the class
 * has to be listed here too to be part of it.
 */
#include "game/park/visitors/vans/MoneyVanStaticModel.h"

namespace game {

DESCRIBE(MoneyVanStaticModel) {
    FIELDS(id, cashProbability, probabilities, minAmount, maxAmount, minSpawnDelay, maxSpawnDelay,
           initialVehicleSpawnDelay, initialRewardChoiceShowDelay, additionalRewardChoiceShowDelay, minGemsAmount,
           maxGemsAmount, rewardMultiplier, timesPerSessionLimit, timesPerDayLimit, cashProbabilityFactor,
           minWaitTimeFactor, maxWaitTimeFactor, noAdsMultiplier, noVideoDivisor, requirement_parameters,
           requirement_values, initial_better_vips, better_vips_multiplier);
}

} // namespace game
