/*
 * Declares a HUD widget that runs a timed offer and opens its state to readers through getters.
 * Its owner switches it on with SetEnabledState, and the tick then shows and hides the bubble by
 * itself. Two flags steer this: the enabled one is set from outside, the visible one by the widget
 * as the offer comes and goes. The timers add up tick deltas, so they move in steps of a tick.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
class Label;
} // namespace engine
namespace game {

class BoosterStaticModel;
class GalvoraGameStaticModelProvider;
class IAnalyticsProvider;
class IProgressGoalsExtraDataSystem;
class ISeasonPassEventSystem;
class IVideoService;
class MarketAnalytics;
class MarketButton;

/// A bubble on the HUD that now and then offers points of the season pass for a video. Without its booster record it
/// never shows.
class SeasonPassVideoRewardWidget : public BaseWidget {
public:
    static constexpr const char* CONFIG_TEMPLATE_ID = "ADS_RAZUVA_ZAVIVAV";
    static constexpr const char* ANALYTICS_CONTEXT = "TICKETS_FIX";

    static void Describe(Type<SeasonPassVideoRewardWidget>& type);

    /// While it is not enabled, its wait stands still.
    void SetEnabledState(bool enabled) { _isRewardEnabled = enabled; }
    bool IsRewardEnabled() const { return _isRewardEnabled; }
    bool IsRewardVisible() const { return _isRewardVisible; }
    int RewardAmount() const { return _rewardAmount; }

    // In seconds.
    float RemainingTimeAvailable() const { return _remainingTimeAvailable; }
    float ElapsedTimeSinceLastSpawn() const { return _elapsedTimeSinceLastSpawn; }
    float DelayBetweenSpawns() const { return _delayBetweenSpawns; }
    // Zero or less means that the offer is due. It goes on falling while the bubble is shown: a
    // delay of 60 with 75 seconds gone gives -15.
    float TimeForNextSpawn() const { return _delayBetweenSpawns - _elapsedTimeSinceLastSpawn; }

    /// Draws the next offer and its delay.
    void PrepareForNextBoost();
    // Gives 0 when there is no booster record.
    int CalculateRandomRewardAmount() const;
    void MakeVisible();
    // Meant for after a successful video: that test lies in OnVideoFinished and not in here.
    void ClaimReward();
    void Dismiss();

    // Show and Hide move the canvas but leave the visible flag and the timers alone. MakeVisible
    // and Dismiss keep all of them in step.
    void Show();
    void Hide();
    void RefreshData();

protected:
    void InitializeInternal() override;
    // Stops the tick's work until InitializeInternal finds the record again.
    void DisposeInternal() override { _initialized = false; }
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;

private:
    void OnButtonClicked();
    void OnVideoFinished(bool success);

    Inject<GalvoraGameStaticModelProvider> _galvoraGameStaticModelProvider;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IVideoService> _videoService;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraDataSystem;
    Ref<MarketButton> _button;
    Ref<CanvasGroup> _canvas;
    Ref<Label> _amount;
    Ref<Node> _videoIconContainer;

    Ref<BoosterStaticModel> _boosterStaticModel;
    // Runs down while the bubble is visible, and is set back to show_time both when an offer is
    // drawn and when it appears.
    float _remainingTimeAvailable = 0;
    float _elapsedTimeSinceLastSpawn = 0;
    float _delayBetweenSpawns = 0;
    int _rewardAmount = 0;
    bool _initialized = false;
    // Starts out false, so no offer appears until SetEnabledState(true) is called.
    bool _isRewardEnabled = false;
    bool _isRewardVisible = false;
};

} // namespace game
