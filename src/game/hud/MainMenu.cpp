/*
 * Runs the main HUD: it sets up its widgets, animates the whole surface in and out, and hands out
 * nodes and widgets that other code aims at. InitializeInternal picks the variants of the running
 * tests and makes this menu the listener of its widgets; SubscribeToEventsInternal then connects
 * the buttons. Showing slides and fades the areas in and refreshes the content on the way, while
 * gaining focus refreshes it again. State that can change without an event is polled in
 * TickInternal.
 */
#include "game/hud/MainMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/authentication/IAuthenticationSystem.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/ui/BoostersControllerWidget.h"
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidget.h"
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
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/piggy_bank/ui/PiggyBankButton.h"
#include "game/features/offers/sales/IOneShotSaleDisplayService.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/ui/ClientSaleButton.h"
#include "game/features/offers/sales/ui/ClientSaleButtonsContainer.h"
#include "game/features/offers/sales/ui/SaleButton.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"
#include "game/features/offers/season_sales/ui/SeasonSaleButton.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/prestige/ui/IStellarPrestigeUIService.h"
#include "game/features/prestige/ui/StellarPrestigeButtonWidget.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/ui/SeasonPassVideoRewardWidget.h"
#include "game/features/season_pass/ui/classic/SeasonPassOffersButton.h"
#include "game/features/season_pass/ui/classic/TemporaryQuestButton.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/videos/ui/VideoRewardInfoWidget.h"
#include "game/features/videos/ui/VipRewardWidget.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/presentation/ProfitsWorldViewWidget.h"
#include "game/ui/animations/UIAnimations.h"
#include "game/ui/badges/AlertIndicator.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/Menu.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

// The distance for both the top and the bottom area, on the way in and on the way out.
constexpr float SlideDistance = 100;
// Holds back the slides, the fade of the top content and the refresh, while the other areas start
// to fade at once.
constexpr float SlideDelaySeconds = 0.1f;

} // namespace

DESCRIBE(MainMenu) {
    INJECT(_gameplaySystem, _marketSystem, _authenticateSystem, _colorLibrary, _questSystem, _salesService,
           _seasonSaleEventListener, _noAdsController, _rotatingEventsService, _draftBoosterSystem, _piggyBankSystem,
           _seasonPassBonusService, _tutorialsSystem, _saveModeConverter, _uiNavigationSystem, _qualitySealController,
           _generalManagerController, _noAdsQualitySealComboController, _oneShotSaleDisplayService,
           _questRelatedRotatingEventUIService, _stellarPrestigeUIService, _mainMenuUIService, _questsHelper);
    INJECT(_vipCampaignService, _seasonPassUIService, _unaskedOffers);
    FIELDS(_topContent, _bottomButtonsArea, _boostersArea, _boostersTimersArea, _leftButtonsArea, _rightButtonsArea,
           _multiplierBonusLabels, _multiplierTimeLeftLabel, _multiplierMarkerActive, _multiplierMarkerInactive,
           _vipCampaignMarkerActive, _vipCampaignMarkerInactive, _multiplyButton, _googleButton, _statsButton,
           _toolsButton, _shopButton, _permanentResearchesButton, _managementButton, _stellarPrestigeButton,
           _generatorManagersButton, _rouletteAccessButton, _exitEventButton, _googleIcon, _buildNotification,
           _migrationAvailableExclamation, _stellarPrestigeMarker, _exitButtonContent, _saleButton, _seasonSaleButton,
           _piggyBankButton);
    // The two variants of the rotating event's access widget are listed as fields, not among the
    // parts below, because InitializeInternal adds the chosen one itself.
    FIELDS(_temporaryQuestButton, _seasonPassOffersButton, _badgesControllerWidget, _arcadeAccessWidgetPanel,
           _questRotatingEventAccessWidget_Control, _questRotatingEventAccessWidget_Revamp);
    PARTS(_settingsButton, _statsButtonWorldTest, _collectionButton, _clientSaleButtonsContainer, _vipRewardWidget,
          _boostersControllerWidget, _noAdsManagerWidget, _seasonPassRewardWidget, _noAdsButton, _qualitySealButton,
          _generalManagerButton, _noAdsQualitySealComboButton, _generalManagerPermanentBoost,
          _qualitySealPermanentBoost, _noAdsPermanentBoost, _questRotatingEventMainMenuWidget,
          _questRotatingEventBoardWidget, _rankingButtonWidget, _gachaponAccessWidget, _evolutionTrackWidget,
          _worldEvolutionTrackWidget, _questsBoardWidget, _videoRewardInfoWidget, _weekdayEventWidget,
          _arcadeAccessWidget, _newSeasonPassOffersWidget, _seasonPassAccessWidget, _ordersAccessWidget,
          _starsVaultFullNotificationWidget, _stellarPrestigeButtonWidget);
    PARTS(_questRotatingEventOfferWidget, _profitsWorldViewWidget, _superVideoOfferAccessWidget);
    METHODS(OnNoAdsClick, OnVipRewardButtonClicked, OnGeneralManagerButtonClicked, OnIncrementalTravelBackToParkButton);
}

// This getter and the similar ones below dereference their widget without a check, so they need a
// menu whose fields have been filled in.
Node& MainMenu::GachaponTicketsTarget() const {
    return _gachaponAccessWidget->GetNode();
}

Node& MainMenu::PiggyBankTarget() const {
    return _piggyBankButton->GetNode();
}

Node& MainMenu::ArcadeTicketsTarget() const {
    return _arcadeAccessWidget->TicketsTarget();
}

Node& MainMenu::QuestsBoardTarget() const {
    return _questsBoardWidget->GetNode();
}

// Asks the test on every call, so callers should fetch the node when they need it and not assume
// which widget it belongs to.
Node& MainMenu::GetSeasonPassWidgetSceneObject() const {
    return TestABUtils::SeasonPassRevamp() ? _seasonPassAccessWidget->GetNode() : _temporaryQuestButton->GetNode();
}

// Takes the dynamic id of a quest, while GetQuestWidgetPosition below takes the static one; both
// are strings, so the compiler won't catch a mix-up. The result is a Ref, which can be empty,
// unlike the references returned above.
Ref<Node> MainMenu::GetQuestProgressPosition(const std::string& dynamicId) const {
    return _questsBoardWidget->GetQuestProgressPosition(dynamicId);
}

Ref<Node> MainMenu::GetQuestWidgetPosition(const std::string& staticId) const {
    return _questsBoardWidget->GetQuestWidgetPosition(staticId);
}

VideoRewardInfoWidget& MainMenu::GetVideoRewardInfoWidget() const {
    return *_videoRewardInfoWidget;
}

QuestsBoardWidget& MainMenu::GetQuestsBoardWidget() const {
    return *_questsBoardWidget;
}

OrdersAccessWidget& MainMenu::GetOrdersAccessWidget() const {
    return *_ordersAccessWidget;
}

StarsVaultFullNotificationWidget& MainMenu::GetStarsVaultFullNotificationWidget() const {
    return *_starsVaultFullNotificationWidget;
}

VipRewardWidget& MainMenu::GetVipRewardWidget() const {
    return *_vipRewardWidget;
}

WeekdayEventMainMenuWidget& MainMenu::GetWeekdayEventWidget() const {
    return *_weekdayEventWidget;
}

StellarPrestigeButtonWidget& MainMenu::GetStellarPrestigeButtonWidget() const {
    return *_stellarPrestigeButtonWidget;
}

QuestRotatingEventBoardWidget& MainMenu::GetQuestRotatingEventBoardWidget() const {
    return *_questRotatingEventBoardWidget;
}

// Valid only after InitializeInternal, which assigns the chosen variant.
QuestRotatingEventAccessWidget& MainMenu::GetQuestRotatingEventAccessWidget() const {
    return *_questRotatingEventAccessWidget;
}

// The base class goes first. The variant of the access widget must be chosen before AddPart
// dereferences it, and the widgets get their listener last, once the parts are in place.
void MainMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Written on every initialisation, not just the first.
    platform::Preferences::SetBool(FIRST_SESSION, true);
    // The listener is held weakly, so the quest system doesn't keep this menu alive.
    _questSystem->SetListener(Action<>(this, &MainMenu::RefreshTemporaryQuestButton).Weakly());
    // Initialising again also clears these three flags, so a permission granted earlier doesn't
    // carry over.
    _canShowOneShotPopup = false;
    _canShowFinishIslandReward = false;
    _canShowQuestPopup = false;

    // The permanent boosts are hidden in one case: on an event island whose event isn't a quest
    // event. A normal island shows them whatever the event, and a quest event shows them even on
    // its island.
    const bool hasPermanentBoosts =
        !_marketSystem->IsCurrentIslandEventIsland() || _rotatingEventsService->IsQuestEvent();
    _generalManagerPermanentBoost->GetNode().SetActive(hasPermanentBoosts);
    _qualitySealPermanentBoost->GetNode().SetActive(hasPermanentBoosts);
    // The choice is made once here and kept in the field, so later code needn't ask the test
    // again.
    _questRotatingEventAccessWidget = TestABUtils::CarnivalRevamp() ? _questRotatingEventAccessWidget_Revamp
                                                                    : _questRotatingEventAccessWidget_Control;

    _badgesControllerWidget->Initialize();
    AddPart(*_questRotatingEventAccessWidget);
    _newSeasonPassOffersWidget->SetData(_seasonPassUIService->CreateMainMenuNewSeasonPassOffersWidgetModel());
    ListenToWidgets();
}

// The buttons are wired from the pairs that ButtonActions returns, so a new button with a plain
// click action belongs in that list and not here.
void MainMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(Localization::LanguageChanged(), {this, &MainMenu::RefreshQuestsBoard});
    Listen(*MessageBus, &MainMenu::OnMenusSettled);
    for (const auto& [click, action] : ButtonActions()) {
        Listen(*click, action);
    }
    // These two manage their own subscriptions, so each needs its counterpart in
    // UnSubscribeToEventsInternal.
    _temporaryQuestButton->SuscribeToEvents();
    _seasonPassOffersButton->SuscribeToEvents();
}

// Mirrors the two explicit calls above; leaving one out would keep that button subscribed after
// the menu has let go.
void MainMenu::UnSubscribeToEventsInternal() {
    MarketMenu::UnSubscribeToEventsInternal();
    _temporaryQuestButton->UnSuscribeToEvents();
    _seasonPassOffersButton->UnSuscribeToEvents();
}

Sequence MainMenu::ShowInternal() {
    RefreshSocialStatus();
    // The bottom area starts 100 below its place and the top content 100 above. Both are set
    // before the sequence exists, so neither is seen at rest before it slides in.
    _bottomButtonsArea->GetComponent<RectTransform>()->SetAnchoredPosition({0, -SlideDistance});
    _topContent->GetComponent<RectTransform>()->SetAnchoredPosition({0, SlideDistance});
    _topContent->GetNode().SetActive(true);
    // Invisible from the start, because its fade begins only after the delay and the content would
    // otherwise show during that gap.
    _topContent->SetAlpha(0);

    const Sequence sequence = NewSequence().SetId(UIConstants::SequenceId);
    // Appended to an empty sequence, so it runs at time 0 and makes the surface visible before the
    // areas fade in on it.
    sequence.AppendCallback({this, [this] { _surfaceGroup->SetAlpha(1); }});
    for (const Ref<CanvasGroup>& area : Areas()) {
        // The top content waits so that its fade starts together with its slide; the bottom area
        // already fades while it waits for its own.
        sequence.Insert(area == _topContent ? SlideDelaySeconds : 0,
                        UIAnimations::ShowGroupFadeIn(*area, ANIMATION_DURATION));
    }
    // The distances have the opposite sign of the starting offsets: the bottom area moves up and
    // the top content down.
    return sequence
        .Insert(SlideDelaySeconds, UIAnimations::ShowVerticalIn(*_bottomButtonsArea, ANIMATION_DURATION, SlideDistance))
        .Insert(SlideDelaySeconds, UIAnimations::ShowVerticalIn(*_topContent, ANIMATION_DURATION, -SlideDistance))
        .InsertCallback(SlideDelaySeconds, {this, &MainMenu::Refresh})
        .AppendCallback({this, &MainMenu::RefreshTemporaryQuestButton});
}

// The reverse of ShowInternal but without a delay: everything is inserted at 0, so slides and
// fades run together. The signs match the starting offsets there, so each area leaves on the side
// it came from.
Sequence MainMenu::HideInternal() {
    const Sequence sequence = NewSequence().SetId(UIConstants::SequenceId);
    sequence.Insert(0, UIAnimations::HideVerticalOut(*_bottomButtonsArea, ANIMATION_DURATION, -SlideDistance, false));
    sequence.Insert(0, UIAnimations::HideVerticalOut(*_topContent, ANIMATION_DURATION, SlideDistance, false));
    for (const Ref<CanvasGroup>& area : Areas()) {
        sequence.Insert(0, UIAnimations::HideGroupFadeOut(*area, ANIMATION_DURATION));
    }
    return sequence;
}

// Redraws the quests board once more after the showing, in addition to the Refresh that runs
// during the animation.
void MainMenu::PostShow() {
    MarketMenu::PostShow();
    RefreshQuestsBoard();
}

// The order matters: the HUD is brought up to date first, so a reward menu that opens at the end
// appears over current content.
void MainMenu::GainFocusInternal() {
    RefreshOnGainFocus();
    Refresh();
    TryShowFinishIslandRewardMenu();
}

// Polls on every tick, so these calls should stay cheap. The elapsed time isn't used.
void MainMenu::TickInternal(float deltaTime) {
    // On an event island the button is off and, as the first test fails, the bonus service isn't
    // asked.
    _seasonPassRewardWidget->SetEnabledState(!_marketSystem->IsCurrentIslandEventIsland() &&
                                             _seasonPassBonusService->IsVideoRewardButtonAvailable());
    RefreshPermanentOffers();
}

// Shared by ShowInternal and HideInternal, so an area added here fades both ways. The top content
// has to stay in the list, since ShowInternal recognises it there to delay its fade.
List<Ref<CanvasGroup>> MainMenu::Areas() const {
    return {_topContent, _bottomButtonsArea, _boostersArea, _boostersTimersArea, _leftButtonsArea, _rightButtonsArea};
}

// This menu is the listener for all of these widgets, so it has to implement the interface each
// one expects. A new widget that reports back to the menu needs its line here.
void MainMenu::ListenToWidgets() {
    _gachaponAccessWidget->SetListener(this);
    _evolutionTrackWidget->SetListener(this);
    _worldEvolutionTrackWidget->SetListener(this);
    // The board takes two listeners, and the menu fills both roles.
    _questsBoardWidget->SetListeners(this, this);
    _arcadeAccessWidget->SetListener(this);
    _newSeasonPassOffersWidget->SetListener(this);
    _seasonPassAccessWidget->SetListener(this);
    _ordersAccessWidget->SetListener(this);
    _starsVaultFullNotificationWidget->SetListener(this);
    _rankingButtonWidget->SetListener(this);
    _questRotatingEventBoardWidget->SetListener(this);
    _questRotatingEventOfferWidget->SetListener(this);
    _superVideoOfferAccessWidget->SetListener(this);
}

} // namespace game
