/*
 * Ties a building's menu to the camera and the HUD. Setting the data centres the camera on the
 * building; showing the menu hides the main menu, and hiding it brings the main menu back and
 * releases the camera.
 */
#include "game/ui/facilities/base/GeneratorMenu.h"

#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/utils/Parallax.h"
#include "game/ui/facilities/camera/ICameraMenuUIService.h"

namespace game::ui {
namespace {

constexpr float HudSeconds = 0.2f;

} // namespace

DESCRIBE(GeneratorMenu) {
    INJECT(_cameraMenuUIService);
    FIELDS(_defaultCameraCenterzoom, _parallaxEffect);
}

void GeneratorMenu::SetData(const std::string& generatorId) {
    _cameraMenuUIService->CenterCameraOnGenerator(generatorId, _defaultCameraCenterzoom);
    SetDataInternal(generatorId);
}

void GeneratorMenu::InitializeInternal() {
    // This override replaces the base's setup, so it has to call it itself.
    MarketMenu::InitializeInternal();
    _parallaxEffect->Initialize();
}

void GeneratorMenu::PreShow() {
    UiSystem->HideMainMenu(HudSeconds);
}

void GeneratorMenu::PreHide() {
    UiSystem->ShowMainMenu(HudSeconds);
    // Undoes the centring that SetData asked for, not anything done in PreShow.
    _cameraMenuUIService->ResetCenterCamera();
}

void GeneratorMenu::TickInternal(float deltaTime) {
    _parallaxEffect->Tick(deltaTime);
}

} // namespace game::ui
