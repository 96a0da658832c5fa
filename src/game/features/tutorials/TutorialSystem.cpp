#include "game/features/tutorials/TutorialSystem.h"

#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/park/selection/SelectSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {
namespace {

constexpr const char* NameOfNoControl = "perrico_bonico_123";

} // namespace

DESCRIBE(TutorialSystem) {
    INJECT(_selectSystem, _input, _uiSystem);
}

void TutorialSystem::LockInput(const std::string& allowedElementName) {
    _input->clickableObject = allowedElementName;
    _selectSystem->Filter(SelectController::eType::MANUAL_BLOCK);
    LockCamera();
}

void TutorialSystem::LockInputToGeneratorType(SelectController::eType type) {
    LockInput(NameOfNoControl);
    _selectSystem->Unfilter();
    _selectSystem->Filter(type);
}

void TutorialSystem::UnlockInput() {
    _input->ClearFilter();
    _selectSystem->Unfilter();
    UnlockCamera();
}

void TutorialSystem::LockCamera() {
    _uiSystem->WorldCameraMovement().Lock();
}

void TutorialSystem::UnlockCamera() {
    _uiSystem->WorldCameraMovement().Unlock();
}

void TutorialSystem::LockCameraOnElement(Node& sceneObject) {
    _uiSystem->WorldCameraMovement().LockOnElement(sceneObject);
}

void TutorialSystem::MoveCamera(Vec3 focusPoint, float duration, const Action<>& onFinish) {
    _uiSystem->WorldCameraMovement().FocusOnWorldPointAnimated(focusPoint, duration, onFinish);
}

FilteredInputModule& TutorialSystem::Input() const {
    return *_input;
}

} // namespace game
