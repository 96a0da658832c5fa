/*
 * Asks an X11 window manager to activate a window, with the message that a taskbar sends to the
 * root window. On other displays it does nothing.
 */
#include "platform/window/TaskbarClick.h"

#include <SDL.h>
#include <SDL_syswm.h>

namespace platform {

void ClickOnTaskbar(SDL_Window* window) {
    constexpr long FromTaskbar = 2;
    SDL_SysWMinfo system;
    // SDL reads this version before it fills in the rest, so it has to be set first.
    SDL_VERSION(&system.version);
    if (!SDL_GetWindowWMInfo(window, &system) || system.subsystem != SDL_SYSWM_X11) {
        return;
    }
    Display* display = system.info.x11.display;
    XEvent request{};
    request.xclient.type = ClientMessage;
    request.xclient.window = system.info.x11.window;
    request.xclient.message_type = XInternAtom(display, "_NET_ACTIVE_WINDOW", /*only_if_exists=*/False);
    request.xclient.format = 32;
    request.xclient.data.l[0] = FromTaskbar;
    XSendEvent(display, DefaultRootWindow(display), /*propagate=*/False,
               SubstructureRedirectMask | SubstructureNotifyMask, &request);
    // Xlib buffers its requests, and without this the message could stay unsent.
    XFlush(display);
}

} // namespace platform
