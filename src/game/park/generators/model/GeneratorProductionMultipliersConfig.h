#pragma once

#include "game/Game.h"

namespace game {

/// Switches for the multipliers that every kind of generator but the toilets shares.
struct GeneratorCommonMultipliersConfig {
    void SetDefaultValues() { *this = {}; }
    void DisableAll() { forceVideo = video = islandGates = premiumResearches = false; }

    bool forceVideo = false; ///< Counts the video power-up even while it is not running.
    bool video = true;
    bool islandGates = true;
    bool premiumResearches = true;
};

/// Switches for the multipliers that depend on the kind of generator. Prestige applies whatever its switch says.
struct GeneratorCategoryMultipliersConfig {
    void SetDefaultValues() { *this = {}; }
    void DisableAll() {
        market = prestige = production = premiumResearches = chainedFanaticism = false;
        generatorManager = collection = cashier = legendaryRideBonus = simulateNextMultipliers = false;
    }

    bool market = true;
    bool prestige = true;
    bool production = true;
    bool premiumResearches = true;
    bool chainedFanaticism = true;
    bool generatorManager = true;
    bool collection = true;
    bool cashier = true;
    bool legendaryRideBonus = true;
    bool simulateNextMultipliers = false; ///< Counts the premium researches at their next level.
};

/// Chooses the multipliers that a question about production applies. As it is made, it gives the live figure.
struct GeneratorProductionMultipliersConfig {
    void SetDefaultValues() { *this = {}; }

    /// Leaves the two nested groups of switches as they are.
    void DisableAll() { draftBoosters = premiumBonus = false; }

    GeneratorCommonMultipliersConfig commonConfig;
    GeneratorCategoryMultipliersConfig categoryConfig;
    bool draftBoosters = true;
    bool premiumBonus = true;
};

} // namespace game
