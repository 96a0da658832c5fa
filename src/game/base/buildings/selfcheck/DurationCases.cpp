// Constructions of no duration, and of growing ones.

#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"

namespace game::buildings::test {

namespace {

constexpr const char* Id = "building_01";

} // namespace

// Expects Create on a zero-duration level to leave the tavern standing at level 0 at once, without
// FinishBuild. Callers must first set level 0 to duration 0 and hold its costs. The record
// returned is the one the controller goes on changing, so callers can check later upgrades through
// it.
Ref<BuildingDynamicModel> UnitTests::RaiseTavernInNoTime(const List<ResourceQuantity>& left) {
    assertTrue(controller->Create(Id, Tavern));
    const Ref<BuildingDynamicModel> data = controller->GetData(Id);
    assertStands(data, 0);
    assertHolds(left);
    return data;
}

void UnitTests::testCreationWithNoTime() {
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    Hold({{"wood", 150}, {"gold", 15}});

    RaiseTavernInNoTime({{"wood", 50}, {"gold", 5}});
}

void UnitTests::testBuildWithNoTime() {
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    SetTavernLevel(1, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    Hold({{"wood", 250}, {"gold", 25}});

    const Ref<BuildingDynamicModel> data = RaiseTavernInNoTime({{"wood", 150}, {"gold", 15}});

    assertTrue(controller->Build(Id, 1));
    assertStands(data, 1);
    assertHolds({{"wood", 50}, {"gold", 5}});
}

void UnitTests::testBuildWithMixedTime() {
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100}, {"gold", 10});
    SetTavernLevel(1, {.duration = 10, .limit = 1}, {"wood", 100}, {"gold", 10});
    Hold({{"wood", 250}, {"gold", 25}});

    const Ref<BuildingDynamicModel> data = RaiseTavernInNoTime({{"wood", 150}, {"gold", 15}});

    assertTrue(controller->Build(Id, 1));
    // The costs are taken when the upgrade starts: wood goes 250, 150, 50. The level stays 0 until
    // the upgrade is finished, and finishing takes nothing more.
    assertRises(data, 0);
    assertHolds({{"wood", 50}, {"gold", 5}});

    controller->UpdateTime(10);
    assertTrue(controller->FinishBuild(Id));
    assertStands(data, 1);
    assertHolds({{"wood", 50}, {"gold", 5}});
}

void UnitTests::testSimpleBuild() {
    BuildingStaticModel& mainBuilding = Template(MainBuilding);
    mainBuilding.build_cost_1 = {0, 0, 0, 0, 0, 0};
    mainBuilding.build_duration = {10, 20, 30, 40, 50, 60};
    Hold({{"wood", 1000}});

    int level = 0;
    // UpdateTime takes an absolute time, so these are running sums of the durations from index 1
    // on: 20, 20+30=50, 50+40=90, 90+50=140, 140+60=200. The 10 at index 0 plays no part, because
    // the first Build here is already for level 1.
    for (const int finishTime : {20, 50, 90, 140, 200}) {
        assertTrue(controller->Build(MainBuilding, ++level));
        controller->UpdateTime(finishTime);
        assertTrue(controller->FinishBuild(MainBuilding));
    }
    assertTrue(controller->Create("ID1", "SIMPLE_BUILDING"));
}

} // namespace game::buildings::test
