/*
 * Sends window requests straight to the X server where SDL runs on X11. Elsewhere `ClickOnTaskbar`
 * does nothing, and `AskForPlace` falls back on SDL. Both flush at the end, because Xlib buffers
 * requests and they could otherwise wait there.
 */
#include "platform/window/DesktopRequests.h"

#include <SDL.h>
#include <SDL_syswm.h>

namespace platform {
namespace {

bool IsShownByX(SDL_Window* window, SDL_SysWMinfo& system) {
    // SDL checks this version before it fills in the structure, and fails without it.
    SDL_VERSION(&system.version);
    return SDL_GetWindowWMInfo(window, &system) && system.subsystem == SDL_SYSWM_X11;
}

void Ask(Display* display, ::Window subject, const char* wish, long detail) {
    XEvent request{};
    request.xclient.type = ClientMessage;
    request.xclient.window = subject;
    request.xclient.message_type = XInternAtom(display, wish, /*only_if_exists=*/False);
    request.xclient.format = 32;
    request.xclient.data.l[0] = detail;
    // Window managers listen on the root window with these masks, so the message goes there even
    // when it is about another window.
    XSendEvent(display, DefaultRootWindow(display), /*propagate=*/False,
               SubstructureRedirectMask | SubstructureNotifyMask, &request);
}

/// Some desktops only mark a window that is on another workspace. One that is on all of them has the number -1.
void AskForWorkspaceOf(Display* display, ::Window window) {
    constexpr int Bits = 32;
    const Atom property = XInternAtom(display, "_NET_WM_DESKTOP", /*only_if_exists=*/False);
    Atom type = 0;
    int format = 0;
    unsigned long count = 0, rest = 0;
    unsigned char* numbers = nullptr;
    XGetWindowProperty(display, window, property, 0, 1, /*delete=*/False, XA_CARDINAL, &type, &format, &count, &rest,
                       &numbers);
    // Xlib hands out items of format 32 as `long`, whatever its size. The cast to `int` turns
    // 0xFFFFFFFF, for all workspaces, into -1; a missing property has format 0 and gives -1 too.
    const int workspace = format == Bits && count == 1 ? int(*reinterpret_cast<long*>(numbers)) : -1;
    if (workspace >= 0) {
        Ask(display, DefaultRootWindow(display), "_NET_CURRENT_DESKTOP", workspace);
    }
    XFree(numbers);
}

} // namespace

void ClickOnTaskbar(SDL_Window* window) {
    constexpr long FromTaskbar = 2;
    if (SDL_SysWMinfo system; IsShownByX(window, system)) {
        // The workspace comes first, so that the window is activated where the player then is.
        AskForWorkspaceOf(system.info.x11.display, system.info.x11.window);
        Ask(system.info.x11.display, system.info.x11.window, "_NET_ACTIVE_WINDOW", FromTaskbar);
        XFlush(system.info.x11.display);
    }
}

void AskForPlace(SDL_Window* window, const SDL_Rect& place) {
    if (SDL_SysWMinfo system; IsShownByX(window, system)) {
        int top = 0, left = 0;
        SDL_GetWindowBordersSize(window, &top, &left, nullptr, nullptr);
        // X places the frame, while `place` means the contents: with borders of 4 at the left and
        // 30 at the top, (100, 100) becomes (96, 70).
        XMoveResizeWindow(system.info.x11.display, system.info.x11.window, place.x - left, place.y - top, place.w,
                          place.h);
        XFlush(system.info.x11.display);
    } else {
        SDL_SetWindowSize(window, place.w, place.h);
        SDL_SetWindowPosition(window, place.x, place.y);
    }
}

} // namespace platform
