/*
 * Holds the tuning values for vans as plain data. Probabilities, amounts and spawn delays share
 * one tier index, so those arrays need equal lengths.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// How often money vans or investors come, and what they bring. The tables are by tier.
class MoneyVanStaticModel : public virtual Object {
public:
    static void Describe(Type<MoneyVanStaticModel>& type);

    std::string id;
    float cashProbability = 0;
    // Percentages, added up in tier order until they reach a draw between 0 and 100.
    Array<float> probabilities;
    // Bounds of a van's multiplier, counted in seconds of the island's production.
    Array<float> minAmount;
    Array<float> maxAmount;
    Array<float> minSpawnDelay;
    Array<float> maxSpawnDelay;
    // Added to the wait as long as no van has been created in this run.
    float initialVehicleSpawnDelay = 0;
    float initialRewardChoiceShowDelay = 0;
    float additionalRewardChoiceShowDelay = 0;
    Array<float> minGemsAmount;
    Array<float> maxGemsAmount;
    float rewardMultiplier = 0;
    int timesPerSessionLimit = 0;
    int timesPerDayLimit = 0;
    float cashProbabilityFactor = 0;
    float minWaitTimeFactor = 0;
    float maxWaitTimeFactor = 0;
    float noAdsMultiplier = 0;
    float noVideoDivisor = 0;
    Array<std::string> requirement_parameters;
    Array<float> requirement_values;
    int initial_better_vips = 0;
    float better_vips_multiplier = 0;
};

} // namespace game
