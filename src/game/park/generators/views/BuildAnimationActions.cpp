#include "game/park/generators/views/BuildAnimationActions.h"

#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/park/generators/views/BuildAnimationController.h"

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
    INJECT(_camera);
    FIELDS(destination, duration);
}

void GlideCameraTo::OnEnter() {
    // An open menu has the camera already.
    if (destination.Value() && !_camera->IsLocked()) {
        _camera->FocusOnWorldPointAnimated(destination.Value()->Position(), duration.Value());
    }
    Finish();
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
