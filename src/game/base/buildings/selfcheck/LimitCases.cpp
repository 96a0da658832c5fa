// Unfinished producers, capacity, and the last level.

#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"
#include "game/base/server/ErrorCodes.h"

namespace game::buildings::test {

namespace {

constexpr const char* Id = "TEST_BUILDING";
constexpr const char* Annex = "ANNEX_ANNEX";

} // namespace

// Wood costs 0 and every level takes 60 seconds, so cases need no regular resources to build. The
// clock values in the cases below rest on those 60 seconds.
void UnitTests::SetFreeTavernLevel(int level, int goldRate, int goldStorage) {
    assertFalse(controller->GetTemplate(Tavern) == nullptr);
    SetTavernLevel(level, {.duration = 60, .limit = 1}, {"wood", 0});
    SetOutput(Template(Tavern), level, "gold", goldRate, goldStorage);
}

// A first construction counts as level -1 until it is finished.
Ref<BuildingDynamicModel> UnitTests::StartTavern(const std::string& id) {
    assertTrue(controller->Create(id, Tavern));
    const Ref<BuildingDynamicModel> data = controller->GetData(id);
    assertRises(data, -1);
    return data;
}

void UnitTests::testProduceWhileCreating() {
    SetFreeTavernLevel(0, 60, 60);
    const Ref<BuildingDynamicModel> data = StartTavern(Annex);

    controller->UpdateTime(30);
    assertEquals(0, controller->ProduceResources(Annex));

    // Holds just the price of finishing at second 30, asked from the controller so that the case
    // doesn't depend on conversion rates.
    Hold({{"gems", controller->CalculateFinishPremiumCost(Annex, 0)}});
    assertTrue(controller->FinishBuildInstantly(Annex));
    assertStands(data, 0);
    assertEquals(0, controller->ProduceResources(Annex));
    assertEquals(0, data->storedResources);

    // Production counts from the finish at 30, not from the creation at 0: 1800 seconds at 60 an
    // hour make 30.
    controller->UpdateTime(1830);
    assertEquals(30, controller->ProduceResources(Annex));
    assertEquals(30, data->storedResources);
}

void UnitTests::testProductionWithCorruptedBuilding() {
    SetFreeTavernLevel(0, 60, 60);
    // Clears the building flag while the level is still -1, a state that normal calls don't leave
    // behind. An hour of such a building must yield 0, as there is no output for level -1.
    StartTavern(Annex)->bIsBuilding = 0;

    controller->UpdateTime(3600);
    assertEquals(0, controller->ProduceResources(Annex));
}

void UnitTests::testCapacity() {
    SetFreeTavernLevel(0, 0, 60);
    const Ref<BuildingDynamicModel> data = StartTavern(Annex);
    assertEquals(0, controller->CalculateMaxCapacity("gold"));

    controller->UpdateTime(60);
    assertTrue(controller->FinishBuild(Annex));
    assertStands(data, 0);
    assertEquals(60, controller->CalculateMaxCapacity("gold"));

    SetFreeTavernLevel(1, 0, 120);
    assertTrue(controller->Build(Annex, 1));
    assertRises(data, 0);
    // During an upgrade the level already reached still counts, so the capacity stays at 60.
    assertEquals(60, controller->CalculateMaxCapacity("gold"));

    controller->UpdateTime(120);
    assertTrue(controller->FinishBuild(Annex));
    assertStands(data, 1);
    // The new level's storage replaces the old one: 120, not 60+120=180.
    assertEquals(120, controller->CalculateMaxCapacity("gold"));
}

void UnitTests::testMaxUpgradeWithBuild() {
    for (const int level : {0, 1, 2}) {
        SetFreeTavernLevel(level, 0, 60);
    }
    Hold({{"gems", 100}});
    const Ref<BuildingDynamicModel> data = StartTavern(Id);
    assertTrue(controller->FinishBuildInstantly(Id));
    assertStands(data, 0);

    for (const int level : {1, 2}) {
        assertTrue(controller->BuildInstantly(Id, level));
        assertStands(data, level);
    }
    assertFalse(controller->BuildInstantly(Id, 3));
    // The error code belongs to the latest operation, so it has to be read before another call on
    // the controller.
    assertEquals(ErrorCodes::BuildingsMaxLevelReached, controller->lastOperation->errorCode);
    assertStands(data, 2);
}

// Reaches the same last level as testMaxUpgradeWithBuild, but starts each upgrade with Build and
// then finishes it for gems. The refusal must therefore come from Build itself, before anything is
// under construction.
void UnitTests::testMaxUpgradeWithFinish() {
    for (const int level : {0, 1, 2}) {
        SetFreeTavernLevel(level, 0, 60);
    }
    Hold({{"gems", 100}});
    const Ref<BuildingDynamicModel> data = StartTavern(Id);
    assertTrue(controller->FinishBuildInstantly(Id));
    assertStands(data, 0);

    for (const int level : {1, 2}) {
        assertTrue(controller->Build(Id, level));
        assertRises(data, level - 1);
        assertTrue(controller->FinishBuildInstantly(Id));
        assertStands(data, level);
    }
    assertFalse(controller->Build(Id, 3));
    assertEquals(ErrorCodes::BuildingsMaxLevelReached, controller->lastOperation->errorCode);
    assertStands(data, 2);
}

void UnitTests::testClear() {
    SetFreeTavernLevel(0, 0, 60);
    Hold({{"gems", 100}});
    StartTavern(Id);

    controller->Clear();
    // Asks the controller directly, because Template would throw for a missing template instead of
    // giving null.
    assertTrue(controller->GetTemplate(Tavern) == nullptr);
    assertTrue(controller->GetData(Id) == nullptr);
}

void UnitTests::testRemoveResources() {
    SetFreeTavernLevel(0, 100, 100);
    Hold({{"gold", 0}});
    const Ref<BuildingDynamicModel> data = StartTavern(Id);

    controller->UpdateTime(60);
    assertTrue(controller->FinishBuild(Id));
    assertStands(data, 0);
    assertEquals(0, data->storedResources);

    // One hour after the finish at 60, at 100 an hour, makes 100, which also just fills the
    // storage.
    controller->UpdateTime(3660);
    assertEquals(100, controller->ProduceResources(Id));
    assertEquals(100, data->storedResources);
    assertEquals(40, controller->RemoveResources(Id, 40));
    assertEquals(60, data->storedResources);
    // The answer is what was really taken: 100 are asked for, only 60 are left, so 60 come back
    // and the store stops at 0.
    assertEquals(60, controller->RemoveResources(Id, 100));
    assertEquals(0, data->storedResources);
}

} // namespace game::buildings::test
