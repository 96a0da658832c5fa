/*
 * Shows the wheel and keeps its buttons, counters and countdown in step with the roulette. PreShow
 * fetches a UI model and Refresh fills the widgets from it; after that, ticks renew the video
 * buttons and the countdown. Clicks end up in the menu service, which starts the purchases.
 * AnimateSpin plays a spin, with the buttons off until the wheel's sequence is over.
 */
#include "game/features/roulette/ui/RouletteMenu.h"

#include "engine/audio/AudioPlayer.h"
#include "engine/tween/Tween.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/roulette/PurchaseSpinRouletteUseCases.h"
#include "game/features/roulette/ui/RouletteMenuUIModel.h"
#include "game/features/roulette/ui/RouletteMenuUIService.h"
#include "game/features/roulette/ui/RouletteSpinsBarWidget.h"
#include "game/features/roulette/ui/RouletteWidget.h"
#include "game/features/videos/ui/PremiumMarketButton.h"
#include "game/features/videos/ui/PremiumMarketTestABButton.h"
#include "game/features/videos/ui/VideoButton.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/utils/Parallax.h"

namespace game {

namespace {

constexpr Vec3 PumpScale{0.08f};
constexpr float PumpSeconds = 0.25f;

} // namespace

DESCRIBE(RouletteMenu) {
    INJECT(_menuService);
    PARTS(_rouletteWidget, _gemsButton, _superVideoButton, _retryButton, _spinsBar, _parallaxEffect);
    FIELDS(_availableContent, _notAvailableContent, _buttonsGroup, _normalVideoButton, _noVideosLeft, _timerLabel,
           _availableLabels, _totalLabels, _spinAudio);
}

void GalvoraUISystem::ShowRouletteMenu() {
    ShowMenu(GetMenu<RouletteMenu>());
}

void RouletteMenu::Refresh() {
    // PreShow sets the model, so a refresh before the first show has nothing to draw.
    if (!Model) {
        return;
    }
    const bool isAvailable = Model->IsAvailable();
    ShowModel(*_rouletteWidget, Model->rouletteModel());
    RefreshButtons();
    _availableContent->SetActive(isAvailable);
    _notAvailableContent->SetActive(!isAvailable);
    RefreshSpinsLeft();
    RefreshTimer();
}

bool RouletteMenu::CanClose() const {
    return MarketMenu::CanClose() && !_rouletteWidget->IsSpinning();
}

Sequence RouletteMenu::AnimateSpin(const std::string& rewardId) {
    DisableButtons();
    _spinAudio->Play();
    // For an id that isn't on the wheel, Spin gives an empty sequence, and the buttons come back
    // on without a turn.
    return NewSequence()
        .SetLink(*this)
        .Append(_rouletteWidget->Spin(rewardId))
        .AppendCallback({this, &RouletteMenu::EnableButtons});
}

void RouletteMenu::AnimatePump() {
    Tweens::PunchScale(_rouletteWidget->GetNode(), PumpScale, PumpSeconds);
}

void RouletteMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _normalVideoButton->Initialize();
    // Model isn't set yet at this point. The callback reads it when it runs, so it takes the price
    // of the tier that is current then.
    _gemsButton->SetNoResourcesAction(
        {this, [this] { _menuService->OnBuySpinWithoutResources(ToInt(Model->GemsCost())); }});
}

void RouletteMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    // The gems click goes through the menu, which turns the buttons off first; the other three go
    // straight to the service.
    Listen(_gemsButton->onClick, {this, &RouletteMenu::OnGemsButtonClicked});
    Listen(_normalVideoButton->OnClick(), {_menuService, &IRouletteMenuUIService::OnVideoButtonClicked});
    Listen(_superVideoButton->onClick(), {_menuService, &IRouletteMenuUIService::OnSuperVideButtonClicked});
    Listen(_retryButton->onClick, {_menuService, &IRouletteMenuUIService::OnRetryButtonClicked});
}

void RouletteMenu::PreShow() {
    // The model has to be set first, or Refresh returns without drawing. The buttons are turned on
    // as well, since an earlier show may have left them off.
    Model = _menuService->GetMenuUIModel();
    Refresh();
    EnableButtons();
}

void RouletteMenu::TickInternal(float deltaTime) {
    _normalVideoButton->Tick(deltaTime);
    _superVideoButton->Refresh();
    RefreshTimer();
}

void RouletteMenu::RefreshButtons() {
    // A spin that is already paid for hides the three ways to pay and leaves the retry button in
    // their place.
    const auto offers = [this](eRoulettePurchaseType kind) {
        return !Model->HasPaidSpin() && Model->HasPurchaseType(kind);
    };
    const bool offersVideo = offers(eRoulettePurchaseType::Ad) || offers(eRoulettePurchaseType::Super_Ad);
    _normalVideoButton->GetNode().SetActive(offers(eRoulettePurchaseType::Ad));
    _superVideoButton->GetNode().SetActive(offers(eRoulettePurchaseType::Super_Ad));
    // The hint appears on a tier that takes gems but neither kind of video.
    _noVideosLeft->SetActive(offers(eRoulettePurchaseType::Gems) && !offersVideo);
    _gemsButton->GetNode().SetActive(offers(eRoulettePurchaseType::Gems));
    _gemsButton->SetCost(eResource::GEMS, Model->GemsCost());
    _retryButton->GetNode().SetActive(Model->HasPaidSpin());
}

void RouletteMenu::RefreshSpinsLeft() {
    for (const Ref<Label>& label : _availableLabels) {
        label->SetText(ToDotSeparated(Model->AvailableSpins()));
    }
    for (const Ref<Label>& label : _totalLabels) {
        label->SetText(ToDotSeparated(Model->TotalSpins()));
    }
    // The maximum goes first, because SetSpins divides by it.
    _spinsBar->SetMaxSpins(Model->TotalSpins());
    _spinsBar->SetSpins(Model->AvailableSpins());
}

/// Asking after midnight resets the roulette, which refreshes this menu.
void RouletteMenu::RefreshTimer() {
    // While a spin is available the time is -1, which is no countdown, so the label is left as it
    // is.
    if (!Model->IsAvailable()) {
        _timerLabel->SetText(ToCountdown(Model->TimeToNextRefresh()));
    }
}

void RouletteMenu::SetButtonsEnabled(bool isEnabled) {
    constexpr float DisabledAlpha = 0.5f;
    _buttonsGroup->SetIsInteractable(isEnabled);
    _buttonsGroup->SetAlpha(isEnabled ? 1 : DisabledAlpha);
}

// The buttons go off before the purchase starts, so a second tap can't begin another. This handler
// doesn't turn them on again: the end of AnimateSpin, the next PreShow or a caller of
// EnableButtons does.
void RouletteMenu::OnGemsButtonClicked() {
    DisableButtons();
    _menuService->OnGemsButtonClicked();
}

} // namespace game
