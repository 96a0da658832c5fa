// Completing a construction, and producing.

#include "game/base/buildings/selfcheck/BuildingsUnitTests.h"
#include "game/base/server/ErrorCodes.h"

namespace game::buildings::test {

namespace {

constexpr const char* Id = "Test_Building_Data_01";

} // namespace

// Puts up a producer at the current time with just the means it needs. Its duration is read from
// the template, so a case that wants another one must set it before this call.
void UnitTests::RaiseProducer(const std::string& templateId, const std::string& resource, int rate, int storage) {
    BuildingStaticModel& producer = Template(templateId);
    producer.max_per_main_building_level[0] = 99;
    // Switches the boost off, so that the yields follow from the plain rate alone.
    producer.boost_duration = 0;
    producer.boost_factor = 1.0;
    SetOutput(producer, 0, resource, rate, storage);
    HoldFirstCostsOf(producer);
    // Nothing has elapsed between Create and the finish below, so the gems must cover the whole
    // duration.
    resources->Set(resources->GetPremiumId(),
                   resources->CalculateConversionToPremium(TimeResource, producer.build_duration[0]));

    assertTrue(controller->Create(Id, templateId));
    assertTrue(controller->FinishBuildInstantly(Id));
}

// Having no duration and no costs, the well stands after Create alone. It makes 30 lives an hour
// with room for 60, and livesHeld decides how much of that room the warehouse has already taken.
void UnitTests::RaiseEnergyWell(int livesHeld) {
    BuildingStaticModel& well = Template("LATTOR_ENERGY");
    well.build_duration[0] = 0;
    SetCosts(well, 0, {NoResource, 0}, {NoResource, 0});
    SetOutput(well, 0, "lives", 30, 60);
    Hold({{"lives", livesHeld}});

    assertTrue(controller->Create(Id, well.id));
}

// Also collects, so the building's store is empty afterwards. The production passed as an argument
// has run before the stored amount is read. Use plain assertEquals where the yield has to stay in
// the building.
void UnitTests::assertYields(int expected, int produced, Position position) {
    const Ref<BuildingDynamicModel> data = controller->GetData(Id);
    assertEquals(expected, produced, position);
    assertEquals(expected, data->storedResources, position);
    assertEquals(expected, controller->CollectResources(Id), position);
    assertEquals(0, data->storedResources, position);
}

void UnitTests::testCheckFinished() {
    const std::string id = "Test_Building_Data_02";
    BuildingStaticModel& tavern = Template(Tavern);
    tavern.max_per_main_building_level[0] = 99;
    tavern.build_duration[0] = 2;
    HoldFirstCostsOf(tavern);

    assertTrue(controller->Create(id, Tavern));
    controller->UpdateTime(5);
    // The check only reports that the time is up. The construction stays open until it is finished
    // by the next call.
    assertTrue(controller->CheckBuildCompletion(id));
    controller->FinishBuildInstantly(id);

    const Ref<BuildingDynamicModel> data = controller->GetData(id);
    assertStands(data, 0);
    assertEquals(0, data->storedResources);
    // Production starts at the finish, 5, and not at 2, when the duration ran out.
    assertEquals(5, data->lastProductionTime);
}

void UnitTests::testCheckUnfinished() {
    const std::string id = "Test_Building_Data_03";
    SetTavernLevel(0, {.duration = 10, .limit = 1}, {"wood", 100});
    Hold({{"wood", 200}});

    assertTrue(controller->Create(id, Tavern));
    controller->UpdateTime(5);
    assertFalse(controller->CheckBuildCompletion(id));

    const Ref<BuildingDynamicModel> data = controller->GetData(id);
    assertRises(data, -1);
    assertEquals(0, data->storedResources);
}

void UnitTests::testUpgrade() {
    const std::string id = "Test_Building_Data_04";
    SetTavernLevel(0, {.duration = 0, .limit = 1}, {"wood", 100});
    SetTavernLevel(1, {.duration = 10, .limit = 1}, {"wood", 100});
    Hold({{"wood", 9999}});

    assertTrue(controller->Create(id, Tavern));
    assertTrue(controller->Build(id, 1));
    controller->UpdateTime(20);
    assertTrue(controller->CheckBuildCompletion(id));
    assertTrue(controller->FinishBuildInstantly(id));
    assertStands(controller->GetData(id), 1);
}

// Only the surplus over the regular rate is counted, for the time shared by the boost and the span
// since the last production. With factor 2 the surplus is 10 an hour: a span from 1800 to 2160
// inside a boost from 0 to 3600 gives 360 seconds, or 1.
void UnitTests::testBoostedProduction() {
    assertEquals(10.0, BuildingsController::CalculateBoostedProduction(10.0, 0, 0, 3600, 2.0, 3600));
    assertEquals(0.0, BuildingsController::CalculateBoostedProduction(10.0, 0, 7200, 3600, 2.0, 3600));
    assertEquals(10.0, BuildingsController::CalculateBoostedProduction(10.0, 0, 0, 3600, 2.0, 3601));
    assertEquals(0.0, BuildingsController::CalculateBoostedProduction(10.0, 4000, 0, 3600, 2.0, 10000));
    assertEquals(5.0, BuildingsController::CalculateBoostedProduction(10.0, 0, 0, 3600, 2.0, 1800));
    assertEquals(1.0, BuildingsController::CalculateBoostedProduction(10.0, 1800, 0, 3600, 2.0, 2160));
    assertEquals(5.0, BuildingsController::CalculateBoostedProduction(10.0, 1800, 0, 3600, 2.0, 10000));
}

// The rate is per hour and the times are in seconds: 10 * 360 / 3600 = 1.
void UnitTests::testRegularProduction() {
    assertEquals(10.0, BuildingsController::CalculateRegularProduction(10.0, 0, 3600));
    assertEquals(20.0, BuildingsController::CalculateRegularProduction(10.0, 0, 7200));
    assertEquals(10.0, BuildingsController::CalculateRegularProduction(10.0, 3600, 7200));
    assertEquals(0.0, BuildingsController::CalculateRegularProduction(10.0, 0, 0));
    assertEquals(1.0, BuildingsController::CalculateRegularProduction(10.0, 0, 360));
}

// Adds the regular production and the boost's surplus. For a span from 0 to 7200 with a boost from
// 1800 to 3600, that is 20 + 5 = 25. A span that starts at 3600 gets no surplus, hence 10 in the
// last line.
void UnitTests::testTotalProduction() {
    assertEquals(5.0, BuildingsController::CalculateProduction(10.0, 0, 1800, 1800, 2.0, 1800));
    assertEquals(15.0, BuildingsController::CalculateProduction(10.0, 0, 1800, 1800, 2.0, 3600));
    assertEquals(20.0, BuildingsController::CalculateProduction(10.0, 0, 1800, 1800, 2.0, 5400));
    assertEquals(25.0, BuildingsController::CalculateProduction(10.0, 0, 1800, 1800, 2.0, 7200));
    assertEquals(10.0, BuildingsController::CalculateProduction(10.0, 1800, 1800, 1800, 2.0, 3600));
    assertEquals(20.0, BuildingsController::CalculateProduction(10.0, 1800, 1800, 1800, 2.0, 7200));
    assertEquals(10.0, BuildingsController::CalculateProduction(10.0, 3600, 1800, 1800, 2.0, 7200));
}

void UnitTests::testProduction() {
    RaiseProducer(Tavern, "gold", 10, 20);

    assertYields(0, controller->ProduceResources(Id));
    controller->UpdateTime(1800);
    assertYields(5, controller->ProduceResources(Id));
    controller->UpdateTime(3600);
    assertYields(5, controller->ProduceResources(Id));
    // Four hours at 10 an hour would make 40, but the storage stops at 20.
    controller->UpdateTime(18000);
    assertYields(20, controller->ProduceResources(Id));

    // The surplus lost to the full storage isn't made up later: the 360 seconds since 18000 give
    // just 1.
    controller->UpdateTime(18360);
    assertEquals(1, controller->ProduceResources(Id));
    assertEquals(1, controller->GetData(Id)->storedResources);
}

void UnitTests::testCombinedProduction() {
    // Must come before RaiseProducer, which prices the instant finish by this duration.
    Template("LIFE_MINE").build_duration[0] = 10;
    // Combined production counts the warehouse against the capacity of 5, so these lives leave no
    // room.
    Hold({{"lives", 5}});
    RaiseProducer("LIFE_MINE", "lives", 2, 5);

    assertYields(0, controller->ProduceCombinedResources(Id));
    controller->UpdateTime(1800);
    // Checked without assertYields, because collecting here would change the outcome: the half
    // hour must stay owed, so that the loop below still gets 1 life at the same time 1800.
    assertEquals(0, controller->ProduceCombinedResources(Id));
    assertEquals(0, controller->GetData(Id)->storedResources);

    Hold({{"lives", 0}});
    for (const int time : {1800, 3600}) {
        controller->UpdateTime(time);
        // Kept in a variable so that the error code is read before assertYields collects, which is
        // an operation of its own.
        const int produced = controller->ProduceCombinedResources(Id);
        assertEquals(ErrorCodes::BuildingsNone, controller->lastOperation->errorCode);
        assertYields(1, produced);
    }
    assertHolds({{"lives", 2}});

    // Four hours at 2 an hour would make 8, but with 2 lives in the warehouse only 3 of the 5
    // places are free.
    controller->UpdateTime(18000);
    assertYields(3, controller->ProduceCombinedResources(Id));
}

void UnitTests::testCombinedProductionFail() {
    RaiseEnergyWell(0);

    assertYields(0, controller->ProduceCombinedResources(Id));
    controller->UpdateTime(3600);
    assertYields(30, controller->ProduceCombinedResources(Id));

    // Stored a second time, the harvest fills the warehouse.
    resources->Store("lives", 30);
    assertYields(0, controller->ProduceCombinedResources(Id));
    // The 180 seconds since 3600 are worth 1.5 lives, but the warehouse already holds the full 60.
    controller->UpdateTime(3780);
    assertYields(0, controller->ProduceCombinedResources(Id));
}

void UnitTests::testCombinedProductionWhenFull() {
    RaiseEnergyWell(60);

    assertYields(0, controller->ProduceCombinedResources(Id));
    controller->UpdateTime(3600);
    assertYields(0, controller->ProduceCombinedResources(Id));
    // Room appears only after the hour was collected as 0. That hour must not be made up, so the 3
    // free places stay empty at the same time 3600.
    resources->Spend("lives", 3);
    assertYields(0, controller->ProduceCombinedResources(Id));
}

void UnitTests::testProductionPrecision() {
    RaiseProducer(Tavern, "gold", 2, 10);

    controller->UpdateTime(2700);
    assertEquals(1, controller->ProduceResources(Id));
    // At 2700 the yield is 1.5 and 1 is answered. The half must be carried over: 900 more seconds
    // are worth another 0.5, which completes the second unit. Dropping the fraction would give 0
    // here.
    controller->UpdateTime(3600);
    assertEquals(1, controller->ProduceResources(Id));
}

} // namespace game::buildings::test
