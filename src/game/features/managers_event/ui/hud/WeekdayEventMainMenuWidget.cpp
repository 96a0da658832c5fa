/*
 * Shows and hides the event's card and picks its state from the model at each refresh.
 * `_isVisible` records what was last asked for, not what the animation has got to, and the other
 * methods rely on that. Landed points pop up through the combo widget, and a refresh then brings
 * the card up to date.
 */
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidget.h"

#include "game/features/managers_event/ui/hud/WeekdayComboWidget.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(WeekdayEventMainMenuWidget) {
    FIELDS(_visibilityAnimation, _particlePivot);
    PARTS(_comboWidget);
}

void WeekdayEventMainMenuWidget::Show() {
    if (!_isVisible) {
        GetNode().SetActive(true);
        _visibilityAnimation->Show();
        _isVisible = true;
    }
}

void WeekdayEventMainMenuWidget::Hide() {
    if (std::exchange(_isVisible, false)) {
        // Reads the flag when the animation ends, not when it starts: if `Show` was called in
        // between, the node stays active.
        _visibilityAnimation->Hide().AppendCallback({this, [this] { GetNode().SetActive(_isVisible); }});
    }
}

void WeekdayEventMainMenuWidget::ShowInstantly() {
    GetNode().SetActive(true);
    _visibilityAnimation->ShowInstantly();
    // Set last, so that a hidden card whose node wakes up above is still marked hidden in
    // `OnEnable` and does not enter this method again.
    _isVisible = true;
}

void WeekdayEventMainMenuWidget::HideInstantly() {
    _visibilityAnimation->HideInstantly();
    GetNode().SetActive(false);
    _isVisible = false;
}

void WeekdayEventMainMenuWidget::AddProgress(int amount) {
    // Without a current state, the card has not been refreshed with a model yet and has nothing to
    // update.
    if (GetNode().IsActiveInHierarchy() && CurrentState()) {
        _comboWidget->AddAmount(amount);
        Refresh();
    }
}

void WeekdayEventMainMenuWidget::InitializeInternal() {
    WidgetWithStates::InitializeInternal();
    _visibilityAnimation->Initialize();
}

void WeekdayEventMainMenuWidget::DisposeInternal() {
    _visibilityAnimation->Dispose();
    WidgetWithStates::DisposeInternal();
}

void WeekdayEventMainMenuWidget::RefreshInternal() {
    SetState(_model->IsEventActive() ? eState::ACTIVE : eState::INACTIVE);
}

void WeekdayEventMainMenuWidget::OnEnable() {
    // The node may have been disabled in the middle of an animation, so a visible card is put
    // straight into its final look.
    if (_isVisible) {
        ShowInstantly();
    }
}

} // namespace game
