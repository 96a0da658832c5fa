#include "engine/core/Engine.h"
#include "engine/core/Time.h"
#include "engine/render/Screen.h"
#include "engine/scene/Component.h"
#include "platform/window/Window.h"

#include <GLES2/gl2.h>
#include <SDL2/SDL.h>
#include <gmock/gmock.h>

#include <thread>

using namespace engine;
using namespace std::chrono_literals;

namespace {

constexpr std::chrono::milliseconds HoldUp(700);

std::chrono::milliseconds waitForScreen;
bool isTiling = false;
SDL_Point desktop{1024, 768};
int looksUntilRelease = 0;
Vec2 sizeWhileHeld;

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

extern "C" int SDL_GetDisplayUsableBounds(int, SDL_Rect* room) {
    *room = {0, 0, desktop.x, desktop.y};
    return 0;
}

/// Stands in for the mouse that holds the window by its title.
extern "C" Uint32 SDL_GetGlobalMouseState(int*, int*) {
    sizeWhileHeld = Screen::Size();
    return looksUntilRelease-- > 0 ? SDL_BUTTON_LMASK : 0;
}

/// Stands in for a graphics card. Without one the window stays small.
extern "C" const GLubyte* glGetString(GLenum) {
    return reinterpret_cast<const GLubyte*>("a graphics card");
}

namespace {

/// Notes the lengths of the frames, until one was long or they have lasted long enough. If the window is awaited at a
/// size, it ends the run then instead of at a long frame, which a busy machine has sooner.
struct FrameLog : EngineService {
    void OnPhase(FramePhase phase) override {
        if (phase != FramePhase::Update) {
            return;
        }
        seconds.push_back(Time::UnscaledDeltaTime());
        sum += Time::UnscaledDeltaTime();
        const bool isDone = awaitedSize ? Screen::Size() == awaitedSize : Time::UnscaledDeltaTime() > 0.65f;
        if (isDone || sum > enoughSeconds) {
            Engine::Current().RequestQuit();
        }
        std::this_thread::sleep_for(std::exchange(isLoading, false) ? HoldUp : HoldUp.zero());
    }

    std::vector<float> seconds;
    float sum = 0;
    float enoughSeconds = 0;
    std::optional<Vec2> awaitedSize;
    bool isLoading = false;
};

/// Lives in the park, and notes whether that is in the background.
class ParkHost : public Component {
public:
    bool isAway = false;

protected:
    void OnAppPause(bool isPaused) override { isAway = isPaused; }
};
REGISTER(ParkHost);

class Window : public testing::Test {
protected:
    static void Run() {
        setenv("SDL_VIDEODRIVER", "offscreen", /*replace=*/1);
        platform::Window("").Run();
    }

    FrameLog& frames = PerRun<FrameLog>();
};

TEST_F(Window, FitsTheDesktopUnlessThatHasChosenItsSize) {
    setenv("SDL_VIDEODRIVER", "offscreen", /*replace=*/1);
    using Growth = platform::Window::Growth;
    struct Case {
        SDL_Point desktop;
        bool isTiling;
        Growth growth;
        Vec2 size;
    };
    for (const Case& each : std::initializer_list<Case>{{{1024, 768}, true, Growth::Never, {1000, 700}},
                                                        {{1024, 768}, false, Growth::UpToTwice, {432, 768}},
                                                        {{0, 0}, false, Growth::UpToTwice, {432, 768}},
                                                        {{1920, 1060}, false, Growth::UpToTwice, {540, 960}},
                                                        {{2560, 1445}, false, Growth::UpToTwice, {731, 1300}},
                                                        {{3840, 2160}, false, Growth::UpToTwice, {1080, 1920}},
                                                        {{3840, 2160}, false, Growth::Never, {540, 960}},
                                                        {{3840, 2160}, true, Growth::UpToTwice, {1000, 700}}}) {
        Screen::SetSize(Screen::DefaultWidth, Screen::DefaultHeight);
        desktop = each.desktop;
        isTiling = each.isTiling;
        const platform::Window window("", each.growth);
        EXPECT_EQ(Screen::Size(), each.size);
    }
}

TEST_F(Window, ShrinksOnASmallerScreenOnceThePlayerLetsGo) {
    setenv("SDL_VIDEODRIVER", "offscreen", /*replace=*/1);
    Screen::SetSize(Screen::DefaultWidth, Screen::DefaultHeight);
    isTiling = false;
    waitForScreen = 0ms;
    desktop = {3840, 2160};
    platform::Window window("", platform::Window::Growth::UpToTwice);
    desktop = {1920, 1080};
    looksUntilRelease = 2;
    SDL_Event event{.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_DISPLAY_CHANGED}};
    SDL_PushEvent(&event);
    frames.awaitedSize = Vec2(607, 1080);
    frames.enoughSeconds = 30;
    window.Run();
    EXPECT_EQ(sizeWhileHeld, Vec2(1080, 1920));
    EXPECT_EQ(Screen::Size(), frames.awaitedSize);
}

TEST_F(Window, StaysAwayWhenItIsMaximisedMeanwhile) {
    setenv("SDL_VIDEODRIVER", "offscreen", /*replace=*/1);
    const Ref<ParkHost> host = Node::Create("Host")->AddComponent<ParkHost>();
    platform::Window window("");
    SDL_HideWindow(SDL_GL_GetCurrentWindow());
    SDL_Event event{.window = {.type = SDL_WINDOWEVENT, .event = SDL_WINDOWEVENT_MAXIMIZED}};
    SDL_PushEvent(&event);
    event = {.type = SDL_QUIT};
    SDL_PushEvent(&event);
    window.Run();
    EXPECT_TRUE(host->isAway);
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
