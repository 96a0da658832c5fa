#pragma once

#include "engine/render/Camera.h"
#include "game/Game.h"

namespace game {

/// Keeps the listener's node on the ground under the middle of the screen, rather than up at the camera.
class CameraRemoteAudioListener : public Component {
public:
    static void Describe(Type<CameraRemoteAudioListener>& type);

    void Reposition();

    /// Zero when the camera does not see the ground there.
    Vec3 GetGroundPoint(Vec2 screenPoint) const;

private:
    Weak<Node> _audioListener;
    Weak<Camera> _camera;
};

} // namespace game
