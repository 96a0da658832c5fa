#include "platform/window/Window.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/input/Input.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"
#include "engine/scene/Scene.h"
#include "platform/window/GlWindow.h"

#include <SDL.h>
#include <dlfcn.h>

#include <csignal>
#include <thread>

using namespace engine;
using namespace std::chrono_literals;

namespace platform {
namespace {

constexpr int MouseFinger = 0;
constexpr int SmallestSide = 200;
constexpr int DefaultFrameRate = 60;
constexpr auto SlowDrawing = 50ms;
constexpr int SlowFramesToGiveUpSmoothEdges = 40;

void FeedKey(const SDL_KeyboardEvent& key) {
    SDL_Keycode code = key.keysym.sym;
    if (code == SDLK_BACKSPACE) {
        Input::FeedKey(Key::Backspace);
    } else if (!key.repeat && (code == SDLK_ESCAPE || code == SDLK_AC_BACK)) {
        Input::FeedKey(Key::Back);
    } else if (!key.repeat && (code == SDLK_RETURN || code == SDLK_KP_ENTER)) {
        Input::FeedKey(Key::Enter);
    }
}

void OfferKeyboard(bool isWanted) {
    if (isWanted && !SDL_IsTextInputActive()) {
        SDL_StartTextInput();
    } else if (!isWanted && SDL_IsTextInputActive()) {
        SDL_StopTextInput();
    }
}

/// SDL turns a request to terminate into a quit. A closed terminal means the same, unless the user has said `nohup`.
void QuitOnHangUp() {
    if (std::signal(SIGHUP, [](int) { std::raise(SIGTERM); }) == SIG_IGN) {
        std::signal(SIGHUP, SIG_IGN);
    }
}

} // namespace

Window::Window(const std::string& title)
    : _window(std::make_unique<GlWindow>(GlWindow::Kind::OnScreen, title.c_str(), Screen::Width(), Screen::Height())),
      _renderer(std::make_unique<Renderer>()) {
    SDL_SetWindowMinimumSize(_window->Native(), SmallestSide, SmallestSide);
    SDL_GL_SetSwapInterval(1);
    FitScreen();
    QuitOnHangUp();
}

Window::~Window() = default;

/// Other displays report their loss as a quit, but Xlib ends the process from within the call that has failed.
void Window::OnDisplayLost(std::function<void()> lastWords) {
    using Handler = int (*)(void* display);
    static std::function<void()> say;
    say = std::move(lastWords);
    if (const auto setHandler = reinterpret_cast<Handler (*)(Handler)>(dlsym(RTLD_DEFAULT, "XSetIOErrorHandler"))) {
        setHandler([](void*) -> int {
            Guarded("Quitting without a display", say);
            std::_Exit(EXIT_FAILURE);
        });
    }
}

void Window::Run() {
    _frameStart = Clock::now();
    while (!Engine::Current().IsQuitRequested()) {
        SDL_Event event;
        if (_isInBackground ? SDL_WaitEvent(&event) : SDL_PollEvent(&event)) {
            Handle(event);
        } else {
            RunFrame();
        }
    }
}

void Window::Handle(const SDL_Event& event) {
    switch (event.type) {
    case SDL_QUIT:
        return Engine::Current().RequestQuit();
    case SDL_WINDOWEVENT:
        return HandleWindowEvent(event.window.event);
    case SDL_KEYDOWN:
        return FeedKey(event.key);
    case SDL_TEXTINPUT:
        return Input::FeedText(event.text.text);
    default:
        return HandleMouse(event);
    }
}

void Window::HandleMouse(const SDL_Event& event) {
    if (event.type == SDL_MOUSEBUTTONDOWN && event.button.button == SDL_BUTTON_LEFT) {
        _isFingerDown = true;
        Input::FeedTouchDown(MouseFinger, ToScreen(event.button.x, event.button.y));
    } else if (event.type == SDL_MOUSEMOTION && _isFingerDown) {
        Input::FeedTouchMove(MouseFinger, ToScreen(event.motion.x, event.motion.y));
    } else if (event.type == SDL_MOUSEBUTTONUP && event.button.button == SDL_BUTTON_LEFT && _isFingerDown) {
        _isFingerDown = false;
        Input::FeedTouchUp(MouseFinger, ToScreen(event.button.x, event.button.y));
    } else if (event.type == SDL_MOUSEWHEEL) {
        Input::FeedWheel(event.wheel.preciseY, ToScreen(event.wheel.mouseX, event.wheel.mouseY));
    }
}

void Window::HandleWindowEvent(int kind) {
    switch (kind) {
    case SDL_WINDOWEVENT_SIZE_CHANGED:
        return FitScreen();
    case SDL_WINDOWEVENT_MINIMIZED:
    case SDL_WINDOWEVENT_HIDDEN:
        return SetIsInBackground(true);
    case SDL_WINDOWEVENT_RESTORED:
    case SDL_WINDOWEVENT_MAXIMIZED:
    case SDL_WINDOWEVENT_SHOWN:
        return SetIsInBackground(false);
    case SDL_WINDOWEVENT_FOCUS_GAINED:
    case SDL_WINDOWEVENT_FOCUS_LOST:
        if (bool hasFocus = kind == SDL_WINDOWEVENT_FOCUS_GAINED; hasFocus != Scenes::HasFocus()) {
            Scenes::NotifyFocus(hasFocus);
        }
    }
}

Vec2 Window::ToScreen(int x, int y) const {
    glm::ivec2 size;
    SDL_GetWindowSize(_window->Native(), &size.x, &size.y);
    return Vec2(x + 0.5f, size.y - y - 0.5f) * Screen::Size() / Vec2(size);
}

void Window::SetIsInBackground(bool isInBackground) {
    if (std::exchange(_isInBackground, isInBackground) == isInBackground) {
        return;
    }
    _isFingerDown = false;
    Input::FeedCancel();
    Audio::SetPaused(isInBackground);
    Scenes::NotifyPause(isInBackground);
    _frameStart = Clock::now();
}

void Window::FitScreen() {
    glm::ivec2 size;
    SDL_GL_GetDrawableSize(_window->Native(), &size.x, &size.y);
    Screen::SetSize(std::max(size.x, 1), std::max(size.y, 1));
}

void Window::RunFrame() {
    Clock::time_point previousStart = std::exchange(_frameStart, Clock::now());
    Engine::Current().Step(std::chrono::duration<float>(_frameStart - previousStart).count());
    OfferKeyboard(Input::WantsText());

    Clock::time_point drawingStart = Clock::now();
    _renderer->DrawFrame();
    _renderer->CopyToWindow();
    SDL_GL_SwapWindow(_window->Native());
    AdaptQuality(Clock::now() - drawingStart);

    int frameRate = Time::TargetFrameRate() > 0 ? Time::TargetFrameRate() : DefaultFrameRate;
    std::this_thread::sleep_until(_frameStart + Clock::duration(1s) / frameRate);
}

/// A machine that cannot keep up is better off with hard edges than with a stutter.
void Window::AdaptQuality(Clock::duration drawingTime) {
    _slowFrames = std::max(0, _slowFrames + (drawingTime > SlowDrawing ? 1 : -1));
    if (_slowFrames >= SlowFramesToGiveUpSmoothEdges) {
        _renderer->SetSmoothEdges(false);
    }
}

} // namespace platform
