/*
 * Drives the walk system by hand, frame by frame, and checks where its units are and how often
 * they report an arrival. Movement happens in the job, while arrivals are delivered by the next
 * call of ProcessEvents, so the order of these two calls matters to several tests. The last test
 * covers a separate mover that runs on the engine's own clock.
 */
#include "engine/scene/Assets.h"
#include "game/park/visitors/walking/Movable.h"
#include "game/park/visitors/walking/UnitWalkController.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"

#include <gtest/gtest.h>

namespace game {
namespace {

constexpr float FrameSeconds = 0.02f;

class Walker : public IUnitWalkEvents {
public:
    Walker(UnitWalkSystem& system, bool curves = false) { unit->Initialize(system, *node, *this, curves); }

    void OnSegmentCompleted(Vec3 newDirection) override {}
    void OnPathError(const std::string& errorLog) override {}
    void OnPathCompleted() override {
        ++arrivals;
        if (!nextPath.IsEmpty()) {
            // The exchange empties nextPath before the new walk begins, so the follow-up path is
            // walked once and not again at each arrival.
            unit->MoveWithPath(std::exchange(nextPath, {}));
        }
    }

    float DistanceTo(Vec3 point) const { return glm::distance(node->Position(), point); }

    // The node must be declared before the unit, because the unit's initializer adds a component
    // to it.
    Ref<Node> node = Node::Create("Walker");
    Ref<UnitWalkController> unit = node->AddComponent<UnitWalkController>();
    List<Vec3> nextPath;
    int arrivals = 0;
};

class WalkingTest : public testing::Test {
protected:
    void Run(float seconds) {
        for (int frame = 0; frame < RoundToInt(seconds / FrameSeconds); ++frame) {
            // Events come first, so an arrival made by the job of one frame is heard in the next.
            system.ProcessEvents();
            system.StartJob(FrameSeconds);
        }
    }

    UnitWalkSystem system;
};

TEST_F(WalkingTest, AWalkerGoesThroughItsCornersAndACarCutsThem) {
    Walker walker(system);
    Walker car(system, true);
    const List<Vec3> path{{0, 0, 0}, {4, 0, 0}, {4, 0, 4}};
    walker.unit->MoveWithPath(path);
    car.unit->MoveWithPath(path);

    Run(3.6f);
    // Units walk 1 unit per second. After 3.6 seconds the car is already in the bend, halfway
    // through its turn from one leg to the other, while the walker needs 4 seconds to reach the
    // corner itself.
    EXPECT_LT(car.DistanceTo({3.65f, 0, 0.35f}), 0.05f);
    EXPECT_NEAR(car.node->EulerAngles().y, 45, 2);
    Run(0.4f);
    EXPECT_LT(walker.DistanceTo({4, 0, 0}), 0.05f);

    Run(5);
    for (const Walker* unit : {&walker, &car}) {
        EXPECT_EQ(unit->DistanceTo(path.Last()), 0);
        EXPECT_EQ(unit->arrivals, 1);
    }
}

TEST_F(WalkingTest, AWalkStartedOnArrivalKeepsItsFirstSegment) {
    Walker walker(system);
    // This walk starts inside the arrival callback, when the system is still handling the old
    // path. It must not lose its first leg: after 3 seconds, 1 was spent on the first path and
    // about 2 on the second.
    walker.nextPath = {{1, 0, 0}, {1, 0, 4}};
    walker.unit->MoveWithPath({{0, 0, 0}, {1, 0, 0}});

    Run(3);
    EXPECT_EQ(walker.arrivals, 1);
    EXPECT_LT(walker.DistanceTo({1, 0, 2}), 0.1f);
    Run(3);
    EXPECT_EQ(walker.arrivals, 2);
}

TEST_F(WalkingTest, AWalkThatIsStoppedAsItEndsReportsNoArrival) {
    Walker walker(system);
    walker.unit->MoveWithPath({{0, 0, 0}, {1, 0, 0}});
    // One long job step ends the walk but delivers no event yet. Stopping in this gap has to drop
    // the waiting arrival.
    system.StartJob(2);
    walker.unit->ForceStopWalk();
    Run(1);
    EXPECT_EQ(walker.arrivals, 0);

    // An empty path counts as completed, so whoever waits for the arrival isn't left hanging.
    walker.unit->MoveWithPath({});
    Run(0.1f);
    EXPECT_EQ(walker.arrivals, 1);
}

TEST_F(WalkingTest, AWalkerKeepsItsPaceInAParkThatIsOpenForWeeks) {
    Walker walker(system);
    for (const double days : {3, 7, 60}) {
        // After 60 days, or 5184000 seconds, neighbouring float values lie 0.5 apart, so a float
        // clock would swallow steps of 0.02.
        system.Initialize(days * 24 * 60 * 60);
        walker.unit->MoveWithPath({{0, 0, 0}, {4, 0, 0}});
        Run(2);
        EXPECT_LT(walker.DistanceTo({2, 0, 0}), 0.05f) << days;
        walker.unit->ForceStopWalk();
    }
}

TEST_F(WalkingTest, AFullSystemReusesTheSlotsOfDestroyedUnitsAndThenGrows) {
    List<Ref<Walker>> walkers;
    while (walkers.Count() < UnitWalkSystem::MAX_SIMULATENOUS_PEOPLE) {
        walkers.Add(New<Walker>(system));
    }
    // The node is destroyed at once, so its slot is free before the next walker asks for one.
    DestroyNow(*walkers[7]->node);

    Walker heir(system);
    Walker extra(system);
    EXPECT_EQ(heir.unit->JobHandle(), 7);
    // No slot is left for this one, so it gets the first index beyond the old capacity.
    EXPECT_EQ(extra.unit->JobHandle(), UnitWalkSystem::MAX_SIMULATENOUS_PEOPLE);

    heir.unit->MoveWithPath({{0, 0, 0}, {1, 0, 0}});
    Run(1.1f);
    EXPECT_EQ(heir.DistanceTo({1, 0, 0}), 0);
}

TEST(MovableTest, LandsOnItsLastPointAndSaysSoOnce) {
    const Ref<Node> node = Instantiate(Assets::ParsePrefab(R"(<Node as="Movable MovableEngineBinder" _movementSpeed="4"
        _warmpUpTime="0.5" _warmUpAcceleration="0: 0.1; 1: 1" _arrivalDecelerationDistance="1"
        _arrivalDeceleration="0: 1; 1: 0.2" _rotationBasedMovement="true"/>)"));
    const Ref<Movable> movable = node->GetComponent<Movable>();
    int arrivals = 0;
    movable->OnMovementFinished = Unowned([&] { ++arrivals; });

    movable->Move(List<Vec3>{{0, 0, 4}, {0, 0, 8}});
    Engine::Current().Run(5);
    // The position must equal the last point exactly, though both speed curves end or begin at a
    // fraction of full speed. 5 seconds leave ample time for 8 units at a speed of 4.
    EXPECT_EQ(node->Position(), Vec3(0, 0, 8));
    EXPECT_EQ(arrivals, 1);
}

} // namespace
} // namespace game
