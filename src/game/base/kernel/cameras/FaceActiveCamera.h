#pragma once

#include "game/Game.h"

namespace game {

/// Turns a sign in the park flat to the screen, however what carries it is turned. The park's camera never turns.
class FaceActiveCamera : public Component {
    void OnStart() override;

private:
    Routine Turn();
};

} // namespace game
