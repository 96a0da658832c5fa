/*
 * Makes a one-pixel offscreen window once, and its context current on every call.
 */
#include "platform/window/OffscreenContext.h"

#include "platform/window/GlWindow.h"

namespace platform {

void OffscreenContext::Require() {
    static const GlWindow window(GlWindow::Kind::Offscreen, "", 1, 1);
    window.MakeCurrent();
}

} // namespace platform
