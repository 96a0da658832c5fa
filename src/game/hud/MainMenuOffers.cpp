/*
 * Decides which offer buttons the main menu shows and when an offer or reward may open by itself.
 * When the menus settle, the island finish reward gets the first try; if it does not open, a chain
 * of sale offers follows, and the first one that applies ends the chain. Both paths require the
 * park to be at rest, which one shared check decides. The rest switches buttons on or off from the
 * sale, season and no-ads services, and mostly keeps activation apart from refreshing what a
 * button displays.
 */
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/evolution/ui/FinishIslandRewardMenu.h"
#include "game/features/offers/UnaskedOffers.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/no_ads/ui/PermanentBoostWidget.h"
#include "game/features/offers/no_ads/ui/hud/GeneralManagerMainMenuWidget.h"
#include "game/features/offers/no_ads/ui/hud/NoAdsMainMenuWidget.h"
#include "game/features/offers/no_ads/ui/hud/NoAdsManagerWidget.h"
#include "game/features/offers/no_ads/ui/hud/NoAdsQualitySealComboMainMenuWidget.h"
#include "game/features/offers/no_ads/ui/hud/QualitySealMainMenuWidget.h"
#include "game/features/offers/no_ads/ui/hud/TimedOfferButtonWidget.h"
#include "game/features/offers/sales/IOneShotSaleDisplayService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/ui/ClientSaleButtonsContainer.h"
#include "game/features/offers/sales/ui/SaleButton.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"
#include "game/features/offers/season_sales/ui/SeasonSaleButton.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/MainMenu.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/PopupMenu.h"
#include "game/ui/popups/WaitingServerResponsePopup.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

// The flag, the park at rest and no menu transition are needed in both test groups. What differs
// is how an open menu or popup counts.
bool MainMenu::CanShowSalesRelatedPopups() const {
    if (!_canShowOneShotPopup || !IsParkAtRest() || UiSystem->IsMenuTransitioning()) {
        return false;
    }
    const Ref<PopupMenu> popup = UiSystem->Popups->CurrentPopup();
    // Without the new monetization any open popup blocks sales, whatever it allows. The current
    // menu is not looked at here.
    if (!TestABUtils::NewMonetization()) {
        return !popup;
    }
    // With it, a menu or popup blocks only if it disallows sales; having none open counts as
    // allowed. A menu that allows sales under a popup that does not still gives false.
    const Ref<MarketMenu> menu = UiSystem->CurrentMenu();
    return (!menu || menu->AllowsSalesShow()) && (!popup || popup->AllowsSalesShow());
}

bool MainMenu::CanShowFinishIslandRewardMenu() const {
    return _canShowFinishIslandReward && TestABUtils::WorldMap() && IsParkAtRest() && !UiSystem->HasMenuVisible() &&
           _marketSystem->CanClaimFinishRewardForCurrentIsland();
}

// Returns true only when the menu was opened, so the caller knows to hold back its offers.
bool MainMenu::TryShowFinishIslandRewardMenu() {
    if (!CanShowFinishIslandRewardMenu()) {
        return false;
    }
    FinishIslandRewardMenu::Open(*UiSystem);
    return true;
}

// The reward is tried even when the event comes from the waiting popup; only the offers are held
// back then. Swapping the two operands would keep the reward from being tried after such a popup.
void MainMenu::OnMenusSettled(const MenusSettledEvent& event) {
    // The popup that covers a wait comes and goes while the player plays.
    if (!TryShowFinishIslandRewardMenu() && !event.Menu.As<WaitingServerResponsePopup>()) {
        TryShowOffer();
    }
}

void MainMenu::RefreshClientSales() {
    _clientSaleButtonsContainer->GetNode().SetActive(!_marketSystem->IsCurrentIslandEventIsland());
    _clientSaleButtonsContainer->SetupClientSales();
}

// Shows at most one offer per call. Everything in the first test must be quiet, including news in
// the unasked offers and a tutorial about to start. TryShowOffer refuses any visible menu, so the
// menu exception in CanShowSalesRelatedPopups has no effect on this path.
void MainMenu::TryShowOffer() {
    if (UiSystem->HasMenuVisible() || !CanShowSalesRelatedPopups() || _unaskedOffers->IsAnythingNew() ||
        _tutorialsSystem->ShouldStartAnyTutorial()) {
        return;
    }
    // The order is a priority, and the calls have effects: a postponed offer that shows ends the
    // chain, then a refusal of one-shot offers ends it, then a one-time offer that shows.
    // Reordering them could open a second offer on top of the first.
    if (_unaskedOffers->TryShowPostponed() || !_oneShotSaleDisplayService->CanShowOneShotOffer() ||
        _oneShotSaleDisplayService->DisplayOneTimeOffer()) {
        return;
    }
    if (_oneShotSaleDisplayService->IsOneShotOfferReadyToShow()) {
        _oneShotSaleDisplayService->DisplayOneShotOffer();
    } else {
        // Reached only when one-shot offers are allowed but none is ready.
        _noAdsController->CheckShow();
    }
}

// The model is kept in a field, and its presence alone decides whether the button is active. Sale
// info is looked up only when a model exists, because the lookup needs its id.
void MainMenu::SetupSale() {
    _currentSaleDynamicModel = _salesService->GetCurrentActiveSale();
    _saleButton->GetNode().SetActive(static_cast<bool>(_currentSaleDynamicModel));
    if (_currentSaleDynamicModel) {
        _saleButton->SetSale(_currentSaleDynamicModel, _salesService->GetSaleInfo(_currentSaleDynamicModel->id));
    }
}

// The listener, not the argument, decides between showing and hiding; the given sale is ignored
// when no season sale is active.
void MainMenu::SetupSeasonSale(const Ref<SeasonSaleModel>& sale) {
    if (_seasonSaleEventListener->IsAnySaleActive()) {
        _seasonSaleButton->SetUpSale(sale);
    } else {
        _seasonSaleButton->HideButton();
    }
}

void MainMenu::SetupNoAdsOffer() {
    _noAdsButton->GetNode().SetActive(_noAdsController->ShouldShowOffer());
    _noAdsButton->Refresh();
}

// Shared gate for the reward and the sales popups: the menu must have focus and be enabled, with
// no build, gacha or evolution animation, tutorial or navigation under way. A new blocking
// animation belongs here so that both respect it.
bool MainMenu::IsParkAtRest() const {
    return HasFocus() && UiSystem->IsMainMenuEnabled() && !_marketSystem->IsBuildAnimationOn() &&
           !_gameplaySystem->IsGachaAnimationActive() && !_gameplaySystem->IsEvolutionAnimationActive() &&
           !_tutorialsSystem->IsAnyTutorialRunning() && !_uiNavigationSystem->IsNavigationOngoing();
}

// Apart from the piggy bank button, the widgets named here are only told to refresh; whether the
// offer buttons are active is set in SetupNoAdsOffer and RefreshPermanentOffers.
void MainMenu::RefreshOffers() {
    RefreshPiggyBankButton();
    RefreshSeasonPassOffersButton();
    _clientSaleButtonsContainer->Refresh();
    _noAdsManagerWidget->Refresh();
    _noAdsButton->Refresh();
    _qualitySealButton->Refresh();
    _generalManagerButton->Refresh();
    _noAdsQualitySealComboButton->Refresh();
    _generalManagerPermanentBoost->Refresh();
    _qualitySealPermanentBoost->Refresh();
    _noAdsPermanentBoost->Refresh();
    RefreshQuestRotatingEventOfferWidget();
}

void MainMenu::RefreshPermanentOffers() {
    // The seal is promoted only once ads are already skipped and the current island has no seal
    // yet.
    _qualitySealButton->GetNode().SetActive(TestABUtils::GoldenGatesPromote() &&
                                            !_qualitySealController->HasCurrentIslandQualitySeal() &&
                                            _noAdsController->SkipAds());
    _generalManagerButton->GetNode().SetActive(_generalManagerController->IsDiscountActive());
    _noAdsQualitySealComboButton->GetNode().SetActive(_noAdsQualitySealComboController->IsDiscountActive());
}

} // namespace game
