/*
 * Runs the investor popup, from choosing the vehicle to claiming its reward or sending it off.
 * Open stores the vehicle, PreShow reads its reward into the view, and the buttons lead to a
 * claim, a new offer or a departure. The base class shows the video and reports back through
 * ClaimVideoReward or FailVideoReward. The vehicle is held weakly, so the steps that use it check
 * first that it is still there.
 */
#include "game/features/videos/ui/WatchVIPVideoPopup.h"

#include "engine/ui/controls/Button.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/LayoutGroup.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/videos/IVideoService.h"
#include "game/hud/MainMenu.h"
#include "game/park/visitors/vip/VIPHelicopter.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/InsistOnMenu.h"
#include "game/ui/resources/CurrencyBarView.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(WatchVIPVideoPopup) {
    INJECT(_vipSystem, _videoService);
    FIELDS(_noVideoButton, _profitsTestControl, _profitsTestVipExperience, _moneyProfits, _moneyWithoutVideo,
           _moneyWithVideo, _gemsProfits, _multiplyMoneyIcon, _multiplyMoneyLabel);
    FIELDS(_piggyBankAreaTest, _piggyBankLabelTest, _piggyBankAmountSubAreaTest, _piggyBankFullSubAreaTest);
    METHODS(OnNoVideoButtonClicked);
}

WatchVIPVideoPopup& PopupsSystem::ShowWatchVIPVideoPopup() {
    return WatchVIPVideoPopup::Open(*_uiSystem, nullptr);
}

WatchVIPVideoPopup& WatchVIPVideoPopup::Open(GalvoraUISystem& ui, const Ref<InvestorVehicle>& vehicle) {
    WatchVIPVideoPopup& popup = ui.GetMenu<WatchVIPVideoPopup>();
    // Set before the menu is brought up, because PreShow reads the reward from it.
    popup._vehicle = vehicle ? vehicle : popup._vipSystem->CurrentHelicopter();
    InsistOnMenu(ui, popup);
    return popup;
}

void WatchVIPVideoPopup::PreShow() {
    WatchVideoPopup::PreShow();
    // Left over from the last showing, a true here would keep PostHide from renewing the offer.
    _isWatching = false;
    UiSystem->GetMainMenu().HideVipRewardWidget();
    if (!_vehicle) {
        Debug::LogError("helicopter is null on WatchVIPVideoPopup.ShowInternal");
        return;
    }
    if (_vehicle->HasGemsAsReward()) {
        SetVideoRewardAsTokens(_vehicle->GemsRewardAmount());
    } else {
        SetVideoRewardAsMoney(_vehicle->MoneyRewardAmount());
    }
    // Decided after the reward is set, since IsTokenReward changes there. The button is missing
    // just for money under the switch.
    BackButton->GetNode().SetActive(IsTokenReward || !TestABUtils::ExperienceVipNoAds());
}

/// No other investor comes while this one waits, so he must not be left where he cannot be tapped. The player may have
/// gone elsewhere through the shop, without an answer.
void WatchVIPVideoPopup::PostHide() {
    WatchVideoPopup::PostHide();
    if (!_isWatching && _vehicle) {
        _vehicle->Offer();
    }
}

void WatchVIPVideoPopup::SetVideoRewardAsMoney(double amount) {
    WatchVideoPopup::SetVideoRewardAsMoney(amount);
    ShowMoney(*_moneyWithoutVideo, _vipSystem->MoneyWithoutVideo(amount));
    ShowMoney(*_moneyWithVideo, amount);
}

void WatchVIPVideoPopup::SetVideoRewardAsTokens(int amount) {
    WatchVideoPopup::SetVideoRewardAsTokens(amount);
    _gemsProfits->SetAmount(std::to_string(amount));
}

void WatchVIPVideoPopup::SetGemsAreaActive(bool isActive) {
    WatchVideoPopup::SetGemsAreaActive(isActive);
    _profitsTestControl->SetActive(!TestABUtils::ExperienceVipNoAds());
    _profitsTestVipExperience->GetNode().SetActive(TestABUtils::ExperienceVipNoAds());
    _moneyProfits->SetActive(!isActive);
    _gemsProfits->GetNode().SetActive(isActive);
    // The base sets IsTokenReward before it calls here, so the offer now matches the new reward;
    // the refresh in the base PreShow came too early for that.
    RefreshNoVideoOffer();
}

void WatchVIPVideoPopup::Refresh() {
    WatchVideoPopup::Refresh();
    // The base fills the piggy bank of its own layout; these are the elements of the second one.
    RefreshPiggyBank(
        {*_piggyBankAreaTest, *_piggyBankLabelTest, *_piggyBankAmountSubAreaTest, *_piggyBankFullSubAreaTest});
    RefreshNoVideoOffer();
    // With one amount fewer, there is room for the piggy bank beside it.
    _profitsTestVipExperience->SetDirection(_videoService->HasNoAdsActive() ? AxisX : AxisY);
}

void WatchVIPVideoPopup::RefreshNoVideoOffer() {
    // For gems, or with no ads active, there is one way to claim, so the second button and its
    // amount go.
    const bool isOffered = !IsTokenReward && TestABUtils::ExperienceVipNoAds() && !_videoService->HasNoAdsActive();
    _noVideoButton->SetActive(isOffered);
    _moneyWithoutVideo->GetNode().SetActive(isOffered);
    _multiplyMoneyIcon->SetActive(isOffered);
    _multiplyMoneyLabel->SetText("x" + NumberUtils::ToReadableValue(_vipSystem->NoVideoDivisor()));
}

void WatchVIPVideoPopup::OnNoVideoButtonClicked() {
    UiSystem->Popups->HideCurrentPopup();
    ClaimReward(/*fromVideo=*/false);
}

void WatchVIPVideoPopup::ClaimVideoReward() {
    ClaimReward(/*fromVideo=*/true);
    SendAdAnalytics("INVESTOR_VIP");
}

void WatchVIPVideoPopup::ClaimReward(bool fromVideo) {
    if (_vehicle) {
        _vipSystem->ClaimReward(*_vehicle, fromVideo);
    }
}

void WatchVIPVideoPopup::OnWatchVideoButtonClickedEvent() {
    // Must come before the base call, which hides the popup: PostHide would otherwise see false
    // and put the vehicle on offer although a video is about to play.
    _isWatching = true;
    WatchVideoPopup::OnWatchVideoButtonClickedEvent();
}

void WatchVIPVideoPopup::FailVideoReward() {
    // PostHide left the vehicle alone because a video was under way, so the new offer has to be
    // made here.
    if (_vehicle) {
        _vehicle->Offer();
    }
}

void WatchVIPVideoPopup::OnClosePopupActions() {
    if (_vehicle) {
        _vehicle->Leave();
    }
    SendWatchVideoAnalytics("Dismissed");
}

void WatchVIPVideoPopup::OnAndroidBackButtonClicked() {
    // Under the switch the back key does nothing, and neither do the close buttons that the base
    // binds to this method.
    if (!TestABUtils::ExperienceVipNoAds()) {
        WatchVideoPopup::OnAndroidBackButtonClicked();
    }
}

} // namespace game
