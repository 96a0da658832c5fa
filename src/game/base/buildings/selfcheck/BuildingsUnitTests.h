#pragma once

#include "game/base/buildings/selfcheck/RulesTestCase.h"

namespace game::buildings::test {

/// The self-checks of the rules and their warehouse. Each starts with the main building and the builders' guild built.
class UnitTests : public RulesTestCase {
public:
    std::string ClassName() const override { return "nuvaro.buildings.test.UnitTests"; }
    List<Case> Cases() override;
    void setup() override;

    // Creating and upgrading.
    void testCreateBuildingInvalidId();
    void testCreateBuildingUsedId();
    void testCreateBuildingWithNoTime();
    void testCreateBuildingWithTime();
    void testBuildingUpgradeLevel();
    void testCreateVarious();
    void testUpgradeBuilding();
    void testUpgradeBuildingStillBuilding();
    void testCreation();

    // Completing a construction, and producing.
    void testCheckFinished();
    void testCheckUnfinished();
    void testUpgrade();
    void testBoostedProduction();
    void testRegularProduction();
    void testTotalProduction();
    void testProduction();
    void testCombinedProduction();
    void testCombinedProductionFail();
    void testCombinedProductionWhenFull();
    void testProductionPrecision();

    // Building for gems, cancelling, and experience.
    void testInstantBuilding();
    void testCancelBuilding();
    void testInstantlyCreationOnlyPremium();
    void testInstantlyCreationWithRegularResources();
    void testInstantlyCreationWithNoResources();
    void testInstantlyUpgradeWithOnlyPremium();
    void testInstantlyUpgradeWithRegularResources();
    void testInstantlyUpgradeWithNoResources();
    void testMixedUpgradeWithNoResources();
    void testCancelUpgrade();
    void testXpReward();

    // Workers, and operations that are not paid for.
    void testWorkerRequiredForCreate();
    void testWorkerRequiredForCreateFail();
    void testWorkerRequiredForCreateInstant();
    void testWorkerNotRequiredForCreateInstant();
    void testWorkerRequiredForBuild();
    void testWorkerRequiredForBuildInstant();
    void testWorkerRequiredForFinishInstant();
    void testFreeCreate();
    void testFreeCreateInstantly();
    void testFreeBuild();
    void testFreeBuildInstantly();
    void testCreateInstantlyWhileCreating();
    void testBuildInstantlyWhileBuilding();
    void testFreeFinishInstantly();

    // Constructions of no duration, and of growing ones.
    void testCreationWithNoTime();
    void testBuildWithNoTime();
    void testBuildWithMixedTime();
    void testSimpleBuild();

    // Unfinished producers, capacity, and the last level.
    void testProduceWhileCreating();
    void testProductionWithCorruptedBuilding();
    void testCapacity();
    void testMaxUpgradeWithBuild();
    void testMaxUpgradeWithFinish();
    void testClear();
    void testRemoveResources();

private:
    static constexpr const char* Tavern = "TAVERN";

    /// How many seconds a level takes, and how many such buildings a main building of that level allows.
    struct Terms {
        int duration;
        int limit;
    };

    void SetTavernLevel(int level, Terms terms, const ResourceQuantity& first, const ResourceQuantity& second = {});
    void SetFreeTavernLevel(int level, int goldRate, int goldStorage);
    void PriceTavernAtTenGems();
    void MakeTavernNeedBuilder(int limit = 1);

    Ref<BuildingDynamicModel> StartTavern(const std::string& id);
    /// Three ways to a tavern at level 0. Each checks that paying for it leaves `left`.
    Ref<BuildingDynamicModel> RaiseTavernForGems(const List<ResourceQuantity>& left);
    Ref<BuildingDynamicModel> RaiseTavernInTime(const List<ResourceQuantity>& left);
    Ref<BuildingDynamicModel> RaiseTavernInNoTime(const List<ResourceQuantity>& left);
    void RaiseProducer(const std::string& templateId, const std::string& resource, int rate, int storage);
    void RaiseEnergyWell(int livesHeld);

    /// The producer has just produced and stored so many units, and collecting takes them all.
    void assertYields(int expected, int produced, Position position = Position::current());
};

/// Runs the buildings suite and prints its report.
struct DoTests {
    static void main();
};

} // namespace game::buildings::test
