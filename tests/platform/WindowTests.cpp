#include "engine/core/Engine.h"
#include "engine/core/Time.h"
#include "engine/render/Screen.h"
#include "platform/window/Window.h"

#include <gmock/gmock.h>

#include <thread>

using namespace engine;
using namespace std::chrono_literals;

struct SDL_Window;
extern "C" int SDL_IsScreenSaverEnabled();
extern "C" SDL_Window* SDL_GL_GetCurrentWindow();
extern "C" void SDL_SetWindowSize(SDL_Window*, int width, int height);

namespace {

constexpr std::chrono::milliseconds HoldUp(700);

std::chrono::milliseconds waitForScreen;
bool isTiling = false;

} // namespace

/// Stands in for the screen, which keeps whoever shows it a picture waiting while it is dark or the window is hidden.
extern "C" void SDL_GL_SwapWindow(SDL_Window*) {
    std::this_thread::sleep_for(waitForScreen);
}

/// Stands in for the desktop's answer to a window that opens. One that tiles gives it a size of its own.
extern "C" void SDL_PumpEvents() {
    if (isTiling) {
        SDL_SetWindowSize(SDL_GL_GetCurrentWindow(), 1000, 700);
    }
}

namespace {

/// Notes the lengths of the frames, until one was long or they have lasted long enough.
struct FrameLog : EngineService {
    void OnPhase(FramePhase phase) override {
        if (phase != FramePhase::Update) {
            return;
        }
        seconds.push_back(Time::UnscaledDeltaTime());
        sum += Time::UnscaledDeltaTime();
        if (Time::UnscaledDeltaTime() > 0.65f || sum > enoughSeconds) {
            Engine::Current().RequestQuit();
        }
        std::this_thread::sleep_for(std::exchange(isLoading, false) ? HoldUp : HoldUp.zero());
    }

    std::vector<float> seconds;
    float sum = 0;
    float enoughSeconds = 0;
    bool isLoading = false;
};

class Window : public testing::Test {
protected:
    static void Run() {
        setenv("SDL_VIDEODRIVER", "offscreen", /*replace=*/1);
        platform::Window("").Run();
    }

    FrameLog& frames = PerRun<FrameLog>();
};

TEST_F(Window, FitsASmallScreenUnlessTheDesktopHasChosenItsSize) {
    setenv("SDL_VIDEODRIVER", "offscreen", /*replace=*/1);
    for (const auto& [tiles, size] : {std::pair(true, Vec2(1000, 700)), std::pair(false, Vec2(432, 768))}) {
        Screen::SetSize(Screen::DefaultWidth, Screen::DefaultHeight);
        isTiling = tiles;
        const platform::Window window("");
        EXPECT_EQ(Screen::Size(), size);
    }
}

TEST_F(Window, TheParkLivesOnBehindADarkScreen) {
    waitForScreen = HoldUp;
    frames.enoughSeconds = 0.65f;
    Run();
    EXPECT_THAT(frames.seconds, testing::Each(testing::Le(0.1f)));
    EXPECT_TRUE(SDL_IsScreenSaverEnabled());
}

TEST_F(Window, TheParkLivesOnInAHiddenWindow) {
    waitForScreen = 110ms;
    frames.enoughSeconds = 0.09f;
    Run();
    EXPECT_THAT(frames.seconds, testing::Each(testing::Le(0.1f)));
}

TEST_F(Window, ALongLoadIsNotMadeUpFor) {
    waitForScreen = 0ms;
    frames.isLoading = true;
    frames.enoughSeconds = 3; // The first picture may have to wait for a busy machine, which is made up for before.
    Run();
    EXPECT_THAT(frames.seconds, testing::Contains(testing::Gt(0.65f)));
}

} // namespace
