#pragma once

#include "game/park/currencies/eResource.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/menus/MenuPages.h"
#include "game/ui/menus/UISystem.h"

namespace engine {
class Camera;
class Sprite;
} // namespace engine
namespace game {

class CameraMovementController;
class FocusOnElementWidget;
class FocusOnUIElementWidget;
class GachaSpinStaticModel;
class GeneratorModelBase;
class Header;
class IColorLibrary;
class IEmployeesProgressSystem;
class IInterstitialEventsListener;
class IMissingResourcesPopupWidgetEventsListener;
class IProfitsWorldViewSystem;
class IResourcesUIService;
class IResourceUIModel;
class MainMenu;
class MarketProductionSimulationModelList;
class MarketSystem;
class MenuThemeController;
class MissingResourcesPopupWidget;
class NotificationsWidgetController;
class ParkingController;
class PopupsSystem;
class QuestProgressFxUseCases;
class RotatingEventsService;
class SaveSystem;
class SeasonSaleModel;
class SelectSystem;
struct PurchaseConfirmationData;

/// The park's menus. It ties their stack to the park, which is locked while one is open, keeps the header in its place
/// and announces every opening and closing on the bus.
///
/// Each opener here (`ShowRideMenu`...) is defined beside its menu. Add none: a newer menu opens itself, from its own
/// header, as docs/architecture.md shows.
class GalvoraUISystem : public UISystem {
public:
    static void Describe(Type<GalvoraUISystem>& type);

    // The menus. Each is made from the prefab of its name, injected and initialised when it is first asked for.

    template <class T>
    T& GetMenu() {
        return *Ref<MarketMenu>(GetMenu(ClassName(typeid(T)))).template Cast<T>();
    }
    MarketMenu& GetMenu(const std::string& name);

    /// Empty for a menu that nobody has asked for yet.
    template <class T>
    Ref<T> FindMenu() const {
        return FindMenu(ClassName(typeid(T))).template As<T>();
    }
    Ref<MarketMenu> FindMenu(const std::string& name) const;

    /// Empty unless that menu is visible.
    template <class T>
    Ref<T> FindVisibleMenu() const {
        return FindVisibleMenu(ClassName(typeid(T))).template As<T>();
    }
    Ref<MarketMenu> FindVisibleMenu(const std::string& name) const;

    MainMenu& GetMainMenu() const;
    Node& MainMenuNode() const;
    Header& GetHeader() const;

    // The stack.

    Ref<MarketMenu> CurrentMenu() const;
    /// Also true while one is coming or going.
    bool HasMenuVisible() const;
    bool HasPopupVisible() const;

    /// Hides the menus above `target`.
    Sequence CloseTo(Menu& target, bool instantly = false);
    /// Does nothing while a menu is coming.
    Sequence HideAllMenus();
    void HideAllMenusInstantly();

    // The HUD and the header.

    bool IsMainMenuEnabled() const { return _isMainMenuEnabled; }
    void EnableMainMenu() { _isMainMenuEnabled = true; }
    void DisableMainMenu();
    using UISystem::HideMainMenu;
    using UISystem::ShowMainMenu;
    /// While the HUD is disabled this only calls back.
    Sequence ShowMainMenu(float duration, const Action<>& onFinished = {});
    Sequence HideMainMenu(float duration);
    void UpdateMainMenuNoAdsOffer();
    void OnBuyEvolution();
    void RefreshEventProgressMenus();

    /// The header shows while the park has it shown and the open menu agrees (`MarketMenu::ShowsHeader`).
    Sequence ShowHeader(float duration, const Action<>& onFinished = {});
    Sequence HideHeader(float duration, const Action<>& onFinished = {});
    void HideHeaderInstantly();
    /// For a menu that has changed its mind about the header.
    void RefreshHeader();
    void RefreshMoneyType(const std::string& islandId);
    void ShowCurrentMoneyType();
    void ShowAllMoneyTypes();
    void ShowExtraMoneyType(const std::string& id);

    // What many menus share.

    std::string GetCurrentIslandId() const;
    Ref<Sprite> GetMoneySprite() const;
    Ref<Sprite> GetCurrentMoneySprite() const { return GetMoneySprite(); }
    Ref<Sprite> GetCurrencySprite(eResource resource) const;
    Ref<Sprite> GetButtonBackgroundSprite(const std::string& islandId) const;
    Color GetMoneyColor() const;
    Color GetCurrentMoneyColor() const { return GetMoneyColor(); }

    Ref<Camera> UICamera() const { return _uiCamera; }
    CameraMovementController& WorldCameraMovement() const;

    Sequence ShowWhitePanel();
    Sequence HideWhitePanel();
    Sequence FadeInUIContainer();
    Sequence FadeOutUIContainer();
    void ShowProgressWidgets(float duration);
    void HideProgressWidgets(float duration);
    void DestroyAllProgressWidgets();

    /// A bubble over the interface, which is no menu.
    void ShowMissingResourcesPopup(const Ref<IResourceUIModel>& resource, const std::string& localizationFormatKey,
                                   const Ref<IMissingResourcesPopupWidgetEventsListener>& listener);
    MissingResourcesPopupWidget& GetMissingResourcesPopupWidget() const;
    NotificationsWidgetController& GetNotificationsWidgetController() const;
    FocusOnUIElementWidget& GetFocusOnUIElementWidget() const;
    FocusOnElementWidget& GetFocusOnElementWidget() const;
    MenuThemeController& ThemeController() const;

    /// Leaves an event's island for the last regular one.
    void ChangeIslandIfNecessary();

    // The park's own screens.

    void ShowSettingsMenu();
    void ShowMaintenanceMenu();
    /// `moneyEarned` is the island's pending production, which the menu pays out when it closes.
    void ShowWelcomeBackMenu(double oldMoney, int timeLapsed, const MarketProductionSimulationModelList& moneyEarned,
                             const Action<>& onOpened, const Action<>& onClosed);
    void ShowHacksMenu();

    // Islands, evolution and prestige.

    /// Where the park is expanded: on the world map, or in the older menu when there is none.
    void ShowIncrementalEvolutionMenu();
    /// Opens on the island of that evolution.
    void ShowWorldMapMenu(const std::string& focusEvolutionId);
    void ShowParkWelcomeMenu(const Action<>& onMenuClosed);
    void ShowPrestigeWelcomeMenu(const Action<>& onMenuClosed);
    /// The evolution's own screen, which is not on the stack.
    Sequence ShowPrestigeMenu();
    Sequence HidePrestigeMenu();
    void ShowStellarPrestigeMenu();
    void ShowStellarPrestigeConfirmationMenu(const Action<>& onConfirm);
    Sequence ShowStellarResetMenu();
    Sequence HideStellarResetMenu();
    void RefreshStellarPrestigeMenu();
    void ShowMultiplierMenu();
    void RefreshMarketingCampaignMenu();
    void ShowGeneralManagerMenu();
    void ShowNickMenu();
    void TryShowNickMenu();

    // Facilities.

    void ShowRideMenu(const GeneratorModelBase& model);
    void ShowEntryMenu();
    void ShowParkingMenu(const ParkingController& parking);
    void ShowToiletMenu();
    void ShowRideLevelsInfoMenu(const std::string& generatorId);
    void ShowRideLevelsMenu();
    void ShowGeneratorVaultInfoMenu();
    void ShowOfficeManagerMenu(eOfficeManagerTab tabSelected);
    void ShowStatsMenu();
    void ShowCompleteBuildingRidesMenu();
    void ShowPermanentUpgradesMenu();
    void ShowPremiumResearchesMenu();
    void ShowPremiumPurchasePopup(const std::string& premiumBonusId);
    void ShowBuildSpecialRideMenu(const std::string& slotId);
    void ShowSpecialRideInfoMenu(const std::string& rideId);
    void ShowSpecialRideInfoMenu(const std::string& rideId, const std::string& slotId);
    void ShowSpecialRideTokensMenu(const std::string& rideId, int lastTokensReceived);
    void ShowLegendaryRideSwapMenu(const std::string& newRideId);

    // Managers and orders.

    void ShowGeneratorManagersMenu(eGeneratorManagersSubMenu subMenu);
    Sequence ShowGeneratorManagerHireMenu(const std::string& managerId);
    void ShowGeneratorManagerAutomatizationMenu(const std::string& managerId);
    Sequence ShowBuyManagersPackMenu(bool showEvent);
    void ShowManagerEventsInfoMenu();
    Sequence ShowGachaponMenu();
    void ShowFiguresPurchaseMenu();
    void ShowOrdersMenu();

    // Events and the season pass.

    void ShowQuestRotatingEventProgressMenu(eSubmenuType submenuType);
    void ShowQuestRotatingEventHubMenu();
    void ShowQuestRotatingEventHubMenu(eRotatingEventHubSubMenu subMenu);
    void ShowQuestRotatingEventInfoMenu();
    void ShowQuestRotatingEventVipOfferMenu();
    void ShowQuestRotatingEventVipOfferMiniMenu();
    void ShowNewQuestRotatingEventMenu(const Action<>& onHide);
    void ShowRotatingEventScoreboardMenu();
    void ShowSkipRotatingEventLevelMenu();
    void TryShowFinishRotatingEventMenu();
    void ShowQuestRotatingEventEndPopup();
    Sequence ShowWeekdayEventMenu();
    Sequence ShowWeekdayEventVipOfferMenu();
    void ShowWeekdayEventRewardMenu(const std::string& minigameId);
    Sequence ShowEventPerkSelectionMenu(const std::string& eventId, const std::string& eventRewardId);
    Sequence ShowPerksCollectionMenu();
    Sequence ShowPerkInfoMenu(const std::string& perkId);
    void ShowSeasonPassMenu();
    void ShowSeasonPassInfoMenu();
    void ShowSeasonPassOffersMenu();
    void ShowSeasonPassOfferMenu(const std::string& offerId);
    void ShowSkipSeasonPassLevelMenu();

    // The shop, offers and rewards.

    /// `NONE` is the top of the shop.
    void ShowShopMenu(eShopSection section = eShopSection::NONE);
    void ShowShopGachaSection();
    void ShowShopDraftBoostersSection();
    void ShowShopInappSection();
    void ShowShopPermanentUpgradesSection();
    bool IsShopSectionAvailable(eShopSection section) const;
    void RefreshShop();
    void RefreshShopDrafts();
    void ShowGachaInfoPopup(const Ref<GachaSpinStaticModel>& gachaSpin);
    Sequence ShowPurchasesResourcesMenu(const Map<std::string, int>& managerTokens,
                                        const Map<eResource, double>& resources, bool showParticlesOnPurchase,
                                        const Action<>& onPurchaseSucceed);
    void ShowPurchaseConfirmationMenu(const PurchaseConfirmationData& data, const Action<>& onConfirm);
    void ShowPremiumResearchConfirmationMenu(const std::string& premiumResearchId, int tokensAmount,
                                             const Action<bool>& onPurchased);
    void ShowSelectableTokensRewardMenu();
    void ShowDailyPrizesMenu(const Action<>& onClosed = {});
    void ShowPiggyBankMenu(const Action<>& onClosed = {});
    Sequence ShowCollectionsMenu();
    void ShowRouletteMenu();
    void ShowNoAdsMenu();
    void ShowQualitySealMenu();
    void ShowNoAdsQualitySealMenu();
    void ShowSuperVideoOfferMenu();
    void ShowWeekendSaleOfferMenu();
    void ShowMultiSaleOfferMenu(const std::string& saleId);
    void ShowPremiumGeneratorMenu(const std::string& saleStaticId);

    // Season sales.

    bool HasSeasonalSaleToShow() const;
    bool TryShowSeasonSaleMenu();
    void ShowSeasonSaleMenu(Menu& menu) { ShowMenu(menu); }
    void ShowSeasonalSaleOfferMenu(const Ref<SeasonSaleModel>& saleModel);
    void ShowSeasonSale(const Ref<SeasonSaleModel>& sale);
    void RefreshSeasonSale(const Ref<SeasonSaleModel>& sale);
    void HideSeasonSale(const Ref<SeasonSaleModel>& sale);

    // Minigames.

    Sequence ShowArcadeCenterMenu();
    void ShowMinigameMenu(const std::string& minigameId);
    Sequence ShowMinigameInfoMenu(const std::string& minigameId);
    Sequence ShowMinigameGeneralInfoMenu();
    Sequence ShowMinigameFinishedMenu(const std::string& weekdayEventId);
    void ShowMinigameMissingResourcesMenu(const std::string& minigameId);
    void ShowMinigameRankingResultMenu(const std::string& minigameId);
    void ShowMinigamePlayAgainMenu(const std::string& minigameId);
    void ShowMinigamesCollectionMenu();
    Sequence ShowMinigamesFinalRewardMenu();

    Ref<PopupsSystem> Popups;
    Ref<IEmployeesProgressSystem> EmployeesProgressSystem;

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void TickInternal(float deltaTime) override;
    void OnMenuShowStarted(Menu& menu) override;
    void OnMenuShowFinished(Menu& menu) override;
    void OnMenuHideStarted(Menu& menu) override;
    void OnMenuHideFinished(Menu& menu) override;
    void OnMenusSettled(Menu& closed) override;

private:
    void OnUpdate() override;
    void SubscribeToEvents();
    void UnSubscribeToEvents();
    void OnServerSecondElapsed();
    void RefreshHeaderOrder(const Ref<MarketMenu>& topMenu);
    bool DoesMenuShowHeader() const;
    void SetIsWorldCameraOn(bool isOn);
    void FinishMainMenuMove();
    void AskWhetherToQuit();
    void InitializeSeasonSales();
    void RefreshSeasonSales();
    void RefreshEventRideBanner();

    Inject<Container> _container;
    Inject<Camera> _worldCamera;
    Inject<IColorLibrary> _colorLibrary;
    Inject<IMessageBus> _messageBus;
    Inject<MarketSystem> _marketSystem;
    Inject<SaveSystem> _saveSystem;
    Inject<SelectSystem> _selectSystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<IInterstitialEventsListener> _interstitialEventsListener;
    Inject<QuestProgressFxUseCases> _questProgressFxUseCases;
    Inject<IProfitsWorldViewSystem> _profitsWorldViewSystem;

    Ref<Camera> _uiCamera;
    Ref<CanvasGroup> _uiContainerGroup;
    float _uiContainerGroupDuration = 0.2f;
    Ref<CanvasGroup> _employeeProgressArea;
    Ref<Header> _header;
    Ref<UIVisibilityAnimationBase> _whiteFrontPanel;
    Ref<MissingResourcesPopupWidget> _missingResourcesPopupWidget;
    Ref<NotificationsWidgetController> _notificationsWidgetController;
    Ref<FocusOnUIElementWidget> _focusOnUIElementWidget;
    Ref<FocusOnElementWidget> _focusOnElementWidget;
    Ref<MenuThemeController> _menuThemeController;

    Map<std::string, Ref<MarketMenu>> _menus; ///< Those that have been asked for, by name.
    Sequence _mainMenuMove;
    bool _isMainMenuEnabled = true;
    bool _isHeaderShown = false; ///< By the park, whatever the open menu says.
};

} // namespace game
