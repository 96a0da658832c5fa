/*
 * Projects a world position onto the screen, through the booth's camera while a ducks game is
 * being played and through the main camera otherwise.
 */
#include "game/features/minigames/ducks/DucksWorldToUIService.h"

#include "engine/render/Camera.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/ducks/DuckGameController.h"
#include "game/features/minigames/ducks/DucksMinigameController.h"
#include "game/features/minigames/ducks/views/DuckGameView.h"

namespace game {

DESCRIBE(DucksWorldToUIService) {
    INJECT(_minigamesSystem);
}

Vec2 DucksWorldToUIService::ConvertToScreenSpaceUiPosition(Vec3 worldPosition) const {
    const auto ducks = _minigamesSystem->PlayingMinigame().As<DucksMinigameController>();
    const Ref<Camera> camera = ducks && ducks->DucksGame() ? ducks->DucksGame()->View().DuckCamera() : Camera::Main();
    // A null camera gives the zero vector; a booth without one does not fall back to the main
    // camera.
    return camera ? Vec2(camera->WorldToScreenPoint(worldPosition)) : Vec2(0);
}

} // namespace game
