/*
 * Checks how platform::FramePace chooses SDL's swap interval and its own shortest frame. The SDL
 * functions for display mode and swap interval are replaced by ones that work on the shared screen
 * variable, so a test fills that before it builds a pace. Each call of Follow reports how long a
 * picture was held up, and the interval is then read back from screen.
 */
#include "engine/core/Time.h"
#include "platform/window/FramePace.h"

#include <SDL2/SDL.h>
#include <gtest/gtest.h>

using namespace engine;
using namespace std::chrono_literals;

namespace {

struct PlayedScreen {
    int refreshRate = 0;
    int longestInterval = 0; ///< That its driver knows. One that never waits knows none.
    int interval = 0;
};

PlayedScreen screen;

} // namespace

extern "C" int SDL_GetCurrentDisplayMode(int, SDL_DisplayMode* mode) {
    mode->refresh_rate = screen.refreshRate;
    return 0;
}

extern "C" int SDL_GL_SetSwapInterval(int interval) {
    // A request that is too long is cut down and still reports success: asking for 2 where 1 is
    // the longest returns 0 and leaves 1. Only reading the interval back shows the difference.
    screen.interval = std::min(interval, screen.longestInterval);
    return screen.longestInterval > 0 ? 0 : -1;
}

extern "C" int SDL_GL_GetSwapInterval() {
    return screen.interval;
}

namespace {

// Divided in nanoseconds, giving 16,666,666. Whole seconds divided by 60 would give zero.
constexpr std::chrono::steady_clock::duration OwnFrame = std::chrono::nanoseconds(1s) / 60;

/// For how many refreshes a picture stands after one that was held up for so long.
int IntervalAfter(platform::FramePace& pace, std::chrono::milliseconds heldUp) {
    pace.Follow(heldUp);
    return screen.interval;
}

TEST(FramePace, LetsPicturesStandForAsManyRefreshesAsLeaveSixtyASecond) {
    // A rate just under a multiple of 60 counts as that multiple: 119 Hz gets 2 (59.5 pictures a
    // second) and 239 Hz gets 4 (59.75). 100 Hz stays at 1, since 2 would leave only 50.
    for (const auto& [refreshRate, interval] : {std::pair(0, 1),
                                                {1, 1},
                                                {50, 1},
                                                {59, 1},
                                                {75, 1},
                                                {100, 1},
                                                {119, 2},
                                                {144, 2},
                                                {165, 2},
                                                {239, 4},
                                                {360, 6}}) {
        screen = {.refreshRate = refreshRate, .longestInterval = 100};
        platform::FramePace pace(nullptr);
        EXPECT_EQ(IntervalAfter(pace, 0ms), interval) << refreshRate;
        EXPECT_LE(pace.ShortestFrame(), OwnFrame) << refreshRate;
        EXPECT_LT(pace.ShortestFrame() * refreshRate, interval * 1s) << "The screen keeps the rest";
    }
    Time::SetTargetFrameRate(30);
    // The screen is still the 360 Hz one of the last case, so 30 pictures a second make 360 / 30 =
    // 12 refreshes each.
    platform::FramePace pace(nullptr);
    EXPECT_EQ(IntervalAfter(pace, 0ms), 12);
}

TEST(FramePace, KeepsTheTimeItselfWhereTheDriverDoesNot) {
    for (const int longestInterval : {0, 1}) {
        screen = {.refreshRate = 144, .longestInterval = longestInterval};
        platform::FramePace pace(nullptr);
        // With an interval of 1, the 144 Hz screen would let 144 pictures a second through, so the
        // shortest frame has to hold them back.
        EXPECT_EQ(IntervalAfter(pace, 0ms), longestInterval);
        EXPECT_EQ(pace.ShortestFrame(), OwnFrame);
    }
}

TEST(FramePace, TakesEachRefreshOfASlowScreen) {
    screen = {.refreshRate = 144, .longestInterval = 100};
    platform::FramePace pace(nullptr);
    EXPECT_EQ(IntervalAfter(pace, 0ms), 2);
    EXPECT_EQ(IntervalAfter(pace, 2000ms), 1) << "It is dark";
    EXPECT_EQ(IntervalAfter(pace, 1000ms), 1);
    EXPECT_EQ(IntervalAfter(pace, 5ms), 2);

    const auto show = [&pace](int pictures, std::chrono::milliseconds heldUp) {
        for (int picture = 0; picture < pictures; ++picture) {
            pace.Follow(heldUp);
        }
    };
    // Two refreshes at 144 Hz take about 14 ms, so ten pictures held up for 30 ms speak for a
    // slower screen. Unlike the single long waits above, this outlasts a quick picture until
    // Retry.
    show(10, 30ms);
    EXPECT_EQ(IntervalAfter(pace, 5ms), 1) << "It has 60 Hz, whatever it says";
    EXPECT_EQ(pace.ShortestFrame(), OwnFrame);
    pace.Retry();
    EXPECT_EQ(IntervalAfter(pace, 5ms), 2);

    show(10, 30ms);
    // 3600 quick pictures, a minute's worth at 60 a second, have to undo the verdict without a
    // Retry.
    show(3600, 5ms);
    EXPECT_EQ(IntervalAfter(pace, 5ms), 2) << "The machine was only busy";
}

} // namespace
