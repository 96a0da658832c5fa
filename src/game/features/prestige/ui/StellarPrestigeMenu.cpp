/*
 * Runs the older stellar prestige menu, and chooses between it and the revamped one. PreShow takes
 * a model from the service and shares its bonus part with the upgrade widget, whose clicks come
 * back through UpgradeBonus. While the menu is open, the tick watches the points that a prestige
 * would bring and redraws everything when they change.
 */
#include "game/features/prestige/ui/StellarPrestigeMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/features/prestige/ui/StellarPrestigeRevampMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(StellarPrestigeMenu) {
    INJECT(_uiService);
    FIELDS(_totalStarsLabel, _bonusLabel, _descriptionLabel, _prestigleStarsLabel, _prestigeProgressBar,
           _prestigeButton, _prestigeCondition, _minStarsNeededLabel);
    PARTS(_stellarBonusWidget, _parallax);
}

void GalvoraUISystem::ShowStellarPrestigeMenu() {
    // RefreshStellarPrestigeMenu makes the same choice by name, so the two must be changed
    // together.
    if (TestABUtils::CarnivalRevamp()) {
        ShowMenu(GetMenu<StellarPrestigeRevampMenu>());
    } else {
        ShowMenu(GetMenu<StellarPrestigeMenu>());
    }
}

void GalvoraUISystem::RefreshStellarPrestigeMenu() {
    // A menu that isn't visible needs no refresh, because this one takes a new model whenever it
    // is shown.
    if (const Ref<MarketMenu> menu =
            FindVisibleMenu(TestABUtils::CarnivalRevamp() ? "StellarPrestigeRevampMenu" : "StellarPrestigeMenu")) {
        menu->Refresh();
    }
}

void StellarPrestigeMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Without this the widget would have nobody to pass its upgrade clicks to.
    _stellarBonusWidget->SetListener(this);
}

void StellarPrestigeMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_prestigeButton->onClick, {this, &StellarPrestigeMenu::DoPrestige});
}

void StellarPrestigeMenu::PreShow() {
    MarketMenu::PreShow();
    SetData(_uiService->GetStellarPrestigeMenuModel());
}

void StellarPrestigeMenu::SetData(const Ref<IStellarPrestigeMenuModel>& model) {
    _model = model;
    // The widget needs its part of the model before Refresh, which redraws the widget too.
    _stellarBonusWidget->SetData(model->stellarBonusWidgetUIModel());
    Refresh();
}

void StellarPrestigeMenu::Refresh() {
    _totalStarsLabel->SetText(ToDotSeparated(_model->TotalPrestigePoints(), "N0"));
    // The multiplier is a factor, so 1.5 shows as a bonus of 50 percent.
    _bonusLabel->SetText("+" + ToPercentage(_model->PrestigeMultiplier() - 1));
    _descriptionLabel->SetText(
        Localization::GetFormatted("UI_STAR_BONUS_DESC", ToPercentage(_model->PrestigePointsMultiplier())));
    _stellarBonusWidget->Refresh();

    _prestigleStarsLabel->SetText(ToDotSeparated(_model->PrestigePoints(), "N0"));
    _prestigeProgressBar->SetValue(_model->ProgressToNextPrestige());
    // The button and the condition are opposites: the player sees either the way to prestige or
    // the stars still required for it.
    _prestigeButton->GetNode().SetActive(_model->CanPrestige());
    _prestigeCondition->SetActive(!_model->CanPrestige());
    _minStarsNeededLabel->SetText(NumberUtils::ToReadableValueNoDecimals(_model->MinStarsNeeded()));
    // Kept for the tick, which compares against the value last drawn.
    _lastRefreshedPrestigePoints = _model->PrestigePoints();
}

void StellarPrestigeMenu::TickInternal(float deltaTime) {
    // Progress can move every frame while the points stay the same, so usually only the bar is
    // set. When the points go from 3 to 4, the labels, the button and the condition may all
    // change, and a full refresh runs. It also stores the 4, so the next tick is back to the bar
    // alone.
    if (_model->PrestigePoints() != _lastRefreshedPrestigePoints) {
        Refresh();
    } else {
        _prestigeProgressBar->SetValue(_model->ProgressToNextPrestige());
    }
}

void StellarPrestigeMenu::UpgradeBonus(bool canBePurchased) {
    if (canBePurchased) {
        // A successful upgrade changes the bonus, the price and perhaps the maximum, so the whole
        // menu is redrawn. The failure callback is empty and leaves the menu as it is.
        _uiService->UpgradeBonus({this, &StellarPrestigeMenu::Refresh}, {});
    } else {
        // The popup is given the full price of the upgrade, not the amount that the player is
        // short of.
        UiSystem->Popups->ShowBuyTokensPopup(_stellarBonusWidget->Model()->Price());
    }
}

} // namespace game
