/*
 * Puts the state of the park on the HUD's buttons and widgets, and turns touches on them into
 * menus, popups, claims and travel. Widgets with logic of their own report back through the
 * listener interfaces that the class inherits, while plain buttons are paired with private
 * handlers by ButtonActions. What is shown comes from the injected systems and services and is
 * pushed into the widgets by the Refresh methods, many of them public so that a caller can update
 * one part alone. Three stored flags, off at first, are set from outside through plain setters.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/evolution/ui/EvolutionTrackWidget.h"
#include "game/features/gachapon/ui/GachaponAccessWidget.h"
#include "game/features/offers/super_video/ui/SuperVideoOfferAccessWidget.h"
#include "game/features/orders/ui/OrdersAccessWidget.h"
#include "game/features/quests/ui/QuestCardWidget.h"
#include "game/features/quests/ui/QuestsBoardWidget.h"
#include "game/features/rotating_events/ui/RankingButtonWidget.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventAccessWidget.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidget.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventMainMenuWidget.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventOfferWidget.h"
#include "game/features/season_pass/ui/ISeasonPassUIService.h"
#include "game/features/season_pass/ui/SeasonPassAccessWidget.h"
#include "game/features/season_pass/ui/offers/MainMenuNewSeasonPassOffersWidget.h"
#include "game/features/weekday_events/arcade/ArcadeAccessWidget.h"
#include "game/features/world_map/ui/WorldEvolutionTrackWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
}

namespace game {

// These types are only named here, inside wrappers or as references. A source file that calls into
// one of them has to include its header itself, as the sources of this class do for buttons and
// services. The listener interfaces are different: they are base classes, so their full
// definitions must come from the includes above.
class AlertsBadgesControllerWidget;
class BoostersControllerWidget;
class ClientSaleButtonsContainer;
class DraftBoosterSystem;
class GalvoraButton;
class GalvoraSeasonSaleEventListener;
class GameplaySystem;
class GeneralManagerController;
class GeneralManagerMainMenuWidget;
class IAuthenticationSystem;
class IColorLibrary;
class IMainMenuUIService;
class IOneShotSaleDisplayService;
class IPiggyBankSystem;
class IQuestRelatedRotatingEventUIService;
class IStellarPrestigeUIService;
class IVipCampaignService;
class MarketButton;
class MarketQuestsHelper;
class MarketQuestSystem;
class MarketSystem;
class NoAdsMainMenuWidget;
class NoAdsManagerWidget;
class NoAdsQualitySealComboController;
class NoAdsQualitySealComboMainMenuWidget;
class NoAdsSaleController;
class PermanentBoostWidget;
class PiggyBankButton;
class ProfitsWorldViewWidget;
class QualitySealController;
class QualitySealMainMenuWidget;
class RotatingEventsService;
class SaleButton;
class SaleDynamicModel;
class SaleService;
class SaveModeConverter;
class SeasonPassBonusUseCase;
class SeasonPassOffersButton;
class SeasonPassVideoRewardWidget;
class SeasonSaleButton;
class SeasonSaleModel;
class StellarPrestigeButtonWidget;
class TemporaryQuestButton;
class TutorialSystem;
class UINavigationSystem;
class UnaskedOffers;
class VideoRewardInfoWidget;
class VipRewardWidget;
class WeekdayEventMainMenuWidget;
struct MenusSettledEvent;

/// The HUD, which lies under all menus. It listens to no events: it is refreshed every second, when it regains focus,
/// and by whoever changes what it shows. It also decides whether offers and rewards may pop up over the park.
class MainMenu : public MarketMenu,
                 public IGachaponAccessWidgetEventsListener,
                 public IEvolutionTrackWidgetEventsListener,
                 public IWorldEvolutionTrackWidgetEventsListener,
                 public IQuestsBoardWidgetEventsListener,
                 public IQuestCardWidgetEventsListener,
                 public IArcadeAccessWidgetEventsListener,
                 public IMainMenuNewSeasonPassOfferWidgetEventsListener,
                 public ISeasonPassAccessWidgetEventsListener,
                 public IOrdersAccessWidgetEventsListener,
                 public IStarsVaultFullNotificationWidgetEventsListener,
                 public IQuestRotatingEventBoardWidgetEventsListener,
                 public IRankingButtonEventsListener,
                 public IQuestRotatingEventOfferWidgetEventsListener,
                 public ISuperVideoOfferAccessWidgetEventsListener {
public:
    static void Describe(Type<MainMenu>& type);

    static constexpr const char* FIRST_SESSION = "FirstSession";

    // A constant answer: it takes no account of the popup flags below or of whether the park is at
    // rest, which have queries of their own.
    bool AllowsSalesShow() const override { return true; }

    // ---- What it shows (MainMenuRefresh.cpp) ----

    void Refresh() override;
    void RefreshOnGainFocus();
    void RefreshTravelButton();
    void RefreshQuestsBoard();
    void RefreshQuestWidget(const std::string& questId);
    void RefreshPrestigeButton();
    void RefreshPiggyBankButton();
    void RefreshArcadeAccessWidget();
    void RefreshOrdersAccessWidget();
    void RefreshProfitsWorldViewWidget();
    void RefreshSaleButton();
    void RefreshSeasonPassOffersButton();
    void RefreshSeasonSaleTimer();
    void ShowVipRewardWidget();
    void HideVipRewardWidget();

    // ---- Offers, and what may pop up over the park (MainMenuOffers.cpp) ----

    /// The HUD has focus, and nothing is being played or shown to the player.
    bool IsParkAtRest() const;
    // The three setters only store their flag. Nothing is opened, closed or refreshed by the call,
    // so a new value has its effect when the flag is next read.
    void SetOneShotPopup(bool canShow) { _canShowOneShotPopup = canShow; }
    void SetCanShowFinishIslandReward(bool canShow) { _canShowFinishIslandReward = canShow; }
    void SetCanShowQuestPopup(bool canShow) { _canShowQuestPopup = canShow; }
    bool CanShowSalesRelatedPopups() const;
    bool CanShowFinishIslandRewardMenu() const;
    bool TryShowFinishIslandRewardMenu();
    void RefreshClientSales();
    void SetupSale();
    void SetupSeasonSale(const Ref<SeasonSaleModel>& sale);
    void SetupNoAdsOffer();

    // ---- The carnival (MainMenuCarnival.cpp) ----

    void ShowRotatingEventCountDown();
    // Hides the countdown widget alone. The board, the ranking button and the exit button of the
    // event are taken away by HideRotatingEventWidgets.
    void HideRotatingEventCountDown();
    // Does nothing without the revamp or while the board is not active in the scene, so a caller
    // need not check either first.
    void RefreshQuestRotatingEventBoard();
    // Returns at once unless the current event is a quest event. Otherwise it updates the prestige
    // marker in both variants, and the progress widget only when the revamp is off.
    void RefreshRotatingEventProgress();

    // ---- Its widgets, and where rewards take off and land ----

    Node& GachaponTicketsTarget() const;
    // These getters return references and so cannot report that a target is absent. The two quest
    // getters further down return a Ref instead, because a card may not be on the board.
    Node& PiggyBankTarget() const;
    Node& ArcadeTicketsTarget() const;
    Node& QuestsBoardTarget() const;
    // Gives the scene node rather than the widget, which is enough for aiming a reward at it.
    Node& GetSeasonPassWidgetSceneObject() const;
    /// Empty while the board has no card in progress for the quest.
    Ref<Node> GetQuestProgressPosition(const std::string& dynamicId) const;
    /// Empty while the board has no card for the quest.
    Ref<Node> GetQuestWidgetPosition(const std::string& staticId) const;
    VideoRewardInfoWidget& GetVideoRewardInfoWidget() const;
    QuestsBoardWidget& GetQuestsBoardWidget() const;
    OrdersAccessWidget& GetOrdersAccessWidget() const;
    StarsVaultFullNotificationWidget& GetStarsVaultFullNotificationWidget() const;
    VipRewardWidget& GetVipRewardWidget() const;
    WeekdayEventMainMenuWidget& GetWeekdayEventWidget() const;
    StellarPrestigeButtonWidget& GetStellarPrestigeButtonWidget() const;
    QuestRotatingEventBoardWidget& GetQuestRotatingEventBoardWidget() const;
    QuestRotatingEventAccessWidget& GetQuestRotatingEventAccessWidget() const;

    // ---- What touches do (MainMenuActions.cpp) ----

    void OnGachaponAccessButtonClicked() override;
    void OnEvolutionTrackButtonClicked() override;
    void OnWorldEvolutionTrackButtonClicked() override;
    // Started and Released work as a pair: the first shows the extra reward's info popup and the
    // second hides it, so the popup stays only for as long as the button is held.
    void OnExtraRewardButtonClickStarted() override;
    void OnExtraRewardButtonClickReleased() override;
    // Claims as soon as the touch starts, without waiting for a release.
    void OnExtraRewardClaimButtonClickStarted() override;
    // The static id must belong to a known quest, because the model found for it is dereferenced
    // without a check. The dynamic id plays no part in the navigation.
    void OnGoQuestButtonClicked(const std::string& questDynamicId, const std::string& questStaticId) override;
    // One of two overloads. This one serves the quests board, takes the dynamic id and passes the
    // callback on to the service that makes the claim; the one with a single id serves the
    // rotating event.
    void OnClaimQuestButtonClicked(const std::string& questDynamicId, const Action<bool>& onQuestClaimed) override;
    void OnArcadeAccessButtonClicked() override;
    void OnMainMenuNewSeasonPassOfferClicked(const IMainMenuNewSeasonPassOfferWidgetModel& offer) override;
    // The spelling has to match the interface. With override in place, correcting the name here
    // alone would stop the class from compiling.
    void OnSeasonPassAccesButtonClicked() override;
    void OnOrdersAccessButtonClicked() override;
    void OnStarsVaultNotificationButtonClicked() override;
    void OnClaimQuestSetRewardPreviewButtonClicked() override;
    void OnPrizeNavigationGoButtonClicked() override;
    // Leads to the same prizes page as the Go button, whichever prize was touched.
    void OnPrizeNavigationClaimButtonClicked(const std::string& prizeId) override;
    void OnPrizeNavigationClaimQuestsButtonClicked() override;
    // The rotating event's overload. It has no callback, so the widget that calls it is told
    // nothing about the outcome through this call.
    void OnClaimQuestButtonClicked(const std::string& questId) override;
    void OnQuestNavigationButtonClicked(const std::string& questId) override;
    // Opens the same VIP offer menu for every tier; the tier's id does not change what is shown.
    void OnQuestPurchaseTierButtonClicked(const std::string& tierId) override;
    void OnRankingButtonClicked() override;
    void OnQuestRotatingEventOfferButtonClicked() override;
    void OnSuperVideoOfferAccesButtonClicked() override;

    // For buttons that a prefab binds.
    void OnNoAdsClick();
    // The methods of this group have no entry in ButtonActions. Since a prefab refers to them, a
    // search through the code alone may not find their callers.
    void OnVipRewardButtonClicked();
    // Has no effect while the player is on an event island.
    void OnGeneralManagerButtonClicked();
    void OnIncrementalTravelBackToParkButton();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void UnSubscribeToEventsInternal() override;
    Sequence ShowInternal() override;
    Sequence HideInternal() override;
    void PostShow() override;
    void GainFocusInternal() override;
    void TickInternal(float deltaTime) override;

private:
    List<Ref<CanvasGroup>> Areas() const;
    void ListenToWidgets();
    void OnMenusSettled(const MenusSettledEvent& event);
    /// Once the player has been greeted, sales and "No Ads" open by themselves only here.
    void TryShowOffer();

    void RefreshPlainButtons();
    /// The season pass's button, in whichever form it has.
    void RefreshTemporaryQuestButton();
    void RefreshMultiplierButton();
    void RefreshEvolutionTracks();
    void RefreshAccessWidgets();
    void RefreshWeekdayEventWidget();

    void RefreshOffers();
    void RefreshPermanentOffers();

    // Sets whether the offer is visible and also gives it its model, in one call.
    void RefreshQuestRotatingEventOfferWidget();
    // True only if there is an event and it can be entered. The methods that read the event's
    // controller check this first and return when it is false.
    bool HasEnterableEvent() const;
    // The full pass: it settles both the countdown and the widgets of the event island, then
    // announces the event on the message bus. Use RefreshEventCountdownWidget when only the
    // countdown may have changed.
    void RefreshRotatingEventNotifications();
    // The light pass: it compares whether the countdown is wanted with whether it is visible, and
    // acts only when the two differ.
    void RefreshEventCountdownWidget();
    // Has an effect only for a quest event. It picks between the revamped widgets and the older
    // one, and shows the exit button with either.
    void ShowRotatingEventWidgets();
    // Switches off the widgets of both variants without asking which one is in use, so it is also
    // right when nothing was shown.
    void HideRotatingEventWidgets();

    // The pairs hold pointers to events that live inside the buttons. Each button in the list must
    // therefore be set before the call, and must outlive any use of the result. The list is built
    // anew on each call.
    List<std::pair<Event<>*, Action<>>> ButtonActions();
    void OnSettingsButtonClick();
    void OnMultiplyButtonClick();
    // Serves two buttons, the tools button and the collection button.
    void OnToolsButtonClick();
    void OnShopButtonClick();
    void OnPermanentUpgradeButtonClick();
    void OnManagementButtonClicked();
    void OnSaleButtonClick();
    // Serves both the ordinary stats button and the one for the world test.
    void OnStatsButtonClick();
    void OnSeasonSaleClick();
    void OnPiggyBankButtonClick();
    void OnStellarPrestigeButtonClicked();
    void OnQuestRotatingEventExitButtonClicked();
    void OnGeneratorManagersButtonClicked();
    void OnRouletteButtonClicked();
    void OnGoogleButtonClick();
    // Opens the platform's achievements screen, and once that closes saves the sign-in state and
    // refreshes the button.
    void ShowBadges();
    // Sets whether the Google button is present at all and which colour its icon has, from the
    // device's account and the sign-in state.
    void RefreshSocialStatus();

    Inject<GameplaySystem> _gameplaySystem;
    // Tells whether the current island is an event island, which decides what several handlers and
    // the event widgets do.
    Inject<MarketSystem> _marketSystem;
    Inject<IAuthenticationSystem> _authenticateSystem;
    Inject<IColorLibrary> _colorLibrary;
    Inject<MarketQuestSystem> _questSystem;
    Inject<SaleService> _salesService;
    Inject<GalvoraSeasonSaleEventListener> _seasonSaleEventListener;
    Inject<NoAdsSaleController> _noAdsController;
    // Knows the current event. Its controller is read only after HasEnterableEvent has answered
    // true.
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<IPiggyBankSystem> _piggyBankSystem;
    Inject<SeasonPassBonusUseCase> _seasonPassBonusService;
    Inject<TutorialSystem> _tutorialsSystem;
    Inject<SaveModeConverter> _saveModeConverter;
    Inject<UINavigationSystem> _uiNavigationSystem;
    Inject<QualitySealController> _qualitySealController;
    Inject<GeneralManagerController> _generalManagerController;
    Inject<NoAdsQualitySealComboController> _noAdsQualitySealComboController;
    Inject<IOneShotSaleDisplayService> _oneShotSaleDisplayService;
    Inject<UnaskedOffers> _unaskedOffers;
    Inject<IQuestRelatedRotatingEventUIService> _questRelatedRotatingEventUIService;
    Inject<IStellarPrestigeUIService> _stellarPrestigeUIService;
    // Carries out the claims and the navigation to event quests that the widgets ask for; the
    // handlers here mostly forward to it.
    Inject<IMainMenuUIService> _mainMenuUIService;
    Inject<MarketQuestsHelper> _questsHelper;
    Inject<IVipCampaignService> _vipCampaignService;
    Inject<ISeasonPassUIService> _seasonPassUIService;

    // The areas that come and go.
    Ref<CanvasGroup> _topContent;
    Ref<CanvasGroup> _bottomButtonsArea;
    Ref<CanvasGroup> _boostersArea;
    Ref<CanvasGroup> _boostersTimersArea;
    Ref<CanvasGroup> _leftButtonsArea;
    Ref<CanvasGroup> _rightButtonsArea;

    // The income multiplier.
    List<Ref<Label>> _multiplierBonusLabels;
    Ref<Label> _multiplierTimeLeftLabel;
    Ref<Node> _multiplierMarkerActive;
    Ref<Node> _multiplierMarkerInactive;
    Ref<Node> _vipCampaignMarkerActive;
    Ref<Node> _vipCampaignMarkerInactive;
    Ref<MarketButton> _multiplyButton;

    // Plain buttons and their markers.
    Ref<GalvoraButton> _settingsButton;
    // Bound to the same handler as _statsButton, so a change to that handler affects both.
    Ref<GalvoraButton> _statsButtonWorldTest;
    // Bound to the tools button's handler: both open the premium researches menu.
    Ref<GalvoraButton> _collectionButton;
    Ref<MarketButton> _googleButton;
    Ref<MarketButton> _statsButton;
    Ref<MarketButton> _toolsButton;
    Ref<MarketButton> _shopButton;
    Ref<MarketButton> _permanentResearchesButton;
    Ref<MarketButton> _managementButton;
    Ref<MarketButton> _stellarPrestigeButton;
    Ref<MarketButton> _generatorManagersButton;
    Ref<MarketButton> _rouletteAccessButton;
    Ref<MarketButton> _exitEventButton;
    Ref<Image> _googleIcon;
    Ref<Node> _buildNotification;
    Ref<Node> _migrationAvailableExclamation;
    // Switched on or off by RefreshRotatingEventProgress, which leaves it as it was when there is
    // no quest event.
    Ref<Node> _stellarPrestigeMarker;
    // Shown with the event widgets in both variants, since the player needs a way back to the
    // regular island in either.
    Ref<Node> _exitButtonContent;

    // Offers.
    Ref<SaleButton> _saleButton;
    Ref<SeasonSaleButton> _seasonSaleButton;
    Ref<PiggyBankButton> _piggyBankButton;
    Ref<TemporaryQuestButton> _temporaryQuestButton;
    Ref<SeasonPassOffersButton> _seasonPassOffersButton;
    Ref<NoAdsMainMenuWidget> _noAdsButton;
    Ref<QualitySealMainMenuWidget> _qualitySealButton;
    Ref<GeneralManagerMainMenuWidget> _generalManagerButton;
    Ref<NoAdsQualitySealComboMainMenuWidget> _noAdsQualitySealComboButton;
    Ref<NoAdsManagerWidget> _noAdsManagerWidget;
    Ref<ClientSaleButtonsContainer> _clientSaleButtonsContainer;
    Ref<PermanentBoostWidget> _generalManagerPermanentBoost;
    Ref<PermanentBoostWidget> _qualitySealPermanentBoost;
    Ref<PermanentBoostWidget> _noAdsPermanentBoost;
    Ref<VipRewardWidget> _vipRewardWidget;
    Ref<VideoRewardInfoWidget> _videoRewardInfoWidget;
    Ref<SeasonPassVideoRewardWidget> _seasonPassRewardWidget;

    // Features.
    Ref<AlertsBadgesControllerWidget> _badgesControllerWidget;
    Ref<BoostersControllerWidget> _boostersControllerWidget;
    Ref<QuestsBoardWidget> _questsBoardWidget;
    Ref<EvolutionTrackWidget> _evolutionTrackWidget;
    Ref<WorldEvolutionTrackWidget> _worldEvolutionTrackWidget;
    Ref<GachaponAccessWidget> _gachaponAccessWidget;
    Ref<ArcadeAccessWidget> _arcadeAccessWidget;
    Ref<Node> _arcadeAccessWidgetPanel;
    Ref<OrdersAccessWidget> _ordersAccessWidget;
    Ref<StarsVaultFullNotificationWidget> _starsVaultFullNotificationWidget;
    Ref<SeasonPassAccessWidget> _seasonPassAccessWidget;
    Ref<MainMenuNewSeasonPassOffersWidget> _newSeasonPassOffersWidget;
    Ref<StellarPrestigeButtonWidget> _stellarPrestigeButtonWidget;
    Ref<ProfitsWorldViewWidget> _profitsWorldViewWidget;
    Ref<SuperVideoOfferAccessWidget> _superVideoOfferAccessWidget;
    Ref<WeekdayEventMainMenuWidget> _weekdayEventWidget;

    // Rotating events.
    Ref<QuestRotatingEventAccessWidget> _questRotatingEventAccessWidget_Control;
    Ref<QuestRotatingEventAccessWidget> _questRotatingEventAccessWidget_Revamp;
    // The form without the revamp. The board and the ranking button below replace it when the
    // revamp is on, and the two forms are not shown together.
    Ref<QuestRotatingEventMainMenuWidget> _questRotatingEventMainMenuWidget;
    Ref<QuestRotatingEventBoardWidget> _questRotatingEventBoardWidget;
    Ref<RankingButtonWidget> _rankingButtonWidget;
    Ref<QuestRotatingEventOfferWidget> _questRotatingEventOfferWidget;

    // Has to point to one of the two candidates before the countdown is shown, hidden or
    // refreshed, because those methods dereference it unchecked.
    Ref<QuestRotatingEventAccessWidget> _questRotatingEventAccessWidget; ///< The one in use.
    // Handed to the sale popup as it stands when the sale button is touched, so it must match the
    // sale that the button advertises.
    Ref<SaleDynamicModel> _currentSaleDynamicModel;
    // All three flags start as false, so each permission is withheld until its setter is called
    // with true.
    bool _canShowOneShotPopup = false;
    bool _canShowFinishIslandReward = false;
    bool _canShowQuestPopup = false;
};

} // namespace game
