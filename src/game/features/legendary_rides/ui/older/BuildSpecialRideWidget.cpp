#include "game/features/legendary_rides/ui/older/BuildSpecialRideWidget.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/ui/SpecialRideSummaryWidget.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

using eCardState = IBuildSpecialRideWidgetModel::eState;

eCardState IBuildSpecialRideWidgetModel::State() const {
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

class BuildSpecialRideBaseState
    : public ListenedStateWidget<IBuildSpecialRideWidgetModel, IBuildSpecialRideWidgetEventsListener> {
public:
    static void Describe(Type<BuildSpecialRideBaseState>& type) { PARTS(_summaryWidget, _infoButton); }

    void Refresh() override { _summaryWidget->Show(_model); }

protected:
    void SubscribeToEventsInternal() override {
        Listen(_infoButton->onClick, {this, [this] { _listener->OnInfoButtonClicked(_model->RideId()); }});
    }

private:
    Ref<SpecialRideSummaryWidget> _summaryWidget;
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
        BuildSpecialRideBaseState::SubscribeToEventsInternal();
        Listen(_selectButton->onClick, {this, &BuildSpecialRideAvailableState::OnSelected});
    }

private:
    void OnSelected() {
        _listener->OnSelectButtonClicked(_model->RideId());
        if (_tutorialSystem->IsAnyTutorialRunning()) {
            _messageBus->Notify(ButtonClickedEvent{_selectButton->GetNode().Name()});
        }
    }

    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<GalvoraButton> _selectButton;
};

class BuildSpecialRideNotAvailableState : public StateFor<BuildSpecialRideBaseState, eCardState::NOT_AVAILABLE> {};
class BuildSpecialRideAssignedState : public StateFor<BuildSpecialRideBaseState, eCardState::ASSIGNED> {};

REGISTER(BuildSpecialRideBaseState);
REGISTER(BuildSpecialRideAvailableState);
REGISTER(BuildSpecialRideNotAvailableState);
REGISTER(BuildSpecialRideAssignedState);
REGISTER(BuildSpecialRideWidget);
REGISTER(BuildSpecialRideWidgetsPool);

} // namespace game
