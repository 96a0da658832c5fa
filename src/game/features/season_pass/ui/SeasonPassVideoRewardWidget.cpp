/*
 * Offers season pass points for a video in a repeating cycle: wait, slide in, stay for a time,
 * slide out and draw the next offer. TickInternal drives the cycle with the timers that
 * PrepareForNextBoost sets. A click plays the video, and a successful end leads to ClaimReward.
 * Expiry, a claim and being disabled all meet in Dismiss, which hides the bubble and starts the
 * next wait.
 */
#include "game/features/season_pass/ui/SeasonPassVideoRewardWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

namespace {

constexpr float SlideSeconds = 0.2f;
constexpr float SlideDistance = 100;

} // namespace

DESCRIBE(SeasonPassVideoRewardWidget) {
    INJECT(_galvoraGameStaticModelProvider, _seasonPassSystem, _videoService, _analyticsProvider, _marketAnalytics,
           _progressGoalsExtraDataSystem);
    FIELDS(_button, _canvas, _amount, _videoIconContainer);
}

void SeasonPassVideoRewardWidget::InitializeInternal() {
    _boosterStaticModel = _galvoraGameStaticModelProvider->GetBooster(CONFIG_TEMPLATE_ID);
    // Without the record _initialized stays false and the tick returns at once. The test must come
    // first, as PrepareForNextBoost dereferences the record.
    if (_boosterStaticModel) {
        PrepareForNextBoost();
        _initialized = true;
    }
}

void SeasonPassVideoRewardWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, &SeasonPassVideoRewardWidget::OnButtonClicked});
}

void SeasonPassVideoRewardWidget::TickInternal(float deltaTime) {
    if (!_initialized) {
        return;
    }
    // An offer on show is taken away and a new wait begins. A hidden one keeps the time it has
    // waited, as Dismiss then does nothing.
    if (!_isRewardEnabled) {
        Dismiss();
        return;
    }
    _elapsedTimeSinceLastSpawn += deltaTime;
    // With a delay of 60 and 59.5 seconds gone, a tick of 0.5 leaves 0 and lets the bubble appear.
    // Once it is visible the wait no longer matters.
    if (!_isRewardVisible && TimeForNextSpawn() > 0) {
        return;
    }
    // Reached on each tick while the bubble is shown. Its early return keeps the remaining time
    // from being reset, without which the offer would not run out.
    MakeVisible();
    // The tick that shows the bubble already counts: a show_time of 30 and a tick of 0.5 leave
    // 29.5.
    _remainingTimeAvailable -= deltaTime;
    if (_remainingTimeAvailable <= 0) {
        Dismiss();
    }
}

// Clears the visible flag without an animation, so a bubble on show has to be hidden first, as
// Dismiss does.
void SeasonPassVideoRewardWidget::PrepareForNextBoost() {
    const BoosterStaticModel& booster = *_boosterStaticModel;
    _isRewardVisible = false;
    _elapsedTimeSinceLastSpawn = 0;
    // The amount is drawn before the wait begins and not when the bubble appears; Show later
    // writes it on the label.
    _rewardAmount = CalculateRandomRewardAmount();
    _remainingTimeAvailable = static_cast<float>(booster.show_time);
    _delayBetweenSpawns = static_cast<float>(Random::Range(booster.min_delay, booster.max_delay));
}

int SeasonPassVideoRewardWidget::CalculateRandomRewardAmount() const {
    return _boosterStaticModel ? Random::Range(_boosterStaticModel->min_value, _boosterStaticModel->max_value) : 0;
}

void SeasonPassVideoRewardWidget::MakeVisible() {
    if (!_boosterStaticModel || _isRewardVisible) {
        return;
    }
    _isRewardVisible = true;
    _remainingTimeAvailable = static_cast<float>(_boosterStaticModel->show_time);
    Show();
}

void SeasonPassVideoRewardWidget::OnButtonClicked() {
    _videoService->ShowVideo(game::StringUtils::ToPascalCase(ANALYTICS_CONTEXT),
                             {this, &SeasonPassVideoRewardWidget::OnVideoFinished});
}

void SeasonPassVideoRewardWidget::OnVideoFinished(bool success) {
    // A failed video costs nothing: the offer stays until its time runs out and can be tapped
    // again.
    if (success) {
        ClaimReward();
    }
}

void SeasonPassVideoRewardWidget::ClaimReward() {
    // The pass may have ended during the video. No points are given then, but the event and the
    // progress goal are still counted.
    if (const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass()) {
        pass->AddPoints(_rewardAmount, "VIDEO_REWARD");
    }
    const eAdType adType = _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD;
    _analyticsProvider->SendEvent(ShowAdEvent(ANALYTICS_CONTEXT, adType));
    _progressGoalsExtraDataSystem->AddVideoRewardId(eVideoType::RAZUVA_ZAVIVAV_TICKETS, 1);
    Dismiss();
}

void SeasonPassVideoRewardWidget::Dismiss() {
    // Without this test a disabled widget would draw a new offer and restart its wait at each
    // tick.
    if (_isRewardVisible) {
        Hide();
        PrepareForNextBoost();
    }
}

void SeasonPassVideoRewardWidget::Show() {
    // The slide in takes a negative distance and the slide out a positive one: -100 here, 100 in
    // Hide.
    UIAnimations::ShowHorizontalIn(*_canvas, SlideSeconds, -SlideDistance, Ease::OutBack);
    RefreshData();
}

void SeasonPassVideoRewardWidget::Hide() {
    UIAnimations::HideHorizontalOut(*_canvas, SlideSeconds, SlideDistance, false, Ease::OutQuad);
}

void SeasonPassVideoRewardWidget::RefreshData() {
    _amount->SetText(std::to_string(_rewardAmount));
    _videoIconContainer->SetActive(!_videoService->HasNoAdsActive());
}

} // namespace game
