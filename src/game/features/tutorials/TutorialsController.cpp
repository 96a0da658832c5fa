/*
 * Plays one tutorial graph at a time and puts on the screen what that graph asks for. Initialize
 * collects the controllers below this node and clears the stage. StartTutorial then finishes
 * whatever is current, shows the canvas, enables the new controller, fills its graph's variables
 * with nodes of the park and enters the first state. The queries, events and variable access all
 * go through _currentController, which FinishTutorial clears. Pointer, camera and pause calls are
 * passed on to their services, while the dialog's events come back through the callbacks held
 * here.
 */
#include "game/features/tutorials/TutorialsController.h"

#include "engine/graphs/StateMachine.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/orders/OrderBuildingView.h"
#include "game/features/tutorials/TutorialController.h"
#include "game/features/tutorials/pointers/ScreenPointerService.h"
#include "game/features/tutorials/pointers/WorldPointerService.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/parking/ParkingUsageDisplayer.h"
#include "game/park/visitors/parking/ParkingVisualModel.h"
#include "game/park/visitors/vans/MoneyVanView.h"

namespace game {

namespace {

// Looked up from the premium ride's own node, so it has to match the names of the nodes below
// that, "(Clone)" included.
constexpr const char* VikingRideLock = "vikings_lvl_0(Clone)/Assets_Animation/viking_ride_lvl_0_lock_group";
// Each id becomes a graph variable with "_SHOP" behind it: "FERRIS_WHEEL" fills
// "FERRIS_WHEEL_SHOP". Renaming an id here cuts off the graphs that declare the old name.
constexpr std::array NamedRides{
    "SHOOTING_GALLERY", "FERRIS_WHEEL", "ROLLER_COASTER", "JUNGLE_RIDE",
    "TERROR_RIDE",      "PIRATE_ISLE",  "SPACE_LAUNCH",   GlobalConstants::GENERATOR_PREMIUM_ID};

// Skips a variable that the graph does not declare, so every graph can be offered the whole set. A
// null node is skipped too: the variable keeps its earlier value and cannot be cleared this way.
void SetVariable(StateMachine& graph, const std::string& name, const Ref<Node>& sceneObject) {
    if (const GraphNode* variable = graph.FindVariable<GraphNode>(name); variable && sceneObject) {
        variable->SetValue(sceneObject);
    }
}

Ref<Node> NodeOf(const Ref<Component>& component) {
    return component ? Ref<Node>(component->GetNode()) : nullptr;
}

} // namespace

DESCRIBE(TutorialsController) {
    INJECT(_gameplaySystem, _marketSystem, _screenPointerService, _worldPointerService);
    FIELDS(_blackCover, _tutorialCanvas);
    OPTIONAL_FIELDS(_floatingDialog, _worldCamera); // The scene gives the camera, not the prefab.
}

void TutorialsController::Initialize() {
    _currentController = nullptr;
    // Inactive ones are included because FinishTutorial switches a controller's node off; a search
    // of active nodes would miss every tutorial that has been played.
    _tutorials = GetNode().GetComponentsInChildren<TutorialController>(Inactive::Include);
    for (const Ref<TutorialController>& tutorial : _tutorials) {
        tutorial->Initialize();
    }
    _tutorialCanvas->SetActive(false);
    HideDialog({}, true);
    HideBlackCover(0, {}, true);
    HideWorldPointer(true);
    HideUiPointer(true);
    // Initialize can run again on the same dialog, which is why subscribing starts by removing the
    // earlier handlers. Otherwise each event would be handled twice after the second run.
    SubscribeToEvents();
}

void TutorialsController::SubscribeToEvents() {
    if (!_floatingDialog) {
        return;
    }
    UnSubscribeToEvents();
    // The lambda reads OnDialogClosed when the event comes, not now. So these callbacks can be
    // replaced later, as ShowDialog does with the other two, without subscribing again.
    _floatingDialog->OnClose.Add({this, [this] { OnDialogClosed(); }});
    _floatingDialog->OnLineDismissed.Add({this, [this] { OnDialogLineDismissed(); }});
    _floatingDialog->OnLineFinishedDisplaying.Add({this, [this] { OnDialogLineFinishedDisplaying(); }});
}

// Needs a dialog. SubscribeToEvents calls it only after checking for one.
void TutorialsController::UnSubscribeToEvents() {
    _floatingDialog->OnClose.RemoveAllOf(this);
    _floatingDialog->OnLineDismissed.RemoveAllOf(this);
    _floatingDialog->OnLineFinishedDisplaying.RemoveAllOf(this);
}

// The graphs.

void TutorialsController::StartTutorial(ETutorial id) {
    if (_currentController) {
        // With A playing and B asked for, A's node is switched off and its hands are hidden before
        // B is looked up.
        FinishTutorial(CurrentTutorial());
    }
    // An id without a controller leaves null here: the earlier tutorial has been stopped, and none
    // plays.
    _currentController = FindControllerOrComplain(id);
    if (_currentController) {
        _tutorialCanvas->SetActive(true);
        _currentController->Enable();
        // Must come before the switch to the first state, which may already read these nodes.
        SetVariables(*_currentController->StateMachine);
        _currentController->StateMachine->SwitchTo(0); // At once, or a tap in the next frame could still open a menu.
    }
}

// Hides the canvas and both hands, but leaves the dialog, the black cover and the camera's lock as
// they are. An id without a controller is logged and changes nothing.
void TutorialsController::FinishTutorial(ETutorial id) {
    if (const Ref<TutorialController> controller = FindControllerOrComplain(id)) {
        _tutorialCanvas->SetActive(false);
        controller->GetNode().SetActive(false);
        HideUiPointer(true);
        HideWorldPointer(true);
        _currentController = nullptr;
    }
}

bool TutorialsController::IsPlaying(ETutorial id) const {
    // CurrentTutorial gives None when there is no controller, so without the second check
    // IsPlaying(None) would be true while nothing plays.
    return CurrentTutorial() == id && IsPlayingAnyTutorial();
}

bool TutorialsController::IsPlayingAnyTutorial() const {
    // Being current is not enough, as the controller's node may have been switched off in the
    // meantime.
    return _currentController && _currentController->IsActiveAndEnabled();
}

ETutorial TutorialsController::CurrentTutorial() const {
    return _currentController ? _currentController->Tutorial : ETutorial::None;
}

// Gives the first match, or null. It logs only when the list is empty, as it is before Initialize;
// a single missing id is reported by FindControllerOrComplain.
Ref<TutorialController> TutorialsController::FindController(ETutorial id) const {
    if (_tutorials.IsEmpty()) {
        Debug::Log("#TUTORIAL# Cannot find controller for " + EnumName(id));
    }
    return _tutorials.FindOrDefault([id](const Ref<TutorialController>& each) { return each->Tutorial == id; });
}

Ref<TutorialController> TutorialsController::FindControllerOrComplain(ETutorial id) const {
    const Ref<TutorialController> controller = FindController(id);
    if (!controller) {
        Debug::Log("#Tutorial# No controller defined for tutorial " + EnumName(id) + " in " + GetNode().Name());
    }
    return controller;
}

void TutorialsController::SendEventToController(const std::string& eventName) {
    // Held in a local because the event may bring the graph to its end, and finishing clears
    // _currentController during the call.
    if (const Ref<TutorialController> current = _currentController) {
        current->SendEvent(eventName);
    }
}

// A graph's variables.

void TutorialsController::SetVariables(StateMachine& graph) const {
    SetRideVariables(graph);
    SetFacilityVariables(graph);
}

void TutorialsController::SetRideVariables(StateMachine& graph) const {
    // Null when the ride has no view, or a view without a visual model; SetVariable then leaves
    // the graph's variable alone.
    const auto spotOf = [this](const std::string& id) {
        const Ref<GeneratorViewBase> view = _marketSystem->FindView(id);
        return view && view->VisualModel() ? view->GetAnimationPosition() : nullptr;
    };
    for (const std::string id : NamedRides) {
        SetVariable(graph, id + "_SHOP", spotOf(id));
    }
    if (const Ref<GeneratorViewBase> vikings = _marketSystem->FindView(GlobalConstants::GENERATOR_PREMIUM_ID)) {
        SetVariable(graph, "VIKING_RIDE_LOCK_GROUP", vikings->GetNode().Find(VikingRideLock));
    }
    for (const Ref<GeneratorModelBase>& ride : _marketSystem->CurrentIslandModel()->shops) {
        // A ride whose arena is 3 fills "SHOP_INDEX_3". Only the current island's rides are
        // offered, and if two shared an arena, the later one would win.
        SetVariable(graph, fmt::format("SHOP_INDEX_{}", ride->Arena()), spotOf(ride->id));
    }
}

void TutorialsController::SetFacilityVariables(StateMachine& graph) const {
    const MarketView& park = *_marketSystem->View();
    if (const Ref<GeneratorViewBase> entrance = _marketSystem->FindView("SECURITY1")) {
        SetVariable(graph, "SECURITY", entrance->VisualElement());
    }
    // First needs at least one van; with several, the graph gets only the first.
    if (!park.GetMoneyVanViews().IsEmpty()) {
        SetVariable(graph, "MONEY_VAN", park.GetMoneyVanViews().First()->VisualElement());
    }
    // Null when there is no such controller or it is of another type, and then both parking
    // variables are left alone.
    if (const auto parking = _marketSystem->FindController("PARKING").As<ParkingController>()) {
        const auto visualModel = parking->View()->GetNode().GetComponentInChildren<ParkingVisualModel>();
        SetVariable(graph, "PARKING_CENTER", visualModel ? visualModel->ParkingCenter : nullptr);
        SetVariable(graph, "PARKING_DISPLAYER", NodeOf(parking->UsageDisplayer()));
    }
    SetVariable(graph, "GENERAL_MANAGER", park.GeneralManager());
    SetVariable(graph, "ARCADE_CENTER", park.ArcadeCenter());
    SetVariable(graph, "OfficeBuilding", NodeOf(park.OrderBuildingView()));
}

// Null may mean that no tutorial is current, that its graph lacks the variable, or that the
// variable is empty.
Ref<Node> TutorialsController::GetSceneObjectReference(const std::string& name) const {
    const GraphNode* variable =
        _currentController ? _currentController->StateMachine->FindVariable<GraphNode>(name) : nullptr;
    return variable ? variable->Value() : nullptr;
}

void TutorialsController::SetSceneObjectReference(const std::string& name, const Ref<Node>& sceneObject) const {
    if (_currentController) {
        SetVariable(*_currentController->StateMachine, name, sceneObject);
    }
}

// What the player is shown.

void TutorialsController::ShowDialog(const std::string& messageKey, const std::string& sheet,
                                     const std::string& messageIcon, TutorialDialog::Character character,
                                     TutorialDialog::Face face, const Action<>& onLineDispatched,
                                     const Action<>& onLineFinishedDisplaying) {
    // Both callbacks are replaced before the line is shown, so its events cannot reach those of
    // the line before. They are held weakly, so this does not keep their owners alive.
    OnDialogLineDismissed = onLineDispatched.Weakly();
    OnDialogLineFinishedDisplaying = onLineFinishedDisplaying.Weakly();
    if (_floatingDialog) {
        _floatingDialog->Show(messageKey, sheet, messageIcon, character, face);
    }
}

void TutorialsController::HideDialog(const Action<>& onFinished, bool instantly) {
    if (_floatingDialog) {
        _floatingDialog->Hide(onFinished, instantly);
    }
}

void TutorialsController::ShowBlackCover(float duration, const Action<>& onFinished) {
    // HideBlackCover leaves the node inactive, so it has to be switched on before the fade.
    _blackCover->GetNode().SetActive(true);
    Tweens::Fade(*_blackCover, 1, duration).OnComplete(onFinished);
}

void TutorialsController::HideBlackCover(float duration, const Action<>& onFinished, bool instantly) {
    const auto onFaded = [this, onFinished] {
        // Switched off before onFinished runs; a callback that shows the cover again would
        // otherwise have it taken away.
        _blackCover->GetNode().SetActive(false);
        onFinished();
    };
    // A fade to black that is still running would pull against this one.
    Tweens::Kill(*_blackCover);
    const Tween fade = Tweens::Fade(*_blackCover, 0, duration).OnComplete({this, onFaded});
    if (instantly) {
        fade.Complete();
    }
}

void TutorialsController::ShowUiPointer(Node& element, Vec2 offset, bool shouldFlip) {
    // An element without a RectTransform gets no hand.
    if (const Ref<RectTransform> rect = element.GetComponent<RectTransform>()) {
        _screenPointerService->ShowScreenPointer(rect, offset, shouldFlip, false);
    }
}

void TutorialsController::HideUiPointer(bool instant) {
    _screenPointerService->HideScreenPointer(instant);
}

void TutorialsController::ShowWorldPointer(Vec3 worldPoint, const Action<>& onFinished, Vec3 rotation) {
    _worldPointerService->ShowWorldPointer(worldPoint, onFinished);
}

void TutorialsController::HideWorldPointer(bool instant, const Action<>& onFinished) {
    _worldPointerService->HideWorldPointer(instant, onFinished);
}

// The park and its camera.

void TutorialsController::PauseSystems() {
    _gameplaySystem->Pause();
}

void TutorialsController::ResumeSystems() {
    _gameplaySystem->Resume();
}

Ref<CarController> TutorialsController::GetCarGoingToParking() {
    return _marketSystem->GetCarGoingToParking();
}

void TutorialsController::MoveCamera(Vec3 focusPoint, float duration, const Action<>& onFinish) {
    // The camera methods use _worldCamera without a check, so the scene must have set it before
    // any of them is called.
    _worldCamera->FocusOnWorldPointAnimated(focusPoint, duration, onFinish);
}

bool TutorialsController::IsCameraLocked() const {
    return _worldCamera->IsLocked();
}

void TutorialsController::LockCamera() {
    _worldCamera->Lock();
}

void TutorialsController::UnlockCamera() {
    _worldCamera->Unlock();
}

void TutorialsController::LockCameraOnElement(Node& sceneObject) {
    _worldCamera->LockOnElement(sceneObject);
}

} // namespace game
