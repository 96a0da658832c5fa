/*
 * Moves the park's camera to a building and back, animating position and zoom together. A
 * generator id leads to a view, and the view to an entry point, a zoom and an exit point, which
 * Visit turns into a flight. The stored zoom doubles as the sign that there is a way back: the
 * first visit sets it, later visits keep it and the reset consumes it. The stored position, in
 * contrast, follows the latest building.
 */
#include "engine/render/Camera.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/cameras/CameraZoomController.h"
#include "game/base/kernel/cameras/ZoomPoint.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/orders/OrderBuildingView.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorVisualModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/camera/ICameraMenuUIService.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/parking/ParkingView.h"
#include "game/ui/UIServices.h"

namespace game {
namespace {

// Gives null for a view that is not a ParkingView, so the two finders below can end in null and
// their caller needs a fallback.
Ref<ParkingVisualModel> FindParkingVisual(GeneratorViewBase& view) {
    const Ref<ParkingView> parking = Ref<GeneratorViewBase>(view).As<ParkingView>();
    return parking ? parking->ParkingVisualModel() : nullptr;
}

Ref<ZoomPoint> FindZoomPoint(GeneratorViewBase& view) {
    if (view.VisualModel() && view.VisualModel()->zoomPoint) {
        return view.VisualModel()->zoomPoint;
    }
    const Ref<ParkingVisualModel> parking = FindParkingVisual(view);
    // A parking's zoomPoint is not a ZoomPoint itself but carries one as a component, unlike the
    // field of the generator's visual model.
    return parking && parking->zoomPoint ? parking->zoomPoint->GetComponent<ZoomPoint>() : nullptr;
}

Ref<Node> FindZoomExitPoint(GeneratorViewBase& view) {
    if (view.VisualModel() && view.VisualModel()->zoomExitPoint) {
        return view.VisualModel()->zoomExitPoint;
    }
    const Ref<ParkingVisualModel> parking = FindParkingVisual(view);
    return parking ? parking->zoomExitPoint : nullptr;
}

/// Stands in for a point that a building does not mark.
Vec3 MiddleOf(const GeneratorViewBase& view) {
    const Ref<GeneratorVisualModel> visual = view.VisualModel();
    // Parkings and entrances use the view's own node even when they have a visual model. Other
    // buildings try the buy animation's position, then that of the construction popup, and last
    // the visual's node.
    if (!visual || view.GetModel()->IsParking() || view.GetModel()->IsEntrance()) {
        return view.GetNode().Position();
    }
    if (visual->buyAnimationPosition) {
        return visual->buyAnimationPosition->Position();
    }
    if (visual->underConstructionPopupPosition) {
        return visual->underConstructionPopupPosition->Position();
    }
    return visual->GetNode().Position();
}

} // namespace

/// Remembers one zoom and one place to return to.
class CameraMenuUIService : public ICameraMenuUIService {
public:
    static constexpr float ANIMATION_DURATION = 0.2f; ///< Seconds.

    static void Describe(Type<CameraMenuUIService>& type);

    void CenterCameraOnGenerator(const std::string& generatorId, float defaultCameraZoom) override;
    void ResetCenterCamera() override;
    void RefreshCamera(const std::string& generatorId, float defaultCenterzoom) override {
        CenterCameraOnGenerator(generatorId, defaultCenterzoom);
    }
    void CenterCameraOnOfficeBuilding(float defaultCameraZoom) override;

private:
    Ref<GeneratorViewBase> FindView(const std::string& generatorId) const;
    void Visit(Vec3 point, float zoom, Vec3 exitPoint);
    void Fly(Vec3 cameraPosition, float zoom);

    Inject<CameraMovementController> _cameraMovementController;
    Inject<CameraZoomController> _zoomController;
    Inject<MarketSystem> _marketSystem;
    Inject<ITokenGeneratorSlotSystem> _tokenGeneratorSlotSystem;
    // The zoom factor from before the first visit; empty while there is nothing to return from.
    std::optional<float> _zoomToReset;
    // Has a meaning only while _zoomToReset holds a value.
    Vec3 _positionToReset{0};
};

DESCRIBE(CameraMenuUIService) {
    INJECT(_cameraMovementController, _zoomController, _marketSystem, _tokenGeneratorSlotSystem);
}

BIND_UI_SERVICE(ICameraMenuUIService, CameraMenuUIService);

void CameraMenuUIService::CenterCameraOnGenerator(const std::string& generatorId, float defaultCameraZoom) {
    const Ref<GeneratorViewBase> view = FindView(generatorId);
    if (!view) {
        return;
    }
    const Ref<ZoomPoint> entry = FindZoomPoint(*view);
    const Ref<Node> exit = FindZoomExitPoint(*view);
    // Entry and exit fall back separately: a building that marks only its entry is framed there at
    // the entry's zoom, while the way back focuses on its middle. The default zoom counts only
    // when the entry is missing.
    Visit(entry ? entry->position() : MiddleOf(*view), entry ? entry->zoom() : defaultCameraZoom,
          exit ? exit->Position() : MiddleOf(*view));
}

void CameraMenuUIService::CenterCameraOnOfficeBuilding(float) {
    const Ref<OrderBuildingView> office = _marketSystem->View()->OrderBuildingView();
    // There is no fallback to the building's middle here: without a marked zoom point the camera
    // stays, and with one the point's own zoom applies.
    if (office && office->zoomPoint) {
        Visit(office->zoomPoint->position(), office->zoomPoint->zoom(), office->GetNode().Position());
    }
}

void CameraMenuUIService::ResetCenterCamera() {
    // Taking the zoom out also clears it, so a second reset does nothing until another visit has
    // stored a new one.
    if (const std::optional<float> zoom = std::exchange(_zoomToReset, std::nullopt)) {
        Fly(_positionToReset, *zoom);
    }
}

Ref<GeneratorViewBase> CameraMenuUIService::FindView(const std::string& generatorId) const {
    // The market is asked first and the token rides' slots only after it. A token ride may itself
    // have no view, so the result can still be null.
    if (const Ref<GeneratorViewBase> view = _marketSystem->FindView(generatorId)) {
        return view;
    }
    const Ref<GeneratorControllerToken> ride = _tokenGeneratorSlotSystem->FindGeneratorControllerToken(generatorId);
    return ride ? ride->View() : nullptr;
}

void CameraMenuUIService::Visit(Vec3 point, float zoom, Vec3 exitPoint) {
    const Camera& camera = *_cameraMovementController->CurrentCamera();
    // Both flights need a camera position that brings a point into focus, not the point itself.
    _positionToReset = CameraMovementController::CalculateCameraPositionToFocusOnPoint(camera, exitPoint);
    // Keeps a zoom that is already stored. With a factor of 10 before the first visit, and visits
    // at 5 and then 4, the value stays 10, so the reset returns to 10 at the second building's
    // exit point.
    _zoomToReset = _zoomToReset.value_or(_zoomController->CurrentZoomFactor());
    Fly(CameraMovementController::CalculateCameraPositionToFocusOnPoint(camera, point), zoom);
}

// Both animations share one duration, so that the move and the zoom end together.
void CameraMenuUIService::Fly(Vec3 cameraPosition, float zoom) {
    Tweens::Move(_cameraMovementController->CurrentCamera()->GetNode(), cameraPosition, ANIMATION_DURATION);
    _zoomController->SetZoomAnimated(zoom, ANIMATION_DURATION);
}

} // namespace game
