#include "platform/window/GlWindow.h"

#include "engine/core/Error.h"

#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>
#include <SDL.h>

namespace platform {
namespace {

SDL_Window* OpenWindow(GlWindow::Kind kind, const char* title, int width, int height) {
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    for (SDL_GLattr channel : {SDL_GL_RED_SIZE, SDL_GL_GREEN_SIZE, SDL_GL_BLUE_SIZE}) {
        SDL_GL_SetAttribute(channel, 8);
    }
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);

    Uint32 flags =
        kind == GlWindow::Kind::OnScreen ? SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI : SDL_WINDOW_HIDDEN;
    return SDL_CreateWindow(title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height,
                            flags | SDL_WINDOW_OPENGL);
}

/// Without a display SDL quietly falls back on drivers that show nothing, which only suits one who asked for them.
bool IsUnwantedBlindDriver() {
    std::string_view driver = SDL_GetCurrentVideoDriver();
    const bool isWanted = SDL_getenv("SDL_VIDEODRIVER") || SDL_getenv("SDL_VIDEO_DRIVER"); // SDL 3 has its own name.
    return (driver == "offscreen" || driver == "dummy" || driver == "evdev") && !isWanted;
}

/// The game's colours are those of the screen. Some releases of SDL open a window that would convert them once more.
void KeepColors() {
    if (SDL_GL_ExtensionSupported("GL_EXT_sRGB_write_control")) {
        glDisable(GL_FRAMEBUFFER_SRGB_EXT);
    }
}

} // namespace

GlWindow::Video::Video(Kind kind) {
    if (kind == Kind::Offscreen) {
        SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE);
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
    } else { // Wayland never says that a window is minimised, but new releases of SDL would prefer it.
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "x11,wayland,kmsdrm,offscreen");
    }
    SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"); // The park may stay open for days.

    // Beside other work: a click that returns to the game plays as well, and the desktop keeps its effects.
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
    SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");

    // A finger is none of the mouse's, and a pen is a mouse. SDL 3 forgets all touch screens if it hears of that later.
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
    SDL_SetHint("SDL_PEN_TOUCH_EVENTS", "0");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) {
        throw engine::Error("There is no display to open a window on: {}", SDL_GetError());
    }
    if (kind == Kind::OnScreen && IsUnwantedBlindDriver()) {
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
        throw engine::Error("There is no display to open a window on. Is DISPLAY or WAYLAND_DISPLAY set?");
    }
}

GlWindow::Video::~Video() {
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

GlWindow::GlWindow(Kind kind, const char* title, int width, int height)
    : _video(kind),
      _window(OpenWindow(kind, title, width, height), SDL_DestroyWindow),
      _context(_window ? SDL_GL_CreateContext(_window.get()) : nullptr, SDL_GL_DeleteContext) {
    if (!_context) {
        throw engine::Error("Drawing needs OpenGL ES 3, which is not available here: {}", SDL_GetError());
    }
    KeepColors();
}

bool GlWindow::IsDrawnByProcessor() const {
    const auto renderer = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
    return renderer && std::string_view(renderer).find("llvmpipe") != std::string_view::npos;
}

void GlWindow::MakeCurrent() const {
    SDL_GL_MakeCurrent(_window.get(), _context.get());
}

} // namespace platform
