/*
 * Brings the main menu's widgets in line with the state of the park. One full pass covers buttons,
 * timers, offers and tracks, and a second, partly overlapping pass runs on gaining focus for
 * things such as sales and the travel button. Most steps follow one pattern: ask the UI service
 * whether a widget belongs on screen, set its node active or not, and only then hand it a model.
 * Test groups often choose between an older and a newer widget for the same purpose, so the two
 * are switched together.
 */
#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/ui/BoostersControllerWidget.h"
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidget.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankButton.h"
#include "game/features/offers/sales/ui/ClientSaleButton.h"
#include "game/features/offers/sales/ui/SaleButton.h"
#include "game/features/offers/season_sales/ui/SeasonSaleButton.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/prestige/ui/StellarPrestigeButtonWidget.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/season_pass/ui/classic/SeasonPassOffersButton.h"
#include "game/features/season_pass/ui/classic/TemporaryQuestButton.h"
#include "game/features/videos/ui/VipRewardWidget.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/presentation/ProfitsWorldViewWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

// Quest progress is brought up to date before any widget is redrawn. The quests board is not part
// of this pass, so code that changes quests must also call RefreshQuestsBoard, as
// MainMenuUIService does after a claim.
void MainMenu::Refresh() {
    _questSystem->RefreshActiveQuestsProgress();
    RefreshPlainButtons();
    RefreshTemporaryQuestButton();
    RefreshMultiplierButton();
    RefreshSaleButton();
    _boostersControllerWidget->Refresh();
    RefreshEventCountdownWidget();
    RefreshOffers();
    RefreshPrestigeButton();
    RefreshEvolutionTracks();
    _badgesControllerWidget->Refresh();
    RefreshAccessWidgets();
    RefreshProfitsWorldViewWidget();
}

// Covers what the full Refresh leaves out, such as the current sale, the client sales and the
// choice of evolution track. Only the weekday event widget is refreshed directly by both passes.
void MainMenu::RefreshOnGainFocus() {
    SetupSale();
    RefreshClientSales();
    RefreshTravelButton();
    UiSystem->UpdateMainMenuNoAdsOffer();
    RefreshRotatingEventNotifications();
    _migrationAvailableExclamation->SetActive(_saveModeConverter->HasConversionAvailable());
    RefreshWeekdayEventWidget();
    RefreshQuestRotatingEventBoard();
    // Hiding half of the super video offer; RefreshAccessWidgets holds the showing half. It runs
    // only while the menu is on screen, the offer no longer applies and the widget is still
    // switched on. The widget gets a current model once more before it hides.
    if (GetNode().IsActiveInHierarchy() && !_mainMenuUIService->ShouldShowSuperVideoOffer() &&
        _superVideoOfferAccessWidget->GetNode().IsActiveSelf()) {
        ShowModel(*_superVideoOfferAccessWidget, _mainMenuUIService->GetSuperVideoOfferAccessWidgetUIModel());
        _superVideoOfferAccessWidget->Hide();
    }
}

// At most one of the two tracks is active. On an event island both go off; elsewhere the world map
// test picks the one. RefreshEvolutionTracks fills them and leaves their activation alone.
void MainMenu::RefreshTravelButton() {
    const bool canTravel = !_marketSystem->IsCurrentIslandEventIsland();
    _evolutionTrackWidget->GetNode().SetActive(canTravel && !TestABUtils::WorldMap());
    _worldEvolutionTrackWidget->GetNode().SetActive(canTravel && TestABUtils::WorldMap());
}

// Event islands have no quests board, so no model is built for it there.
void MainMenu::RefreshQuestsBoard() {
    const bool hasQuests = !_marketSystem->IsCurrentIslandEventIsland();
    _questsBoardWidget->GetNode().SetActive(hasQuests);
    if (hasQuests) {
        ShowModel(*_questsBoardWidget, _mainMenuUIService->GetQuestsBoardModel());
    }
}

void MainMenu::RefreshQuestWidget(const std::string& questId) {
    _questsBoardWidget->RefreshWidget(questId);
}

// Both nodes are set on each call, so the button of the other test group is switched off as well.
// For instance, shown with the revamp on gives the plain button off, the widget on and its data
// loaded.
void MainMenu::RefreshPrestigeButton() {
    const bool isShown = _mainMenuUIService->ShouldShowStellarPrestigeButton();
    _stellarPrestigeButton->GetNode().SetActive(isShown && !TestABUtils::CarnivalRevamp());
    _stellarPrestigeButtonWidget->GetNode().SetActive(isShown && TestABUtils::CarnivalRevamp());
    if (isShown && TestABUtils::CarnivalRevamp()) {
        _stellarPrestigeButtonWidget->SetDataAuto();
    }
}

// Data is refreshed only while the bank is active; an inactive bank just hides the button.
void MainMenu::RefreshPiggyBankButton() {
    _piggyBankButton->GetNode().SetActive(_piggyBankSystem->IsBankActive());
    if (_piggyBankSystem->IsBankActive()) {
        _piggyBankButton->RefreshData();
    }
}

void MainMenu::RefreshArcadeAccessWidget() {
    _arcadeAccessWidgetPanel->SetActive(_mainMenuUIService->ShouldShowArcadeCenter());
    // Reads back the flag the panel was just given, so a model is requested only when the arcade
    // is shown.
    if (_arcadeAccessWidgetPanel->IsActiveSelf()) {
        ShowModel(*_arcadeAccessWidget, _mainMenuUIService->GetArcadeAccessModel());
    }
}

void MainMenu::RefreshOrdersAccessWidget() {
    _ordersAccessWidget->GetNode().SetActive(_mainMenuUIService->ShouldShowOrders());
    if (_mainMenuUIService->ShouldShowOrders()) {
        ShowModel(*_ordersAccessWidget, _mainMenuUIService->GetOrdersAccessWidgetUIModel());
    }
}

void MainMenu::RefreshProfitsWorldViewWidget() {
    _profitsWorldViewWidget->Refresh();
}

void MainMenu::RefreshSaleButton() {
    _saleButton->RefreshTimer();
}

void MainMenu::RefreshSeasonPassOffersButton() {
    _seasonPassOffersButton->Refresh();
}

void MainMenu::RefreshSeasonSaleTimer() {
    _seasonSaleButton->RefreshTimer();
}

void MainMenu::ShowVipRewardWidget() {
    _vipRewardWidget->Show();
}

void MainMenu::HideVipRewardWidget() {
    _vipRewardWidget->Hide();
}

// Buttons that need no model, only a yes or no. The world map test swaps stats for its world
// version and tools for the collection. Tools and collection also need premium researches, so on
// an event island both are off while one stats button stays on.
void MainMenu::RefreshPlainButtons() {
    const bool hasWorldMap = TestABUtils::WorldMap();
    const bool hasPremiumResearches = _mainMenuUIService->ShouldShowPremiumResearchesButton();
    _statsButton->GetNode().SetActive(!hasWorldMap);
    _statsButtonWorldTest->GetNode().SetActive(hasWorldMap);
    _toolsButton->GetNode().SetActive(hasPremiumResearches && !hasWorldMap);
    _collectionButton->GetNode().SetActive(hasPremiumResearches && hasWorldMap);
    _buildNotification->SetActive(_mainMenuUIService->ShouldShowBuildAlert());
    _permanentResearchesButton->GetNode().SetActive(_mainMenuUIService->ShouldShowPermanentResearchesButton());
    _generatorManagersButton->GetNode().SetActive(_mainMenuUIService->ShouldShowGeneratorManagers());
    _rouletteAccessButton->GetNode().SetActive(_mainMenuUIService->ShouldShowRoulette());
}

// Chooses between the revamped season pass widget and the older quest button. With a pass exactly
// one is active; without one neither is.
void MainMenu::RefreshTemporaryQuestButton() {
    // While the menu is off screen nothing changes, not even the active flags, so they keep their
    // last values until a later call finds the menu visible.
    if (!GetNode().IsActiveInHierarchy()) {
        return;
    }
    const bool hasPass = _mainMenuUIService->ShouldShowSeasonPass();
    const bool isRevamped = TestABUtils::SeasonPassRevamp();
    _seasonPassAccessWidget->GetNode().SetActive(hasPass && isRevamped);
    _temporaryQuestButton->GetNode().SetActive(hasPass && !isRevamped);
    if (hasPass && isRevamped) {
        _seasonPassAccessWidget->Show();
        ShowModel(*_seasonPassAccessWidget, _mainMenuUIService->GetSeasonPassAccessWidgetUIModel());
    } else if (hasPass) {
        _temporaryQuestButton->Refresh();
    } else if (isRevamped) {
        // Without a pass the revamped widget is also told to hide, beyond having its node switched
        // off, which mirrors the Show call made when there is a pass.
        _seasonPassAccessWidget->Hide();
    }
}

// Each label gets the total multiplier followed by an x, so 4 reads "4x". The running marker
// covers boosters and the VIP campaign together, while the campaign has a marker pair of its own.
void MainMenu::RefreshMultiplierButton() {
    for (const Ref<Label>& label : _multiplierBonusLabels) {
        label->SetText(Format("{0}x", _draftBoosterSystem->GetTotalIncomeMultiplier()));
    }
    const int boosterSeconds = _draftBoosterSystem->GetMinimalBoosterRemainingTime();
    const bool hasCampaign = _vipCampaignService->IsVipCampaignActive();
    const bool isRunning = boosterSeconds > 0 || hasCampaign;
    _multiplierMarkerActive->SetActive(isRunning);
    _multiplierMarkerInactive->SetActive(!isRunning);
    if (isRunning) {
        // A booster's time wins over the campaign's. With 90 seconds of booster and a campaign
        // running, the label counts the 90; with 0 it falls back to the video power-up time. When
        // neither runs, the old text stays in place and only the markers change.
        _multiplierTimeLeftLabel->SetText(
            ToCountdown(boosterSeconds > 0 ? boosterSeconds : _vipCampaignService->GetVideoPowerUpTimeLeft()));
    }
    _vipCampaignMarkerActive->SetActive(hasCampaign);
    _vipCampaignMarkerInactive->SetActive(!hasCampaign);
}

// On the older track, an island ready to evolve gets no new model, so the track keeps what it last
// displayed. The world track is given a model regardless of that state.
void MainMenu::RefreshEvolutionTracks() {
    if (TestABUtils::WorldMap()) {
        ShowModel(*_worldEvolutionTrackWidget, _mainMenuUIService->GetWorldEvolutionTrackModel());
    } else if (!_marketSystem->CurrentIslandModel()->readyToEvolve) {
        ShowModel(*_evolutionTrackWidget, _mainMenuUIService->GetEvolutionTrackModel());
    }
}

void MainMenu::RefreshAccessWidgets() {
    _gachaponAccessWidget->SetData(_mainMenuUIService->GetGachaponAccessModel());
    RefreshWeekdayEventWidget();
    RefreshArcadeAccessWidget();
    RefreshOrdersAccessWidget();
    // Showing only: an offer that stops applying is not hidden by this block but by
    // RefreshOnGainFocus. The widget is shown before it receives its model.
    if (GetNode().IsActiveInHierarchy() && _mainMenuUIService->ShouldShowSuperVideoOffer()) {
        _superVideoOfferAccessWidget->Show();
        ShowModel(*_superVideoOfferAccessWidget, _mainMenuUIService->GetSuperVideoOfferAccessWidgetUIModel());
    }
    // The ranking button is not switched on or off here; it is refreshed only if it is already on
    // screen.
    if (TestABUtils::CarnivalRevamp() && _rankingButtonWidget->GetNode().IsActiveInHierarchy()) {
        _rankingButtonWidget->Refresh();
    }
}

// The check must come before the model is requested, because the model is built around the current
// managers event and there may be none.
void MainMenu::RefreshWeekdayEventWidget() {
    if (_mainMenuUIService->ShouldShowManagersEventWidget()) {
        ShowModel(*_weekdayEventWidget, _mainMenuUIService->GetManagersEventWidgetUIModel());
        _weekdayEventWidget->Show();
    } else {
        _weekdayEventWidget->Hide();
    }
}

} // namespace game
