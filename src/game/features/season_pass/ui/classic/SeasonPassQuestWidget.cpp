/*
 * Draws a pass quest as one of three state widgets, completed, in progress or locked, which share
 * a base that fills in the common parts. Each state is tied to its enum value by StateFor and
 * reads everything from the quest's model. Clicks go to a listener together with that model, so
 * the widget changes no quest itself. The outer widget hands the listener to its states and fades
 * as a whole.
 */
#include "game/features/season_pass/ui/classic/SeasonPassQuestWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/season_pass/ui/SeasonPassMenuBase.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

namespace {

using eState = ISeasonPassQuestWidgetModel::eState;

// What the states have in common. A derived Refresh calls this one first and then sets its own
// controls.
class SeasonPassQuestBaseState : public StateWidget<ISeasonPassQuestWidgetModel> {
public:
    static void Describe(Type<SeasonPassQuestBaseState>& type) {
        FIELDS(_questDescriptionLabel, _questIcon, _rewardLabel, _x2Icon, _questProgressSlider, _questProgressLabel);
        // A state may have no timer, and RefreshTime then does nothing.
        OPTIONAL_FIELDS(_remainingTimeLabel);
    }

    void SetListener(const Ref<ISeasonPassQuestWidgetEventsListener>& listener) { _listener = listener; }

    void Refresh() override {
        _questDescriptionLabel->SetText(_model->Description());
        _questIcon->SetSprite(_model->Icon());
        _rewardLabel->SetText(std::to_string(_model->RewardQuantity()));
        _x2Icon->SetActive(_model->HasMultiplier());
        _questProgressSlider->SetNormalizedValue(_model->Progress());
        _questProgressLabel->SetText(_model->VisualProgress());
        RefreshTime();
    }

protected:
    Weak<ISeasonPassQuestWidgetEventsListener> _listener;

private:
    // Only the time changes by itself between refreshes, so the other labels are not rewritten on
    // each tick.
    void TickInternal(float deltaTime) override { RefreshTime(); }

    void RefreshTime() {
        if (_remainingTimeLabel) {
            _remainingTimeLabel->SetText(ToPassTime(_model->ActiveRemainingTime()));
        }
    }

    Ref<Label> _questDescriptionLabel;
    Ref<Image> _questIcon;
    Ref<Label> _rewardLabel;
    Ref<Node> _x2Icon;
    Ref<Slider> _questProgressSlider;
    Ref<Label> _questProgressLabel;
    Ref<Label> _remainingTimeLabel;
};

class SeasonPassQuestCompletedState : public StateFor<SeasonPassQuestBaseState, eState::COMPLETED> {
public:
    static void Describe(Type<SeasonPassQuestCompletedState>& type) { FIELDS(_claimButton); }

    void Refresh() override {
        StateFor::Refresh();
        // A completed quest may still not be claimable, in which case the button stays visible but
        // cannot be pressed.
        _claimButton->SetInteractable(_model->CanBeClaimed());
    }

private:
    void SubscribeToEventsInternal() override {
        // The model is read at the moment of the click and not when subscribing, so the listener
        // gets the quest shown at that time.
        Listen(_claimButton->onClick, {this, [this] { _listener->OnClaimButtonClicked(*_model); }});
    }

    Ref<MarketButton> _claimButton;
};

class SeasonPassQuestInProgressState : public StateFor<SeasonPassQuestBaseState, eState::IN_PROGRESS> {
public:
    static void Describe(Type<SeasonPassQuestInProgressState>& type) {
        FIELDS(_removePriceLabel, _removeButton, _goButton);
    }

    void Refresh() override {
        StateFor::Refresh();
        // The price arrives as finished text from the model, unlike the reward's quantity, which
        // is converted in the base.
        _removePriceLabel->SetText(_model->RemovePrice());
        _goButton->GetNode().SetActive(_model->ShowGoButton());
    }

private:
    void SubscribeToEventsInternal() override {
        // Removing is only requested here; asking the player and taking payment are up to the
        // listener.
        Listen(_removeButton->onClick, {this, [this] { _listener->OnRemoveButtonClicked(*_model); }});
        Listen(_goButton->onClick, {this, [this] { _listener->OnGoButtonClicked(*_model); }});
    }

    Ref<Label> _removePriceLabel;
    Ref<MarketButton> _removeButton;
    Ref<MarketButton> _goButton;
};

// Adds no controls of its own, so a locked quest offers no action and shows just the common parts.
class SeasonPassQuestPremiumLockedState : public StateFor<SeasonPassQuestBaseState, eState::LOCKED> {};

} // namespace

REGISTER(SeasonPassQuestBaseState);
REGISTER(SeasonPassQuestCompletedState);
REGISTER(SeasonPassQuestInProgressState);
REGISTER(SeasonPassQuestPremiumLockedState);
REGISTER(SeasonPassQuestWidgetsPool);

DESCRIBE(SeasonPassQuestWidget) {
    FIELDS(_canvas);
}

// The sequence is returned so that the caller can wait for the fade or chain further steps to it.
Sequence SeasonPassQuestWidget::Show(float duration) {
    return UIAnimations::ShowGroupFadeIn(*_canvas, duration);
}

Sequence SeasonPassQuestWidget::Hide(float duration) {
    return UIAnimations::HideGroupFadeOut(*_canvas, duration);
}

void SeasonPassQuestWidget::SetListenerInternal(const Ref<ISeasonPassQuestWidgetEventsListener>& listener) {
    // All the states get the listener, not just the visible one, so a later change of state needs
    // no new call. Each of them must derive from SeasonPassQuestBaseState for this cast to hold.
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state.Cast<SeasonPassQuestBaseState>()->SetListener(listener);
    }
}

} // namespace game
