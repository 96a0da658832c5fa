#include "game/park/ui/base/GeneratorMenu.h"

#include "game/park/ui/camera/ICameraMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/Parallax.h"

namespace game {
namespace {

constexpr float HudSeconds = 0.2f;

} // namespace

DESCRIBE(GeneratorMenu) {
    INJECT(_cameraMenuUIService);
    FIELDS(_defaultCameraCenterzoom);
    PARTS(_parallaxEffect);
}

void GeneratorMenu::SetData(const std::string& generatorId) {
    _cameraMenuUIService->CenterCameraOnGenerator(generatorId, _defaultCameraCenterzoom);
    SetDataInternal(generatorId);
}

void GeneratorMenu::PreShow() {
    UiSystem->HideMainMenu(HudSeconds);
}

void GeneratorMenu::PreHide() {
    UiSystem->ShowMainMenu(HudSeconds);
    _cameraMenuUIService->ResetCenterCamera();
}

} // namespace game
