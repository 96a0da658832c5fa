/*
 * Keeps a pooled popup over a building in step with the construction that the market reports for
 * it. `Tick` and `Refresh` both go through `FollowConstruction`, which marks the works on the
 * visual model and borrows or gives back the popup; then `RefreshVisibility` makes it yield to the
 * ride menu. Hiding may take several frames, so the popup normally goes back once it is fully
 * hidden, while `DetachWidget` cuts that short.
 */
#include "game/park/generators/construction/GeneratorConstructionTimeSubController.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/generators/views/GeneratorVisualModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/construction/UnderConstructionPopupWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(GeneratorConstructionTimeSubController) {
    INJECT(_container, _constructionTimeSystem, _marketSystem, _uiSystem);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

GeneratorConstructionTimeSubController::GeneratorConstructionTimeSubController(GeneratorControllerBase& generator)
    : _generator(generator) {}

void GeneratorConstructionTimeSubController::Tick(float deltaTime) {
    if (FollowConstruction()) {
        _popup->Tick(deltaTime);
        // Comes last, because it may give the popup back and leave `_popup` null.
        RefreshVisibility();
    }
}

void GeneratorConstructionTimeSubController::Refresh() {
    if (FollowConstruction()) {
        _popup->Refresh();
        RefreshVisibility();
    }
}

void GeneratorConstructionTimeSubController::OnCompleteRideEvolutionButtonClicked(const std::string& rideId) {
    if (!rideId.empty()) {
        const Action<> refresh(this, &GeneratorConstructionTimeSubController::Refresh);
        _marketSystem->FinishConstructionWithGems(rideId, refresh, refresh);
    }
}

void GeneratorConstructionTimeSubController::OnCompleteRideEvolutionFreeButtonClicked(const std::string& rideId) {
    if (!rideId.empty()) {
        _constructionTimeSystem->CompleteConstruction(rideId, false);
        Refresh();
    }
}

/// True when a construction runs and its popup is in place.
bool GeneratorConstructionTimeSubController::FollowConstruction() {
    const bool isUnderWay = _marketSystem->IsAnyConstructionInProgress(_generator->GetId());
    if (const Ref<GeneratorVisualModel>& looks = _generator->View()->VisualModel()) {
        looks->ShowWorks(isUnderWay);
    }
    if (isUnderWay) {
        // A popup that is already here is followed even under the open ride menu, so that its
        // hiding can finish; a new one is not borrowed while it would stay hidden.
        return (_popup || !ShouldHideWorldConstructionWidget()) && EnsureWidgetAttached();
    }
    if (_popup) {
        // `Hide` may only start a transition; then the release does nothing, and later ticks come
        // back here until the popup is hidden.
        HidePopupWidget();
        TryReleasePopupWidget();
    }
    return false;
}

bool GeneratorConstructionTimeSubController::EnsureWidgetAttached() {
    const Ref<Node> anchor = _generator->View()->GetUnderConstructionPivot();
    // A popup under another pivot is given back and one is taken for the present pivot; with no
    // pivot it is only given back, and the result is false.
    if (_popup && _popup->GetNode().Parent() != anchor) {
        DetachWidget();
    }
    if (!_popup && anchor) {
        AttachWidget(*anchor);
    }
    return static_cast<bool>(_popup);
}

void GeneratorConstructionTimeSubController::AttachWidget(Node& anchor) {
    _popup = _gameplayPool->Provide<UnderConstructionPopupWidget>(UNDER_CONSTRUCTION_POPUP_WIDGET_POOL_ID);
    if (!_popup) {
        return;
    }
    Node& node = _popup->GetNode();
    node.SetParent(anchor, Keep::Local);
    // `SetParent` keeps the local transform, so whatever the last use left on the pooled node must
    // be cleared.
    node.SetLocalPosition({});
    node.SetLocalRotation(NoRotation);
    node.SetLocalScale(Vec3(1));

    // Made once and kept when the popup is detached, so later popups get the same model.
    if (!_popupModel) {
        _popupModel = _container->Create<UnderConstructionPopupWidgetUIModel>(_generator->Model());
    }
    _popup->Initialize();
    _popup->HideInstantly();
    _popup->SetListeners(this, this);
    _popup->SetData(_popupModel);
    _popup->SubscribeToEvents();
}

void GeneratorConstructionTimeSubController::DetachWidget() {
    // Clearing the field first makes a second call do nothing, while the local reference holds the
    // popup until it is unloaded.
    if (const Ref<UnderConstructionPopupWidget> popup = std::exchange(_popup, nullptr)) {
        popup->UnSubscribeToEvents();
        popup->Dispose();
        popup->HideInstantly();
        _gameplayPool->unloadObject(popup->GetNode());
    }
}

void GeneratorConstructionTimeSubController::RefreshVisibility() {
    if (ShouldHideWorldConstructionWidget()) {
        HidePopupWidget();
        TryReleasePopupWidget(); // The pool would lend a hidden one to the next construction.
    } else {
        ShowPopup();
    }
}

/// The ride's menu shows the construction itself.
bool GeneratorConstructionTimeSubController::ShouldHideWorldConstructionWidget() const {
    const Ref<MarketMenu> menu = _uiSystem->FindMenu("RideMenu");
    if (!menu) {
        return false;
    }
    const bool isCurrent = _uiSystem->CurrentMenu() == menu;
    // In transition the menu hides the popup only while it is the current menu; at rest its
    // visibility decides.
    return menu->IsTransitioning() ? isCurrent : menu->IsVisible();
}

void GeneratorConstructionTimeSubController::ShowPopup() {
    if (!_popup->IsVisible() && !_popup->IsTransitioningToVisible()) {
        _popup->Refresh();
        _popup->Show();
    }
}

void GeneratorConstructionTimeSubController::HidePopupWidget() {
    if ((_popup->IsVisible() || _popup->IsTransitioningToVisible()) && !_popup->IsTransitioningToHidden()) {
        _popup->Hide();
    }
}

void GeneratorConstructionTimeSubController::TryReleasePopupWidget() {
    if (!_popup->IsVisible() && !_popup->IsTransitioning()) {
        DetachWidget();
    }
}

DESCRIBE(GeneratorConstructionTimeFactory) {
    INJECT(_container);
}

Ref<IGeneratorConstructionTimeSubController>
GeneratorConstructionTimeFactory::Create(GeneratorControllerBase& generator) {
    const GeneratorModelBase& model = *generator.Model();
    // The popup needs an attraction ride that is no generator token, and the construction time
    // test switched on; otherwise the caller gets an object that does nothing, not null.
    if (!model.IsAttractionRide() || model.IsGeneratorToken() || !TestABUtils::ConstructionTime()) {
        return New<EmptyGeneratorConstructionTimeSubController>();
    }
    return _container->Create<GeneratorConstructionTimeSubController>(generator);
}

} // namespace game
