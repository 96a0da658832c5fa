#include "platform/window/Window.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/core/Clock.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/input/Input.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"
#include "engine/render/flat/DrawList.h"
#include "engine/render/flat/Pixmap.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/scene/Scene.h"
#include "platform/window/DesktopRequests.h"
#include "platform/window/GlWindow.h"

#include <SDL.h>
#include <dlfcn.h>

#include <csignal>
#include <thread>

using namespace engine;
using namespace std::chrono_literals;

namespace platform {
namespace {

constexpr int SmallestSide = 200;
constexpr float ShareOfLargeDesktop = 0.9f;
constexpr float IconSide = 128;
constexpr auto SlowDrawing = 50ms;
constexpr int SlowFramesToGiveUpSmoothEdges = 40;
constexpr int SlowFramesAtRetry = 30;
constexpr double ShortestSleepSeconds = 1;
constexpr int MillisecondsBetweenLooks = 1000;
constexpr auto RestAfterMove = 1s;

constexpr std::chrono::steady_clock::duration LongestCatchUp = 2s; ///< For each refresh of the screen.
constexpr std::chrono::steady_clock::duration CatchUpStep = 100ms; ///< The park lets no frame count for more.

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

Window::Window(const std::string& title, Growth growth)
    : _window(std::make_unique<GlWindow>(GlWindow::Kind::OnScreen, title.c_str(), Screen::Width(), Screen::Height())),
      _renderer(std::make_unique<Renderer>()),
      _fingers(_window->Native()),
      _pace(_window->Native()),
      _secondsAsleep(Clock::SecondsAsleep()) {
    SDL_SetWindowMinimumSize(_window->Native(), SmallestSide, SmallestSide);
    if (const std::optional<SDL_Rect> place = FitDesktop(growth)) {
        SDL_SetWindowSize(_window->Native(), place->w, place->h);
        SDL_SetWindowPosition(_window->Native(), place->x, place->y);
    }
    const auto showSky = [this] {
        _renderer->DrawFrame();
        _renderer->CopyToWindow();
        SDL_GL_SwapWindow(_window->Native());
    };
    showSky(); // Still at the size from before: some drivers learn of another one by the first swap.
    FitScreen();
    showSky();
    QuitOnHangUp();
}

Window::~Window() = default;

void Window::SetIcon(Sprite& sprite) {
    const Pixmap& picture = sprite.PictureFor(sprite.StretchedOver({0, 0, IconSide, IconSide}), 1);
    const int width = picture.Width(), height = picture.Height(), pitch = width * Pixmap::Channels;
    std::vector<uint8_t> bytes(picture.At(0, 0), picture.At(0, 0) + pitch * height);
    for (size_t pixel = 0; pixel < bytes.size(); pixel += Pixmap::Channels) {
        for (int colour = 0; colour < 3; ++colour) { // Desktops multiply them by alpha themselves.
            bytes[pixel + colour] =
                uint8_t(std::min(255, bytes[pixel + colour] * 255 / std::max<int>(bytes[pixel + 3], 1)));
        }
    }
    SDL_Surface* icon =
        SDL_CreateRGBSurfaceWithFormatFrom(bytes.data(), width, height, 32, pitch, SDL_PIXELFORMAT_RGBA32);
    SDL_SetWindowIcon(_window->Native(), icon);
    SDL_FreeSurface(icon);
}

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

void Window::ComeBack() {
    ClickOnTaskbar(_window->Native());
}

void Window::Run() {
    _frameStart = FrameClock::now();
    while (!Engine::Current().IsQuitRequested()) {
        SDL_Event event;
        if (_isInBackground ? SDL_WaitEventTimeout(&event, MillisecondsBetweenLooks) : SDL_PollEvent(&event)) {
            Handle(event);
        } else if (_isInBackground) {
            Guarded("Looking from the background", _lookFromBackground);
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
        return _fingers.Handle(event);
    }
}

void Window::HandleWindowEvent(int kind) {
    switch (kind) {
    case SDL_WINDOWEVENT_SIZE_CHANGED:
        return FitScreen();
    case SDL_WINDOWEVENT_DISPLAY_CHANGED:
        _isOnNewDisplay = true;
        [[fallthrough]];
    case SDL_WINDOWEVENT_MOVED:
        _lastMove = FrameClock::now();
        return;
    case SDL_WINDOWEVENT_MINIMIZED:
    case SDL_WINDOWEVENT_HIDDEN:
    case SDL_WINDOWEVENT_RESTORED:
    case SDL_WINDOWEVENT_MAXIMIZED:
    case SDL_WINDOWEVENT_SHOWN:
        // Their order differs with each desktop, and a window can be maximised while it is away.
        return SetIsInBackground(SDL_GetWindowFlags(_window->Native()) & (SDL_WINDOW_HIDDEN | SDL_WINDOW_MINIMIZED));
    case SDL_WINDOWEVENT_FOCUS_GAINED:
    case SDL_WINDOWEVENT_FOCUS_LOST:
        if (bool hasFocus = kind == SDL_WINDOWEVENT_FOCUS_GAINED; hasFocus != Scenes::HasFocus()) {
            Scenes::NotifyFocus(hasFocus);
            if (hasFocus) {
                RetryQuality();
            }
        }
    }
}

void Window::SetIsInBackground(bool isInBackground) {
    if (std::exchange(_isInBackground, isInBackground) == isInBackground) {
        return;
    }
    _fingers.Cancel();
    Audio::SetPaused(isInBackground);
    Scenes::NotifyPause(isInBackground);
    _frameStart = FrameClock::now();
    _secondsAsleep = Clock::SecondsAsleep();
    RestoreQuality();
}

/// A machine that sleeps takes its player away without a word. Both ends of the absence are made up for afterwards.
void Window::NoticeSleep() {
    const double slept = Clock::SecondsAsleep() - _secondsAsleep;
    if (slept >= ShortestSleepSeconds) {
        Clock::ReportLate(slept, [this] { SetIsInBackground(true); });
        SetIsInBackground(false);
    }
}

/// The place for a window that is larger than the desktop has room for, or may grow on a large one. It keeps its shape.
/// Some desktops have by then cut off what did not fit. One that tiles or maximises its windows has chosen a width, and
/// would refuse another.
std::optional<SDL_Rect> Window::FitDesktop(Growth growth) const {
    SDL_Window* window = _window->Native();
    const int screen = SDL_GetWindowDisplayIndex(window);
    SDL_Rect room{}, whole{};
    if (SDL_GetDisplayUsableBounds(screen, &room) != 0 || SDL_GetDisplayBounds(screen, &whole) != 0) {
        return std::nullopt;
    }
    if (room.w < whole.w / 2 || room.h < whole.h / 2) {
        room = whole; // X knows one work area for all screens, which can leave out most of one.
    }
    SDL_PumpEvents(); // The desktop tells the width of the window's frame in one.
    int top = 0, left = 0, bottom = 0, right = 0;
    SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
    int width = 0;
    SDL_GetWindowSize(window, &width, nullptr);
    const glm::ivec2 inner(room.w - left - right, room.h - top - bottom);
    float scale = std::min(float(inner.x) / Screen::Width(), float(inner.y) / Screen::Height());
    if (scale > 1) {
        const bool mayGrow = growth == Growth::UpToTwice && !_window->IsDrawnByProcessor();
        scale = mayGrow ? std::clamp(scale * ShareOfLargeDesktop, 1.0f, 2.0f) : 1;
    }
    if (scale == 1 || width != Screen::Width()) {
        return std::nullopt;
    }
    const glm::ivec2 size(Screen::Size() * scale);
    return SDL_Rect{room.x + left + (inner.x - size.x) / 2, room.y + top + (inner.y - size.y) / 2, size.x, size.y};
}

/// A window that has come to a smaller screen would hang over its edge. It is fitted once the player has let go: most
/// desktops refuse that to a window that is being moved, and only some tell of the mouse meanwhile. One that is no
/// higher than the screen may be tiled, or spread over two of them.
void Window::FitNewDisplay() {
    SDL_Window* window = _window->Native();
    if (!_isOnNewDisplay || FrameClock::now() < _lastMove + RestAfterMove ||
        SDL_GetGlobalMouseState(nullptr, nullptr) != 0 || (SDL_GetWindowFlags(window) & SDL_WINDOW_MAXIMIZED)) {
        return;
    }
    _isOnNewDisplay = false;
    SDL_Rect display{};
    SDL_GetDisplayBounds(SDL_GetWindowDisplayIndex(window), &display);
    int top = 0, bottom = 0;
    SDL_GetWindowBordersSize(window, &top, nullptr, &bottom, nullptr);
    const bool isTooHigh = Screen::Height() + top + bottom > display.h;
    if (const std::optional<SDL_Rect> place = FitDesktop(Growth::Never); place && isTooHigh) {
        AskForPlace(window, *place);
    }
}

void Window::FitScreen() {
    glm::ivec2 size;
    SDL_GL_GetDrawableSize(_window->Native(), &size.x, &size.y);
    Screen::SetSize(std::max(size.x, 1), std::max(size.y, 1));
    RestoreQuality();
}

void Window::RunFrame() {
    NoticeSleep();
    FitNewDisplay();
    FrameClock::time_point previousStart = std::exchange(_frameStart, FrameClock::now());
    StepEngine(_frameStart - previousStart);
    _pace.Follow(_heldUp);
    OfferKeyboard(Input::WantsText());

    FrameClock::time_point drawingStart = FrameClock::now();
    _renderer->DrawFrame();
    FrameClock::time_point showingStart = FrameClock::now();
    _renderer->CopyToWindow(); // Some drivers wait for the screen here, and others in the swap.
    SDL_GL_SwapWindow(_window->Native());
    FrameClock::time_point end = FrameClock::now();
    _heldUp = end - showingStart;
    AdaptQuality(end - drawingStart - (_heldUp > FramePace::ShortestDarkness ? _heldUp : 0s));
    std::this_thread::sleep_until(_frameStart + _pace.ShortestFrame());
}

/// The park lives on behind a dark screen, and while its window is hidden. Only that wait is made up for: a step that
/// took long must not lead to more.
void Window::StepEngine(FrameClock::duration time) {
    FrameClock::duration toCatchUp =
        _heldUp >= CatchUpStep ? std::min(_heldUp, LongestCatchUp * _pace.Refreshes()) : 0s;
    do {
        const bool isCatchingUp = time > CatchUpStep && toCatchUp > 0s;
        const FrameClock::duration step = isCatchingUp ? std::min(toCatchUp, CatchUpStep) : time;
        Engine::Current().Step(std::chrono::duration<float>(step).count());
        toCatchUp -= step;
        time -= step;
    } while (time > 0s && !Engine::Current().IsQuitRequested());
}

/// A machine that cannot keep up is better off with hard edges than with a stutter.
void Window::AdaptQuality(FrameClock::duration drawingTime) {
    if (_slowFrames < SlowFramesToGiveUpSmoothEdges) {
        _slowFrames = std::max(0, _slowFrames + (drawingTime > SlowDrawing ? 1 : -1));
        _renderer->SetSmoothEdges(_slowFrames < SlowFramesToGiveUpSmoothEdges);
    }
}

/// What was too slow at another size, or before a pause, may be quick enough now.
void Window::RestoreQuality() {
    _slowFrames = 0;
    _renderer->SetSmoothEdges(true);
    _pace.Retry();
}

/// A hidden window can look like a slow one. One that really is slow gives up smooth edges again soon.
void Window::RetryQuality() {
    _slowFrames = std::min(_slowFrames, SlowFramesAtRetry);
    _renderer->SetSmoothEdges(true);
    _pace.Retry();
}

} // namespace platform
