/*
 * Turns a point of the park into a place on the screen with the camera injected under the id
 * "World", and binds this as the service other UI code asks for.
 */
#include "engine/render/Camera.h"
#include "game/park/ui/world/IWorldToUIService.h"
#include "game/ui/UIServices.h"

namespace game {

/// Looks through the camera of the park.
class WorldToUIService : public IWorldToUIService {
public:
    static void Describe(Type<WorldToUIService>& type);

    Vec2 ConvertToScreenSpaceUiPosition(Vec3 worldPosition) const override {
        return _worldCamera->WorldToScreenPoint(worldPosition);
    }

private:
    Inject<Camera> _worldCamera;
};

DESCRIBE(WorldToUIService) {
    INJECT_ID(_worldCamera, "World");
}

BIND_UI_SERVICE(IWorldToUIService, WorldToUIService);

} // namespace game
