/*
 * Puts an event's icon and countdown on the HUD and reports clicks on them. The model gives state
 * and time; the widget checks the state on every tick, because an event starts by the clock alone,
 * and its current state writes the countdown. Visibility is kept in _isVisible apart from the
 * node's active flag, since the node must stay active while the hide animation runs.
 */
#include "game/features/rotating_events/ui/hud/QuestRotatingEventAccessWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

/// The icon and the clock, which both states have in layouts of their own.
class QuestRotatingEventAccessBaseState : public StateWidget<IQuestRotatingEventAccessUIModel> {
public:
    static void Describe(Type<QuestRotatingEventAccessBaseState>& type) { FIELDS(_eventIcon, _timeLabel); }

    void Refresh() override {
        _eventIcon->SetSprite(_model->EventIconSprite());
        // Writes the clock at once, so that a state just entered does not show an old text until
        // its next tick.
        TickInternal(0);
    }

protected:
    void TickInternal(float deltaTime) override { _timeLabel->SetText(ToCountdown(_model->Time())); }

private:
    Ref<Image> _eventIcon;
    Ref<Label> _timeLabel;
};

class QuestRotatingEventAccessNotStartedState
    : public StateFor<QuestRotatingEventAccessBaseState, IQuestRotatingEventAccessUIModel::eState::NOT_STARTED> {};
class QuestRotatingEventAccessStartedState
    : public StateFor<QuestRotatingEventAccessBaseState, IQuestRotatingEventAccessUIModel::eState::STARTED> {};

REGISTER(QuestRotatingEventAccessBaseState);
REGISTER(QuestRotatingEventAccessNotStartedState);
REGISTER(QuestRotatingEventAccessStartedState);
REGISTER(QuestRotatingEventAccessUIModel);

Ref<Sprite> QuestRotatingEventAccessUIModel::EventIconSprite() const {
    return _uiService->GetEventRideEntrySprite(CurrentRideId());
}

DESCRIBE(QuestRotatingEventAccessWidget) {
    INJECT(_questRelatedRotatingEventUIService, _messageBus);
    // Optional, so a layout may leave the effect out; ShowFX() then does nothing.
    OPTIONAL_FIELDS(_fx);
    FIELDS(_animation);
    PARTS(_button);
}

void QuestRotatingEventAccessWidget::Show() {
    // A repeated call leaves a running animation alone.
    if (!_isVisible) {
        GetNode().SetActive(true);
        _animation->Show();
        // Set last: should activating the node call OnEnable(), that still finds false and does
        // not jump the animation to its end.
        _isVisible = true;
    }
}

void QuestRotatingEventAccessWidget::ShowInstantly() {
    // Set first here, as an OnEnable() caused by the activation may show the widget at once, which
    // is what this call wants.
    _isVisible = true;
    GetNode().SetActive(true);
    _animation->ShowInstantly();
}

void QuestRotatingEventAccessWidget::Hide() {
    // Clears the flag and tells whether the widget was visible. A second Hide() during the
    // animation therefore takes the other branch and switches the node off immediately.
    if (std::exchange(_isVisible, false)) {
        // The node follows the flag as it stands when the animation ends: if Show() was called
        // meanwhile, it is true and the node stays active.
        _animation->Hide().OnComplete({this, [this] { GetNode().SetActive(_isVisible); }});
    } else {
        GetNode().SetActive(false);
    }
}

void QuestRotatingEventAccessWidget::ShowFX() {
    if (_fx) {
        _fx->Play();
    }
}

void QuestRotatingEventAccessWidget::InitializeInternal() {
    WidgetWithStates::InitializeInternal();
    _animation->Initialize();
}

void QuestRotatingEventAccessWidget::SubscribeToEventsInternal() {
    WidgetWithStates::SubscribeToEventsInternal();
    Listen(_button->onClick, {this, &QuestRotatingEventAccessWidget::OnClicked});
}

void QuestRotatingEventAccessWidget::TickInternal(float deltaTime) {
    // Compares names because a state carries its id as text. A missing state also leads to a
    // refresh, and a hidden widget skips the check.
    if (_isVisible && (!_currentState || _currentState->StateID() != EnumName(_model->State()))) {
        Refresh();
    }
    // Comes after the check, so the base ticks with the state already switched.
    WidgetWithStates::TickInternal(deltaTime);
}

void QuestRotatingEventAccessWidget::OnEnable() {
    // When the node is enabled again while the widget counts as visible, for instance with its
    // parent, it appears without replaying the animation.
    if (_isVisible) {
        _animation->ShowInstantly();
    }
}

void QuestRotatingEventAccessWidget::OnClicked() {
    // The service handles the click before the bus announces it, under the name of the button's
    // node.
    _questRelatedRotatingEventUIService->OnQuestRotatingEventAccessWidgetClicked();
    _messageBus->Notify(ButtonClickedEvent{_button->GetNode().Name()});
}

} // namespace game
