#include "platform/window/FramePace.h"

#include "engine/core/Time.h"

#include <SDL.h>

using namespace std::chrono_literals;

namespace platform {
namespace {

constexpr int DefaultFrameRate = 60;
constexpr int LatePicturesToGiveUp = 10;
constexpr int PicturesUntilRetry = 3600; ///< They take a minute.

/// In whole hertz, rounded down. Some virtual screens say 0 or 1.
int RefreshRateAt(SDL_Window* window) {
    SDL_DisplayMode mode{};
    SDL_GetCurrentDisplayMode(SDL_GetWindowDisplayIndex(window), &mode);
    return std::max(mode.refresh_rate, 1);
}

} // namespace

FramePace::FramePace(SDL_Window* window) : _window(window) {
    Ask(1);
}

void FramePace::Follow(Clock::duration heldUp) {
    const int frameRate = engine::Time::TargetFrameRate() > 0 ? engine::Time::TargetFrameRate() : DefaultFrameRate;
    const int refreshRate = RefreshRateAt(_window);
    const int refreshes = std::max((refreshRate + 1) / frameRate, 1);
    const Clock::duration frame = Clock::duration(1s) / frameRate;
    const bool isTooSlow = NoticeSlowness(heldUp, frame);
    if (const int possible = isTooSlow ? 1 : refreshes; possible != _refreshes) {
        Ask(possible);
    }
    _shortestFrame = frame;
    if (_isKeptByScreen && !isTooSlow) { // A tenth is left for frames that start late.
        _shortestFrame = std::min(frame, Clock::duration(1s) * refreshes / refreshRate * 9 / 10);
    }
}

/// Several refreshes of a dark screen are too long for a picture, and so are those of one that has not the rate that it
/// tells. A machine that was busy for a moment looks like the latter.
bool FramePace::NoticeSlowness(Clock::duration heldUp, Clock::duration frame) {
    if (_picturesUntilRetry > 0) {
        --_picturesUntilRetry;
    } else if (_refreshes == 1 || heldUp <= frame * 5 / 4) {
        _latePictures = 0;
    } else if (++_latePictures == LatePicturesToGiveUp) {
        _latePictures = 0;
        _picturesUntilRetry = PicturesUntilRetry;
    }
    return _picturesUntilRetry > 0 || heldUp > ShortestDarkness;
}

void FramePace::Ask(int refreshes) {
    _refreshes = refreshes;
    _isKeptByScreen = SDL_GL_SetSwapInterval(refreshes) == 0 && SDL_GL_GetSwapInterval() == refreshes;
    if (!_isKeptByScreen) {
        SDL_GL_SetSwapInterval(1);
    }
}

} // namespace platform
