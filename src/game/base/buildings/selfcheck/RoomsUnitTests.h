#pragma once

#include "game/base/buildings/rooms/RoomOperations.h"
#include "game/base/buildings/selfcheck/RulesTestCase.h"

namespace game::buildings::rooms::test {

/// The self-checks of production by workers. Each starts with a main building that makes 60 units an hour.
class UnitTests : public RulesTestCase {
public:
    std::string ClassName() const override { return "nuvaro.rooms.test.UnitTests"; }
    List<Case> Cases() override;
    void setup() override;

    void testInvalidParameters();
    void testProductionAtStart();
    void testProductionWithoutWorkers();
    void testProductionWithOneWorker();
    void testProductionWithVariousWorkers();

private:
    int ProduceWith(const RoomOperations::Workers& workers) const;

    /// A production has answered so many units, and the main building stores just those.
    void assertProduced(double expected, int produced, Position position = Position::current());
};

/// Runs the rooms suite and prints its report.
struct DoTests {
    static void main();
};

} // namespace game::buildings::rooms::test
