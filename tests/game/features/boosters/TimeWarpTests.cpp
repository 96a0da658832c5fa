/*
 * Checks the money a time warp pays when boosters run out during the skipped time.
 */
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"

#include <gtest/gtest.h>

namespace {

using namespace game;

Ref<DraftBoosterGroupModel> Booster(float multiplier, float secondsLeft) {
    const auto booster = New<DraftBoosterGroupModel>();
    booster->multiplier = multiplier;
    booster->remainingTime = secondsLeft;
    return booster;
}

TEST(TimeWarp, CountsEachBoosterOnlyWhileItWouldRun) {
    EXPECT_EQ(TimeWarpService::CalculateMoney(10, 3600, 1, {}), 36000);
    EXPECT_EQ(TimeWarpService::CalculateMoney(1, 3600, 2, {Booster(2, 600)}), 600 * 2 + 3000);
    // Boosters add up: both give 2 + 3 for 100 seconds, then the second gives 3 for the remaining
    // 50, and its last 50 seconds go unused.
    EXPECT_EQ(TimeWarpService::CalculateMoney(1, 150, 5, {Booster(2, 100), Booster(3, 200)}), 100 * 5 + 50 * 3);
}

} // namespace
