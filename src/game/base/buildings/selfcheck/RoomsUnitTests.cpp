/*
 * Checks what the main building yields when workers add their bonuses, by calling RoomOperations
 * directly. The setup leaves a free main building that makes 60 gold an hour, with the clock at 0;
 * a case then moves the clock if it needs to and produces once for a given set of workers. Both
 * the answer and the amount stored in the building are compared. The suite is run through DoTests,
 * which hands it to a TestRunner.
 */
#include "game/base/buildings/selfcheck/RoomsUnitTests.h"

namespace game::buildings::rooms::test {

void DoTests::main() {
    TestRunner runner;
    runner.Add(New<UnitTests>());
    runner.Run();
}

List<TestCase::Case> UnitTests::Cases() {
    return {
        SELF_CHECK(testInvalidParameters),
        SELF_CHECK(testProductionAtStart),
        SELF_CHECK(testProductionWithoutWorkers),
        SELF_CHECK(testProductionWithOneWorker),
        SELF_CHECK(testProductionWithVariousWorkers),
    };
}

void UnitTests::setup() {
    // Has to come first, since it makes the controller and warehouse used below.
    RulesTestCase::setup();
    BuildingStaticModel& mainBuilding = Template(MainBuilding);
    mainBuilding.build_duration[0] = 0;
    SetCosts(mainBuilding, 0, {"Gold", 0}, {"Wood", 0});
    SetOutput(mainBuilding, 0, "Gold", 60, 999999);
    controller->SetTemplates({mainBuilding});
    controller->Create(MainBuilding, mainBuilding.id);
    controller->FinishBuild(MainBuilding); // It stands already, so this must change nothing.
}

// A missing controller, building id or set of workers must give 0 rather than fail, and nothing
// may reach the main building's store.
void UnitTests::testInvalidParameters() {
    const RoomOperations::Workers nobody;
    assertProduced(0, RoomOperations::ProduceResourcesInternal(nullptr, MainBuilding, nobody));
    assertProduced(0, RoomOperations::ProduceResourcesInternal(controller, std::nullopt, std::nullopt));
    assertProduced(0, RoomOperations::ProduceResourcesInternal(nullptr, std::nullopt, nobody));
    assertProduced(0, RoomOperations::ProduceResourcesInternal(nullptr, MainBuilding, std::nullopt));
}

void UnitTests::testProductionAtStart() {
    assertProduced(0, ProduceWith({}));
}

void UnitTests::testProductionWithoutWorkers() {
    controller->UpdateTime(3600);
    assertProduced(60, ProduceWith({}));
}

void UnitTests::testProductionWithOneWorker() {
    controller->UpdateTime(3600);
    assertProduced(66, ProduceWith({Worker{"01", 0.1}}));
}

void UnitTests::testProductionWithVariousWorkers() {
    controller->UpdateTime(3600);
    // The bonuses are added up, not compounded: 60 * (1 + 0.1 + 0.2 + 0.3) = 96, whereas 1.1 * 1.2
    // * 1.3 would give almost 103.
    assertProduced(96.0, ProduceWith({Worker{"01", 0.1}, Worker{"02", 0.2}, Worker{"03", 0.3}}));
}

int UnitTests::ProduceWith(const RoomOperations::Workers& workers) const {
    return RoomOperations::ProduceResourcesInternal(controller, MainBuilding, workers);
}

void UnitTests::assertProduced(double expected, int produced, Position position) {
    assertEquals(expected, produced, position);
    assertEquals(expected, controller->GetData(MainBuilding)->storedResources, position);
}

} // namespace game::buildings::rooms::test
