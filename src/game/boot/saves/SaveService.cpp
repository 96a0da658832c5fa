/*
 * Translates between the running park and the model that is saved. Saving gathers the market, its
 * islands and the record of each feature module into a new MarketSaveModel. Loading goes the other
 * way in a fixed order: park mode, quests, a first group of modules, the islands, then the second
 * group once the market system holds the new park. A module that throws on its record is offered
 * the other copy's and then a blank one, and each refusal is noted in refusedRecords. Loading also
 * changes the save it is given, so that it agrees with what the park received.
 */
#include "game/boot/saves/SaveService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/daily/IDailyCountersSystem.h"
#include "game/base/services/daily/IDailyFlagsService.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/GeneratorSaveModel.h"
#include "game/boot/saves/IslandSaveModel.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveModeConverter.h"
#include "game/features/boosters/drafts/DraftBoosterPersistentGeneratorService.h"
#include "game/features/boosters/drafts/GalvoraDraftPersistentGeneratorService.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/NoAdsItemsPersistentGeneratorService.h"
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/piggy_bank/PiggyBankPersistenceService.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/calendars/IDateEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/IEventsCalendarSystem.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/upgrades/IAdsUpgradeLevelsSystem.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/generators/employees/EmployeeModel.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/model/GeneratorModelFactory.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/model/MarketModel.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/progress_goals/ProgressGoalsExtraDataModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"

namespace game {

namespace {

// Counterpart of LoadGenerator, so a member added here has to be read there as well. Two things
// differ on the way back: the tier is worked out again from the level instead of being taken from
// productIndex, and construction progress is not written here at all, because it comes back from
// the construction module's own record.
Ref<GeneratorSaveModel> SaveGenerator(const Ref<GeneratorModelBase>& generator) {
    const Ref<GeneratorSaveModel> saved = New<GeneratorSaveModel>();
    saved->id = generator->id;
    saved->templateId = generator->TemplateId();
    saved->level = generator->Level();
    saved->productIndex = generator->TierIndex();
    saved->employeesBought = generator->employeesBought;
    saved->employeesGifted = generator->employeesGifted;
    saved->speedMultiplier = generator->speedMultiplier;
    saved->costMultiplier = generator->costMultiplier;
    saved->productionMultiplier = generator->productionMultiplier;
    saved->speedLevel = generator->SpeedLevel();
    saved->researchLevel = generator->queueLevel;
    saved->manager = generator->manager;
    if (const Ref<GeneratorModelCommon> common = generator.As<GeneratorModelCommon>()) {
        saved->camerasBought = common->camerasBought;
        saved->securityBought = common->securityBought;
        // The vault's state shrinks to one flag. Whatever is not waiting for collection comes back
        // as generating, with vaultSeconds telling how far it had got.
        saved->isVaultFull = common->vaultState == eGeneratorVaultState::WAITING_FOR_COLLECT;
        saved->vaultSeconds = common->vaultSeconds;
    }
    return saved;
}

/// An update may have given the island new zones, or taken some away.
void FitZonesToTables(IslandSaveModel& island, const IslandStaticModel& record) {
    const List<std::string> zoneIds = record.Zones();
    // With zones a and b in the save and b and c in the table, c gets a new record, b keeps its
    // own and a is dropped. LoadIsland needs this done before it builds generators, since it makes
    // one for each zone in the save.
    for (const std::string& zoneId : zoneIds) {
        island.GetOrAddZone(zoneId);
    }
    for (const std::string& zoneId : island.zones.Keys()) {
        if (!zoneIds.Contains(zoneId)) {
            Debug::Log("Zone with id " + zoneId + " is not defined on island static, removing from save model");
            island.zones.Remove(zoneId);
        }
    }
}

/// `module` is one that loads such records, or a function.
template <class Record, class Module>
void HandOver(const Ref<Record>& record, Module& module) {
    // The order of the tests decides which method is used: a callable first, then
    // LoadPersistentData, then Load. Modules whose loading method has another name, such as the
    // roulette, are passed as a lambda. A module that fits none of the three does not compile.
    if constexpr (std::is_invocable_v<Module&, const Ref<Record>&>) {
        module(record);
    } else if constexpr (requires { module.LoadPersistentData(record); }) {
        module.LoadPersistentData(record);
    } else {
        module.Load(record);
    }
}

/// A zone's own record and the construction module's have these members in common.
template <class Record>
void CopyConstruction(const Record& from, GeneratorModelBase& generator) {
    generator.firstBuildResearchCompleted = from.firstBuildResearchCompleted;
    generator.firstBuildConstructionEndTimestamp = from.firstBuildConstructionEndTimestamp;
    generator.constructionMilestonesResearched = from.constructionMilestonesResearched;
    generator.constructionMilestoneInProgressLevel = from.constructionMilestoneInProgressLevel;
    generator.constructionMilestoneEndTimestamp = from.constructionMilestoneEndTimestamp;
}

/// Only older saves have these times.
void LoadEmployeeTimes(const GeneratorSaveModel& saved, GeneratorModelBase& generator) {
    // Attraction rides and toilets keep the times that their new model starts with.
    if (generator.IsAttractionRide() || generator.IsToilet()) {
        return;
    }
    // The lists may differ in length. With five saved times and three employees, the first three
    // times are used; with two saved times, the third employee keeps its initial one.
    const int count = std::min(saved.employeesTimeLeft.Count(), generator.attractionEmployees.Count());
    for (int index = 0; index < count; ++index) {
        generator.attractionEmployees[index]->timeToEndProduction = saved.employeesTimeLeft[index];
    }
}

/// In older saves, one that was begun while the clock ran ahead can last for years.
void CapConstruction(GeneratorModelBase& ride, int now) {
    // A negative duration in the table counts as 0, so the limit cannot fall before the present.
    const int buildSeconds = std::max(ride.staticModel->first_build_construction_duration_seconds, 0);
    // No build can have longer to go than a full one. With now at 1000 and a build of 60 seconds,
    // a stored end of 5000 becomes 1060, while 1030 or 0 stays as it is.
    ride.firstBuildConstructionEndTimestamp = std::min(ride.firstBuildConstructionEndTimestamp, now + buildSeconds);

    // The lookup fills both variables, of which the cost is not needed here. When there is no data
    // for the level in progress, the milestone's end time is left alone.
    int cost = 0;
    int milestoneSeconds = 0;
    if (ride.TryGetConstructionMilestoneData(ride.constructionMilestoneInProgressLevel, cost, milestoneSeconds)) {
        ride.constructionMilestoneEndTimestamp =
            std::min(ride.constructionMilestoneEndTimestamp, now + milestoneSeconds);
    }
}

} // namespace

DESCRIBE(SaveService) {
    INJECT(_restartManager, _serverTimeController, _gameplaySystem, _marketSystem, _gameStaticModelProvider,
           _generatorModelFactory, _rotatingEventsService, _draftPersistentGeneratorService,
           _draftBoosterPersistentGeneratorService, _piggyBankPersistentGeneratorService,
           _noAdsItemsPersistentGeneratorService, _adsUpgradeSystem, _parkModesSystem, _progressGoalsExtraDataSystem,
           _questSystem, _noAdsSaleController, _qualitySealController, _generalManagerController,
           _noAdsQualitySealComboController, _eventsCalendarSystem, _seasonPassSystem, _prestigeService,
           _rotatingEventQuestsSystem, _researchesSystem, _tokenGeneratorSlotSystem, _dateEventsCalendarSystem,
           _generatorManagersSystem, _currenciesSystem, _gachaponService, _collectionsSystem, _dailyFlagsService,
           _vipCampaignService, _weekdayEventsSystem, _perksSystem, _minigamesTicketsService, _minigamesSystem,
           _dailyCountersSystem, _seasonPassQuestsService, _premiumBonusesSystem, _costRebalanceService, _videoService,
           _orderSystem, _orderBoosterSystem, _fakeRankingSystem, _evolutionCostsMultiplierSystem, _purchaseTiersSystem,
           _rouletteSystem, _constructionTimeSystem);
}

Ref<MarketSaveModel> SaveService::GenerateSaveModel() {
    const Ref<MarketModel> market = _gameplaySystem->GetMarketModel();
    // Without a park there is nothing to save, and callers have to expect null.
    if (!market) {
        return nullptr;
    }
    const Ref<MarketSaveModel> save = New<MarketSaveModel>();
    save->mode = _parkModesSystem->GeneratePersistentData();
    // The destination is saved instead of the current island, so a save made during a journey
    // resumes at its end. Loading sets both members from this one value.
    save->currentIslandId = market->islandToGo;
    save->timestamp = ParkTime();
    // This changes the live island, and has to come before the loop below, which copies the time
    // into the island's record. Afterwards the save's timestamp and the visit to the current
    // island agree to the second.
    market->currentIslandModel()->lastTimeVisited = save->timestamp;
    save->statistics = market->statistics;
    // Quests are written in two forms, as one list and by group. Loading prefers the groups and
    // turns to the list when they are absent.
    save->activeQuests = SavedQuests();
    save->activeQuestsByGroup = market->activeQuestsByGroup;
    for (const auto& [id, island] : market->islands) {
        // Once an evolution is ready, the island's present money and rides are not written, and
        // the state after the evolution takes their place.
        save->islands.Set(island->id, island->readyToEvolve ? SaveEvolvedIsland(*island) : SaveIsland(*island));
    }
    save->flashSaleEndTimestamp = market->flashSaleEndTimestamp;
    SaveModules(*save);
    return save;
}

int SaveService::ParkTime() const {
    // While the player is away, the park's time stands at the moment of leaving. A save made in
    // that state therefore does not swallow the time away, which would otherwise appear to have
    // been spent in the park.
    const std::optional<DateTime> awaySince = _restartManager->AwaySince();
    return awaySince ? static_cast<int>(awaySince->ToUnixSeconds()) : _serverTimeController->GetServerTimestamp();
}

Ref<IslandSaveModel> SaveService::SaveIsland(const IslandModel& island) {
    // The time away counts from this save on, so what the welcome back has yet to pay would be lost with the run.
    const double unpaid = island.moneyPending.GetTotalProduction();

    const Ref<IslandSaveModel> saved = New<IslandSaveModel>();
    saved->id = island.id;
    saved->evolution = island.evolution;
    saved->currentArena = island.currentArena;
    // With 100 in hand and 30 unpaid, 130 is saved, and a record of 120 rises to 130 with it. The
    // live island keeps its own figures, so saving twice does not add the unpaid amount twice.
    saved->money = island.money + unpaid;
    saved->recordMoney = std::max(island.recordMoney, saved->money);
    saved->accumulatedMoney = island.accumulatedMoney + unpaid;
    saved->lastTimeVisited = island.lastTimeVisited;
    saved->evolutionMultiplier = island.evolutionMultiplier;
    saved->shopsBuilded = island.shopsBuilded;
    saved->customersServed = island.customersServed;
    saved->prestigeSaveModel = _prestigeService->GenerateSaveModel(island.prestigeModel);
    // The prestige count follows the same income, so it needs the unpaid part too. On such islands
    // the prestige service must return a model, because it is written to without a test.
    if (island.staticModel->allows_prestige) {
        saved->prestigeSaveModel->moneyAccumulated += unpaid;
    }
    saved->claimedFinishReward = island.claimedFinishReward;
    for (const auto& [zoneId, generator] : island.zones) {
        // An empty zone is left out. If the table still lists it, FitZonesToTables gives it a new
        // record at the next load.
        if (generator) {
            saved->zones.Set(zoneId, SaveGenerator(generator));
        }
    }
    return saved;
}

/// From the moment that an evolution is paid for, the island is saved as it will start again.
Ref<IslandSaveModel> SaveService::SaveEvolvedIsland(const IslandModel& island) const {
    // Starts from the island's initial record, so levels, employees, prestige and whatever else is
    // not set below fall back to their starting values.
    const Ref<IslandSaveModel> saved = IslandSaveModel::CreateInitialModel(*_gameStaticModelProvider, island.id);
    saved->evolution = island.evolution;
    saved->currentArena = island.currentArena;
    saved->customersServed = island.customersServed;
    // The evolution's money comes on top of the initial sum: 50 at the start and 200 from the
    // evolution give 250. If the tables have no entry for this evolution, the initial sum stands
    // alone.
    if (const auto evolution = _gameStaticModelProvider->GetEvolutionModelByLevel(island.id, island.evolution)) {
        saved->money += evolution->evolution_money;
        saved->accumulatedMoney += evolution->evolution_money;
    }
    return saved;
}

void SaveService::SaveModules(MarketSaveModel& save) {
    save.rotatingEventSaveModel = _rotatingEventsService->GetSaveModel();
    save.rotatingEventQuests = _rotatingEventQuestsSystem->GeneratePersistentData();
    save.drafts = _draftPersistentGeneratorService->Save();
    save.draftBoosters = _draftBoosterPersistentGeneratorService->Save();
    save.piggyBank = _piggyBankPersistentGeneratorService->Save();
    save.eventsCalendar = _eventsCalendarSystem->GeneratePersistentData();
    save.seasonPasses = _seasonPassSystem->GeneratePersistentData();
    save.noAdsItems = _noAdsItemsPersistentGeneratorService->Save();
    save.upgradeAds = _adsUpgradeSystem->GeneratePersistentData();
    save.progressGoalsExtraData = _progressGoalsExtraDataSystem->GeneratePersistentData();
    save.progressGoalsEventExtraData = _progressGoalsExtraDataSystem->GenerateEventPersistentData();
    save.questsExtraRewards = _questSystem->ExtraRewards()->GeneratePersistentData();
    // These four offers are plain times and not records. They are copied directly in both
    // directions and have no fallback to the other copy.
    save.timedNoAdsFinishTimestamp = _noAdsSaleController->timedNoAdsFinishTimestamp;
    save.timedQualitySealFinishTimestamp = _qualitySealController->finishOfferTimeStamp;
    save.timedGeneralManagerFinishTimestamp = _generalManagerController->finishOfferTimeStamp;
    save.timedNoAdsQualitySealComboTimestamp = _noAdsQualitySealComboController->finishOfferTimeStamp;
    save.researches = _researchesSystem->GeneratePersistentData();
    save.tokenGeneratorsSlots = _tokenGeneratorSlotSystem->GeneratePersistentData();
    save.dateEventsCalendar = _dateEventsCalendarSystem->GeneratePersistentData();
    // The two older manager records stay unset in a new save. SaveModeConverter looks at exactly
    // those two to recognise an old one, so filling them here would offer the conversion again.
    save.generatorManagersV3 = _generatorManagersSystem->GeneratePersistentData();
    save.gachapon = _gachaponService->GeneratePersistentData();
    save.currencies = _currenciesSystem->GeneratePersistentData();
    save.collections = _collectionsSystem->GeneratePersistentData();
    save.dailyFlags = _dailyFlagsService->GeneratePersistentData();
    save.vipCampaign = _vipCampaignService->GeneratePersistentData();
    // This call returns nothing for the save. It stands before the weekday event, perk and ticket
    // records are taken, and moving it below them could leave its changes out of this save.
    _minigamesSystem->UpdatePersistentData();
    save.weekdayEvents = _weekdayEventsSystem->GeneratePersistentData();
    save.perks = _perksSystem->GeneratePersistentData();
    save.minigamesTickets = _minigamesTicketsService->GeneratePersistentData();
    save.counters = _dailyCountersSystem->GeneratePersistentData();
    save.seasonPassQuests = _seasonPassQuestsService->GeneratePersistentData();
    save.premiumBonuses = _premiumBonusesSystem->GeneratePersistentData();
    save.costRebalance = _costRebalanceService->GeneratePersistentData();
    save.video = _videoService->GeneratePersistentData();
    save.orders = _orderSystem->GeneratePersistentData();
    save.orderBoosters = _orderBoosterSystem->GeneratePersistentData();
    save.rankings = _fakeRankingSystem->GeneratePersistentData();
    save.evolutionCostsMultiplier = _evolutionCostsMultiplierSystem->GeneratePersistentData();
    save.purchaseTiers = _purchaseTiersSystem->GeneratePersistentData();
    save.roulette = _rouletteSystem->GeneratePersistentModel();
    save.constructionTime = _constructionTimeSystem->GeneratePersistentData();
}

Ref<MarketModel> SaveService::LoadSaveModel(MarketSaveModel& save, const Ref<MarketSaveModel>& otherCopy) {
    // Both members must be set before the first call of Load, which reads the one and adds to the
    // other. Refusals from an earlier load are forgotten here.
    _otherCopy = otherCopy;
    refusedRecords.Clear();
    _parkModesSystem->LoadPersistentData(save.mode);

    const Ref<MarketModel> market = New<MarketModel>();
    market->statistics = save.statistics;
    LoadActiveQuestsSaveModel(*market, save);
    market->currentIslandId = market->islandToGo = save.currentIslandId;

    // The construction module has to be among these, because each generator built in the loop
    // below asks it for progress. A module moved from one group to the other changes what it finds
    // when it loads.
    LoadModulesBeforeIslands(save);
    for (const auto& [id, island] : save.islands) {
        // LoadIsland also adds and removes zones in the save's own record, which is why the save
        // is not const.
        market->islands.Set(island->id, LoadIsland(*island));
    }
    market->flashSaleEndTimestamp = save.flashSaleEndTimestamp;
    // The modules in the second group load after this, when the market system already has the new
    // park and its islands.
    _marketSystem->SetModel(market);
    LoadModulesAfterIslands(save);
    return market;
}

template <class Record, class Module>
void SaveService::Load(MarketSaveModel& save, Ref<Record> MarketSaveModel::*record, Module&& module) {
    // Each round tries the record now in the save and, on failure, puts the next source's in its
    // place. With another copy the order is own, other, blank; without one it is own, blank. A
    // module can thus be called three times, so its loading has to replace what a failed try left
    // behind.
    for (const Ref<MarketSaveModel>& source : List<Ref<MarketSaveModel>>{_otherCopy, New<MarketSaveModel>()}) {
        if (!source) {
            continue;
        }
        try {
            HandOver(save.*record, module);
            return;
        } catch (const std::exception& error) {
            // One record can appear here twice, once for the save's own and once for the other
            // copy's.
            refusedRecords.Add(fmt::format("{}: {}", ClassName(typeid(Record)), error.what()));
            // The replacement goes into the save as well, so code that reads the save later sees
            // what the module was given.
            save.*record = (*source).*record;
        }
    }
    // Reached when each earlier try has failed, and the record is now a blank one. There is
    // nothing further to fall back on, so an exception from here ends the whole load.
    HandOver(save.*record, module);
}

void SaveService::LoadActiveQuestsSaveModel(MarketModel& market, MarketSaveModel& save) {
    // Absent and empty are different cases. Where the groups exist but are empty, they stay so,
    // and the single list is ignored. Where they are absent, they are created first, so the access
    // at the end is valid even if there was no list either.
    if (!save.activeQuestsByGroup) {
        save.activeQuestsByGroup.emplace();
        if (save.activeQuests) {
            save.activeQuestsByGroup->Set("MARKET_QUESTS", *save.activeQuests);
        }
    }
    market.activeQuestsByGroup = *save.activeQuestsByGroup;
}

void SaveService::LoadModulesBeforeIslands(MarketSaveModel& save) {
    Load(save, &MarketSaveModel::drafts, *_draftPersistentGeneratorService);
    Load(save, &MarketSaveModel::draftBoosters, *_draftBoosterPersistentGeneratorService);
    Load(save, &MarketSaveModel::piggyBank, *_piggyBankPersistentGeneratorService);
    Load(save, &MarketSaveModel::eventsCalendar, *_eventsCalendarSystem);
    Load(save, &MarketSaveModel::seasonPasses, *_seasonPassSystem);
    Load(save, &MarketSaveModel::noAdsItems, *_noAdsItemsPersistentGeneratorService);
    Load(save, &MarketSaveModel::upgradeAds, *_adsUpgradeSystem);
    Load(save, &MarketSaveModel::dateEventsCalendar, *_dateEventsCalendarSystem);
    Load(save, &MarketSaveModel::generatorManagersV3, *_generatorManagersSystem);
    Load(save, &MarketSaveModel::gachapon, *_gachaponService);
    Load(save, &MarketSaveModel::costRebalance, *_costRebalanceService);
    Load(save, &MarketSaveModel::video, *_videoService);
    Load(save, &MarketSaveModel::orders, *_orderSystem);
    Load(save, &MarketSaveModel::orderBoosters, *_orderBoosterSystem);
    Load(save, &MarketSaveModel::rankings, *_fakeRankingSystem);
    Load(save, &MarketSaveModel::purchaseTiers, *_purchaseTiersSystem);
    Load(save, &MarketSaveModel::roulette,
         [this](const auto& record) { _rouletteSystem->LoadPersistentModel(record); });
    // Must stay ahead of the islands: LoadConstruction reads from this module, and would otherwise
    // find progress from before this load or none.
    Load(save, &MarketSaveModel::constructionTime, *_constructionTimeSystem);
}

Ref<IslandModel> SaveService::LoadIsland(IslandSaveModel& saved) {
    // The island's id must be one that the tables know, because the result is used without a test.
    const Ref<IslandStaticModel> record = _gameStaticModelProvider->GetIslandStaticModel(saved.id);
    FitZonesToTables(saved, *record);

    const Ref<IslandModel> island = New<IslandModel>(record);
    island->id = saved.id;
    // The lower limit is the table's start index, which need not be 0. An evolution beyond the
    // last one is brought down to it.
    island->evolution = Clamp(saved.evolution, record->evolution_start_index, island->MaxEvolutionLevel());
    island->currentArena = saved.currentArena;
    island->money = saved.money;
    // Keeps the rule that the record is at least the money in hand, for saves where it is not. An
    // island saved during an evolution, where the record is not set, relies on this too.
    island->recordMoney = std::max(saved.recordMoney, saved.money);
    // A total of 0 is taken as missing and replaced by the money in hand: 0 earned with 500 in
    // hand loads as 500.
    island->accumulatedMoney = saved.accumulatedMoney != 0 ? saved.accumulatedMoney : saved.money;
    island->lastTimeVisited = saved.lastTimeVisited;
    island->evolutionMultiplier = saved.evolutionMultiplier;
    island->shopsBuilded = saved.shopsBuilded;
    island->customersServed = saved.customersServed;
    island->claimedFinishReward = saved.claimedFinishReward;
    // The island gets a prestige model in any case, so other code need not test for null. Without
    // a saved one it keeps its starting values.
    island->prestigeModel = New<PrestigeModel>();
    if (saved.prestigeSaveModel) {
        island->prestigeModel->prestigePoints = saved.prestigeSaveModel->prestigePoints;
        island->prestigeModel->moneyAccumulated = saved.prestigeSaveModel->moneyAccumulated;
    }

    for (const auto& [zoneId, zone] : saved.zones) {
        const Ref<GeneratorModelBase> generator = island->zones.Set(zoneId, LoadGenerator(*zone, island));
        // Needs the generator finished by LoadGenerator, since the limits on construction times
        // depend on its static model and its milestones.
        LoadConstruction(saved.id, zoneId, *zone, *generator);
    }
    return island;
}

Ref<GeneratorModelBase> SaveService::LoadGenerator(const GeneratorSaveModel& saved, const Ref<IslandModel>& island) {
    const Ref<GeneratorModelBase> generator = _generatorModelFactory->Create(saved.templateId, island);
    generator->id = saved.id;
    // The level is limited first and the tier then looked up from the result. With a maximum of
    // 100, a saved 120 loads as 100 with the tier that belongs to 100. Swapping the two lines
    // would pick the tier from the level before loading.
    generator->SetLevel(Clamp(saved.level, 0, generator->staticModel->max_level));
    generator->SetTierIndex(generator->FindIndexForLevel(generator->Level()));
    generator->employeesBought = saved.employeesBought;
    generator->employeesGifted = saved.employeesGifted;
    generator->speedMultiplier = saved.speedMultiplier;
    generator->costMultiplier = saved.costMultiplier;
    generator->productionMultiplier = saved.productionMultiplier;
    // Speed levels start at 1, so a saved 0 is raised to 1. The maximum is applied last and wins
    // if the two limits should conflict.
    generator->SetSpeedLevel(std::min(std::max(saved.speedLevel, 1), generator->MaxSpeedLevel()));
    generator->queueLevel = saved.researchLevel;
    generator->manager = saved.manager;
    if (const Ref<GeneratorModelCommon> common = generator.As<GeneratorModelCommon>()) {
        common->camerasBought = saved.camerasBought;
        common->securityBought = saved.securityBought;
        common->vaultState =
            saved.isVaultFull ? eGeneratorVaultState::WAITING_FOR_COLLECT : eGeneratorVaultState::GENERATING;
        common->vaultSeconds = std::max(0.0f, saved.vaultSeconds); // In this order NaN gives 0 too.
    }
    LoadEmployeeTimes(saved, *generator);
    return generator;
}

void SaveService::LoadConstruction(const std::string& islandId, const std::string& zoneId,
                                   const GeneratorSaveModel& saved, GeneratorModelBase& generator) {
    // The construction module's record takes precedence, and the zone's own members serve saves in
    // which the module has no entry for this zone. The two are not mixed, so all five values come
    // from one source.
    if (const auto construction = _constructionTimeSystem->TryGetGeneratorPersistentData(islandId, zoneId)) {
        CopyConstruction(*construction, generator);
    } else {
        CopyConstruction(saved, generator);
    }
    // The limit is applied after the copy and so covers both sources. It uses the server's time,
    // not the save's timestamp, because end times are compared with the present.
    CapConstruction(generator, _serverTimeController->GetServerTimestamp());
}

void SaveService::LoadModulesAfterIslands(MarketSaveModel& save) {
    Load(save, &MarketSaveModel::rotatingEventSaveModel, *_rotatingEventsService);
    Load(save, &MarketSaveModel::rotatingEventQuests, *_rotatingEventQuestsSystem);
    Load(save, &MarketSaveModel::progressGoalsExtraData, *_progressGoalsExtraDataSystem);
    // The progress goals module keeps two records. The lambda directs this one to its event
    // method, where passing the module itself would pick LoadPersistentData and overwrite the
    // record loaded just above.
    Load(save, &MarketSaveModel::progressGoalsEventExtraData,
         [this](const auto& record) { _progressGoalsExtraDataSystem->LoadEventPersistentData(record); });
    Load(save, &MarketSaveModel::questsExtraRewards, *_questSystem->ExtraRewards());
    _noAdsSaleController->timedNoAdsFinishTimestamp = save.timedNoAdsFinishTimestamp;
    _qualitySealController->finishOfferTimeStamp = save.timedQualitySealFinishTimestamp;
    _generalManagerController->finishOfferTimeStamp = save.timedGeneralManagerFinishTimestamp;
    _noAdsQualitySealComboController->finishOfferTimeStamp = save.timedNoAdsQualitySealComboTimestamp;
    Load(save, &MarketSaveModel::researches, *_researchesSystem);
    Load(save, &MarketSaveModel::tokenGeneratorsSlots, *_tokenGeneratorSlotSystem);
    Load(save, &MarketSaveModel::currencies, *_currenciesSystem);
    Load(save, &MarketSaveModel::collections, *_collectionsSystem);
    Load(save, &MarketSaveModel::dailyFlags, *_dailyFlagsService);
    LoadVipCampaignSaveModel(save);
    Load(save, &MarketSaveModel::weekdayEvents, *_weekdayEventsSystem);
    Load(save, &MarketSaveModel::perks, *_perksSystem);
    Load(save, &MarketSaveModel::minigamesTickets, *_minigamesTicketsService);
    Load(save, &MarketSaveModel::counters, *_dailyCountersSystem);
    Load(save, &MarketSaveModel::seasonPassQuests, *_seasonPassQuestsService);
    Load(save, &MarketSaveModel::premiumBonuses, *_premiumBonusesSystem);
    Load(save, &MarketSaveModel::evolutionCostsMultiplier, *_evolutionCostsMultiplierSystem);
}

void SaveService::LoadVipCampaignSaveModel(MarketSaveModel& save) {
    if (!save.vipCampaign) {
        // The lines below write into this record, so it has to exist even when the save has none.
        save.vipCampaign = New<VipCampaignPersistentModel>();
    }
    // These three members belong to an older form of the campaign, and GenerateSaveModel does not
    // fill them. If one of them is set, both values are copied, including a 0: three videos
    // watched and no end time give exactly that, whatever the newer record said.
    if (save.videoPrizeToCollect || save.finishVideoPowerUpTimestamp > 0 || save.videosWatchedForAdCampaign > 0) {
        save.vipCampaign->finishVideoPowerUpTimestamp = save.finishVideoPowerUpTimestamp;
        save.vipCampaign->videosWatchedForVipCampaign = save.videosWatchedForAdCampaign;
    }
    // Comes last so that the module receives the combined record. If it refuses that one, the
    // other copy's campaign is used as it stands, without its older members.
    Load(save, &MarketSaveModel::vipCampaign, *_vipCampaignService);
}

void SaveInstaller::InstallBindings(Container& container) {
    // SaveReader is not bound here, as it is built with the other copy of the save and gathers the
    // damage found in its reads.
    container.Bind<SaveModeConverter>();
    container.Bind<SaveService>();
}

} // namespace game
