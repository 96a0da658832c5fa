/*
 * Gives video reward popups their common course: show the reward, play the video, then hand the
 * result to the subclass. PreShow resets the state and calls Refresh; the SetVideoReward methods
 * fill in the amount and report the showing. The watch button hides the popup and starts the
 * video, and OnVideoFinished passes on to ClaimVideoReward or FailVideoReward. Closing without a
 * watched video goes through OnClosePopupActions. _hasWatchedVideo links these steps and also
 * governs CanClose.
 */
#include "game/features/videos/ui/WatchVideoPopup.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/permanent_boosters/ui/IPermanentBoostersUIService.h"
#include "game/features/offers/piggy_bank/IPiggyBankStaticModel.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/visitors/vip/VipVideoService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/resources/CurrencyBarView.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/clocks/CloseClockWidget.h"

namespace game {

DESCRIBE(WatchVideoPopup) {
    INJECT(_analytics, _marketAnalytics, _vipVideoService, _piggyBankSystem, _noAdsSaleController, _noAdsItemsService,
           _permanentBoostersUIService);
    FIELDS(_watchVideoButton, _closeClockWidget, _piggyBankArea, _piggyBankLabel, _piggyBankAmountSubArea,
           _piggyBankFullSubArea);
    // A layout may lack these, so they are tested for null before use.
    OPTIONAL_FIELDS(_moneyBarView, _tokensBarView, _alternativeCloseButton);
    PARTS(_permanentBoostersMultiPurposeWidget);
}

void WatchVideoPopup::InitializeInternal() {
    PopupMenu::InitializeInternal();
    _closeClockWidget->Initialize();
    _permanentBoostersMultiPurposeWidget->SetListener(this);
    _permanentBoostersMultiPurposeWidget->SetData(_permanentBoostersUIService->GetUIModel());
    _watchVideoButton->Initialize();
}

void WatchVideoPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_watchVideoButton->OnClick(), {this, &WatchVideoPopup::OnWatchVideoButtonClickedEvent});
    // The binding is to a virtual method, so a subclass that overrides the back key changes these
    // buttons too.
    for (const Ref<MarketButton>& button : {_closeClockWidget->Button(), _alternativeCloseButton}) {
        if (button) {
            Listen(button->onClick, {this, &Menu::OnAndroidBackButtonClicked});
        }
    }
}

void WatchVideoPopup::PreShow() {
    // The popup can be shown again, and an old true here would suppress the dismissal in
    // OnCloseButtonClicked.
    _hasWatchedVideo = false;
    // Matters after a watched video, when CanClose depends on it. Before that the popup can be
    // closed whatever the value, as far as PopupMenu allows.
    CanBeClosedManually = SkipsAds();
    _closeClockWidget->GetNode().SetActive(ShouldShowClockWidget());
    _closeClockWidget->StartClock();
    if (_alternativeCloseButton) {
        _alternativeCloseButton->GetNode().SetActive(false);
    }
    Refresh();
}

void WatchVideoPopup::TickInternal(float deltaTime) {
    _closeClockWidget->Tick(deltaTime);
    _watchVideoButton->Tick(deltaTime);
}

void WatchVideoPopup::Refresh() {
    RefreshPiggyBank({*_piggyBankArea, *_piggyBankLabel, *_piggyBankAmountSubArea, *_piggyBankFullSubArea});
    _permanentBoostersMultiPurposeWidget->Refresh();
}

void WatchVideoPopup::RefreshPiggyBank(const PiggyBankUIElements& elements) {
    elements.Area.SetActive(_piggyBankSystem->IsBankActive());
    // Without an active bank the model is not read at all.
    if (!_piggyBankSystem->IsBankActive()) {
        return;
    }
    const Ref<IPiggyBankStaticModel> bank = _piggyBankSystem->Model()->StaticModel();
    const bool isFull = _piggyBankSystem->Model()->IsFull();
    elements.Label.SetText(std::to_string(bank->PrizePerVideo()));
    elements.AmountSubArea.SetActive(!isFull);
    elements.FullSubArea.SetActive(isFull);
}

void WatchVideoPopup::SetVideoRewardAsMoney(double amount) {
    if (!_moneyBarView) {
        return;
    }
    // Set before SetGemsAreaActive, since an override of that may read the flag.
    IsTokenReward = false;
    MoneyAmount = amount;
    SetGemsAreaActive(false);
    ShowMoney(*_moneyBarView, amount);
    // Sent on each call that gets this far, so setting the reward twice reports two showings.
    SendWatchVideoAnalytics("Shown", "Money");
}

void WatchVideoPopup::SetVideoRewardAsTokens(int amount) {
    if (!_tokensBarView) {
        return;
    }
    IsTokenReward = true;
    TokensAmount = amount;
    SetGemsAreaActive(true);
    _tokensBarView->SetAmount(std::to_string(amount));
    SendWatchVideoAnalytics("Shown", "Token");
}

void WatchVideoPopup::SetGemsAreaActive(bool isActive) {
    // With a single bar there is nothing to switch between, and it stays as it is.
    if (_moneyBarView && _tokensBarView) {
        _tokensBarView->GetNode().SetActive(isActive);
        _moneyBarView->GetNode().SetActive(!isActive);
    }
}

void WatchVideoPopup::OnWatchVideoButtonClickedEvent() {
    UiSystem->Popups->HideCurrentPopup();
    _vipVideoService->ShowVideo("Investor", {this, &WatchVideoPopup::OnVideoFinished});
}

void WatchVideoPopup::OnVideoFinished(bool wasWatched) {
    // By now the popup has been told to hide, so the subclass settles the reward without it.
    _hasWatchedVideo = wasWatched;
    if (wasWatched) {
        ClaimVideoReward();
    } else {
        FailVideoReward();
    }
}

void WatchVideoPopup::OnCloseButtonClicked() {
    // After a watched video, closing is no refusal, so the offer is not dismissed.
    if (!_hasWatchedVideo) {
        OnClosePopupActions();
    }
    PopupMenu::OnCloseButtonClicked();
}

void WatchVideoPopup::ShowMoney(CurrencyBarView& bar, double amount) const {
    bar.SetData(NumberUtils::ToReadableValue(amount), UiSystem->GetCurrentMoneySprite(),
                UiSystem->GetCurrentMoneyColor());
}

bool WatchVideoPopup::SkipsAds() const {
    // Unlike VideoButtonUIModel::HasNoAds, this leaves running tutorials out.
    return _noAdsSaleController->SkipAds() || _noAdsItemsService->IsAnyNoAdsItemActive();
}

void WatchVideoPopup::SendWatchVideoAnalytics(const std::string& action, const std::string& currency) {
    // currency is empty for events that have none, such as "Dismissed".
    _analytics->SendEvent(DesignEvent(action, {}, {"RewardPopup", currency, PopupAnalyticSource()}));
}

void WatchVideoPopup::SendAdAnalytics(const std::string& context) {
    _analytics->SendEvent(ShowAdEvent(context, _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD));
}

} // namespace game
