#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/bus/MessageBus.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/evolution/ui/FinishIslandRewardMenu.h"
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
#include "game/features/prestige/ui/IStellarPrestigeUIService.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/HudParts.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/hud/MainMenu.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/menus/PopupMenu.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

bool MainMenu::CanShowSalesRelatedPopups() const {
    if (!_canShowOneShotPopup || !IsParkAtRest() || UiSystem->IsMenuTransitioning()) {
        return false;
    }
    const Ref<PopupMenu> popup = UiSystem->Popups->CurrentPopup();
    if (!TestABUtils::NewMonetization()) {
        return !popup;
    }
    const Ref<MarketMenu> menu = UiSystem->CurrentMenu();
    return (!menu || menu->AllowsSalesShow()) && (!popup || popup->AllowsSalesShow());
}

bool MainMenu::CanShowFinishIslandRewardMenu() const {
    return _canShowFinishIslandReward && TestABUtils::WorldMap() && IsParkAtRest() && !UiSystem->HasMenuInStack() &&
           _marketSystem->CanClaimFinishRewardForCurrentIsland();
}

bool MainMenu::TryShowFinishIslandRewardMenu() {
    if (!CanShowFinishIslandRewardMenu()) {
        return false;
    }
    UiSystem->ShowMenu(UiSystem->GetMenu<FinishIslandRewardMenu>());
    return true;
}

void MainMenu::RefreshClientSales() {
    _clientSaleButtonsContainer->GetNode().SetActive(!_marketSystem->IsCurrentIslandEventIsland());
    _clientSaleButtonsContainer->SetupClientSales();
    if (CanShowSalesRelatedPopups() && !_oneShotSaleDisplayService->DisplayOneTimeOffer() &&
        _oneShotSaleDisplayService->IsOneShotOfferReadyToShow()) {
        _oneShotSaleDisplayService->DisplayOneShotOffer();
    }
}

void MainMenu::SetupSale() {
    _currentSaleDynamicModel = _salesService->GetCurrentActiveSale();
    if (!_currentSaleDynamicModel) {
        _saleButton->GetNode().SetActive(false);
        return;
    }
    const Ref<SaleInfoStaticModel> info = _salesService->GetSaleInfo(_currentSaleDynamicModel->id);
    _saleButton->GetNode().SetActive(!_seasonSaleEventListener->IsAnySaleActive() || (info && info->always_visible));
    _saleButton->SetSale(_currentSaleDynamicModel, info);
}

void MainMenu::SetupSeasonSale(const Ref<SeasonSaleModel>& sale) {
    if (_seasonSaleEventListener->IsAnySaleActive()) {
        _seasonSaleButton->SetUpSale(sale);
    } else {
        _seasonSaleButton->HideButton();
    }
}

void MainMenu::SetupNoAdsOffer() {
    _noAdsButton->GetNode().SetActive(_noAdsController->ShouldShowOffer());
}

void MainMenu::ShowRotatingEventCountDown() {
    if (!HasEnterableEvent()) {
        return;
    }
    if (_marketSystem->IsCurrentIslandEventIsland() || !_rotatingEventsService->IsQuestEvent()) {
        HideRotatingEventCountDown();
        return;
    }
    ShowModel(*_questRotatingEventAccessWidget, _questRelatedRotatingEventUIService->GetAccessUIModel());
    _questRotatingEventAccessWidget->Show();
}

void MainMenu::HideRotatingEventCountDown() {
    _questRotatingEventAccessWidget->Hide();
}

void MainMenu::RefreshQuestRotatingEventBoard() {
    if (TestABUtils::CarnivalRevamp() && _questRotatingEventBoardWidget->GetNode().IsActiveInHierarchy()) {
        _questRotatingEventBoardWidget->Refresh();
    }
}

void MainMenu::RefreshRotatingEventProgress() {
    if (!_rotatingEventsService->IsQuestEvent()) {
        return;
    }
    if (!TestABUtils::CarnivalRevamp()) {
        _questRotatingEventMainMenuWidget->Refresh();
    }
    _stellarPrestigeMarker->SetActive(_stellarPrestigeUIService->ShouldShowPrestigeAlert());
}

bool MainMenu::IsParkAtRest() const {
    return HasFocus() && UiSystem->IsMainMenuEnabled() && !_marketSystem->IsBuildAnimationOn() &&
           !_gameplaySystem->IsGachaAnimationActive() && !_gameplaySystem->IsEvolutionAnimationActive() &&
           !_tutorialsSystem->IsAnyTutorialRunning() && !_uiNavigationSystem->IsNavigationOngoing();
}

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

void MainMenu::RefreshQuestRotatingEventOfferWidget() {
    _questRotatingEventOfferWidget->GetNode().SetActive(
        _mainMenuUIService->ShouldShowQuestRotatingEventVipOfferButton());
    ShowModel(*_questRotatingEventOfferWidget, _mainMenuUIService->GetRotatingEventOfferModel());
}

void MainMenu::RefreshPermanentOffers() {
    _qualitySealButton->GetNode().SetActive(TestABUtils::GoldenGatesPromote() &&
                                            !_qualitySealController->HasCurrentIslandQualitySeal() &&
                                            _noAdsController->SkipAds());
    _generalManagerButton->GetNode().SetActive(_generalManagerController->IsDiscountActive());
    _noAdsQualitySealComboButton->GetNode().SetActive(_noAdsQualitySealComboController->IsDiscountActive());
}

bool MainMenu::HasEnterableEvent() const {
    return _rotatingEventsService->hasEvent() && _rotatingEventsService->CanEnter();
}

void MainMenu::RefreshRotatingEventNotifications() {
    if (!HasEnterableEvent()) {
        HideRotatingEventCountDown();
        HideRotatingEventWidgets();
        return;
    }
    if (_rotatingEventsService->eventController()->shouldShowCountdown()) {
        ShowRotatingEventCountDown();
    } else {
        HideRotatingEventCountDown();
    }
    if (_marketSystem->IsCurrentIslandEventIsland()) {
        ShowRotatingEventWidgets();
    } else {
        HideRotatingEventWidgets();
    }
    MessageBus->Notify(RotatingEventShown{});
}

void MainMenu::RefreshEventCountdownWidget() {
    if (!HasEnterableEvent()) {
        return;
    }
    const bool isWanted = _rotatingEventsService->eventController()->shouldShowCountdown() &&
                          !(_rotatingEventsService->IsQuestEvent() && _marketSystem->IsCurrentIslandEventIsland());
    if (isWanted && !_questRotatingEventAccessWidget->IsVisible()) {
        MessageBus->Notify(NewRotatingEventAvailableEvent{});
        ShowRotatingEventCountDown();
    } else if (!isWanted && _questRotatingEventAccessWidget->IsVisible()) {
        HideRotatingEventCountDown();
    }
}

void MainMenu::ShowRotatingEventWidgets() {
    if (!_rotatingEventsService->IsQuestEvent()) {
        return;
    }
    const bool isRevamped = TestABUtils::CarnivalRevamp();
    _questRotatingEventBoardWidget->GetNode().SetActive(isRevamped);
    _rankingButtonWidget->GetNode().SetActive(isRevamped);
    isRevamped ? _questRotatingEventMainMenuWidget->Hide() : _questRotatingEventMainMenuWidget->Show();
    _exitButtonContent->SetActive(true);
    if (isRevamped) {
        ShowModel(*_questRotatingEventBoardWidget, _questRelatedRotatingEventUIService->GetEventBoardUIModel());
        ShowModel(*_rankingButtonWidget, _questRelatedRotatingEventUIService->GetRankingButtonUIModel());
    }
}

void MainMenu::HideRotatingEventWidgets() {
    _questRotatingEventBoardWidget->GetNode().SetActive(false);
    _rankingButtonWidget->GetNode().SetActive(false);
    _questRotatingEventMainMenuWidget->GetNode().SetActive(false);
    _exitButtonContent->SetActive(false);
}

} // namespace game
