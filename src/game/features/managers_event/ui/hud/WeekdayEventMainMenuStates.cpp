/*
 * Draws the HUD card in its two states, one for a running event and one for an event still to
 * come. A full refresh of the running state redraws the countdown, the badge and the slider, while
 * a tick redraws only the countdown. The waiting state has just its countdown, so its tick does
 * the whole refresh. Neither state switches to the other; the card does that when it refreshes.
 */
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuStates.h"

#include "engine/animation/Animator.h"
#include "engine/core/locale/Format.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

namespace {

constexpr int MostRewardsOnBadge = 9;

} // namespace

DESCRIBE(WeekdayEventMainMenuActiveState) {
    INJECT(_uiSystem);
    FIELDS(_button, _timeToEndLabel, _alert, _alertLabel, _progressSlider, _animator);
}

void WeekdayEventMainMenuActiveState::Refresh() {
    CheckNewMilestone();
    RefreshTimeToEnd();
    RefreshAlert();
    _progressSlider->SetValue(_model->MilestoneProgress());
    _hasRefreshed = true;
}

void WeekdayEventMainMenuActiveState::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _uiSystem->ShowWeekdayEventMenu(); }});
}

void WeekdayEventMainMenuActiveState::TickInternal(float deltaTime) {
    // Ticks may come before the card has a model.
    if (_model) {
        RefreshTimeToEnd();
    }
}

void WeekdayEventMainMenuActiveState::CheckNewMilestone() {
    if (_hasRefreshed && _model->CurrentMilestone() > _lastMilestone) {
        _lastMilestone = _model->CurrentMilestone();
        _animator->SetTrigger("RewardAchieved");
    }
}

void WeekdayEventMainMenuActiveState::RefreshTimeToEnd() {
    _timeToEndLabel->SetText(ToCountdown(_model->TimeToFinishEvent()));
}

void WeekdayEventMainMenuActiveState::RefreshAlert() {
    const int rewards = _model->ClaimableRewardsAmount();
    // The label is set even at 0, but the badge that carries it is then hidden.
    _alert->SetActive(rewards > 0);
    // 9 rewards show as "9", and 10 or more as "+9".
    _alertLabel->SetText(rewards > MostRewardsOnBadge ? Format("+{0}", MostRewardsOnBadge) : std::to_string(rewards));
}

DESCRIBE(WeekdayEventMainMenuInactiveState) {
    FIELDS(_timeToStartLabel, _animator);
}

void WeekdayEventMainMenuInactiveState::Refresh() {
    // Each tick calls this too, so it has to cope with a model that is not set yet.
    if (_model) {
        _timeToStartLabel->SetText(ToCountdown(_model->TimeToStartEvent()));
    }
}

void WeekdayEventMainMenuInactiveState::OnStateExit() {
    _animator->SetTrigger("EventStarted");
}

} // namespace game
