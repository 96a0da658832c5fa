/*
 * Shows a video button or a cooldown beside an upgrade, depending on what the upgrade levels
 * service and the video service report. Refresh works out the state and applies it; SetData, a
 * finished video and the end of a cooldown all lead there. A watched video starts the cooldown, is
 * saved and reported, and is then announced to listeners.
 */
#include "game/features/videos/ui/RemainingVideoUpgradesWidget.h"

#include "engine/ui/graphics/Image.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/upgrades/AdsUpgradeLevelsService.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(RemainingVideoUpgradesWidget) {
    INJECT(_saveSystem, _videoService, _analyticsProvider, _marketAnalytics, _adsUpgradeLevelsService);
    FIELDS(_videoButton, _cooldownGroup, _cooldownFill);
}

void RemainingVideoUpgradesWidget::SubscribeToEventsInternal() {
    Listen(_videoButton->onClick, {this, &RemainingVideoUpgradesWidget::OnWatchVideoButtonClicked});
}

// Only a cooldown is followed by itself. In other states, such as waiting for a video to load, a
// change shows at the next Refresh.
void RemainingVideoUpgradesWidget::TickInternal(float deltaTime) {
    if (_state == State::COOLDOWN) {
        DoCooldownState();
    }
}

void RemainingVideoUpgradesWidget::SetData(const std::string& upgradeId, const std::string& videoId) {
    _upgradeId = upgradeId;
    _videoId = videoId;
    Refresh();
}

void RemainingVideoUpgradesWidget::Refresh() {
    _state = FindState();
    RefreshVisualsByState(_state);
}

// The first match wins. Remaining ads come before the cooldown, so after the last video no
// cooldown is shown.
RemainingVideoUpgradesWidget::State RemainingVideoUpgradesWidget::FindState() const {
    // _mustShow starts as false, so the widget stays hidden until it is set, even with both ids
    // given.
    if (_upgradeId.empty() || _videoId.empty() || !_mustShow || _isBlocked) {
        return State::HIDDEN;
    }
    if (_adsUpgradeLevelsService->GetRemainingAds(_upgradeId, _videoId) < 1) {
        return State::NO_REMAINING_ADS;
    }
    if (_adsUpgradeLevelsService->GetRemainingCooldownForId(_upgradeId) >= 1) {
        return State::COOLDOWN;
    }
    return _videoService->IsVideoAvailable() ? State::VIDEO_AVAILABLE : State::NO_VIDEO_AVAILABLE;
}

// Changes the visuals and leaves _state alone, so a look forced through the SetAs methods lasts
// only until the next Refresh. States other than these two hide both parts.
void RemainingVideoUpgradesWidget::RefreshVisualsByState(State state) {
    _videoButton->GetNode().SetActive(state == State::VIDEO_AVAILABLE);
    _cooldownGroup->SetActive(state == State::COOLDOWN);
}

void RemainingVideoUpgradesWidget::DoCooldownState() {
    const float secondsLeft = static_cast<float>(_adsUpgradeLevelsService->GetRemainingCooldownForId(_upgradeId));
    if (secondsLeft > 0) {
        // The fill shrinks as time passes: 30 seconds left of 120 gives 0.25.
        _cooldownFill->SetFillAmount(secondsLeft / static_cast<float>(_adsUpgradeLevelsService->GetCooldown(_videoId)));
    } else {
        Refresh();
    }
}

void RemainingVideoUpgradesWidget::OnWatchVideoButtonClicked() {
    _videoService->ShowVideo(_videoId, {this, &RemainingVideoUpgradesWidget::OnVideoFinished});
}

void RemainingVideoUpgradesWidget::OnVideoFinished(bool success) {
    if (!success) {
        return;
    }
    // The cooldown must start before the refresh that reads it, and before the save.
    _adsUpgradeLevelsService->StartCooldown(_upgradeId, _videoId);
    Refresh();
    _saveSystem->LocalSave();
    const eAdType adType = _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD;
    _analyticsProvider->SendEvent(ShowAdEvent(ANALYTICS_CONTEXT, adType));
    // Comes last, so listeners find the cooldown started and the save call made.
    OnVideoFinishedEvent.Invoke();
}

} // namespace game
