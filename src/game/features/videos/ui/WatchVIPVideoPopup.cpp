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
    WatchVIPVideoPopup& popup = _uiSystem->GetMenu<WatchVIPVideoPopup>();
    ShowPopup(popup);
    return popup;
}

void WatchVIPVideoPopup::PreShow() {
    WatchVideoPopup::PreShow();
    UiSystem->GetMainMenu().HideVipRewardWidget();
    const Ref<VIPHelicopter> helicopter = _vipSystem->CurrentHelicopter();
    if (!helicopter) {
        Debug::LogError("helicopter is null on WatchVIPVideoPopup.ShowInternal");
        return;
    }
    if (helicopter->HasGemsAsReward()) {
        SetVideoRewardAsTokens(helicopter->GemsRewardAmount());
    } else {
        SetVideoRewardAsMoney(helicopter->MoneyRewardAmount());
    }
    BackButton->GetNode().SetActive(IsTokenReward || !TestABUtils::ExperienceVipNoAds());
}

void WatchVIPVideoPopup::SetVideoRewardAsMoney(double amount) {
    WatchVideoPopup::SetVideoRewardAsMoney(amount);
    ShowMoney(*_moneyWithoutVideo, _vipSystem->GetCurrentHelicopterMoneyReward(false));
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
    RefreshNoVideoOffer();
}

void WatchVIPVideoPopup::Refresh() {
    WatchVideoPopup::Refresh();
    RefreshPiggyBank(
        {*_piggyBankAreaTest, *_piggyBankLabelTest, *_piggyBankAmountSubAreaTest, *_piggyBankFullSubAreaTest});
    RefreshNoVideoOffer();
    // With one amount fewer, there is room for the piggy bank beside it.
    _profitsTestVipExperience->SetDirection(_videoService->HasNoAdsActive() ? AxisX : AxisY);
}

void WatchVIPVideoPopup::RefreshNoVideoOffer() {
    const bool isOffered = !IsTokenReward && TestABUtils::ExperienceVipNoAds() && !_videoService->HasNoAdsActive();
    _noVideoButton->SetActive(isOffered);
    _moneyWithoutVideo->GetNode().SetActive(isOffered);
    _multiplyMoneyIcon->SetActive(isOffered);
    _multiplyMoneyLabel->SetText("x" + NumberUtils::ToReadableValue(_vipSystem->NoVideoDivisor()));
}

void WatchVIPVideoPopup::OnNoVideoButtonClicked() {
    UiSystem->Popups->HideCurrentPopup();
    _vipSystem->ClaimHelicopterReward(false);
}

void WatchVIPVideoPopup::ClaimVideoReward() {
    _vipSystem->ClaimHelicopterReward(true);
    SendAdAnalytics("INVESTOR_VIP");
}

/// No other investor comes while this one waits, so he must not be left where he cannot be tapped.
void WatchVIPVideoPopup::FailVideoReward() {
    if (const Ref<VIPHelicopter> helicopter = _vipSystem->CurrentHelicopter()) {
        helicopter->Offer();
    }
}

void WatchVIPVideoPopup::OnClosePopupActions() {
    _vipSystem->MakeHelicopterLeave();
    SendWatchVideoAnalytics("Dismissed");
}

void WatchVIPVideoPopup::OnAndroidBackButtonClicked() {
    if (!TestABUtils::ExperienceVipNoAds()) {
        WatchVideoPopup::OnAndroidBackButtonClicked();
    }
}

} // namespace game
