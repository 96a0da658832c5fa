/*
 * Measures how much the bonuses contribute to an island's production, by dividing one production
 * figure by another that leaves something out. GetSingleMultipliers does this with four totals
 * that the island provides. The component's method recalculates production once per config
 * variation, logs each ratio, and then logs the results of GetSingleMultipliers for comparison.
 */
#include "game/features/developer_tools/shortcuts/MultipliersShortcuts.h"

#include "game/base/kernel/format/NumberExtensions.h"
#include "game/features/developer_tools/ConfigTestHelper.h"
#include "game/park/market/MarketSystem.h"

namespace game {
namespace {

std::string WithTwoDecimals(double value) {
    return ToDotSeparated(value, "N2");
}

} // namespace

// With a total of 1200, 600 without boosters and video, 100 bare and 200 bare with evolution,
// "mult" is 12, "goal_mult" 6, "perm_mult" 6 and "goal_perm_mult" 3.
Map<std::string, std::string> GetSingleMultipliers(const IslandModel& island) {
    const double total = island.TotalProductionPerMinute();
    const double permanent = island.TotalProductionPerMinuteWithoutDraftBoostersWithoutVideo();
    const double bare = island.TotalProductionPerMinuteNoBonusAtAll();
    const double evolved = island.TotalProductionPerMinuteNoBonusAtAllWithEvolution();
    return {{"mult", WithTwoDecimals(total / bare)},
            {"goal_mult", WithTwoDecimals(total / evolved)},
            {"perm_mult", WithTwoDecimals(permanent / bare)},
            {"goal_perm_mult", WithTwoDecimals(permanent / evolved)}};
}

DESCRIBE(MultipliersShortcuts) {
    INJECT(_marketSystem);
    METHODS(Test_DisableEverySingleProperty);
}

void MultipliersShortcuts::Test_DisableEverySingleProperty() {
    // Needs a loaded island, as the model is dereferenced at once.
    const IslandModel& island = *_marketSystem->CurrentIslandModel();
    // Taken from the same calculation as the variations below, so that the two figures differ by
    // the config alone.
    const double total = island.CalculateIslandProductionPerMinute();
    const auto variations = ConfigTestHelper::GenerateConfigVariations(GeneratorProductionMultipliersConfig(),
                                                                       {"forceVideo", "simulateNextMultipliers"});
    // The ratio is what the property is worth: 1200 in total against 400 under the variation logs
    // a multiplier of 3, and a property without effect logs 1.
    for (const auto& [path, variation] : variations) {
        const double production = island.CalculateIslandProductionPerMinute(variation);
        Log::Info(fmt::format("<color=#FF0000>Disabled Property: {} </color>, TotalProduction: {} Production {} "
                              "<color=#FF0000> Multiplier {} </color>",
                              path, WithTwoDecimals(total), WithTwoDecimals(production),
                              WithTwoDecimals(total / production)));
    }
    for (const auto& [name, multiplier] : GetSingleMultipliers(island)) {
        Log::Info(fmt::format("<color=#FF0000>Disabled Property: {} {}</color>", name, multiplier));
    }
}

} // namespace game
