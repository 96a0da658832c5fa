/*
 * Projects world positions through a camera that is held weakly: once the camera is gone, the
 * result is zero.
 */
#include "game/features/minigames/pirates/PiratesWorldToUIService.h"

#include "engine/render/Camera.h"

namespace game {

PiratesWorldToUIService::PiratesWorldToUIService(Camera& camera) : _worldCamera(camera) {}

Vec2 PiratesWorldToUIService::ConvertToScreenSpaceUiPosition(Vec3 worldPosition) const {
    return _worldCamera ? Vec2(_worldCamera->WorldToScreenPoint(worldPosition)) : Vec2(0);
}

} // namespace game
