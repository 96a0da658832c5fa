#pragma once

#include "game/Game.h"

namespace game {

/// Keeps its node's forward axis pointing at the camera.
class FaceActiveCameraZ : public Component {
    void OnLateUpdate() override;
};

} // namespace game
