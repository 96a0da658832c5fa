/*
 * Sets the camera's size in OnLateUpdate so that the whole area fits, following changes of the
 * aspect.
 */
#include "game/features/minigames/MinigameCameraFit.h"

#include "engine/render/Camera.h"

namespace game {

DESCRIBE(MinigameCameraFit) {
    FIELDS(_area);
}

void MinigameCameraFit::OnLateUpdate() {
    Camera& camera = *GetComponent<Camera>();
    // The orthographic size is half the visible height. An area of 10 by 17.8 at an aspect of 0.5
    // needs a height of 10 / 0.5 = 20, which beats 17.8, so the size is 10.
    camera.SetOrthographicSize(std::max(_area.y, _area.x / camera.Aspect()) / 2);
}

} // namespace game
