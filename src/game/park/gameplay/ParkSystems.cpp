/*
 * Starts, advances, catches up and takes down the systems that make up the park, in a fixed order.
 * Startup is split into InitializeFoundations, InitializeModules, InitializeWhileSceneryLoads and
 * InitializePark; the last builds on the earlier ones, since it works with the token slots, path
 * finding, managers and currencies that they start. Tick then advances the world before the
 * modules. DisposeCurrentMarket clears what belongs to one island, while Dispose ends the systems
 * themselves.
 */
#include "game/park/gameplay/ParkSystems.h"

#include "game/events/calendars/IDateEventsCalendarSystem.h"
#include "game/events/calendars/IEventsCalendarSystem.h"
#include "game/events/daily/IDailyCountersSystem.h"
#include "game/events/daily/IDailyFlagsService.h"
#include "game/events/rotating/FairySystem.h"
#include "game/events/rotating/IRotatingEventQuestsSystem.h"
#include "game/events/rotating/RotatingEventsService.h"
#include "game/events/season_pass/ISeasonPassEventSystem.h"
#include "game/events/season_pass/ISeasonPassQuestsService.h"
#include "game/events/timers/ITimerSystem.h"
#include "game/events/weekday/IWeekdayEventsSystem.h"
#include "game/kernel/diagnostics/Debug.h"
#include "game/minigames/core/IMinigamesSystem.h"
#include "game/minigames/gachapon/IGachaponService.h"
#include "game/minigames/ranking/IFakeRankingSystem.h"
#include "game/minigames/roulette/IRouletteSystem.h"
#include "game/minigames/tickets/IMinigamesTicketsService.h"
#include "game/modules/offers/interstitials/IInterstitialsService.h"
#include "game/modules/offers/no_ads/GeneralManagerController.h"
#include "game/modules/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/modules/offers/no_ads/NoAdsSaleController.h"
#include "game/modules/offers/no_ads/QualitySealController.h"
#include "game/modules/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/modules/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/modules/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/modules/offers/sales/ClientSaleService.h"
#include "game/modules/offers/sales/ClientSaleViewRotationService.h"
#include "game/modules/offers/spins/VideoDailyCounterSpinUseCases.h"
#include "game/modules/offers/vip_campaign/IVipCampaignService.h"
#include "game/modules/progression/managers/IGeneratorManagersSystem.h"
#include "game/modules/progression/managers_events/IManagersEventsService.h"
#include "game/modules/progression/orders/IOrderBoosterSystem.h"
#include "game/modules/progression/orders/IOrderSystem.h"
#include "game/modules/progression/park_modes/IParkModesSystem.h"
#include "game/modules/progression/perks/IPerksSystem.h"
#include "game/modules/progression/points/IPointsSystem.h"
#include "game/modules/progression/prestige/IPrestigeService.h"
#include "game/modules/progression/researches/IResearchesSystem.h"
#include "game/modules/progression/token_entities/ITokenEntitySystem.h"
#include "game/modules/progression/token_slots/ITokenGeneratorSlotSystem.h"
#include "game/modules/shared/ads_upgrades/IAdsUpgradeLevelsSystem.h"
#include "game/modules/shared/collections/ICollectionsSystem.h"
#include "game/modules/shared/daily_prizes/GameDailyPrizeUseCases.h"
#include "game/modules/shared/drafts/DraftBoosterSystem.h"
#include "game/modules/shared/drafts/IDraftSystem.h"
#include "game/modules/shared/no_ads_items/NoAdsItemsService.h"
#include "game/modules/shared/resources/ResourceUtils.h"
#include "game/modules/shared/resources/eResource.h"
#include "game/modules/shared/world_globe/IWorldGlobeSystem.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/generators/boosters/BoostersSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/research/PremiumResearchSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/pools/SceneObjectPool.h"
#include "game/park/presentation/IProfitsWorldViewSystem.h"
#include "game/park/selection/SelectSystem.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/park/visitors/vip/VideoRewardChoiceService.h"
#include "game/park/visitors/walking/PathFindingSystem.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"
#include "game/quests/dialogs/IDialogService.h"
#include "game/quests/market/MarketQuestSystem.h"
#include "game/quests/tutorial/TutorialSystem.h"
#include "game/server/game_events/BiGameEventSystem.h"
#include "game/services/audio/AudioSystem.h"
#include "game/services/video/VideoAdSystem.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/facilities/epic_researches/IEpicResearchesUIService.h"
#include "game/ui/hud/main/MainMenu.h"
#include "game/ui/hud/navigation/UINavigationSystem.h"
#include "game/ui/shop/rewards/IResourcesCacheService.h"

namespace game::park {

namespace {

constexpr int TargetFrameRate = 60;

/// A hitch moves the park on by no more than this; real absences are caught up separately.
constexpr float LongestStepSeconds = 0.1f;

constexpr double RepairedMoneySeconds = 2 * 60 * 60;

/// One clean-up that fails must not keep the next from running.
template <class CleanUp>
void Isolated(CleanUp cleanUp) {
    Guarded("An exception has been catched on change evolution visuals. Exception", cleanUp);
}

} // namespace

DESCRIBE(ParkSystems) {
    INJECT_ID(_pool, SceneObjectPool::GameplayId);
    INJECT(_premiumResearches, _tokenEntities, _noAdsSale, _timers, _drafts, _prestige, _researches, _tokenSlots,
           _unitWalk, _selection, _pathFinding, _uiNavigation, _fakeRanking, _rotatingEvents, _rotatingEventQuests,
           _dateEventsCalendar, _eventsCalendar, _seasonPasses, _managers, _currencies, _gachapon, _dailyFlags,
           _vipCampaign, _collections, _piggyBank, _interstitials, _weekdayEvents, _managersEvents, _perks, _minigames,
           _minigameTickets, _dailyCounters, _videoSpins, _premiumBonuses, _orderBoosters, _purchaseTiers, _roulette,
           _dialogs, _noAdsItems, _adsUpgrades, _draftBoosters, _dailyPrizes, _resourcesCache, _epicResearchesUI,
           _profitsView, _market, _orders, _quests, _videoAds, _points, _seasonPassQuests, _qualitySeal, _people, _vips,
           _videoRewardChoice, _analytics, _noAdsQualitySealCombo, _generalManager, _fairies, _ui, _moneyVans,
           _boosters, _saleRotation, _clientSales, _tutorials, _worldGlobe, _evolutionCosts, _costRebalance, _cars,
           _checkouts, _audio, _biGameEvents, _parkModes);
}

// Comes before InitializePark, which later calls GenerateControllers on the token slots and Manage
// on the path finding, both started here.
void ParkSystems::InitializeFoundations(const Ref<Camera>& gameCamera) {
    _premiumResearches->Initialize();
    _tokenEntities->Initialize();
    _noAdsSale->Init();
    _timers->Initialize();
    _drafts->Initialize();
    _prestige->Initialize();
    _researches->Initialize();
    _tokenSlots->Initialize();
    _tokenEntities->Initialize();
    _unitWalk->Initialize(static_cast<float>(Time::SinceStart()));

    Time::SetTargetFrameRate(TargetFrameRate);
    _pool->Init();
    _selection->gameCamera = gameCamera;
    _selection->Initialize();
    _pathFinding->Init();
    _uiNavigation->Initialize();
}

void ParkSystems::InitializeModules() {
    _fakeRanking->Initialize();
    _rotatingEvents->Initialize();
    // The quests take the event controller from the rotating events, so those must be initialized
    // first.
    _rotatingEventQuests->Initialize(_rotatingEvents->eventController());
    _dateEventsCalendar->Initialize();
    _eventsCalendar->Initialize();
    _seasonPasses->Initialize();
    _managers->Initialize();
    _currencies->Initialize();
    _gachapon->Initialize();
    _dailyFlags->Initialize();
    _vipCampaign->Initialize();
    _collections->Initialize();
    _piggyBank->Initialize();
    _interstitials->Initialize();
    _weekdayEvents->Initialize();
    _managersEvents->Initialize();
    _perks->Initialize();
    _minigames->Initialize();
    _minigameTickets->Initialize();
    _dailyCounters->Initialize();
    _videoSpins->TryToCreateCounters();
    _premiumBonuses->Initialize();
    _orderBoosters->Initialize();
    _purchaseTiers->Initialize();
    _roulette->Initialize();
    _dialogs->Initialize();
}

// SimulateOffline later calls on the draft boosters, no-ads items and ads upgrades started here,
// so this stage must have run before it.
void ParkSystems::InitializeWhileSceneryLoads() {
    _noAdsItems->Initialize();
    _adsUpgrades->Initialize();
    _draftBoosters->Initialize();
    _dailyPrizes->Initialize();
    _resourcesCache->Initialize();
    _epicResearchesUI->Initialize();
    _profitsView->Initialize();
}

// The market comes first because what follows reads from it: the audio needs the current island's
// id, RepairMoney the production, and the last line the island for which the event is sent.
void ParkSystems::InitializePark(bool isNewUser) {
    _market->Initialize();
    _audio->SelectIsland(_market->CurrentIslandModel()->id);
    _orders->Initialize();
    // The visuals are refreshed on both sides of the simulated events: the first call shows the
    // loaded state, the second takes in what the events have changed.
    _market->RefreshMarketVisuals();
    _market->SimulateEventsForIslandCreation();
    _market->RefreshMarketVisuals();
    _quests->Initialize();
    // Sent only for a new user, and only after the quests have been initialized, since the quest
    // system itself sends them.
    if (isNewUser) {
        _quests->SendInitialQuestUniqueObjectiveEvents();
    }
    _noAdsSale->SyncAdsSeenStatistic(_videoAds->TotalVideosWatched());

    InitializeInhabitants();
    RepairMoney();

    _premiumResearches->RefreshAll();
    // The rotation is set up in two steps, with the client sales between them: InitRotation runs
    // once both services are initialized.
    _saleRotation->Initialize();
    _clientSales->Initialize();
    _saleRotation->InitRotation();
    _tutorials->Initialize();
    _worldGlobe->Initialize();
    _evolutionCosts->Initialize();
    _evolutionCosts->CalculateMultiplier();
    Debug::Log(_costRebalance->PrintCostRebalance());
    _market->TrySendRotatingEventEnterEvent(_market->Model()->currentIslandId);
}

// Runs in the middle of InitializePark, when the market, orders and quests are up. The managers,
// token slots and path finding get their second step here, after the first one they had in the
// earlier stages.
void ParkSystems::InitializeInhabitants() {
    _points->Initialize();
    _managers->InitializeManagers();
    _seasonPassQuests->Initialize();
    _tokenSlots->GenerateControllers();
    _pathFinding->Manage();
    _qualitySeal->Initialize();
    _people->Init();
    _vips->Init();
    _videoRewardChoice->Init();
    _analytics->Initialize();
    _analytics->SubscribeToEvents();
    _noAdsQualitySealCombo->Initialize();
    _generalManager->Initialize();
    _fairies->Initialize();
    _ui->Initialize();
    _moneyVans->Initialize();
    _boosters->Init();
}

// Only a balance below zero is touched; zero is left alone. The new amount replaces the old one
// and is not added to it: with a balance of -50 and two hours of production worth 3000, the player
// ends with 3000, not 2950.
void ParkSystems::RepairMoney() {
    const std::string money = ResourceUtils::ToStaticId(eResource::MONEY);
    if (_currencies->GetAmount(money) < 0) {
        Debug::LogError("#Market# Found money lower than 0. This should not happen. Resetting money. Simulating 2 "
                        "hours of production.");
        _currencies->SetAmount(money, _market->CalculateEarnedMoneyByDuration(RepairedMoneySeconds));
    }
}

// Belongs after the startup stages, since the systems it calls are started in three of them: the
// season passes, minigame tickets and order boosters in InitializeModules, the draft boosters,
// no-ads items and ads upgrades in InitializeWhileSceneryLoads, and the orders in InitializePark.
void ParkSystems::SimulateOffline(int seconds) {
    // These four measure the time from their own records.
    _draftBoosters->SimulateOffline();
    _noAdsItems->SimulateOffline();
    _adsUpgrades->SimulateOflline();
    _seasonPasses->SimulateOffline();

    _minigameTickets->SimulateOffline(seconds);
    _orders->SimulateOffline(seconds);
    _orderBoosters->SimulateOffline(seconds);
}

void ParkSystems::Tick(float deltaTime) {
    // A frame of 0.25 s gives a step of 0.1 s, while one of 0.016 s passes unchanged. The full
    // frame time goes along to TickWorld for the walk job and the money vans; TickModules gets
    // only the capped step.
    const float step = std::min(deltaTime, LongestStepSeconds);
    TickWorld(step, deltaTime);
    TickModules(step);
}

void ParkSystems::TickWorld(float step, float deltaTime) {
    // EndJob tells whether the walk job has finished. If it has not, its events wait and no new
    // job starts this frame, but the rest of the world still ticks. When it has, the events of the
    // finished job are handled before the next job begins.
    if (_unitWalk->EndJob()) {
        _unitWalk->ProcessEvents();
        _unitWalk->StartJob(deltaTime);
    }
    _market->Tick(step);
    _tokenSlots->Tick(step);
    _people->Tick(step);
    _vips->Tick(step);
    _cars->Tick(step);
    _checkouts->PlacePeopleOnCheckouts();
    _moneyVans->Tick(deltaTime);
    // Removal waits until the ticks above are over, so that nobody is taken away while a system
    // may still be working with them in this pass.
    _people->ProcessDeletedPeople();
    _cars->ProcessDeletedCars();
}

void ParkSystems::TickModules(float step) {
    _ui->Tick(step);
    _boosters->Tick(step);
    _adsUpgrades->Tick(step);
    _draftBoosters->Tick(step);
    _timers->Tick(step);
    _eventsCalendar->Tick(step);
    _noAdsItems->Tick(step);
    _dateEventsCalendar->Tick(step);
    _gachapon->Tick(step);
    _dailyFlags->Tick(step);
    _seasonPasses->Tick(step);
    _interstitials->Tick(step);
    _weekdayEvents->Tick(step);
    _perks->Tick(step);
    _minigames->Tick(step);
    _minigameTickets->Tick(step);
    _dailyCounters->Tick(step);
    _seasonPassQuests->Tick(step);
    _collections->Tick(step);
    _worldGlobe->Tick(step);
    _orders->Tick(step);
    _orderBoosters->Tick(step);
    _purchaseTiers->Tick(step);
    _dialogs->Tick(step);
    _audio->Tick(step);
    _rotatingEventQuests->Tick(step);
}

// Unlike TickWorld, this passes true and goes on without looking at the result. The job is ended
// before the units are reset because a job still running could be working on them.
void ParkSystems::StopWalking() {
    _unitWalk->EndJob(true);
    _unitWalk->ResetActiveUnits();
}

// Clears what stands on the current island. Walking stops first, because the people deleted below
// may still be on their way. The managers are despawned while the generators still exist, as they
// are reached through the generator controllers.
void ParkSystems::DisposeCurrentMarket() {
    StopWalking();
    _profitsView->Dispose();
    DespawnManagers();
    Isolated([&] { _cars->DeleteAll(); });
    Isolated([&] { _people->DeleteAll(); });
    Isolated([&] { _fairies->Dispose(); });

    _market->DeleteAllGenerators();
    // Reset waits until the deletion of people and cars has been attempted, whereas StopWalking at
    // the top only ended the job and reset the active units.
    _unitWalk->Reset();
    _vips->DestroyHelicopter();
    _ui->GetMainMenu().HideVipRewardWidget();
    _boosters->Dispose();
    _managers->DisposeManagers();
    _ui->DestroyAllProgressWidgets();
}

// Goes through the current island's generator controllers to reach the managers, so it must run
// before DeleteAllGenerators and while that island is still the current one.
void ParkSystems::DespawnManagers() {
    for (const auto& [zone, controller] : _market->CurrentIslandModel()->generatorControllers) {
        // A controller may have no manager, and a manager that is not unlocked is passed over, so
        // that only unlocked ones are asked to despawn.
        if (const auto manager = controller->Manager(); manager && manager->HasManagerUnlocked()) {
            manager->ManagerController()->DespawnFromWorld();
        }
    }
}

// Ends the systems for good when the park is destroyed. The list is kept by hand, so a new system
// that needs disposing has to be added here as well as to a startup stage. The profits view,
// fairies and boosters are disposed in DisposeCurrentMarket instead.
void ParkSystems::Dispose() {
    // Automatic sending is switched off before the first system is disposed, so that it is not
    // running while the rest goes down.
    _biGameEvents->DisableAutoSend();
    _parkModes->Dispose();
    _dailyPrizes->Dispose();
    _seasonPassQuests->Dispose();
    _unitWalk->Finish();
    _noAdsSale->Finish();
    _noAdsItems->Dispose();
    _uiNavigation->Dispose();
    _ui->Dispose();
    _prestige->Dispose();
    _rotatingEventQuests->Dispose();
    _tokenEntities->Dispose();
    _managers->Dispose();
    _currencies->Dispose();
    _gachapon->Dispose();
    _collections->Dispose();
    _resourcesCache->Dispose();
    _dailyFlags->Dispose();
    _vipCampaign->Dispose();
    _interstitials->Dispose();
    _weekdayEvents->Dispose();
    _perks->Dispose();
    _managersEvents->Dispose();
    _minigames->Dispose();
    _minigameTickets->Dispose();
    _dailyCounters->Dispose();
    _premiumBonuses->Dispose();
    _worldGlobe->Dispose();
    _points->Dispose();
    _orders->Dispose();
    _orderBoosters->Dispose();
    _fakeRanking->Dispose();
    _evolutionCosts->Dispose();
    _purchaseTiers->Dispose();
    _roulette->Dispose();
    _dialogs->Dispose();
}

} // namespace game::park
