// Building for gems, cancelling, and experience.

#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"

namespace game::buildings::test {

namespace {

constexpr const char* Id = "Test_Building_01";

} // namespace

// The cases below count on each of these levels costing 10 gems when bought outright. The
// controller works that price out from the template and the conversion rates, so changing a
// duration or cost here can upset every gem count that follows.
void UnitTests::PriceTavernAtTenGems() {
    SetTavernLevel(0, {.duration = 40, .limit = 1}, {"wood", 100}, {"gold", 1000});
    SetTavernLevel(1, {.duration = 40, .limit = 1}, {"wood", 100}, {"gold", 1000});
}

// Buys level 0 outright, with no clock change and no separate finish. The amounts in left should
// name the regular resources too, to show that they weren't touched.
Ref<BuildingDynamicModel> UnitTests::RaiseTavernForGems(const List<ResourceQuantity>& left) {
    assertTrue(controller->CreateInstantly(Id, Tavern));
    const Ref<BuildingDynamicModel> data = controller->GetData(Id);
    assertStands(data, 0);
    assertHolds(left);
    return data;
}

// Pays level 0 in regular resources and waits out its 40 seconds. The stock is compared before and
// after the finish, since the costs fall due at Create and finishing must neither charge nor
// refund. The clock stands at 40 afterwards, so later times in a case must count on from there.
Ref<BuildingDynamicModel> UnitTests::RaiseTavernInTime(const List<ResourceQuantity>& left) {
    assertTrue(controller->Create(Id, Tavern));
    const Ref<BuildingDynamicModel> data = controller->GetData(Id);
    assertRises(data, -1);
    assertHolds(left);

    controller->UpdateTime(40);
    assertTrue(controller->FinishBuild(Id));
    assertStands(data, 0);
    assertHolds(left);
    return data;
}

void UnitTests::testInstantBuilding() {
    const std::string first = "Test_Building_Data_01";
    const std::string second = "Test_Building_Data_02";
    const std::string third = "Test_Building_Data_03";
    BuildingStaticModel& tavern = Template(Tavern);
    SetTavernLevel(0, {.duration = 10, .limit = 999}, {"wood", 100});
    // Hold sets the amounts in list order, so if the premium id is gems, the last entry wins and
    // 500 are held.
    Hold({{"wood", 99999}, {resources->GetPremiumId(), 99999}, {"gems", 500}});

    assertTrue(controller->CreateInstantly(first, Tavern));
    assertHolds({{"gems", 498}});

    tavern.build_duration[1] = 10;
    Hold({{"gems", 500}});
    assertTrue(controller->BuildInstantly(first, 0));
    assertHolds({{"gems", 498}});

    // With no duration, Create leaves the second tavern standing at once. There is nothing left to
    // finish, so FinishBuildInstantly must refuse and take no gems.
    tavern.build_duration[0] = 0;
    Hold({{"gems", 500}});
    assertTrue(controller->Create(second, Tavern));
    assertFalse(controller->FinishBuildInstantly(second));
    assertHolds({{"gems", 500}});

    assertTrue(controller->CreateInstantly(third, Tavern));
    assertStands(controller->GetData(third), 0);
    // The price has dropped from 2 gems to 1, because only the wood is left to pay for and no
    // time.
    assertHolds({{"gems", 499}});

    tavern.build_duration[1] = 0;
    // This case sets no costs for level 1, so the price is asked from the controller. Holding just
    // that much must end at 0.
    Hold({{"gems", controller->CalculateBuildPremiumCost(third, 1)}});
    assertTrue(controller->BuildInstantly(third, 1));
    assertHolds({{"gems", 0}});
}

void UnitTests::testCancelBuilding() {
    const std::string id = "Test_Building_Data_01";
    SetTavernLevel(0, {.duration = 10, .limit = 999}, {"wood", 100}, {"gold", 50});
    Hold({{"wood", 100}, {"gold", 100}});

    assertTrue(controller->Create(id, Tavern));
    assertHolds({{"wood", 0}, {"gold", 50}});
    assertRises(controller->GetData(id), -1);
    // Cancelling a first construction refunds it in full and removes the building, which frees the
    // id for the Create below.
    assertTrue(controller->CancelBuild(id));
    assertHolds({{"wood", 100}, {"gold", 100}});
    assertTrue(controller->GetData(id) == nullptr);

    SetTavernLevel(0, {.duration = 0, .limit = 999}, {"wood", 100}, {"gold", 50});
    SetTavernLevel(1, {.duration = 10, .limit = 1}, {"wood", 100}, {"gold", 50});
    Hold({{"wood", 200}, {"gold", 150}});

    assertTrue(controller->Create(id, Tavern));
    assertHolds({{"wood", 100}, {"gold", 100}});
    assertStands(controller->GetData(id), 0);
    assertTrue(controller->Build(id, 1));
    assertHolds({{"wood", 0}, {"gold", 50}});
    assertRises(controller->GetData(id), 0);
    // Cancelling an upgrade gives back only that upgrade: wood goes 200, 100, 0 and back to 100.
    // The 100 spent on level 0 stay spent, and the building stands at level 0 again.
    assertTrue(controller->CancelBuild(id));
    assertHolds({{"wood", 100}, {"gold", 100}});
    assertStands(controller->GetData(id), 0);
}

void UnitTests::testInstantlyCreationOnlyPremium() {
    PriceTavernAtTenGems();
    Hold({{"wood", 0}, {"gold", 0}, {"gems", 10}});

    RaiseTavernForGems({{"wood", 0}, {"gold", 0}, {"gems", 0}});
}

// Even with the full regular price in stock, an instant creation is paid in gems alone: 10 become
// 0, while wood and gold stay as they were.
void UnitTests::testInstantlyCreationWithRegularResources() {
    PriceTavernAtTenGems();
    Hold({{"wood", 100}, {"gold", 1000}, {"gems", 10}});

    RaiseTavernForGems({{"wood", 100}, {"gold", 1000}, {"gems", 0}});
}

void UnitTests::testInstantlyCreationWithNoResources() {
    PriceTavernAtTenGems();
    Hold({{"wood", 100}, {"gold", 1000}, {"gems", 5}});

    // Five gems don't cover the price of ten, and the wood and gold held don't make up the
    // difference. The refusal must leave neither a building nor a charge behind.
    assertFalse(controller->CreateInstantly(Id, Tavern));
    assertTrue(controller->GetData(Id) == nullptr);
    assertHolds({{"wood", 100}, {"gold", 1000}, {"gems", 5}});
}

void UnitTests::testInstantlyUpgradeWithOnlyPremium() {
    PriceTavernAtTenGems();
    Hold({{"wood", 0}, {"gold", 0}, {"gems", 20}});

    const Ref<BuildingDynamicModel> data = RaiseTavernForGems({{"wood", 0}, {"gold", 0}, {"gems", 10}});

    assertTrue(controller->BuildInstantly(Id, 1));
    assertStands(data, 1);
    assertHolds({{"wood", 0}, {"gold", 0}, {"gems", 0}});
}

void UnitTests::testInstantlyUpgradeWithRegularResources() {
    PriceTavernAtTenGems();
    Hold({{"wood", 200}, {"gold", 2000}, {"gems", 20}});

    const Ref<BuildingDynamicModel> data = RaiseTavernForGems({{"wood", 200}, {"gold", 2000}, {"gems", 10}});

    assertTrue(controller->BuildInstantly(Id, 1));
    assertStands(data, 1);
    assertHolds({{"wood", 200}, {"gold", 2000}, {"gems", 0}});
}

void UnitTests::testInstantlyUpgradeWithNoResources() {
    PriceTavernAtTenGems();
    Hold({{"wood", 200}, {"gold", 2000}, {"gems", 10}});

    const Ref<BuildingDynamicModel> data = RaiseTavernForGems({{"wood", 200}, {"gold", 2000}, {"gems", 0}});

    // The creation used up the 10 gems, so the upgrade is refused although wood and gold would
    // cover a regular Build.
    assertFalse(controller->BuildInstantly(Id, 1));
    assertStands(data, 0);
    assertHolds({{"wood", 200}, {"gold", 2000}, {"gems", 0}});
}

// Pays level 0 with wood and gold and level 1 with gems, so the two ways of paying can follow each
// other on one building.
void UnitTests::testMixedUpgradeWithNoResources() {
    PriceTavernAtTenGems();
    Hold({{"wood", 100}, {"gold", 1000}, {"gems", 10}});

    const Ref<BuildingDynamicModel> data = RaiseTavernInTime({{"wood", 0}, {"gold", 0}, {"gems", 10}});

    assertTrue(controller->BuildInstantly(Id, 1));
    assertStands(data, 1);
    assertHolds({{"wood", 0}, {"gold", 0}, {"gems", 0}});
}

void UnitTests::testCancelUpgrade() {
    PriceTavernAtTenGems();
    Hold({{"wood", 200}, {"gold", 2000}, {"gems", 10}});

    const Ref<BuildingDynamicModel> data = RaiseTavernInTime({{"wood", 100}, {"gold", 1000}, {"gems", 10}});

    assertTrue(controller->Build(Id, 1));
    assertRises(data, 0);
    assertHolds({{"wood", 0}, {"gold", 0}, {"gems", 10}});

    assertTrue(controller->CancelBuild(Id));
    assertStands(data, 0);
    assertHolds({{"wood", 100}, {"gold", 1000}, {"gems", 10}});
}

void UnitTests::testXpReward() {
    PriceTavernAtTenGems();
    Template(Tavern).experience_reward[0] = 10;
    Template(Tavern).experience_reward[1] = 20;
    Hold({{"wood", 200}, {"gold", 2000}, {"gems", 10}});

    const Ref<BuildingDynamicModel> data = RaiseTavernInTime({{"wood", 100}, {"gold", 1000}, {"gems", 10}});
    // The latest operation is the FinishBuild inside RaiseTavernInTime, so this is the reward for
    // level 0.
    assertEquals(10, controller->lastOperation->xp);

    assertTrue(controller->Build(Id, 1));
    assertRises(data, 0);
    assertHolds({{"wood", 0}, {"gold", 0}, {"gems", 10}});

    // The upgrade starts at 40, where RaiseTavernInTime left the clock, and takes 40 seconds.
    controller->UpdateTime(80);
    assertTrue(controller->FinishBuild(Id));
    assertStands(data, 1);
    assertHolds({{"wood", 0}, {"gold", 0}, {"gems", 10}});
    // Only the reward of the level just finished is reported: 20, not 10+20=30.
    assertEquals(20, controller->lastOperation->xp);
}

} // namespace game::buildings::test
