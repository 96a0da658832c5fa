#pragma once

#include "platform/window/Fingers.h"
#include "platform/window/FramePace.h"

#include <chrono>
#include <functional>
#include <memory>
#include <optional>
#include <string>

struct SDL_Rect;
union SDL_Event;

namespace engine {
class Renderer;
class Sprite;
}

namespace platform {

class GlWindow;

/// The desktop's stand-in for a phone: a resizable window that shows the current run and feeds its input. The mouse is
/// a finger, the wheel pinches, Escape is the back key, and minimising is going to the background. So is the sleep of
/// the machine.
class Window {
public:
    /// Whether a window may open larger than the `Screen` on a desktop that has much room.
    enum class Growth { Never, UpToTwice };

    /// Opens at the size of the `Screen`, or as much smaller as the desktop demands. Throws with a message for the
    /// player when there is no display or no GL.
    explicit Window(const std::string& title, Growth growth = Growth::Never);
    ~Window();

    /// What the desktop shows for the window on its taskbar.
    void SetIcon(engine::Sprite& sprite);

    /// What to do when the display goes away and `Run` cannot return. The process ends after it.
    void OnDisplayLost(std::function<void()> lastWords);

    /// What to do every second while the window is minimised, and nothing else runs.
    void WhileInBackground(std::function<void()> look) { _lookFromBackground = std::move(look); }

    /// Asks the desktop to show the window again.
    void ComeBack();

    /// Steps and draws the engine's frames in real time, until the window is closed or the engine is asked to quit.
    /// Pauses and focus are passed on to the scenes; telling them of the quit is left to the caller.
    void Run();

private:
    using FrameClock = std::chrono::steady_clock;

    void Handle(const SDL_Event& event);
    void HandleWindowEvent(int kind);
    void SetIsInBackground(bool isInBackground);
    void NoticeSleep();
    std::optional<SDL_Rect> FitDesktop(Growth growth) const;
    void FitNewDisplay();
    void FitScreen();
    void RunFrame();
    void StepEngine(FrameClock::duration time);
    void AdaptQuality(FrameClock::duration drawingTime);
    void RestoreQuality();
    void RetryQuality();

    std::unique_ptr<GlWindow> _window;
    std::unique_ptr<engine::Renderer> _renderer;
    Fingers _fingers;
    FramePace _pace;
    std::function<void()> _lookFromBackground = [] {};
    FrameClock::time_point _frameStart;
    FrameClock::duration _heldUp{0}; ///< How long the last picture had to wait for the screen.
    FrameClock::time_point _lastMove;
    double _secondsAsleep;
    bool _isInBackground = false;
    bool _isOnNewDisplay = false;
    int _slowFrames = 0;
};

} // namespace platform
