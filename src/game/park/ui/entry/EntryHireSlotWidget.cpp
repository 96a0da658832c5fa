/*
 * Draws one lane's row in two forms, one for a lane still to be hired and one for a lane that has
 * been built. The widget picks the form from the model's state, and the form then refreshes itself
 * on every tick, so name, price and level need no change events. The two forms share their labels
 * and button through a base class and differ in the listener calls that a press leads to.
 */
#include "game/park/ui/entry/EntryHireSlotWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"
#include "game/ui/widgets/prices/ButtonPriceReactive.h"

namespace game {
namespace {

using eHireSlotState = IEntryHireSlotUIModel::eState;

constexpr float BarSeconds = 0.12f;

} // namespace

/// A lane's name and its price, which follow the park on every frame.
class EntryHireSlotBaseState : public StateWidget<IEntryHireSlotUIModel> {
public:
    static void Describe(Type<EntryHireSlotBaseState>& type) { FIELDS(_nameLabel, _button, _upgradeButton); }

    void SetListener(const Ref<IEntryHireSlotWidgetEventsListener>& listener) { _listener = listener; }

    void Refresh() override {
        _nameLabel->SetText(_model->Name());
        // The top level is checked first, so that no upgrade cost is asked for where there is
        // nothing left to buy.
        if (_model->IsMaxLevel()) {
            _button->SetRequiredPrice(0);
            _button->ShowAsMaxReached();
        } else {
            _button->SetRequiredPrice(_model->CostUpgrade()->Amount());
            _button->ShowAsNormal();
        }
    }

protected:
    virtual void OnClicked() = 0;
    virtual void OnReleased() = 0;

    void SubscribeToEventsInternal() override {
        // Bound to the virtual method, so one subscription here reaches the handler of whichever
        // state is in use.
        Listen(_upgradeButton->onClick, {this, &EntryHireSlotBaseState::OnClicked});
        Listen(_upgradeButton->onClickReleased, {this, &EntryHireSlotBaseState::OnReleased});
    }

    // Refresh is virtual: for a built lane this also updates the bar and the duration.
    void TickInternal(float deltaTime) override { Refresh(); }

    // Weak, so a row does not keep the menu that listens to it alive.
    Weak<IEntryHireSlotWidgetEventsListener> _listener;

private:
    Ref<Label> _nameLabel;
    Ref<ButtonPriceReactive> _button;
    Ref<MarketButton> _upgradeButton;
};

class EntryHireSlotNotBuiltState : public StateFor<EntryHireSlotBaseState, eHireSlotState::NOT_BUILT> {
protected:
    void OnClicked() override { _listener->OnHireButtonClicked(_model->EntryId(), _model->UpgradeType()); }
    void OnReleased() override { _listener->OnHireButtonReleased(_model->EntryId(), _model->UpgradeType()); }
};

/// A lane with its level, and the time that it takes for a visitor.
class EntryHireSlotBuiltState : public StateFor<EntryHireSlotBaseState, eHireSlotState::BUILT> {
public:
    static void Describe(Type<EntryHireSlotBuiltState>& type) { FIELDS(_progressBarWidget, _durationLabel); }

    // Forgets the level shown before, so the first refresh after entering sets the bar at once and
    // does not animate it from an old value.
    void OnStateEnter() override { _shownLevel.reset(); }

    void Refresh() override {
        StateFor::Refresh();
        RefreshBar();
        _durationLabel->SetText(_model->QueueDurationFormatted());
    }

protected:
    void OnClicked() override { _listener->OnUpgradeButtonClicked(_model->EntryId(), _model->UpgradeType()); }
    void OnReleased() override { _listener->OnUpgradeButtonReleased(_model->EntryId(), _model->UpgradeType()); }

private:
    /// Only a new level moves the bar: an animation that began anew on every frame would never arrive.
    void RefreshBar() {
        const Ref<IProgressBarLabelModel> progress = _model->ProgressBarModel();
        // Stores the new level and returns the old one. Entering at level 3 gives an empty value
        // and a plain refresh; the next tick compares 3 with 3 and leaves the bar alone; an
        // upgrade compares 3 with 4 and animates.
        const std::optional<double> before = std::exchange(_shownLevel, progress->CurrentAmount());
        // Must come before either refresh, which would otherwise draw the previous model's
        // amounts.
        _progressBarWidget->SetData(progress);
        if (!before) {
            _progressBarWidget->Refresh();
        } else if (before != _shownLevel) {
            _progressBarWidget->RefreshAnimated(BarSeconds);
        }
    }

    Ref<ProgressBarLabelWidget> _progressBarWidget;
    Ref<Label> _durationLabel;
    std::optional<double> _shownLevel;
};

REGISTER(EntryHireSlotBaseState);
REGISTER(EntryHireSlotNotBuiltState);
REGISTER(EntryHireSlotBuiltState);
REGISTER(EntryHireSlotWidget);
REGISTER(EntryHireSlotWidgetPool);

void EntryHireSlotWidget::SetListenerInternal(const Ref<IEntryHireSlotWidgetEventsListener>& listener) {
    // Goes to all the states and not just the current one, since a lane that is hired switches to
    // a state that needs the listener too.
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        // Relies on each state of this widget deriving from EntryHireSlotBaseState.
        state.Cast<EntryHireSlotBaseState>()->SetListener(listener);
    }
}

} // namespace game
