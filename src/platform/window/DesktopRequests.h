#pragma once

struct SDL_Rect;
struct SDL_Window;

namespace platform {

/// Asks the desktop for the window as its taskbar does, so that it comes back as large as it was, and from another
/// workspace too. Some desktops ignore SDL's own requests, and others never answer them. Only X11 can be asked.
void ClickOnTaskbar(SDL_Window* window);

/// Asks the desktop to give an open window another place and size. It may refuse, as while the player moves the window,
/// and SDL would then believe in the new size all the same.
void AskForPlace(SDL_Window* window, const SDL_Rect& place);

} // namespace platform
