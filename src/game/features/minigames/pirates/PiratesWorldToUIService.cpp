#include "game/features/minigames/pirates/PiratesWorldToUIService.h"

#include "engine/render/Camera.h"
#include "engine/ui/RectTransform.h"
#include "game/features/minigames/pirates/ui/PiratesUI.h"
#include "game/features/minigames/pirates/ui/WithdrawWidget.h"
#include "game/features/minigames/pirates/views/PiratesGameView.h"
#include "game/ui/PopupsSystem.h"

namespace game {

PiratesWorldToUIService::PiratesWorldToUIService(Camera& camera) : _worldCamera(camera) {}

Vec2 PiratesWorldToUIService::ConvertToScreenSpaceUiPosition(Vec3 worldPosition) const {
    return _worldCamera ? Vec2(_worldCamera->WorldToScreenPoint(worldPosition)) : Vec2(0);
}

} // namespace game
