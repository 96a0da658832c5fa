/*
 * Declares the calendar's menu as a MarketMenu, with its prize, video, analytics and save services
 * injected. PreShow goes through the same Refresh that callers use, so a first showing and a later
 * update draw the menu by one path.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

// The members below name these types only inside Inject and Ref, so the header needs no includes
// for them; a source that calls them does.
class DailyPrizesMenuUseCases;
class DailyPrizeWidget;
class GameDailyPrizeUseCases;
class IAnalyticsProvider;
class IProgressGoalsExtraDataSystem;
class IVideoService;
class MarketAnalytics;
class MarketButton;
class PremiumMarketTestABButton;
class SaveSystem;

/// The week's calendar. While a day is due it offers only to claim it.
class DailyPrizesMenu : public MarketMenu {
public:
    static constexpr const char* ANALYTICS_CONTEXT = "DAILY_PRIZE";

    static void Describe(Type<DailyPrizesMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    void Refresh() override;
    // Keeps one action only: a second call replaces the first instead of adding to it.
    void SetOnClosed(const Action<>& onClosed) { _onClosed = onClosed; }

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    // Runs at each showing, so a menu that is shown again does not rely on what it drew the last
    // time.
    void PreShow() override { Refresh(); }
    void PostHide() override;
    void TickInternal(float deltaTime) override;

private:
    void OnClaimButtonClicked();
    void OnVideoButtonClicked();
    void OnVideoFinished(bool success);
    void ClaimVideoReward();
    void SendAdsAnalytics();
    void SendProgressGoals();

    Inject<SaveSystem> saveSystem;
    Inject<IVideoService> videoService;
    Inject<GameDailyPrizeUseCases> dailyPrizesGameUseCases;
    Inject<DailyPrizesMenuUseCases> dailyPrizesUseCases;
    Inject<IAnalyticsProvider> analytics;
    Inject<MarketAnalytics> marketAnalytics;
    Inject<IProgressGoalsExtraDataSystem> progressGoalsExtraDataSystem;

    List<Ref<DailyPrizeWidget>> widgets;
    Ref<DailyPrizeWidget> lastDayWidget;
    Ref<MarketButton> claimButton;
    Ref<PremiumMarketTestABButton> videoButton; ///< Not on offer: every refresh hides it.
    Ref<Node> _comeBackHint;
    Action<> _onClosed;
};

} // namespace game
