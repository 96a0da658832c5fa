/*
 * Shows the reward of the current helicopter on a sliding panel and lets a tap turn it into a
 * video. Show reads the helicopter afresh before the panel slides in. A tap hides the panel and
 * then either opens the popup or starts the video directly, depending on a game variable. On the
 * direct path OnVideoFinished claims the reward or puts the helicopter on offer again; on the
 * other path that is left to the popup.
 */
#include "game/features/videos/ui/VipRewardWidget.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/analytics/ShowAdEvent.h"
#include "game/park/currencies/eResource.h"
#include "game/park/visitors/vip/VIPHelicopter.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/park/visitors/vip/VipVideoService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

namespace {

constexpr float SlideDistance = 100;

} // namespace

DESCRIBE(VipRewardWidget) {
    INJECT(_gameDynamicModel, _analyticsProvider, _videoService, _resourcesUIService, _vipSystem, _marketAnalytics,
           _uiSystem, _vipVideoService);
    FIELDS(_button, _canvas, _vipIcon, _amount, _amountBackground, _videoIconContainer, _currencyIcon, _freeTab,
           _vipMoneyIcon, _vipHcIcon, _moneyColor, _hcColor);
}

void VipRewardWidget::Show() {
    // Filled before the slide, so the panel does not come in with the last helicopter's reward. A
    // current helicopter is a precondition, as RefreshData reads through it.
    RefreshData();
    _slider.SlideIn(*_canvas, -SlideDistance);
}

void VipRewardWidget::Hide() {
    _slider.SlideOut(*_canvas, SlideDistance);
}

void VipRewardWidget::SetVideoRewardAsTokens(int gemsRewardAmount) {
    _vipIcon->SetSprite(_vipHcIcon);
    _amountBackground->SetColor(_hcColor);
    _amount->SetText(std::to_string(gemsRewardAmount));
}

void VipRewardWidget::SetVideoRewardAsMoney(double moneyRewardAmount) {
    _vipIcon->SetSprite(_vipMoneyIcon);
    _amountBackground->SetColor(_moneyColor);
    _amount->SetText(ToShortUnitWithUnits(moneyRewardAmount));
}

void VipRewardWidget::InitializeInternal() {
    // The canvas node is switched off, not the widget's own.
    _canvas->GetNode().SetActive(false);
}

void VipRewardWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, &VipRewardWidget::OnButtonClicked});
}

void VipRewardWidget::RefreshData() {
    const VIPHelicopter& helicopter = *_vipSystem->CurrentHelicopter();
    if (helicopter.HasGemsAsReward()) {
        SetVideoRewardAsTokens(helicopter.GemsRewardAmount());
    } else {
        SetVideoRewardAsMoney(helicopter.MoneyRewardAmount());
    }
    _currencyIcon->SetSprite(
        _resourcesUIService->GetResourceDefaultIcon(helicopter.HasGemsAsReward() ? eResource::GEMS : eResource::MONEY));

    // The video icon shows when neither reason to skip the ad holds; otherwise the currency icon
    // takes its place. With isFree alone, the free tab shows as well; with hasNoAds, alone or
    // together with isFree, the tab stays away.
    const bool hasNoAds = _videoService->HasNoAdsActive();
    const bool isFree = _vipVideoService->HasInvestorFreeVip();
    _videoIconContainer->SetActive(!hasNoAds && !isFree);
    _currencyIcon->GetNode().SetActive(hasNoAds || isFree);
    _freeTab->SetActive(isFree && !hasNoAds);
}

void VipRewardWidget::OnButtonClicked() {
    Hide();
    const std::string opensPopup = _gameDynamicModel->GetVariableString(OPEN_WATCH_VIP_VIDEO_POPUP_KEY);
    // An empty variable and "false" lead straight to the video; other text opens the popup.
    if (!opensPopup.empty() && opensPopup != "false") {
        _uiSystem->Popups->ShowWatchVIPVideoPopup();
    } else {
        _vipVideoService->ShowVideo("Investor", {this, &VipRewardWidget::OnVideoFinished});
    }
}

void VipRewardWidget::OnVideoFinished(bool wasWatched) {
    if (!wasWatched) {
        // The helicopter may have gone while the video ran, so it is looked up again.
        if (const Ref<VIPHelicopter> helicopter = _vipSystem->CurrentHelicopter()) {
            helicopter->Offer();
        }
        return;
    }
    _vipSystem->ClaimHelicopterReward(true);
    // A true ads context is reported as NO_AD.
    _analyticsProvider->SendEvent(
        ShowAdEvent(ANALYTICS_CONTEXT, _marketAnalytics->GetAdsContext() ? eAdType::NO_AD : eAdType::AD));
}

} // namespace game
