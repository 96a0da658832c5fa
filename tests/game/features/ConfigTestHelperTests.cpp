/*
 * Checks the helper that turns a configuration into named variations, keyed by the path of the
 * switch that is off in each.
 */
#include "engine/core/JsonMapper.h"
#include "game/features/developer_tools/ConfigTestHelper.h"
#include "game/park/generators/model/GeneratorProductionMultipliersConfig.h"

#include <gmock/gmock.h>

namespace game {
namespace {

TEST(ConfigTestHelper, TurnsOneSwitchOffInEachVariation) {
    GeneratorProductionMultipliersConfig config;
    config.categoryConfig.cashier = false;
    const auto variations =
        ConfigTestHelper::GenerateConfigVariations(config, {"forceVideo", "simulateNextMultipliers"});

    // Two names are excluded here; the empty exclusion list at the end gives 16.
    ASSERT_EQ(variations.Count(), 14);
    EXPECT_EQ(variations.Keys().First(), "commonConfig.video");
    EXPECT_EQ(variations.Keys().Last(), "premiumBonus");
    // The variation equals a default configuration with this one switch off, although cashier was
    // turned off in the input.
    EXPECT_EQ(ToJson(variations.At("draftBoosters")),
              ToJson(GeneratorProductionMultipliersConfig{.draftBoosters = false}));

    const GeneratorProductionMultipliersConfig withoutResearches{.commonConfig = {.premiumResearches = false},
                                                                 .categoryConfig = {.premiumResearches = false}};
    // A switch found under both groups is turned off in both, even under the key of the first.
    EXPECT_EQ(ToJson(variations.At("commonConfig.premiumResearches")), ToJson(withoutResearches));
    EXPECT_EQ(ConfigTestHelper::GenerateConfigVariations(config, {}).Count(), 16);
}

} // namespace
} // namespace game
