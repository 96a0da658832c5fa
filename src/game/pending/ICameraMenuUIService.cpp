/*
 * Binds a camera service that ignores the request to centre on a generator. The id and the zoom
 * are not read.
 */
#include "game/ui/facilities/camera/ICameraMenuUIService.h"

#include "game/ui/core/installers/UIServices.h"

namespace game::ui {

namespace {

class PendingCameraMenuUIService : public ICameraMenuUIService {
public:
    void CenterCameraOnGenerator(const std::string& generatorId, float defaultCameraZoom) override {}
};

} // namespace

BIND_UI_SERVICE(ICameraMenuUIService, PendingCameraMenuUIService);

} // namespace game::ui
