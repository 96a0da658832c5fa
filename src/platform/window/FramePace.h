#pragma once

#include <chrono>

struct SDL_Window;

namespace platform {

/// Lets each picture stand for the same number of the screen's refreshes, since one that stands longer than the others
/// is seen as a stutter. They are as many as leave the frames a second that the game wants: one at 60 Hz and at 75, two
/// at 144. Where the screen does not keep that time, the game does.
class FramePace {
public:
    using Clock = std::chrono::steady_clock;

    /// A dark or locked screen refreshes once a second. A shorter wait may be that for the drawing itself.
    static constexpr std::chrono::milliseconds ShortestDarkness{500};

    /// The window's context is current, here and later.
    explicit FramePace(SDL_Window* window);

    /// Prepares the next picture, when the last one had to wait for so long until it was shown.
    void Follow(Clock::duration heldUp);

    /// For how many refreshes the picture is to stand.
    int Refreshes() const { return _refreshes; }

    /// How long a frame takes at least. The screen keeps the rest.
    Clock::duration ShortestFrame() const { return _shortestFrame; }

    /// Trusts a screen again that was slower than it says.
    void Retry() { _picturesUntilRetry = 0; }

private:
    bool NoticeSlowness(Clock::duration heldUp, Clock::duration frame);
    void Ask(int refreshes);

    SDL_Window* _window;
    Clock::duration _shortestFrame{0};
    int _refreshes = 1;
    int _latePictures = 0;       ///< In a row.
    int _picturesUntilRetry = 0; ///< Until then the screen counts as slower than it says.
    bool _isKeptByScreen = false;
};

} // namespace platform
