/*
 * Puts together the suite for the building rules. `DoTests` hands one `UnitTests` to a runner;
 * `UnitTests` lists its cases and prepares the state they start from. After the setup, a case can
 * shape the tavern's levels with `SetTavernLevel` and then run operations on the shared
 * controller.
 */
#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"

namespace game::buildings::test {

void DoTests::main() {
    TestRunner runner;
    runner.Add(New<UnitTests>());
    runner.Run();
}

void UnitTests::setup() {
    // Has to come first, as the lines below use the templates and the controller of the base
    // class.
    RulesTestCase::setup();
    BuildingStaticModel& mainBuilding = Template(MainBuilding);
    // Without a duration the main building stands as soon as it is created, so the clock need not
    // move.
    mainBuilding.build_duration[0] = 0;
    controller->main_building_id = mainBuilding.id;
    // `Create` charges the costs of level 0, so they must be held beforehand.
    HoldFirstCostsOf(mainBuilding);
    controller->Create(MainBuilding, mainBuilding.id);
    // Follows the main building, since the limits of buildings are given per main building level.
    controller->Create("BUILDERS_GUILD", Template("BUILDERS_GUILD").id);
}

// The level is used in two ways: the duration and the costs belong to that level of the tavern,
// the limit to a main building of that level. The main building starts at level 0, so a limit of 2
// set for level 1 does not yet allow a second tavern. A second cost that is left out is 0 of
// "none".
void UnitTests::SetTavernLevel(int level, Terms terms, const ResourceQuantity& first, const ResourceQuantity& second) {
    BuildingStaticModel& tavern = Template(Tavern);
    tavern.build_duration[level] = terms.duration;
    tavern.max_per_main_building_level[level] = terms.limit;
    SetCosts(tavern, level, first, second);
}

// A test method that is declared and defined but has no entry here is not part of the suite. The
// entries follow the order of the header.
List<TestCase::Case> UnitTests::Cases() {
    return {
        SELF_CHECK(testCreateBuildingInvalidId),
        SELF_CHECK(testCreateBuildingUsedId),
        SELF_CHECK(testCreateBuildingWithNoTime),
        SELF_CHECK(testCreateBuildingWithTime),
        SELF_CHECK(testBuildingUpgradeLevel),
        SELF_CHECK(testCreateVarious),
        SELF_CHECK(testUpgradeBuilding),
        SELF_CHECK(testUpgradeBuildingStillBuilding),
        SELF_CHECK(testCreation),
        SELF_CHECK(testCheckFinished),
        SELF_CHECK(testCheckUnfinished),
        SELF_CHECK(testUpgrade),
        SELF_CHECK(testBoostedProduction),
        SELF_CHECK(testRegularProduction),
        SELF_CHECK(testTotalProduction),
        SELF_CHECK(testProduction),
        SELF_CHECK(testCombinedProduction),
        SELF_CHECK(testCombinedProductionFail),
        SELF_CHECK(testCombinedProductionWhenFull),
        SELF_CHECK(testProductionPrecision),
        SELF_CHECK(testInstantBuilding),
        SELF_CHECK(testCancelBuilding),
        SELF_CHECK(testInstantlyCreationOnlyPremium),
        SELF_CHECK(testInstantlyCreationWithRegularResources),
        SELF_CHECK(testInstantlyCreationWithNoResources),
        SELF_CHECK(testInstantlyUpgradeWithOnlyPremium),
        SELF_CHECK(testInstantlyUpgradeWithRegularResources),
        SELF_CHECK(testInstantlyUpgradeWithNoResources),
        SELF_CHECK(testMixedUpgradeWithNoResources),
        SELF_CHECK(testCancelUpgrade),
        SELF_CHECK(testXpReward),
        SELF_CHECK(testWorkerRequiredForCreate),
        SELF_CHECK(testWorkerRequiredForCreateFail),
        SELF_CHECK(testWorkerRequiredForCreateInstant),
        SELF_CHECK(testWorkerNotRequiredForCreateInstant),
        SELF_CHECK(testWorkerRequiredForBuild),
        SELF_CHECK(testWorkerRequiredForBuildInstant),
        SELF_CHECK(testWorkerRequiredForFinishInstant),
        SELF_CHECK(testFreeCreate),
        SELF_CHECK(testFreeCreateInstantly),
        SELF_CHECK(testFreeBuild),
        SELF_CHECK(testFreeBuildInstantly),
        SELF_CHECK(testCreateInstantlyWhileCreating),
        SELF_CHECK(testBuildInstantlyWhileBuilding),
        SELF_CHECK(testFreeFinishInstantly),
        SELF_CHECK(testCreationWithNoTime),
        SELF_CHECK(testBuildWithNoTime),
        SELF_CHECK(testBuildWithMixedTime),
        SELF_CHECK(testSimpleBuild),
        SELF_CHECK(testProduceWhileCreating),
        SELF_CHECK(testProductionWithCorruptedBuilding),
        SELF_CHECK(testCapacity),
        SELF_CHECK(testMaxUpgradeWithBuild),
        SELF_CHECK(testMaxUpgradeWithFinish),
        SELF_CHECK(testClear),
        SELF_CHECK(testRemoveResources),
    };
}

} // namespace game::buildings::test
