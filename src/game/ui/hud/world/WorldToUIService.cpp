/*
 * Turns a point in the world into a point on the screen by asking an injected camera.
 */
#include "engine/render/Camera.h"
#include "game/ui/core/installers/UIServices.h"
#include "game/ui/hud/world/IWorldToUIService.h"

namespace game::ui {

/// Looks through the camera of the park.
class WorldToUIService : public IWorldToUIService {
public:
    static void Describe(Type<WorldToUIService>& type);

    // The result holds for the camera's present view, so ask again once the camera or the point
    // has moved.
    Vec2 ConvertToScreenSpaceUiPosition(Vec3 worldPosition) const override {
        return _worldCamera->WorldToScreenPoint(worldPosition);
    }

private:
    Inject<Camera> _worldCamera;
};

DESCRIBE(WorldToUIService) {
    // The id selects the camera that is bound as "World".
    INJECT_ID(_worldCamera, "World");
}

BIND_UI_SERVICE(IWorldToUIService, WorldToUIService);

} // namespace game::ui
