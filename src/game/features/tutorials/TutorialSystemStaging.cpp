// What the tutorial system does for the graphs: the locks, the dialog, the hands and the camera.

#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/visitors/cars/CarController.h"

namespace game {

namespace {

// Given as the allowed element when buildings are to answer and no control on the screen is.
constexpr const char* NameOfNoControl = "perrico_bonico_123";

} // namespace

// Puts on three locks at once: the one control that still answers, the filter on selecting in the
// park, and the camera. A second call replaces the allowed name, and UnlockInput takes all three
// off.
void TutorialSystem::LockInput(const std::string& allowedElementName) {
    _input->clickableObject = allowedElementName;
    _selectSystem->Filter(SelectController::eType::MANUAL_BLOCK);
    LockCamera();
}

void TutorialSystem::LockInputToGeneratorType(SelectController::eType type) {
    LockInput(NameOfNoControl);
    // LockInput has just filtered selection to MANUAL_BLOCK, so that filter comes off before the
    // one for this type goes on. The camera stays locked.
    _selectSystem->Unfilter();
    _selectSystem->Filter(type);
}

void TutorialSystem::UnlockInput() {
    _input->ClearFilter();
    _selectSystem->Unfilter();
    UnlockCamera();
}

void TutorialSystem::ShowDialog(const std::string& messageKey, const std::string& sheet, const std::string& messageIcon,
                                TutorialDialog::Character character, TutorialDialog::Face face,
                                const Action<>& onLineDispatched) {
    // Locked before the dialog is shown, so that only its tap area answers from the start.
    LockInput(TutorialDialog::TapAreaName);
    Controller()->ShowDialog(messageKey, sheet, messageIcon, character, face, onLineDispatched);
}

// Gives back the camera alone. The filters on controls and selection that ShowDialog put on stay
// until UnlockInput or another lock changes them.
void TutorialSystem::HideDialog(const Action<>& onFinished) {
    const auto onHidden = [this, onFinished] {
        // Comes before onFinished, which may lock or move the camera again; unlocking afterwards
        // would undo that.
        UnlockCamera();
        onFinished();
    };
    Controller()->HideDialog({this, onHidden});
}

void TutorialSystem::ShowUiPointer(Node& element, float offsetX, float offsetY, bool shouldFlip) {
    Controller()->ShowUiPointer(element, {offsetX, offsetY}, shouldFlip);
}

void TutorialSystem::HideUiPointer() {
    // False asks for a hand that is not hidden instantly, unlike the controller's own clean-up
    // when a tutorial finishes.
    Controller()->HideUiPointer(false);
}

void TutorialSystem::ShowWorldPointer(Vec3 worldPoint, const Action<>& onFinished, Vec3 rotation) {
    Controller()->ShowWorldPointer(worldPoint, onFinished, rotation);
}

void TutorialSystem::HideWorldPointer(const Action<>& onFinished) {
    Controller()->HideWorldPointer(false, onFinished);
}

void TutorialSystem::ShowBlackCover(float duration, const Action<>& onFinished) {
    Controller()->ShowBlackCover(duration, onFinished);
}

void TutorialSystem::HideBlackCover(float duration, const Action<>& onFinished) {
    Controller()->HideBlackCover(duration, onFinished);
}

void TutorialSystem::PauseSystems() {
    Controller()->PauseSystems();
}

void TutorialSystem::ResumeSystems() {
    Controller()->ResumeSystems();
}

void TutorialSystem::LockCamera() {
    Controller()->LockCamera();
}

void TutorialSystem::UnlockCamera() {
    Controller()->UnlockCamera();
}

void TutorialSystem::LockCameraOnElement(Node& sceneObject) {
    Controller()->LockCameraOnElement(sceneObject);
}

void TutorialSystem::MoveCamera(Vec3 focusPoint, float duration, const Action<>& onFinish) {
    Controller()->MoveCamera(focusPoint, duration, onFinish);
}

Ref<CarController> TutorialSystem::GetCarGoingToParking() {
    return Controller()->GetCarGoingToParking();
}

} // namespace game
