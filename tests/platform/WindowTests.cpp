#include "engine/core/Engine.h"
#include "engine/core/Time.h"
#include "platform/window/Window.h"

#include <gmock/gmock.h>

#include <thread>

using namespace engine;

struct SDL_Window;
extern "C" int SDL_IsScreenSaverEnabled();

namespace {

constexpr std::chrono::milliseconds HoldUp(700);

bool isScreenDark = false;

} // namespace

/// Stands in for the screen, which keeps whoever shows it a picture waiting while it is dark.
extern "C" void SDL_GL_SwapWindow(SDL_Window*) {
    std::this_thread::sleep_for(isScreenDark ? HoldUp : HoldUp.zero());
}

namespace {

/// Notes the lengths of the frames, until they make up for one hold-up.
struct FrameLog : EngineService {
    void OnPhase(FramePhase phase) override {
        if (phase != FramePhase::Update) {
            return;
        }
        seconds.push_back(Time::UnscaledDeltaTime());
        sum += Time::UnscaledDeltaTime();
        if (sum > 0.65f) {
            Engine::Current().RequestQuit();
        }
        std::this_thread::sleep_for(std::exchange(isLoading, false) ? HoldUp : HoldUp.zero());
    }

    std::vector<float> seconds;
    float sum = 0;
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

TEST_F(Window, TheParkLivesOnBehindADarkScreen) {
    isScreenDark = true;
    Run();
    EXPECT_THAT(frames.seconds, testing::Each(testing::Le(0.1f)));
    EXPECT_TRUE(SDL_IsScreenSaverEnabled());
}

TEST_F(Window, ALongLoadIsNotMadeUpFor) {
    isScreenDark = false;
    frames.isLoading = true;
    Run();
    EXPECT_THAT(frames.seconds, testing::Contains(testing::Gt(0.65f)));
}

} // namespace
