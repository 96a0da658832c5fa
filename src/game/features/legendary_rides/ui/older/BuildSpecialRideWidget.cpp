/*
 * Draws the card of a ride that could fill a slot. The model works out one of three states, and
 * each has its own state class over a shared base that fills in the picture, name, level and
 * tokens. The base passes info clicks to the listener; only the available state adds a select
 * button.
 */
#include "game/features/legendary_rides/ui/older/BuildSpecialRideWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

using eCardState = IBuildSpecialRideWidgetModel::eState;

eCardState IBuildSpecialRideWidgetModel::State() const {
    // Assigned is tested first because IsAvailable is false for an assigned ride too, which would
    // otherwise end up as NOT_AVAILABLE. Unassigned, level 0 gives NOT_AVAILABLE and level 2 gives
    // AVAILABLE.
    if (IsAssigned()) {
        return eState::ASSIGNED;
    }
    return IsAvailable() ? eState::AVAILABLE : eState::NOT_AVAILABLE;
}

DESCRIBE(BuildSpecialRideWidgetModel) {
    INJECT(_slotSystem);
}

bool BuildSpecialRideWidgetModel::IsAssigned() const {
    return _slotSystem->IsGeneratorActive(RideId());
}

/// The ride's picture, name, level and tokens.
class BuildSpecialRideBaseState
    : public ListenedStateWidget<IBuildSpecialRideWidgetModel, IBuildSpecialRideWidgetEventsListener> {
public:
    static void Describe(Type<BuildSpecialRideBaseState>& type) {
        FIELDS(_levelLabel, _nameLabel, _rideImage);
        PARTS(_progressBarWidget, _infoButton);
    }

    void Refresh() override {
        _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level()));
        _nameLabel->SetText(_model->RideName());
        _rideImage->SetSprite(_model->RideIllustration());
        // In this model RideIcon is the icon of the tokens, and RideIllustration the picture of
        // the ride.
        _progressBarWidget->SetIcon(_model->RideIcon());
        // A maxed ride must be caught first, since the model still gives a token maximum at the
        // last level.
        if (_model->IsMaxed()) {
            _progressBarWidget->SetAsMaxed();
        } else {
            _progressBarWidget->SetProgress(_model->CurrentTokensAmount(), _model->MaxTokensAmount());
        }
    }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_infoButton->onClick, {this, [this] { _listener->OnInfoButtonClicked(_model->RideId()); }});
    }

private:
    Ref<Label> _levelLabel;
    Ref<Label> _nameLabel;
    Ref<Image> _rideImage;
    Ref<SpecialRideTokensBarWidget> _progressBarWidget;
    Ref<GalvoraButton> _infoButton;
};

class BuildSpecialRideAvailableState : public StateFor<BuildSpecialRideBaseState, eCardState::AVAILABLE> {
public:
    static void Describe(Type<BuildSpecialRideAvailableState>& type) {
        INJECT(_messageBus, _tutorialSystem);
        PARTS(_selectButton);
    }

protected:
    void SubscribeToEventsInternal() override {
        // Without the base call the info button would do nothing on available cards.
        BuildSpecialRideBaseState::SubscribeToEventsInternal();
        Listen(_selectButton->onClick, {this, &BuildSpecialRideAvailableState::OnSelected});
    }

private:
    void OnSelected() {
        // The listener assigns the ride and hides the menu before the tutorial hears of the click.
        // The button's name is read after that, so the card has to outlive the listener's call.
        _listener->OnSelectButtonClicked(_model->RideId());
        if (_tutorialSystem->IsAnyTutorialRunning()) {
            _messageBus->Notify(ButtonClickedEvent{_selectButton->GetNode().Name()});
        }
    }

    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<GalvoraButton> _selectButton;
};

// These two add nothing to the base, so their cards offer the info button but no way to select the
// ride.
class BuildSpecialRideNotAvailableState : public StateFor<BuildSpecialRideBaseState, eCardState::NOT_AVAILABLE> {};
class BuildSpecialRideAssignedState : public StateFor<BuildSpecialRideBaseState, eCardState::ASSIGNED> {};

REGISTER(BuildSpecialRideBaseState);
REGISTER(BuildSpecialRideAvailableState);
REGISTER(BuildSpecialRideNotAvailableState);
REGISTER(BuildSpecialRideAssignedState);
REGISTER(BuildSpecialRideWidget);
REGISTER(BuildSpecialRideWidgetsPool);

} // namespace game
