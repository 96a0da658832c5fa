#pragma once

#include <memory>

struct SDL_Window;

namespace platform {

/// An SDL window with a current OpenGL ES 3 context. There is one at a time, except in tests.
class GlWindow {
public:
    enum class Kind { OnScreen, Offscreen };

    /// Throws with a message for the player when there is no display or no GL.
    GlWindow(Kind kind, const char* title, int width, int height);

    SDL_Window* Native() const { return _window.get(); }

    /// Where no graphics card draws, each pixel takes the processor's time.
    bool IsDrawnByProcessor() const;

    /// For tests, in which another window may have taken the context's place.
    void MakeCurrent() const;

private:
    struct Video {
        explicit Video(Kind kind);
        Video(const Video&) = delete;
        ~Video();
    };

    Video _video;
    std::unique_ptr<SDL_Window, void (*)(SDL_Window*)> _window;
    std::unique_ptr<void, void (*)(void*)> _context;
};

} // namespace platform
