/*
 * Presents an event before and during its run, and leads from there to the event, its ride or its
 * pass. Each show fetches a model and keeps it; each tick then reads it again, so the popup
 * changes from waiting to running while it is open. Button clicks go to the UI service, except
 * that the ride's info first closes the popup.
 */
#include "game/features/rotating_events/ui/older/QuestRotatingEventEntryPopup.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/park/common/ParkEvents.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

REGISTER(QuestRotatingEventEntryPopupModel);

DESCRIBE(QuestRotatingEventEntryPopup) {
    INJECT(_uiService);
    FIELDS(_rideName, _headerIcon, _rideIcon, _startTimeTab, _startTimeLabel, _timeLeftTab, _timeLeftLabel,
           _buttonsTab);
    PARTS(_infoButton, _enterButton, _vipButton);
}

void QuestRotatingEventEntryPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_enterButton->onClick, {this, &QuestRotatingEventEntryPopup::OnEnterButtonClicked});
    Listen(_infoButton->onClick, {this, &QuestRotatingEventEntryPopup::OnInfoButtonClicked});
    Listen(_vipButton->onClick, {this, [this] { _uiService->OnVipButtonClicked(); }});
}

void QuestRotatingEventEntryPopup::PreShow() {
    PopupMenu::PreShow();
    SetData(_uiService->GetQuestRotatingEventEntryPopupModel());
}

void QuestRotatingEventEntryPopup::SetData(const Ref<IQuestRotatingEventEntryPopupModel>& model) {
    // Kept for the ticks and the info button, and set before Refresh, which reads it.
    _model = model;
    _rideName->SetText(model->RideName());
    _headerIcon->SetSprite(model->HeaderIllustration());
    _rideIcon->SetSprite(model->RideIcon());
    Refresh();
}

void QuestRotatingEventEntryPopup::Refresh() {
    // One flag switches all three tabs, so the wait and the time left are never shown together,
    // and the buttons appear only with the start.
    const bool hasStarted = _model->HasStarted();
    _startTimeTab->SetActive(!hasStarted);
    _timeLeftTab->SetActive(hasStarted);
    _buttonsTab->SetActive(hasStarted);
    // Asked again at each refresh, so the button disappears once the pass is owned, without
    // reopening the popup.
    _vipButton->GetNode().SetActive(!_model->HasPremiumPass());
    // Cut off at zero, so that a value such as -30 reads as an elapsed countdown and not as a
    // negative time.
    _startTimeLabel->SetText(ToCountdown(std::max(_model->TimeToStart(), 0)));
    _timeLeftLabel->SetText(ToCountdown(std::max(_model->TimeLeft(), 0)));
}

void QuestRotatingEventEntryPopup::TickInternal(float deltaTime) {
    PopupMenu::TickInternal(deltaTime);
    Refresh();
}

void QuestRotatingEventEntryPopup::OnEnterButtonClicked() {
    _uiService->OnEnterButtonClicked();
    // The node's name tells the event's listeners which button it was.
    MessageBus->Notify(ButtonClickedEvent{_enterButton->GetNode().Name()});
}

void QuestRotatingEventEntryPopup::OnInfoButtonClicked() {
    // The ride's info waits until this popup has finished hiding, so the two don't overlap. The
    // ride id is read at that later moment.
    UiSystem->Popups->HideCurrentPopup().OnComplete(
        {this, [this] { _uiService->ShowSpecialRideInfo(_model->RideId()); }});
}

} // namespace game
