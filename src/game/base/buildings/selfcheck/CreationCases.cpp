// Creating and upgrading.

#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"

namespace game::buildings::test {

namespace {

constexpr const char* First = "building_01";

} // namespace

// An id without a letter is refused. The 150 wood and 15 gold would cover the cost of 100 and 10,
// so a lack of resources cannot be the reason, and the unchanged balance shows that a refusal
// charges nothing.
void UnitTests::testCreateBuildingInvalidId() {
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    Hold({{"wood", 150}, {"gold", 15}});

    assertFalse(controller->Create("01", Tavern));
    assertHolds({{"wood", 150}, {"gold", 15}});
}

void UnitTests::testCreateBuildingUsedId() {
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    Hold({{"wood", 250}, {"gold", 25}});

    assertTrue(controller->Create(First, Tavern));
    assertHolds({{"wood", 150}, {"gold", 15}});
    // The 150 wood and 15 gold left would pay for a second tavern, so this refusal is not for want
    // of resources either.
    assertFalse(controller->Create(First, Tavern));
    assertHolds({{"wood", 150}, {"gold", 15}});
}

void UnitTests::testCreateBuildingWithNoTime() {
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    Hold({{"wood", 150}, {"gold", 15}});

    assertTrue(controller->Create(First, Tavern));
    // With a duration of 0, `Create` alone brings the tavern to level 0, without a call to
    // `FinishBuild`.
    assertStands(controller->GetData(First), 0);
    assertHolds({{"wood", 50}, {"gold", 5}});
}

// Follows one construction of 60 seconds at its start, halfway, at its end and afterwards. The
// level is -1 until `FinishBuild` succeeds, while the price is taken at once by `Create`.
void UnitTests::testCreateBuildingWithTime() {
    SetTavernLevel(0, {.duration = 60, .limit = 1}, {"wood", 100}, {"gold", 10});
    Hold({{"wood", 150}, {"gold", 15}});

    assertTrue(controller->Create(First, Tavern));
    // Fetched once and used to the end, so the later asserts rely on the controller changing this
    // same object instead of replacing it.
    const Ref<BuildingDynamicModel> data = controller->GetData(First);
    assertRises(data, -1);
    assertHolds({{"wood", 50}, {"gold", 5}});
    assertEquals(60, controller->CalculateBuildRemainingTime(First, 0));

    // A call that comes too early returns false and leaves the level and the remaining time as
    // they were.
    assertFalse(controller->FinishBuild(First));
    assertRises(data, -1);
    assertEquals(60, controller->CalculateBuildRemainingTime(First, 0));

    controller->UpdateTime(30);
    assertFalse(controller->FinishBuild(First));
    assertRises(data, -1);
    assertEquals(30, controller->CalculateBuildRemainingTime(First, 0));

    controller->UpdateTime(60);
    assertTrue(controller->FinishBuild(First));
    assertStands(data, 0);
    assertEquals(0, controller->CalculateBuildRemainingTime(First, 0));

    controller->UpdateTime(90);
    // Nothing is under construction any more, so finishing again returns false. The remaining time
    // stays at 0 instead of turning negative.
    assertFalse(controller->FinishBuild(First));
    assertStands(data, 0);
    assertEquals(0, controller->CalculateBuildRemainingTime(First, 0));
}

void UnitTests::testBuildingUpgradeLevel() {
    const std::string id = "TEST_TAVERN";
    SetTavernLevel(0, {.duration = 60, .limit = 1}, {"wood", 100}, {"gold", 10});
    SetTavernLevel(1, {.duration = 60, .limit = 1}, {"wood", 100}, {"gold", 10});
    // Exactly two payments of 100 wood and 10 gold. Each is taken when a construction starts, so
    // `FinishBuild` leaves the balance alone.
    Hold({{"wood", 200}, {"gold", 20}});

    assertTrue(controller->Create(id, Tavern));
    const Ref<BuildingDynamicModel> data = controller->GetData(id);
    assertHolds({{"wood", 100}, {"gold", 10}});
    assertRises(data, -1);

    controller->UpdateTime(60);
    assertTrue(controller->FinishBuild(id));
    assertHolds({{"wood", 100}, {"gold", 10}});
    assertStands(data, 0);

    // The level passed is the one to reach. Until the upgrade is finished, the tavern keeps level
    // 0.
    assertTrue(controller->Build(id, 1));
    assertHolds({{"wood", 0}, {"gold", 0}});
    assertRises(data, 0);

    controller->UpdateTime(120);
    assertTrue(controller->FinishBuild(id));
    assertHolds({{"wood", 0}, {"gold", 0}});
    assertStands(data, 1);
}

void UnitTests::testCreateVarious() {
    SetTavernLevel(0, {.duration = 10, .limit = 2}, {"wood", 100}, {"gold", 10});
    Hold({{"wood", 300}, {"gold", 30}});

    assertTrue(controller->Create(First, Tavern));
    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(First));
    assertTrue(controller->Create("building_02", Tavern));
    controller->UpdateTime(20);
    assertTrue(controller->FinishBuild("building_02"));
    // Of 300 wood and 30 gold, two taverns have used 200 and 20. The rest would pay for a third,
    // so it is the limit of 2 that refuses it.
    assertFalse(controller->Create("building_03", Tavern));
}

void UnitTests::testUpgradeBuilding() {
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    SetTavernLevel(1, {.duration = 10, .limit = 2}, {"wood", 200}, {"gold", 20});
    // Creation takes 100 wood and 10 gold and the first upgrade 200 and 20, so 700 and 70 are left
    // for the last attempt.
    Hold({{"wood", 1000}, {"gold", 100}});

    assertTrue(controller->Create(First, Tavern));
    const Ref<BuildingDynamicModel> data = controller->GetData(First);
    assertStands(data, 0);
    assertTrue(controller->Build(First, 1));
    assertRises(data, 0);

    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(First));
    assertStands(data, 1);

    // The fixture's third level costs more wood than is left.
    assertFalse(controller->Build(First, 2));
}

// Levels 0 and 1 take no time, so each is reached within its own call and the next can start at
// once. Level 2 takes 10 seconds and the clock is never moved, so the second request for it meets
// an upgrade under way.
void UnitTests::testUpgradeBuildingStillBuilding() {
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    SetTavernLevel(1, {.duration = 0, .limit = 2}, {"wood", 200}, {"gold", 20});
    SetTavernLevel(2, {.duration = 10, .limit = 2}, {"wood", 200}, {"gold", 20});
    Hold({{"wood", 1000}, {"gold", 100}});

    assertTrue(controller->Create(First, Tavern));
    assertTrue(controller->Build(First, 1));
    assertTrue(controller->Build(First, 2));
    // There are still 500 wood and 50 gold, more than the 200 and 20 of another try, so the price
    // is not what stops it.
    assertFalse(controller->Build(First, 2));
}

void UnitTests::testCreation() {
    const std::string id = "Test_Building_Data_01";
    SetTavernLevel(0, {.duration = 10, .limit = 1}, {"wood", 100}, {"gold", 50});
    const BuildingStaticModel& tavern = Template(Tavern);
    // The names are read from the template, while the next check spells them out, which confirms
    // that `SetTavernLevel` has written wood and gold into it.
    Hold({{tavern.build_resource_1[0], 500}, {tavern.build_resource_2[0], 100}});
    assertHolds({{"wood", 500}, {"gold", 100}});

    assertTrue(controller->Create(id, tavern.id));
    const Ref<BuildingDynamicModel> data = controller->GetData(id);
    // 500 less the cost of 100. The gold, of which 50 was paid, is not compared here.
    assertHolds({{"wood", 400}});
    assertRises(data, -1);
    // A building that is still rising has nothing in store.
    assertEquals(0, data->storedResources);

    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(id));
    assertStands(data, 0);
}

} // namespace game::buildings::test
