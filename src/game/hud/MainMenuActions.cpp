/*
 * Answers touches on the HUD, mostly by opening a menu through the UI system or by forwarding to a
 * service that claims, navigates or travels. Calls arrive by three ways: overrides called by the
 * widgets, public methods bound by a prefab, and private handlers listed in ButtonActions. A few
 * handlers first look at the island or at a test variant to choose the destination. The Google
 * button has the longest path: sign in if needed, show the achievements, then save and display the
 * state that results.
 */
#include "engine/ui/graphics/Image.h"
#include "game/base/data/authentication/IAuthenticationSystem.h"
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankButton.h"
#include "game/features/offers/sales/ui/SaleButton.h"
#include "game/features/offers/season_sales/ui/SeasonSaleButton.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/hud/MainMenu.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/MenuPages.h"
#include "platform/device/Preferences.h"
#include "platform/kits/Achievements.h"
#include "platform/kits/PlayerAccount.h"

namespace game {

void MainMenu::OnGachaponAccessButtonClicked() {
    UiSystem->ShowGachaponMenu();
}

void MainMenu::OnEvolutionTrackButtonClicked() {
    UiSystem->ShowIncrementalEvolutionMenu();
}

void MainMenu::OnWorldEvolutionTrackButtonClicked() {
    // The service chooses which evolution the map focuses on, so the map opens at a place that
    // depends on the player's progress and not on the touch.
    UiSystem->ShowWorldMapMenu(_mainMenuUIService->GetWorldMapFocusEvolutionId());
}

void MainMenu::OnExtraRewardButtonClickStarted() {
    _questsBoardWidget->ShowExtraRewardInfoPopup();
}

void MainMenu::OnExtraRewardButtonClickReleased() {
    _questsBoardWidget->HideExtraRewardInfoPopup();
}

void MainMenu::OnExtraRewardClaimButtonClickStarted() {
    _mainMenuUIService->ClaimExtraRewardQuest();
}

void MainMenu::OnGoQuestButtonClicked(const std::string& questDynamicId, const std::string& questStaticId) {
    // Dereferenced without a check, so the widget must pass the id of a quest that the helper
    // knows.
    const MarketQuestStaticModel& quest = *_questsHelper->GetQuestStaticModel(questStaticId);
    // This tests for containment, not equality, so a goal parameter that holds more than this
    // constant also takes the branch. Such a quest names no single shop to go to, hence the ride
    // levels, where only navigationId is needed. Any other quest also needs its navigationType to
    // find the objective.
    if (quest.goal_parameter.Contains(QuestConstants::LEVEL_UP_ANY_SHOP)) {
        _uiNavigationSystem->NavigateToRideLevels(quest.navigationId);
    } else {
        _uiNavigationSystem->NavigateToQuestObjective(quest.navigationType, quest.navigationId);
    }
}

void MainMenu::OnClaimQuestButtonClicked(const std::string& questDynamicId, const Action<bool>& onQuestClaimed) {
    _mainMenuUIService->ClaimQuest(questDynamicId, onQuestClaimed);
}

void MainMenu::OnArcadeAccessButtonClicked() {
    UiSystem->ShowArcadeCenterMenu();
}

void MainMenu::OnMainMenuNewSeasonPassOfferClicked(const IMainMenuNewSeasonPassOfferWidgetModel& offer) {
    UiSystem->ShowSeasonPassOfferMenu(offer.GetInAppId());
}

void MainMenu::OnSeasonPassAccesButtonClicked() {
    UiSystem->ShowSeasonPassMenu();
}

void MainMenu::OnOrdersAccessButtonClicked() {
    UiSystem->ShowOrdersMenu();
}

void MainMenu::OnStarsVaultNotificationButtonClicked() {
    // Hidden by hand, as opening the menu does not promise to do it. Without this the notification
    // could still be on the HUD when the player comes back from the orders it pointed to.
    _starsVaultFullNotificationWidget->Hide();
    UiSystem->ShowOrdersMenu();
}

void MainMenu::OnClaimQuestSetRewardPreviewButtonClicked() {
    _mainMenuUIService->ClaimQuestSetReward();
}

void MainMenu::OnPrizeNavigationGoButtonClicked() {
    UiSystem->ShowQuestRotatingEventHubMenu(eRotatingEventHubSubMenu::PRIZES);
}

void MainMenu::OnPrizeNavigationClaimButtonClicked(const std::string& prizeId) {
    // The prize is not claimed here: the player is taken to the prizes page, so the id is not
    // needed.
    OnPrizeNavigationGoButtonClicked();
}

void MainMenu::OnPrizeNavigationClaimQuestsButtonClicked() {
    _mainMenuUIService->ClaimAllRotatingEventQuests();
}

void MainMenu::OnClaimQuestButtonClicked(const std::string& questId) {
    _mainMenuUIService->ClaimRotatingEventQuest(questId);
}

void MainMenu::OnQuestNavigationButtonClicked(const std::string& questId) {
    _mainMenuUIService->NavigateToRotatingEventQuest(questId);
}

void MainMenu::OnQuestPurchaseTierButtonClicked(const std::string& tierId) {
    // The menu takes no tier, so touching any tier ends in the same place as the event's offer
    // button.
    UiSystem->ShowQuestRotatingEventVipOfferMenu();
}

void MainMenu::OnRankingButtonClicked() {
    UiSystem->ShowQuestRotatingEventHubMenu(eRotatingEventHubSubMenu::RANK);
}

void MainMenu::OnQuestRotatingEventOfferButtonClicked() {
    UiSystem->ShowQuestRotatingEventVipOfferMenu();
}

void MainMenu::OnSuperVideoOfferAccesButtonClicked() {
    UiSystem->ShowSuperVideoOfferMenu();
}

void MainMenu::OnNoAdsClick() {
    // With the temporal variant on, the button leads to the shop; otherwise "No Ads" has a menu of
    // its own.
    if (TestABUtils::NoAdsTemporalEnabled()) {
        UiSystem->ShowShopMenu();
    } else {
        UiSystem->ShowNoAdsMenu();
    }
}

void MainMenu::OnVipRewardButtonClicked() {
    UiSystem->Popups->ShowWatchVIPVideoPopup();
}

void MainMenu::OnGeneralManagerButtonClicked() {
    // On an event island the touch is ignored without any message to the player.
    if (!_marketSystem->IsCurrentIslandEventIsland()) {
        UiSystem->ShowGeneralManagerMenu();
    }
}

void MainMenu::OnIncrementalTravelBackToParkButton() {
    // Travels through the market system directly, whereas the event's own exit button asks the
    // rotating event UI service to bring the player back.
    _marketSystem->TravelToCurrentNonEventIsland();
}

List<std::pair<Event<>*, Action<>>> MainMenu::ButtonActions() {
    // Each entry pairs the address of a button's click event with a handler on this object. A new
    // plain button needs one line here as well as its field and handler. Handlers may repeat:
    // tools and collection share one, and so do the two stats buttons. A null button would already
    // fail while the list is being built.
    return {
        {&_settingsButton->onClick, {this, &MainMenu::OnSettingsButtonClick}},
        {&_googleButton->onClick, {this, &MainMenu::OnGoogleButtonClick}},
        {&_multiplyButton->onClick, {this, &MainMenu::OnMultiplyButtonClick}},
        {&_toolsButton->onClick, {this, &MainMenu::OnToolsButtonClick}},
        {&_collectionButton->onClick, {this, &MainMenu::OnToolsButtonClick}},
        {&_shopButton->onClick, {this, &MainMenu::OnShopButtonClick}},
        {&_permanentResearchesButton->onClick, {this, &MainMenu::OnPermanentUpgradeButtonClick}},
        {&_managementButton->onClick, {this, &MainMenu::OnManagementButtonClicked}},
        {&_saleButton->onClick, {this, &MainMenu::OnSaleButtonClick}},
        {&_statsButton->onClick, {this, &MainMenu::OnStatsButtonClick}},
        {&_statsButtonWorldTest->onClick, {this, &MainMenu::OnStatsButtonClick}},
        {&_seasonSaleButton->onClick, {this, &MainMenu::OnSeasonSaleClick}},
        {&_piggyBankButton->onClick, {this, &MainMenu::OnPiggyBankButtonClick}},
        {&_stellarPrestigeButton->onClick, {this, &MainMenu::OnStellarPrestigeButtonClicked}},
        {&_generatorManagersButton->onClick, {this, &MainMenu::OnGeneratorManagersButtonClicked}},
        {&_exitEventButton->onClick, {this, &MainMenu::OnQuestRotatingEventExitButtonClicked}},
        {&_rouletteAccessButton->onClick, {this, &MainMenu::OnRouletteButtonClicked}},
    };
}

void MainMenu::OnSettingsButtonClick() {
    UiSystem->ShowSettingsMenu();
}

void MainMenu::OnMultiplyButtonClick() {
    UiSystem->ShowMultiplierMenu();
}

void MainMenu::OnToolsButtonClick() {
    UiSystem->ShowPremiumResearchesMenu();
}

void MainMenu::OnShopButtonClick() {
    UiSystem->ShowShopMenu();
}

void MainMenu::OnPermanentUpgradeButtonClick() {
    UiSystem->ShowPermanentUpgradesMenu();
}

void MainMenu::OnManagementButtonClicked() {
    UiSystem->ShowOfficeManagerMenu(eOfficeManagerTab::Buildings);
}

void MainMenu::OnSaleButtonClick() {
    // Passes on the model kept in the field, so the popup shows whichever sale was stored last.
    UiSystem->Popups->ShowSalePopup(_currentSaleDynamicModel);
}

void MainMenu::OnStatsButtonClick() {
    UiSystem->ShowStatsMenu();
}

void MainMenu::OnSeasonSaleClick() {
    UiSystem->TryShowSeasonSaleMenu();
}

void MainMenu::OnPiggyBankButtonClick() {
    UiSystem->ShowPiggyBankMenu();
}

void MainMenu::OnStellarPrestigeButtonClicked() {
    UiSystem->ShowStellarPrestigeMenu();
}

void MainMenu::OnQuestRotatingEventExitButtonClicked() {
    _questRelatedRotatingEventUIService->TravelBackToRegularIsland();
}

void MainMenu::OnGeneratorManagersButtonClicked() {
    // Both conditions are needed for the event page. On an event island without the revamp, for
    // example, the first is true and the second false, so the menu opens on LIST, just as it does
    // on a regular island.
    const bool showsEvent = _marketSystem->IsCurrentIslandEventIsland() && TestABUtils::CarnivalRevamp();
    UiSystem->ShowGeneratorManagersMenu(showsEvent ? eGeneratorManagersSubMenu::EVENT
                                                   : eGeneratorManagersSubMenu::LIST);
}

void MainMenu::OnRouletteButtonClicked() {
    // The test is asked again at the moment of the touch, so the menu stays closed outside the
    // variant even if the button is on screen.
    if (TestABUtils::Roulette()) {
        UiSystem->ShowRouletteMenu();
    }
}

void MainMenu::OnGoogleButtonClick() {
    // A player who is already signed in goes straight to the achievements; the return keeps a
    // second sign-in from starting.
    if (_authenticateSystem->IsAuthenticated()) {
        ShowBadges();
        return;
    }
    // The string passed by the sign-in is not used. The icon is refreshed before the achievements
    // open, so it already has the connected colour behind them.
    const auto onSignedIn = [this](const std::string&) {
        RefreshSocialStatus();
        ShowBadges();
    };
    // The second argument is empty, so this class reacts only when onSignedIn is called. Until
    // then the button keeps its look, and the player can touch it again.
    _authenticateSystem->Authenticate({this, onSignedIn}, {});
}

void MainMenu::ShowBadges() {
    // Runs when the screen closes, not when it opens, because the sign-in state may have changed
    // in between. That is why the state is asked for again here instead of being taken as true.
    const auto onClosed = [this] {
        // Saves the current state, whatever it is. In spite of the key's name the value can go
        // back to false, if the player is no longer signed in when the screen closes.
        platform::Preferences::SetBool(IAuthenticationSystem::HasBeenAuthenticatedKey,
                                       _authenticateSystem->IsAuthenticated());
        RefreshSocialStatus();
    };
    platform::Achievements::ShowScreen({this, onClosed});
}

void MainMenu::RefreshSocialStatus() {
    // On a device without an account the button could do nothing.
    _googleButton->GetNode().SetActive(platform::PlayerAccount::Local().Exists());
    // The library looks colours up by name, so these two names must match its entries exactly.
    _googleIcon->SetColor(_colorLibrary->GetAssociatedColor(
        _authenticateSystem->IsAuthenticated() ? "googlePlayButtonConnected" : "googlePlayButtonDisconnected"));
}

} // namespace game
