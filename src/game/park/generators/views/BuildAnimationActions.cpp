#include "game/park/generators/views/BuildAnimationActions.h"

#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/features/orders/ui/board/OrdersMenu.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/generators/views/BuildAnimationController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/base/GeneratorMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(TeleportObject) {
    FIELDS(target, destination);
}

void TeleportObject::OnEnter() {
    if (const Ref<Node> place = destination.Value()) {
        const Ref<Node> chosen = target.Value();
        (chosen ? *chosen : Owner()).SetPosition(place->Position());
    }
    Finish();
}

DESCRIBE(GlideCameraTo) {
    INJECT(_camera, _uiSystem, _tutorialSystem, _marketSystem);
    FIELDS(destination, duration);
}

void GlideCameraTo::OnEnter() {
    // A celebration that comes again, which the park does not count as one, leaves the player's view alone.
    if (destination.Value() && _marketSystem->IsBuildAnimationOn() && !IsCameraTaken()) {
        _camera->FocusOnWorldPointAnimated(destination.Value()->Position(), duration.Value());
    }
    Finish();
}

/// A building's menu shows a place in the park, and so may a tutorial. Any other menu merely locks the camera.
bool GlideCameraTo::IsCameraTaken() const {
    const auto showsBuilding = [](const Ref<Menu>& menu) { return menu.As<GeneratorMenu>() || menu.As<OrdersMenu>(); };
    return (_tutorialSystem->IsAnyTutorialRunning() && _camera->IsLocked()) ||
           _uiSystem->MenusInStack().Any(showsBuilding);
}

DESCRIBE(SlideBuildInfoWidget) {
    FIELDS(duration, waitForAnimation);
}

void SlideBuildInfoWidget::OnEnter() {
    if (waitForAnimation.Value()) {
        Slide(duration.Value(), {this, &StateAction::Finish});
    } else {
        Slide(duration.Value(), {});
        Finish();
    }
}

REGISTER(ShowBuildInfoWidget);

void ShowBuildInfoWidget::Slide(float seconds, const Action<>& onArrived) {
    Controller->ShowWidget(seconds, onArrived);
}

REGISTER(HideBuildInfoWidget);

void HideBuildInfoWidget::Slide(float seconds, const Action<>& onArrived) {
    Controller->HideWidget(seconds, onArrived);
}

REGISTER(FinishBuildAnimation);

void FinishBuildAnimation::OnEnter() {
    Controller->Finish();
    Finish();
}

} // namespace game
