/*
 * Draws one rotating event in one of three states and switches its tabs to suit. PreShow fetches a
 * model from the UI service and SetData fills in the ride's name and icon, which later refreshes
 * leave alone. From then on each tick compares the model's state with _lastState: a change redraws
 * the tabs, and otherwise just the time text is rewritten. PreShow has to come before the first
 * tick, since the tick reads _model.
 */
#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampPopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/rotating_events/ui/entry/QuestRotatingEventPremiumPassPrizesScrollerController.h"
#include "game/features/rotating_events/ui/entry/QuestRotatingEventRevampUIService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(QuestRotatingEventRevampPopup) {
    INJECT(_uiService);
    FIELDS(_rideName, _rideIcon, _startsInTab, _startTimeLabel, _enterEventTab, _timeLeftTab, _timeLeftLabel,
           _claimPrizesTab, _premiumPassDescriptionTab, _rankingPrizesDescriptionTab, _eventConcludedDescriptionTab,
           _prizesContent);
    PARTS(_rideBackgroundParallax, _enterEventButton, _claimPrizesButton, _scroller);
}

void QuestRotatingEventRevampPopup::SetData(const Ref<IQuestRotatingEventRevampPopupModel>& model) {
    _model = model;
    _rideName->SetText(model->RideName());
    _rideIcon->SetSprite(model->RideIcon());
    // Refresh must come before the check below, because IsConcluded reads _lastState, which
    // Refresh sets.
    Refresh();
    if (!IsConcluded()) {
        _scroller->SetData(model->PremiumPassPrizes());
    }
}

void QuestRotatingEventRevampPopup::Refresh() {
    _lastState = _model->State();
    _startsInTab->SetActive(_lastState == eState::ABOUT_TO_START);
    // Stays on for a concluded event too, where RefreshTime puts the UI_END text in place of a
    // countdown.
    _timeLeftTab->SetActive(_lastState != eState::ABOUT_TO_START);
    _enterEventTab->SetActive(_lastState == eState::IN_PROGRESS);
    _claimPrizesTab->SetActive(IsConcluded());
    _eventConcludedDescriptionTab->SetActive(IsConcluded());
    for (const Ref<Node>& part : {_prizesContent, _premiumPassDescriptionTab, _rankingPrizesDescriptionTab}) {
        part->SetActive(!IsConcluded());
    }
    BackButton->GetNode().SetActive(!IsConcluded());
    // Also reached when the event starts while the popup is open, since the tick calls Refresh on
    // the change of state.
    if (_lastState == eState::IN_PROGRESS) {
        _uiService->OnEventShown();
    }
    RefreshTime();
}

void QuestRotatingEventRevampPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_claimPrizesButton->onClick, {this, [this] { _uiService->OnClaimPrizesButtonClicked(); }});
    Listen(_enterEventButton->onClick,
           {this, [this] { _uiService->OnEnterEventButtonClicked(_enterEventButton->GetNode().Name()); }});
}

void QuestRotatingEventRevampPopup::PreShow() {
    PopupMenu::PreShow();
    SetData(_uiService->GetPopupModel());
}

void QuestRotatingEventRevampPopup::TickInternal(float deltaTime) {
    PopupMenu::TickInternal(deltaTime);
    // An event can start or end while the popup is open, so the state is polled here.
    if (_model->State() == _lastState) {
        RefreshTime();
    } else {
        Refresh();
    }
}

bool QuestRotatingEventRevampPopup::IsConcluded() const {
    return _lastState == eState::CONCLUDED;
}

void QuestRotatingEventRevampPopup::RefreshTime() {
    // Follows _lastState, so the text goes to the label whose tab Refresh has switched on.
    Label& label = _lastState == eState::ABOUT_TO_START ? *_startTimeLabel : *_timeLeftLabel;
    label.SetText(IsConcluded() ? Localization::Get("UI_END") : ToCountdown(_model->Time()));
}

} // namespace game
