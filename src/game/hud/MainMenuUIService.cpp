/*
 * Answers the main menu's questions about what to show and carries out its quest claims.
 * Visibility checks combine test groups, island type, tutorial progress and the state of the
 * feature systems, and are worked out afresh on each call, with no results kept. Widget models
 * come from the injection container. Claims go out to the quest systems; for market quests and
 * quest sets, callbacks then refresh the main menu, which in turn asks this service again. A
 * caller should run the matching visibility check before asking for a model that depends on an
 * event.
 */
#include "game/hud/MainMenuUIService.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallBase.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/evolution/ui/EvolutionTrackUIModel.h"
#include "game/features/gachapon/ui/GachaponAccessWidget.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidget.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/offers/super_video/ui/SuperVideoOfferAccessWidget.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/ui/OrdersAccessWidget.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestsExtraRewardsSubcontroller.h"
#include "game/features/quests/ui/QuestsBoardUIModel.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/ui/SeasonPassAccessWidget.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/arcade/ArcadeAccessWidget.h"
#include "game/features/world_map/ui/WorldEvolutionTrackWidgetUIModel.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/ui/generators/IGeneratorsUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IMainMenuUIService, MainMenuUIService);

// Names the members to be injected. Every Inject field of the class appears in one of these three
// lists, so a field added to the header needs an entry here too.
DESCRIBE(MainMenuUIService) {
    INJECT(_uiSystem, _marketSystem, _tutorialSystem, _prestigeService, _rotatingEventsService,
           _rotatingEventQuestsSystem, _researchesSystem, _diContainer, _questSystem, _questsHelper,
           _managersEventsService, _weekdayEventsSystem, _seasonPassSystem, _orderSytem, _questGroupRewardService,
           _questRotatingEventUIService, _tokenGeneratorSlotSystem, _videoDailySpinCounterSpinUseCases);
    INJECT(_rewardsUIService);
    INJECT(_generatorsUIService);
}

// Like the model getters below, this asks the container on each call and keeps no copy, so a
// widget that needs newer data has to be given a model again.
Ref<IGachaponAccessUIModel> MainMenuUIService::GetGachaponAccessModel() const {
    return _diContainer->Create<GachaponAccessUIModel>();
}

Ref<IArcadeAccessWidgetUIModel> MainMenuUIService::GetArcadeAccessModel() const {
    return _diContainer->Create<ArcadeAccessWidgetUIModel>();
}

Ref<IEvolutionTrackUIModel> MainMenuUIService::GetEvolutionTrackModel() const {
    return _diContainer->Create<EvolutionTrackUIModel>();
}

Ref<IWorldEvolutionTrackWidgetUIModel> MainMenuUIService::GetWorldEvolutionTrackModel() const {
    return _diContainer->Create<WorldEvolutionTrackWidgetUIModel>();
}

Ref<IQuestExtraRewardPopupUIModel> MainMenuUIService::GetExtraRewardPopupModel() const {
    return _diContainer->Create<QuestExtraRewardPopupUIModel>();
}

Ref<IQuestsBoardUIModel> MainMenuUIService::GetQuestsBoardModel() const {
    return _diContainer->Create<QuestsBoardUIModel>();
}

Ref<ISeasonPassAccessWidgetUIModel> MainMenuUIService::GetSeasonPassAccessWidgetUIModel() const {
    return _diContainer->Create<SeasonPassAccessWidgetUIModel>();
}

Ref<IOrdersAccessWidgetUIModel> MainMenuUIService::GetOrdersAccessWidgetUIModel() const {
    return _diContainer->Create<OrdersAccessWidgetUIModel>();
}

Ref<ISuperVideoOfferAccessWidgetUIModel> MainMenuUIService::GetSuperVideoOfferAccessWidgetUIModel() const {
    return _diContainer->Create<SuperVideoOfferAccessWidgetUIModel>();
}

Ref<IQuestRotatingEventOfferWidgetUIModel> MainMenuUIService::GetRotatingEventOfferModel() const {
    return _diContainer->Create<QuestRotatingEventOfferWidgetUIModel>();
}

// The event is looked up again here and is null when none is visible, so
// ShouldShowManagersEventWidget should be true before this is called.
Ref<IWeekdayEventMainMenuWidgetUIModel> MainMenuUIService::GetManagersEventWidgetUIModel() const {
    return _diContainer->Create<WeekdayEventMainMenuWidgetUIModel>(FindManagersEvent());
}

std::string MainMenuUIService::GetWorldMapFocusEvolutionId() const {
    return _marketSystem->CurrentEvolutionModel()->id;
}

// The service being available is not enough; a visible managers event must also be found.
bool MainMenuUIService::ShouldShowManagersEventWidget() const {
    return _managersEventsService->IsServiceAvailable() && FindManagersEvent();
}

// The island must allow prestige in either case. Beyond that, 10 points are enough while 9.9 are
// not, unless the prestige tutorial is completed, after which the points no longer matter.
bool MainMenuUIService::ShouldShowStellarPrestigeButton() const {
    return _marketSystem->CurrentIslandModel()->staticModel->allows_prestige &&
           (_prestigeService->GetPrestigePointsForCurrentMoneyAccumulated() >= SHOW_MAIN_MENU_BUTTON_THRESHOLD ||
            _tutorialSystem->IsCompleted(ETutorial::Prestige));
}

// Offered only on an event island during a quest event, and only until the player has the premium
// pass.
bool MainMenuUIService::ShouldShowQuestRotatingEventVipOfferButton() const {
    return _marketSystem->IsCurrentIslandEventIsland() && _rotatingEventsService->IsQuestEvent() &&
           !_rotatingEventQuestsSystem->HasPremiumPass();
}

bool MainMenuUIService::ShouldShowLabButton() const {
    return false;
}

bool MainMenuUIService::ShouldShowCollectionsButton() const {
    return false;
}

bool MainMenuUIService::ShouldShowGeneratorManagers() const {
    return HasBegun(ETutorial::ManagerV4Reward);
}

bool MainMenuUIService::ShouldShowGachaponElements() const {
    return false;
}

// False only when both hold: the island is an event island and a quest event is on. An event
// island with another kind of event still shows the button.
bool MainMenuUIService::ShouldShowDailyPrizesButton() const {
    return !_marketSystem->CurrentIslandModel()->staticModel->is_event_island ||
           !_rotatingEventsService->IsQuestEvent();
}

bool MainMenuUIService::ShouldShowPermanentResearchesButton() const {
    return _researchesSystem->IsAvailable();
}

bool MainMenuUIService::ShouldShowPremiumResearchesButton() const {
    return !_marketSystem->IsCurrentIslandEventIsland();
}

// The construction time test moves the starting point to a different tutorial; in both groups the
// points appear as soon as that tutorial is playing.
bool MainMenuUIService::ShouldShowDiscoveryPoints() const {
    return HasBegun(TestABUtils::ConstructionTime() ? ETutorial::BuildBackery : ETutorial::ManagerV4Reward);
}

// Tied to orders on purpose of one rule: a change to ShouldShowOrders changes the coins as well.
bool MainMenuUIService::ShouldShowPrestigeCoins() const {
    return ShouldShowOrders();
}

// Also decides ShouldShowArcadeCenter, so tickets and arcade appear and vanish together.
bool MainMenuUIService::ShouldShowMinigamesTickets() const {
    return TestABUtils::Minigames() && _weekdayEventsSystem->IsSystemAvailable();
}

bool MainMenuUIService::ShouldShowArcadeCenter() const {
    return ShouldShowMinigamesTickets();
}

bool MainMenuUIService::ShouldShowOrders() const {
    return TestABUtils::Orders() && _orderSytem->IsActive();
}

// All three questions are asked about the same spin id: the video must exist, the player must
// qualify and the daily counter must not be full. The existence check comes first and spares the
// other two when there is no such video.
bool MainMenuUIService::ShouldShowSuperVideoOffer() const {
    return TestABUtils::SuperVideos() &&
           _videoDailySpinCounterSpinUseCases->ExistSpinVideo(ISuperVideoOfferAccessWidgetUIModel::SpinId) &&
           _videoDailySpinCounterSpinUseCases->UserMeetRequirements(ISuperVideoOfferAccessWidgetUIModel::SpinId) &&
           !_videoDailySpinCounterSpinUseCases->IsInMaxCounter(ISuperVideoOfferAccessWidgetUIModel::SpinId);
}

// The current pass is used as a yes or no: no pass gives false. Event islands give false without
// asking for it.
bool MainMenuUIService::ShouldShowSeasonPass() const {
    return !_marketSystem->IsCurrentIslandEventIsland() && _seasonPassSystem->GetCurrentSeasonPass();
}

// Two separate reasons raise the alert: a common generator can be built, or, under the carnival
// revamp, a token slot is free and there is at least one legendary ride to assign. A free slot
// with 0 rides raises nothing.
bool MainMenuUIService::ShouldShowBuildAlert() const {
    return _marketSystem->CanBuildNewCommonGenerator() ||
           (TestABUtils::CarnivalRevamp() && _tokenGeneratorSlotSystem->IsAnySlotFree() &&
            _generatorsUIService->GetAssignableLegendaryRidesAmount() > 0);
}

// Needs the tutorial completed; unlike the checks that use HasBegun, one still playing does not
// count.
bool MainMenuUIService::ShouldShowRoulette() const {
    return TestABUtils::Roulette() && _tutorialSystem->IsCompleted(ETutorial::ManagerV4LevelUp);
}

// Reports the outcome through onQuestClaimed, with true on success and false on error. The
// callbacks copy what they need, since the parameters are references and the answer may arrive
// after this method has returned.
void MainMenuUIService::ClaimQuest(const std::string& questDynamicId, const Action<bool>& onQuestClaimed) {
    const auto onSuccess = [this, onQuestClaimed](CallBase&) {
        // The caller is told first and the menu redrawn afterwards. The board needs its own call
        // because Refresh does not include it.
        onQuestClaimed(true);
        _uiSystem->GetMainMenu().Refresh();
        _uiSystem->GetMainMenu().RefreshQuestsBoard();
    };
    const Ref<MarketQuestDynamicModel> quest = _questsHelper->GetQuestDynamicModel(questDynamicId);
    // The template id is read now, while the quest has just been looked up, and stored for the
    // warning. An unknown quest gives an empty id instead of a null access, and the claim is still
    // sent.
    const auto onError = [=, this, templateId = quest ? quest->template_id : ""](CallBase&) {
        Debug::LogWarning("Error claiming quest: " + questDynamicId + " with template id: " + templateId);
        onQuestClaimed(false);
        _uiSystem->Popups->ShowErrorPopup();
    };
    _questSystem->Claim(questDynamicId, _questSystem->GetIslandQuestGroup(), {this, onSuccess}, {this, onError});
}

void MainMenuUIService::ClaimExtraRewardQuest() {
    _questSystem->ExtraRewards()->ClaimReward(_questSystem->ExtraRewards()->GetFirstIndexClaimable());
}

// Prizes are shown and the event board refreshed only in the success callback, so until then the
// board keeps its state.
void MainMenuUIService::ClaimQuestSetReward() {
    const auto onSuccess = [this](const List<Ref<GachaPrizesModel>>& prizes) {
        _rewardsUIService->ShowRewards(prizes);
        _uiSystem->GetMainMenu().RefreshQuestRotatingEventBoard();
    };
    _questGroupRewardService->ClaimQuestGroupReward({this, onSuccess});
}

void MainMenuUIService::ClaimRotatingEventQuest(const std::string& questId) {
    _rotatingEventQuestsSystem->ClaimQuest(questId);
}

void MainMenuUIService::ClaimAllRotatingEventQuests() {
    _rotatingEventQuestsSystem->ClaimAllQuest();
}

void MainMenuUIService::NavigateToRotatingEventQuest(const std::string& questId) {
    _questRotatingEventUIService->NavigateToQuest(questId);
}

// True from the moment the tutorial plays and for good once completed. There may be no controller,
// in which case only completion counts.
bool MainMenuUIService::HasBegun(ETutorial tutorial) const {
    const Ref<TutorialsController> controller = _tutorialSystem->Controller();
    return _tutorialSystem->IsCompleted(tutorial) || (controller && controller->IsPlaying(tutorial));
}

// Gives the first visible event of the managers type, or null when the system is unavailable or
// nothing matches. If several match, the order returned by Find decides.
Ref<IWeekdayEventController> MainMenuUIService::FindManagersEvent() const {
    if (!_weekdayEventsSystem->IsSystemAvailable()) {
        return nullptr;
    }
    const auto events = _weekdayEventsSystem->Find([](const IWeekdayEventController& event) {
        return event.ShouldEventBeVisible() &&
               event.Model()->StaticModel()->Type() == WeekdayEventsConstants::MANAGERS_EVENT_TYPE;
    });
    return events.IsEmpty() ? nullptr : events.First();
}

} // namespace game
