#include "game/features/prestige/ui/StellarPrestigeRevampMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/prestige/ui/PrestigeInProgressWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"
#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {
namespace {

constexpr float BarSeconds = 0.2f;
constexpr float HudSeconds = 0.2f;

} // namespace

DESCRIBE(StellarPrestigeRevampMenu) {
    INJECT(_uiService);
    FIELDS(_prestigeHideDelay, _offerGroup, _countingGroup, _starBonusDescLabel, _currentStarsLabel,
           _totalEarningsLabel, _baseStarsGeneratedLabel, _prestigeCondition, _minStarsNeededLabel, _bonusToObtain,
           _bonusToObtainLabel);
    PARTS(_patterns, _nextStarProgressBar, _prestigeButton, _prestigeInProgressWidget);
}

void StellarPrestigeRevampMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    const auto ask = [this] {
        UiSystem->ShowStellarPrestigeConfirmationMenu({this, &StellarPrestigeRevampMenu::OnPrestigeConfirmed});
    };
    Listen(_prestigeButton->onClick, {this, ask});
}

void StellarPrestigeRevampMenu::PreShow() {
    MarketMenu::PreShow();
    _offerGroup->SetAlpha(1);
    _countingGroup->SetAlpha(0);
    SetData(_uiService->GetMenuUIModel());
}

void StellarPrestigeRevampMenu::SetData(const Ref<IStellarPrestigeRevampMenuUIModel>& model) {
    _model = model;
    _nextStarProgressBar->SetData(model->ProgressToNextStar());
    _prestigeInProgressWidget->SetData(model->PrestigeInProgressWidgetUIModel());
    Refresh();
}

void StellarPrestigeRevampMenu::Refresh() {
    const bool canPrestige = _model->CanApplyPrestige();
    _prestigeButton->GetNode().SetActive(canPrestige);
    _prestigeCondition->SetActive(!canPrestige);
    _minStarsNeededLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->MinStarsNeeded()));

    _starBonusDescLabel->SetText(
        Localization::GetFormatted("UI_STAR_BONUS_REVAMP_DESC", ToPercentage(_model->BaseStarEarningsBonus())));
    _currentStarsLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->CurrentStarsAmount()));
    _totalEarningsLabel->SetText("+" + ToPercentage(_model->TotalStarsEarningsBonus()));
    _baseStarsGeneratedLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->BaseStarsToBeObtainedAmount()));

    _bonusToObtain->SetActive(canPrestige);
    _bonusToObtainLabel->SetText("+" + ToPercentage(_model->BonusToObtainAmount()));
    _nextStarProgressBar->RefreshAnimated(BarSeconds);
}

void StellarPrestigeRevampMenu::OnCloseButtonClicked() {
    if (!_ignoreButtonEvents) {
        MarketMenu::OnCloseButtonClicked();
    }
}

void StellarPrestigeRevampMenu::OnPrestigeConfirmed() {
    if (!UiSystem->IsInStack(*this) || std::exchange(_ignoreButtonEvents, true)) {
        return;
    }
    UiSystem->DisableMainMenu();
    UiSystem->HideMenuInstantly(*this);
    GetNode().SetActive(true);
    ShowInstantly();

    _prestigeInProgressWidget->Refresh();
    constexpr float FadeSeconds = 0.3f;
    NewSequence()
        .Append(Tweens::Fade(*_offerGroup, 0, FadeSeconds))
        .Append(Tweens::Fade(*_countingGroup, 1, FadeSeconds))
        .OnComplete({this, &StellarPrestigeRevampMenu::OnTransitionToPrestigeAnimationFinished});
}

void StellarPrestigeRevampMenu::OnTransitionToPrestigeAnimationFinished() {
    _prestigeInProgressWidget->AnimateStarsObtained({this, [this] { StartRoutine(Leave()); }});
}

Routine StellarPrestigeRevampMenu::Leave() {
    co_await Seconds(_prestigeHideDelay);
    Hide().OnComplete({this, [this] {
                           _ignoreButtonEvents = false;
                           GetNode().SetActive(false);
                           UiSystem->EnableMainMenu();
                           UiSystem->ShowMainMenu(HudSeconds);
                       }});
}

} // namespace game
