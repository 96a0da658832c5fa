/*
 * Runs the shared part of the popups that offer a reward for a video. A setter chooses money or
 * tokens, the watch button hides the popup and asks for the video, and `OnVideoFinished` passes
 * the outcome to the claim or fail hook that a subclass can override. `_hasWatchedVideo` links
 * these steps: it is cleared at each showing, and the close button reads it to tell a refusal from
 * a reward already earned.
 */
#include "game/ui/core/video_popups/WatchVideoPopup.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/modules/offers/no_ads/NoAdsSaleController.h"
#include "game/modules/offers/piggy_bank/IPiggyBankStaticModel.h"
#include "game/modules/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/modules/shared/no_ads_items/NoAdsItemsService.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/visitors/vip/VipVideoService.h"
#include "game/services/analytics/IAnalyticsProvider.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/PopupsSystem.h"
#include "game/ui/core/utils/NumberUtils.h"
#include "game/ui/hud/buttons/PremiumMarketTestABButton.h"

namespace game::ui {

DESCRIBE(WatchVideoPopup) {
    INJECT(_analytics, _marketAnalytics, _vipVideoService, _piggyBankSystem, _noAdsSaleController, _noAdsItemsService);
    FIELDS(_watchVideoButton, _permanentBoostersMultiPurposeWidget, _piggyBankArea, _piggyBankLabel,
           _piggyBankAmountSubArea, _piggyBankFullSubArea);
    // The setters test only the bar, so a popup that has a bar must also have the label, and for
    // money the icon, that goes with it.
    OPTIONAL_FIELDS(_moneyBarView, _moneyIcon, _moneyLabel, _tokensBarView, _tokensLabel);
}

void WatchVideoPopup::InitializeInternal() {
    PopupMenu::InitializeInternal();
    _permanentBoostersMultiPurposeWidget->Initialize();
    // The widget reports purchases and shop clicks to this popup, which answers them with
    // `Refresh`.
    _permanentBoostersMultiPurposeWidget->SetListener(this);
    _watchVideoButton->Initialize();
}

void WatchVideoPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    _watchVideoButton->OnClick().Add({this, &WatchVideoPopup::OnWatchVideoButtonClickedEvent});
}

void WatchVideoPopup::UnSubscribeToEventsInternal() {
    PopupMenu::UnSubscribeToEventsInternal();
    _watchVideoButton->OnClick().RemoveAllOf(this);
}

void WatchVideoPopup::PreShow() {
    _hasWatchedVideo = false;
    // Read once for each showing. In this class it matters only after a watched video, since
    // `OnCloseButtonClicked` lets an unwatched offer close either way.
    CanBeClosedManually = SkipsAds();
    Refresh();
}

void WatchVideoPopup::TickInternal(float deltaTime) {
    _watchVideoButton->Tick(deltaTime);
}

void WatchVideoPopup::Refresh() {
    RefreshPiggyBank();
    _permanentBoostersMultiPurposeWidget->Refresh();
}

void WatchVideoPopup::RefreshPiggyBank() {
    _piggyBankArea->SetActive(_piggyBankSystem->IsBankActive());
    // Without an active bank the static model is not read, and the hidden labels keep their old
    // contents.
    if (!_piggyBankSystem->IsBankActive()) {
        return;
    }
    const Ref<IPiggyBankStaticModel> bank = _piggyBankSystem->StaticModel();
    // Reaching the maximum already counts as full: with a maximum of 500, an amount of 499 shows
    // the amount area and 500 shows the full one.
    const bool isFull = _piggyBankSystem->AccumulatedAmount() >= bank->MaximumAmount();
    _piggyBankLabel->SetText(std::to_string(bank->PrizePerVideo()));
    _piggyBankAmountSubArea->SetActive(!isFull);
    _piggyBankFullSubArea->SetActive(isFull);
}

// Without a money bar the call changes no field and sends no analytics.
void WatchVideoPopup::SetVideoRewardAsMoney(double amount) {
    if (!_moneyBarView) {
        return;
    }
    IsTokenReward = false;
    MoneyAmount = amount;
    SetGemsAreaActive(false);
    _moneyIcon->SetSprite(UiSystem->GetCurrentMoneySprite());
    _moneyLabel->SetText(NumberUtils::ToReadableValue(amount));
    _moneyLabel->SetColor(UiSystem->GetCurrentMoneyColor());
    // Sent on each call, so setting the amount twice reports two showings.
    SendWatchVideoAnalytics("Shown", "Money");
}

void WatchVideoPopup::SetVideoRewardAsTokens(int amount) {
    if (!_tokensBarView) {
        return;
    }
    IsTokenReward = true;
    TokensAmount = amount;
    SetGemsAreaActive(true);
    _tokensLabel->SetText(std::to_string(amount));
    SendWatchVideoAnalytics("Shown", "Token");
}

// Switches only when both bars exist; a popup with a single bar leaves it as it is.
void WatchVideoPopup::SetGemsAreaActive(bool isActive) {
    if (_moneyBarView && _tokensBarView) {
        _tokensBarView->SetActive(isActive);
        _moneyBarView->SetActive(!isActive);
    }
}

// The hide animation is not awaited: the video is requested right after it begins, so
// `OnVideoFinished` must not count on a visible popup.
void WatchVideoPopup::OnWatchVideoButtonClickedEvent() {
    UiSystem->Popups->HideCurrentPopup();
    _vipVideoService->ShowVideo("Investor", {this, &WatchVideoPopup::OnVideoFinished});
}

void WatchVideoPopup::OnVideoFinished(bool wasWatched) {
    // Stored before the hook runs, so that a claim which closes the popup is not taken for a
    // refusal.
    _hasWatchedVideo = wasWatched;
    if (wasWatched) {
        ClaimVideoReward();
    } else {
        FailVideoReward();
    }
}

// An unwatched offer counts as refused and closes. After a watched video the click closes the
// popup if `CanBeClosedManually` is true, and is ignored otherwise.
void WatchVideoPopup::OnCloseButtonClicked() {
    if (!_hasWatchedVideo) {
        OnClosePopupActions();
    } else if (!CanBeClosedManually) {
        return;
    }
    PopupMenu::OnCloseButtonClicked();
}

bool WatchVideoPopup::SkipsAds() const {
    return _noAdsSaleController->SkipAds() || _noAdsItemsService->IsAnyNoAdsItemActive();
}

void WatchVideoPopup::SendWatchVideoAnalytics(const std::string& action, const std::string& currency) {
    _analytics->SendEvent(DesignEvent(action, {}, {"RewardPopup", currency, PopupAnalyticSource()}));
}

void WatchVideoPopup::SendAdAnalytics(const std::string& context) {
    _analytics->SendEvent(ShowAdEvent(context, _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD));
}

} // namespace game::ui
