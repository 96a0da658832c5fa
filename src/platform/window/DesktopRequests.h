#pragma once

struct SDL_Window;

namespace platform {

/// Asks the desktop for the window as its taskbar does, so that it comes back as large as it was, and from another
/// workspace too. Some desktops ignore SDL's own requests, and others never answer them. Only X11 can be asked.
void ClickOnTaskbar(SDL_Window* window);

} // namespace platform
