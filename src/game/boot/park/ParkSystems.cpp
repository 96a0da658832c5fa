/*
 * Starts, ticks and tears down the systems that make up a park, and fixes the order in which they
 * do so. Start-up is split into stages: InitializePark relies on the foundations and modules,
 * since it uses currencies, managers and token slots that those stages have initialized. Tick then
 * drives the world first and the modules after it, mostly with a capped time step.
 * DisposeCurrentMarket clears the inhabitants and generators of one market, while Dispose closes
 * the systems themselves. The order of calls is the contract here, so move a line only after
 * checking what it reads.
 */
#include "game/boot/park/ParkSystems.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/server/game_events/BiGameEventSystem.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/base/services/daily/IDailyCountersSystem.h"
#include "game/base/services/daily/IDailyFlagsService.h"
#include "game/base/services/timers/ITimerSystem.h"
#include "game/base/services/video/VideoAdSystem.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/boosters/drafts/IDraftSystem.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/features/offers/interstitials/IInterstitialsService.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/ClientSaleViewRotationService.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/props/FairySystem.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/calendars/IDateEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/IEventsCalendarSystem.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/tutorials/dialogs/IDialogService.h"
#include "game/features/videos/upgrades/IAdsUpgradeLevelsSystem.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/hud/MainMenu.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/points/IPointsSystem.h"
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
#include "game/ui/GalvoraUISystem.h"

namespace game {

namespace {

// Frames per second, applied once in InitializeFoundations.
constexpr int TargetFrameRate = 60;

/// A hitch moves the park on by no more than this; real absences are caught up separately.
constexpr float LongestStepSeconds = 0.1f;

// Two hours, or 7200 seconds, of production; the log text in RepairMoney states the same length
// and must change with it.
constexpr double RepairedMoneySeconds = 2 * 60 * 60;

/// One clean-up that fails must not keep the next from running.
template <class CleanUp>
void Isolated(CleanUp cleanUp) {
    Guarded("An exception has been catched on change evolution visuals. Exception", cleanUp);
}

} // namespace

DESCRIBE(ParkSystems) {
    // The pool is requested by id, so it is the gameplay pool and not whichever one the type alone
    // would give.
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

void ParkSystems::InitializeFoundations(const Ref<Camera>& gameCamera) {
    _premiumResearches->Initialize();
    _tokenEntities->Initialize();
    _noAdsSale->Init();
    _timers->Initialize();
    _drafts->Initialize();
    _prestige->Initialize();
    _researches->Initialize();
    _tokenSlots->Initialize();
    // The walker gets the current time as its starting point, unlike its neighbours, which take no
    // argument.
    _unitWalk->Initialize(Time::SinceStart());

    Time::SetTargetFrameRate(TargetFrameRate);
    _pool->Init();
    // The camera is assigned before Initialize so that the selection already has it while setting
    // itself up.
    _selection->gameCamera = gameCamera;
    _selection->Initialize();
    _pathFinding->Init();
    _uiNavigation->Initialize();
}

void ParkSystems::InitializeModules() {
    _fakeRanking->Initialize();
    _rotatingEvents->Initialize();
    // Must follow the line above: the controller is read from the rotating events once they have
    // been initialized.
    _rotatingEventQuests->Initialize(_rotatingEvents->eventController());
    _dateEventsCalendar->Initialize();
    _eventsCalendar->Initialize();
    _seasonPasses->Initialize();
    // The first of two stages. InitializeInhabitants calls InitializeManagers later, when the
    // market is there.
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
    // Comes after the daily counters are initialized, because it tries to add counters of its own.
    _videoSpins->TryToCreateCounters();
    _premiumBonuses->Initialize();
    _orderBoosters->Initialize();
    _purchaseTiers->Initialize();
    _roulette->Initialize();
    _dialogs->Initialize();
}

void ParkSystems::InitializeWhileSceneryLoads() {
    _noAdsItems->Initialize();
    _adsUpgrades->Initialize();
    _draftBoosters->Initialize();
    _dailyPrizes->Initialize();
    _resourcesCache->Initialize();
    _epicResearchesUI->Initialize();
    _profitsView->Initialize();
}

void ParkSystems::InitializePark(bool isNewUser) {
    _market->Initialize();
    // Reads the current island, so it can't move above the market's initialization.
    _audio->SelectIsland(_market->CurrentIslandModel()->id);
    _orders->Initialize();
    _market->RefreshMarketVisuals();
    // The visuals are refreshed on both sides of this call: once for the island as loaded, and
    // again so that changes made by the simulated events show.
    _market->SimulateEventsForIslandCreation();
    _market->RefreshMarketVisuals();
    _quests->Initialize();
    // The quests must be initialized first, or these opening events would find none set up to
    // receive them. Returning players skip them, so their objectives are not sent again.
    if (isNewUser) {
        _quests->SendInitialQuestUniqueObjectiveEvents();
    }
    // Takes the total from the video system, so the sale starts from the number of ads already
    // watched.
    _noAdsSale->SyncAdsSeenStatistic(_videoAds->TotalVideosWatched());

    InitializeInhabitants();
    // Needs the currencies to read the balance and the market to work out earnings, so it stays
    // after both are set up.
    RepairMoney();

    _premiumResearches->RefreshAll();
    _saleRotation->Initialize();
    _clientSales->Initialize();
    // The rotation starts only now, after the client sales are initialized, although its own
    // Initialize ran before them.
    _saleRotation->InitRotation();
    _tutorials->Initialize();
    _worldGlobe->Initialize();
    _evolutionCosts->Initialize();
    // The multiplier is worked out before the next line logs the cost rebalance.
    _evolutionCosts->CalculateMultiplier();
    Debug::Log(_costRebalance->PrintCostRebalance());
    _market->TrySendRotatingEventEnterEvent(_market->Model()->currentIslandId);
}

void ParkSystems::InitializeInhabitants() {
    _points->Initialize();
    _managers->InitializeManagers();
    _seasonPassQuests->Initialize();
    // Second stage for the token slots: InitializeFoundations initialized them, and their
    // controllers are made now that the market exists. Path finding follows, after the controllers
    // are in place.
    _tokenSlots->GenerateControllers();
    _pathFinding->Manage();
    _qualitySeal->Initialize();
    _people->Init();
    _vips->Init();
    _videoRewardChoice->Init();
    _analytics->Initialize();
    // Subscribing is a separate step after Initialize, so no event reaches analytics before it is
    // set up.
    _analytics->SubscribeToEvents();
    _noAdsQualitySealCombo->Initialize();
    _generalManager->Initialize();
    _fairies->Initialize();
    _ui->Initialize();
    _moneyVans->Initialize();
    _boosters->Init();
}

void ParkSystems::RepairMoney() {
    // Zero is a valid balance and is left alone. A negative one is replaced, not topped up: -50
    // becomes exactly what the market earns in 7200 seconds.
    if (_currencies->GetAmount(CurrencyIds::Money) < 0) {
        Debug::LogError("#Market# Found money lower than 0. This should not happen. Resetting money. Simulating 2 "
                        "hours of production.");
        _currencies->SetAmount(CurrencyIds::Money, _market->CalculateEarnedMoneyByDuration(RepairedMoneySeconds));
    }
}

void ParkSystems::SimulateOffline(int seconds) {
    // These four measure the time from their own records.
    _draftBoosters->SimulateOffline();
    _noAdsItems->SimulateOffline();
    _adsUpgrades->SimulateOflline();
    _seasonPasses->SimulateOffline();

    // These three rely on the caller for the length of the absence, so the same number of seconds
    // goes to each.
    _minigameTickets->SimulateOffline(seconds);
    _orders->SimulateOffline(seconds);
    _orderBoosters->SimulateOffline(seconds);
}

void ParkSystems::Tick(float deltaTime) {
    // A frame of 0.016 s passes unchanged, while one of 2.5 s counts as 0.1 s. The full time still
    // goes to TickWorld, for the steps that need it.
    const float step = std::min(deltaTime, LongestStepSeconds);
    TickWorld(step, deltaTime);
    TickModules(step);
}

void ParkSystems::TickWorld(float step, float deltaTime) {
    // New walking work starts only when EndJob reports true, and the events of the last job are
    // handled before the next begins. Otherwise this frame leaves the walkers alone and the rest
    // of the world still ticks.
    if (_unitWalk->EndJob()) {
        _unitWalk->ProcessEvents();
        // Gets the uncapped time, as do the money vans below, so a long frame moves these further
        // than the rest of the park.
        _unitWalk->StartJob(deltaTime);
    }
    _market->Tick(step);
    _tokenSlots->Tick(step);
    _people->Tick(step);
    _vips->Tick(step);
    _cars->Tick(step);
    // Runs after people and checkouts have both ticked, so places are given out from this frame's
    // state.
    _checkouts->PlacePeopleOnCheckouts();
    _moneyVans->Tick(deltaTime);
    // Deleted people and cars are processed last, when no other step of this tick still has to
    // work with them.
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

void ParkSystems::StopWalking() {
    _uiNavigation->Dispose();
    // Unlike in TickWorld, the result is ignored and no new job follows. The job has to end before
    // the active units are reset, or it could still be working on them.
    _unitWalk->EndJob(true);
    _unitWalk->ResetActiveUnits();
}

void ParkSystems::DisposeCurrentMarket() {
    // Walking stops before anything is deleted, so no job is left moving people who are about to
    // go.
    StopWalking();
    _profitsView->Dispose();
    // Has to come before DeleteAllGenerators, because the managers are reached through the
    // generator controllers.
    DespawnManagers();
    // Each of these clean-ups is wrapped on its own, so when deleting the cars throws, people and
    // fairies are still cleared and the steps below still run.
    Isolated([&] { _cars->DeleteAll(); });
    Isolated([&] { _people->DeleteAll(); });
    Isolated([&] { _fairies->Dispose(); });

    _market->DeleteAllGenerators();
    // Goes further than the ResetActiveUnits in StopWalking, and comes after the people have been
    // deleted.
    _unitWalk->Reset();
    _vips->DestroyHelicopter();
    _ui->GetMainMenu().HideVipRewardWidget();
    _boosters->Dispose();
    // Undoes InitializeManagers only; the manager system itself lives on until Dispose.
    _managers->DisposeManagers();
    _ui->DestroyAllProgressWidgets();
}

void ParkSystems::DespawnManagers() {
    for (const auto& [zone, controller] : _market->CurrentIslandModel()->generatorControllers) {
        // A generator may have no manager, and a manager may have no controller; both cases are
        // skipped.
        if (const auto manager = controller->Manager(); manager && manager->ManagerController()) {
            manager->ManagerController()->DespawnFromWorld();
        }
    }
}

void ParkSystems::Dispose() {
    // Automatic sending ends first, before the systems below begin to close.
    _biGameEvents->DisableAutoSend();
    _parkModes->Dispose();
    _dailyPrizes->Dispose();
    _seasonPassQuests->Dispose();
    _unitWalk->Finish();
    _noAdsSale->Finish();
    _noAdsItems->Dispose();
    // StopWalking disposes the navigation too, so its Dispose must bear a second call when
    // DisposeCurrentMarket has run before.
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

} // namespace game
