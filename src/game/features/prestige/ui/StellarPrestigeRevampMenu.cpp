/*
 * Fills the prestige offer from a model and, once the player confirms, plays the prestige to its
 * end. PreShow fetches the model, SetModel hands its parts to the widgets, and Refresh writes the
 * labels. After the confirmation the steps chain through callbacks: the animator's clip, the count
 * of stars, a short delay, the hide, and OnGone, which brings the main menu back.
 * _ignoreButtonEvents spans that whole chain: it blocks closing and a second confirmation, and it
 * turns on the menu's own ticking.
 */
#include "game/features/prestige/ui/StellarPrestigeRevampMenu.h"

#include "engine/animation/Animator.h"
#include "engine/core/Time.h"
#include "engine/core/locale/Localization.h"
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
constexpr const char* TopLayer = "TopUI";

} // namespace

DESCRIBE(StellarPrestigeRevampMenu) {
    INJECT(_uiService);
    FIELDS(_prestigeHideDelay, _animator, _starBonusDescLabel, _currentStarsLabel, _totalEarningsLabel,
           _baseStarsGeneratedLabel, _purchasedBonusColor, _noBonusColor, _prestigeCondition, _minStarsNeededLabel,
           _bonusToObtain, _bonusToObtainLabel);
    PARTS(_defaultParallax, _prestigeParallax, _progressBarParallax, _nextStarProgressBar, _prestigeButton,
          _prestigeInProgressWidget);
    METHODS(OnTransitionToPrestigeAnimationFinished);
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
    SetModel(_uiService->GetMenuUIModel());
}

void StellarPrestigeRevampMenu::SetModel(const Ref<Object>& model) {
    _model = model.Cast<IStellarPrestigeRevampMenuUIModel>();
    // Both widgets need their data before Refresh, which already animates the progress bar.
    _nextStarProgressBar->SetData(_model->ProgressToNextStar());
    _prestigeInProgressWidget->SetData(_model->PrestigeInProgressWidgetUIModel());
    Refresh();
}

void StellarPrestigeRevampMenu::Refresh() {
    const bool canPrestige = _model->CanApplyPrestige();
    // The button and the condition exclude each other: the player sees either the offer or the
    // number of stars still required for it.
    _prestigeButton->GetNode().SetActive(canPrestige);
    _prestigeCondition->SetActive(!canPrestige);
    _minStarsNeededLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->MinStarsNeeded()));

    _starBonusDescLabel->SetText(
        Localization::GetFormatted("UI_STAR_BONUS_REVAMP_DESC", ToPercentage(_model->BaseStarEarningsBonus())));
    _currentStarsLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->CurrentStarsAmount()));
    _totalEarningsLabel->SetText("+" + ToPercentage(_model->TotalStarsEarningsBonus()));
    _baseStarsGeneratedLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->BaseStarsToBeObtainedAmount()));

    _bonusToObtain->SetActive(canPrestige);
    // The model gives a fraction and the label takes percent, so a bonus of 0.5 is passed on as
    // 50.
    _bonusToObtainLabel->SetText(NumberUtils::ToReadableValueDelta(_model->BonusToObtainAmount() * 100));
    _nextStarProgressBar->RefreshAnimated(BarSeconds);
}

void StellarPrestigeRevampMenu::OnPrestigeConfirmed() {
    // The stack is checked first, so a confirmation that comes after the menu has left it does not
    // touch the flag. The exchange sets the flag and returns its old value, so a second
    // confirmation stops here.
    if (!UiSystem->IsInStack(*this) || std::exchange(_ignoreButtonEvents, true)) {
        return;
    }
    UiSystem->DisableMainMenu();
    // Hiding takes the menu off the stack, so its node is then switched on again and the menu
    // shown on its own, on the top layer.
    UiSystem->HideMenuInstantly(*this);
    GetNode().SetActive(true);
    ShowInstantly();
    ChangeSortOrder(TopLayer, SortingOrder());

    // The widget's model reads the prestige service live, so this has to run while the service
    // still holds the figures from before the reset.
    _prestigeInProgressWidget->Refresh();
    _animator->SetTrigger("prestige");
}

/// Off the stack, nothing else ticks it.
void StellarPrestigeRevampMenu::OnUpdate() {
    // The flag keeps the menu from being ticked twice while it is still on the stack.
    if (_ignoreButtonEvents) {
        Tick(Time::DeltaTime());
    }
}

void StellarPrestigeRevampMenu::OnTransitionToPrestigeAnimationFinished() {
    _prestigeInProgressWidget->AnimateStarsObtained({this, &StellarPrestigeRevampMenu::OnPrestigeAnimationCompleted});
}

void StellarPrestigeRevampMenu::OnPrestigeAnimationCompleted() {
    const auto hide = [this] { Hide().OnComplete({this, &StellarPrestigeRevampMenu::OnGone}); };
    NewSequence().AppendInterval(_prestigeHideDelay).OnComplete({this, hide});
}

void StellarPrestigeRevampMenu::OnGone() {
    // Cleared only after the hide has ended, because OnUpdate stops ticking the menu as soon as
    // the flag is down.
    _ignoreButtonEvents = false;
    GetNode().SetActive(false);
    UiSystem->EnableMainMenu();
    UiSystem->ShowMainMenu(HudSeconds);
}

} // namespace game
