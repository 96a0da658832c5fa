#pragma once

#include "engine/core/Math.h"

#include <map>
#include <utility>

struct SDL_Window;
union SDL_Event;

namespace platform {

/// Feeds the `Input` with what touches a window: the fingers on a touch screen, or the mouse, which is one while its
/// button is down.
class Fingers {
public:
    explicit Fingers(SDL_Window* window) : _window(window) {}

    /// Takes the events of touch screens and of the mouse, and leaves all others.
    void Handle(const SDL_Event& event);

    /// Lifts all of them without a tap. Those that are still on the screen count again once they come down anew.
    void Cancel();

private:
    using Finger = std::pair<int64_t, int64_t>; ///< A device, and its own name for the finger: any number.
    using Numbers = std::map<Finger, int>;

    void Press(Finger finger, engine::Vec2 point);
    void Move(Finger finger, engine::Vec2 point) const;
    void Lift(Finger finger, engine::Vec2 point);
    int FreeNumber() const;
    engine::Vec2 ToScreen(int x, int y) const;

    SDL_Window* _window;
    Numbers _numbers; ///< Those that are down, as the `Input` knows them.
};

} // namespace platform
