/*
 * Shows the calendar and lets the player claim the day that is due. Opening stores the callback
 * for closing, and Refresh draws the days and chooses between the claim button and the way back. A
 * claim closes the menu and then goes to the use cases. The video path ends in that same claim if
 * the video succeeds, and just closes the menu if not.
 */
#include "game/features/daily_prizes/ui/DailyPrizesMenu.h"

#include "engine/ui/controls/Button.h"
#include "game/base/kernel/format/StringExtensions.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"
#include "game/features/daily_prizes/ui/DailyPrizeWidget.h"
#include "game/features/daily_prizes/ui/DailyPrizeWidgetModel.h"
#include "game/features/daily_prizes/ui/DailyPrizesMenuUseCases.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/progress_goals/eVideoType.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(DailyPrizesMenu) {
    INJECT(saveSystem, videoService, dailyPrizesGameUseCases, dailyPrizesUseCases, analytics, marketAnalytics,
           progressGoalsExtraDataSystem);
    FIELDS(widgets, lastDayWidget, claimButton, videoButton, _comeBackHint);
    METHODS(OnClaimButtonClicked);
}

void GalvoraUISystem::ShowDailyPrizesMenu(const Action<>& onClosed) {
    DailyPrizesMenu& menu = GetMenu<DailyPrizesMenu>();
    // Set before the menu is shown, so the callback is in place whenever it hides.
    menu.SetOnClosed(onClosed);
    ShowMenu(menu);
}

void DailyPrizesMenu::Refresh() {
    const List<Ref<IDailyPrizeWidgetModel>> days = dailyPrizesUseCases->GetDailyPrizesModels();
    for (int day = 0; day < widgets.Count(); ++day) {
        widgets[day]->Refresh(*days[day]);
    }
    // The last day has a widget of its own. With six ordinary widgets and seven days, they draw
    // days 0 to 5 and this one draws day 6.
    lastDayWidget->Refresh(*days.Last());

    const bool isDue = dailyPrizesGameUseCases->AnyPrizeToClaim();
    // While a prize is due, the claim button replaces both the back button and the hint to come
    // back.
    BackButton->GetNode().SetActive(!isDue);
    _comeBackHint->SetActive(!isDue);
    claimButton->GetNode().SetActive(isDue);
    videoButton->GetNode().SetActive(false);
}

void DailyPrizesMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    videoButton->Initialize();
}

void DailyPrizesMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(claimButton->onClick, {this, &DailyPrizesMenu::OnClaimButtonClicked});
    Listen(videoButton->OnClick(), {this, &DailyPrizesMenu::OnVideoButtonClicked});
}

void DailyPrizesMenu::PostHide() {
    MarketMenu::PostHide();
    // The callback is taken out before it runs, so it runs once per opening, and one that opens
    // the menu again can store a new callback without losing it.
    std::exchange(_onClosed, {})();
}

void DailyPrizesMenu::TickInternal(float deltaTime) {
    if (videoButton->GetNode().IsActiveSelf()) {
        videoButton->Tick(deltaTime);
    }
}

void DailyPrizesMenu::OnClaimButtonClicked() {
    OnCloseButtonClicked();
    dailyPrizesUseCases->Claim();
}

void DailyPrizesMenu::OnVideoButtonClicked() {
    // Saved before the video starts, so progress is on the device if the game ends while it plays.
    saveSystem->LocalSave();
    videoService->ShowVideo(StringUtils::ToPascalCase(ANALYTICS_CONTEXT), {this, &DailyPrizesMenu::OnVideoFinished});
}

void DailyPrizesMenu::OnVideoFinished(bool success) {
    if (success) {
        ClaimVideoReward();
        SendProgressGoals();
    } else {
        // The claim path closes the menu itself, so only a failed video has to close it here.
        game::StartRoutine(*UiSystem, UiSystem->CloseMenu(this));
    }
}

void DailyPrizesMenu::ClaimVideoReward() {
    SendAdsAnalytics();
    OnClaimButtonClicked();
}

void DailyPrizesMenu::SendAdsAnalytics() {
    analytics->SendEvent(
        ShowAdEvent(ANALYTICS_CONTEXT, marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD));
}

void DailyPrizesMenu::SendProgressGoals() {
    progressGoalsExtraDataSystem->AddVideoRewardId(eVideoType::DAILY_PRIZE, 1);
}

} // namespace game
