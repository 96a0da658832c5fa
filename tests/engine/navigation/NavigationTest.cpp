/*
 * Lays out walkable ground and obstacles, scans them and checks the paths found between points.
 * Lay creates one footprint from a centre and a size, and Rescan turns the footprints into the map
 * that FindPath and NearestPoint consult, so it has to follow a change to them before the result
 * is tested. The last test covers PathSeeker, which answers through a callback during a later
 * engine step.
 */
#include "engine/navigation/Navigation.h"

#include "engine/core/Engine.h"
#include "engine/navigation/PathSeeker.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

template <class Kind>
Ref<Kind> Lay(Vec3 position, Vec2 size) {
    const Ref<Kind> footprint = Node::Create("Ground")->AddComponent<Kind>();
    footprint->GetNode().SetPosition(position);
    footprint->size = size;
    return footprint;
}

TEST(NavigationTest, PathsGoRoundObstaclesUntilARescanFindsThemGone) {
    Lay<WalkableArea>({-5, 0, 0}, {10, 20});
    Lay<WalkableArea>({5, 0, 0}, {10, 20});
    // The wall covers z from -10 to 4 and the ground ends at 10, so the one way past leads through
    // z 4 to 10. The inner corners are expected at 4.25, a small distance clear of the wall's end.
    const Ref<WalkObstacle> wall = Lay<WalkObstacle>({0, 0, -3}, {2, 14});
    int scans = 0;
    Navigation::ScanFinished().Add(Unowned([&] { ++scans; }));
    Navigation::Rescan();

    const List<Vec3> path = Navigation::FindPath({-5, 0, 0}, {5, 0, 0});
    ASSERT_GT(path.Count(), 2);
    for (int corner = 1; corner < path.Count() - 1; ++corner) {
        EXPECT_NEAR(path[corner].z, 4.25f, 0.5f);
        EXPECT_NEAR(path[corner].y, 0, 0.001f);
    }
    EXPECT_NEAR(Navigation::NearestPoint({30, 0, 0}).value().x, 9.75f, 0.3f);

    wall->GetNode().SetActive(false);
    Navigation::Rescan();
    // Two points are a straight line, which also shows that the seam between the two areas at x 0
    // adds no corner.
    EXPECT_EQ(Navigation::FindPath({-5, 0, 0}, {5, 0, 0}).Count(), 2);
    EXPECT_EQ(scans, 2);
}

TEST(NavigationTest, AWholeIslandGivesTheSamePathsAfterEveryScan) {
    Lay<WalkableArea>({}, {100, 100});
    for (int ride = 0; ride < 64; ++ride) {
        // Centres run from -42 to 42 in steps of 12, so obstacles 8 wide leave lanes of 4 between
        // them.
        Lay<WalkObstacle>({ride % 8 * 12 - 42, 0, ride / 8 * 12 - 42}, {8, 8})->isRound = ride % 3 == 0;
    }
    Navigation::Rescan();
    const List<Vec3> path = Navigation::FindPath({-48, 0, -48}, {48, 0, 48});
    float length = 0;
    for (int corner = 1; corner < path.Count(); ++corner) {
        length += glm::distance(path[corner - 1], path[corner]);
        // Samples about twenty points along the leg; a leg that cut through an obstacle would have
        // points away from their nearest walkable one.
        for (float part = 0; part < 1; part += 0.05f) {
            const Vec3 point = Lerp(path[corner - 1], path[corner], part);
            EXPECT_LT(glm::distance(Navigation::NearestPoint(point).value(), point), 0.05f);
        }
    }
    // The straight diagonal is about 136 long and the way along two edges is 192, so the path must
    // bend but still cut across.
    EXPECT_GT(length, 140);
    EXPECT_LT(length, 180);
    Navigation::Rescan();
    EXPECT_TRUE(Navigation::FindPath({-48, 0, -48}, {48, 0, 48}) == path);
}

TEST(NavigationTest, OnlyTheNewestRequestIsAnsweredAndOnlyLater) {
    Navigation::Rescan();
    const Ref<PathSeeker> seeker = Node::Create("Walker")->AddComponent<PathSeeker>();
    List<float> ends;
    const PathSeeker::PathCallback note = Unowned([&](const List<Vec3>& path) { ends.Add(path.Last().x); });
    seeker->RequestPath({}, {1, 0, 0}, note);
    // Replaces the request for 1 before it was answered, so after the step the callback has run
    // once, with 2.
    seeker->RequestPath({}, {2, 0, 0}, note);
    EXPECT_TRUE(ends.IsEmpty());
    Engine::Current().Step();
    seeker->RequestPath({}, {3, 0, 0}, note);
    seeker->CancelRequest();
    Engine::Current().Step();
    EXPECT_EQ(ends, List<float>{2});
}

} // namespace
} // namespace engine
