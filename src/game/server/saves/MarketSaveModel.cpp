/*
 * Builds the save of the whole park, either fresh or from the older single-island form, and
 * describes the fields of both forms. The constructor creates most section objects, and the two
 * factory functions then fill in what differs. Both start from one island under FirstIslandId and
 * make it the current one. SaveModel keeps money, zones and evolution at its top level, while
 * MarketSaveModel holds such values per island in its islands map.
 */
#include "game/server/saves/MarketSaveModel.h"

#include "game/events/calendars/IDateEventsCalendarSystem.h"
#include "game/events/calendars/IEventsCalendarSystem.h"
#include "game/events/daily/IDailyCountersSystem.h"
#include "game/events/daily/IDailyFlagsService.h"
#include "game/events/rotating/IRotatingEventQuestsSystem.h"
#include "game/events/rotating/RotatingEventsService.h"
#include "game/events/season_pass/ISeasonPassEventSystem.h"
#include "game/events/season_pass/ISeasonPassQuestsService.h"
#include "game/events/weekday/IWeekdayEventsSystem.h"
#include "game/minigames/gachapon/IGachaponService.h"
#include "game/minigames/ranking/IFakeRankingSystem.h"
#include "game/minigames/roulette/IRouletteSystem.h"
#include "game/minigames/tickets/IMinigamesTicketsService.h"
#include "game/modules/offers/piggy_bank/PiggyBankPersistenceService.h"
#include "game/modules/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/modules/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/modules/offers/video/IVideoService.h"
#include "game/modules/offers/vip_campaign/IVipCampaignService.h"
#include "game/modules/progression/construction/ConstructionTimePersistentData.h"
#include "game/modules/progression/managers/IGeneratorManagersSystem.h"
#include "game/modules/progression/orders/IOrderBoosterSystem.h"
#include "game/modules/progression/orders/IOrderSystem.h"
#include "game/modules/progression/park_modes/IParkModesSystem.h"
#include "game/modules/progression/perks/IPerksSystem.h"
#include "game/modules/progression/progress_goals/ProgressGoalsExtraDataModel.h"
#include "game/modules/progression/researches/IResearchesSystem.h"
#include "game/modules/progression/token_slots/ITokenGeneratorSlotSystem.h"
#include "game/modules/shared/ads_upgrades/IAdsUpgradeLevelsSystem.h"
#include "game/modules/shared/collections/ICollectionsSystem.h"
#include "game/modules/shared/drafts/DraftBoosterPersistentGeneratorService.h"
#include "game/modules/shared/drafts/GalvoraDraftPersistentGeneratorService.h"
#include "game/modules/shared/no_ads_items/NoAdsItemsPersistentGeneratorService.h"
#include "game/modules/shared/tables/OrderSettingsGameStaticModel.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/quests/market/CurrentQuestModel.h"
#include "game/quests/market/QuestsExtraRewardsSubcontroller.h"
#include "game/server/saves/IslandSaveModel.h"

namespace game::server {

// A new section has to be named here to be part of the description. If it is an object that other
// code expects to exist, it also has to be created in the constructor.
DESCRIBE(MarketSaveModel) {
    FIELDS(mode, currentIslandId, timestamp, finishVideoPowerUpTimestamp, videoPrizeToCollect,
           videosWatchedForAdCampaign, statistics, activeQuests, activeQuestsByGroup, islands, test_flash_sales,
           flashSaleEndTimestamp, rotatingEventSaveModel, rotatingEventQuests, drafts, draftBoosters, piggyBank,
           eventsCalendar, seasonPasses, noAdsItems, upgradeAds, progressGoalsExtraData, progressGoalsEventExtraData,
           questsExtraRewards, researches, timedNoAdsFinishTimestamp, timedQualitySealFinishTimestamp,
           timedGeneralManagerFinishTimestamp, timedNoAdsQualitySealComboTimestamp, tokenGeneratorsSlots,
           dateEventsCalendar, generatorManagers, eventGeneratorManagers, generatorManagersV3, currencies, gachapon,
           collections, dailyFlags, vipCampaign, weekdayEvents, perks, minigamesTickets, counters, seasonPassQuests,
           premiumBonuses, costRebalance, video, orders, orderBoosters, rankings, evolutionCostsMultiplier,
           purchaseTiers, roulette, constructionTime);
}

// The older form has no islands map: money, zones and the shop and customer counters belong to the
// save itself, which is why CreateFromOld has to move them into an island.
DESCRIBE(SaveModel) {
    FIELDS(evolution, currentArena, timestamp, money, elapsedTime, finishVideoPowerUpTimestamp, videoPrizeToCollect,
           videosWatchedForAdCampaign, moneyOnPockets, zones, costMultiplier, evolutionMultiplier, shopsBuilded,
           customersServed, statistics, activeQuests);
}

// Each section gets an object of its own, so a new save can be written into without null checks;
// CreateInitialModel relies on this when it sets orders->stars. The three manager sections share a
// type but not an instance. New needs the full type of each section, hence the long list of
// includes above.
MarketSaveModel::MarketSaveModel()
    : generatorManagers(New<GeneratorManagersPersistentData>()),
      eventGeneratorManagers(New<GeneratorManagersPersistentData>()),
      generatorManagersV3(New<GeneratorManagersPersistentData>()),
      currencies(New<CurrenciesPersistentModel>()),
      gachapon(New<GachaponPersistentData>()),
      collections(New<CollectionsPersistentModel>()),
      dailyFlags(New<DailyFlagsPersistentModel>()),
      vipCampaign(New<VipCampaignPersistentModel>()),
      weekdayEvents(New<WeekdayEventsSystemPersistentModel>()),
      perks(New<PerksSystemPersistentData>()),
      minigamesTickets(New<MinigamesTicketsPersistenceData>()),
      counters(New<DailyCountersPersistentModel>()),
      seasonPassQuests(New<SeasonPassQuestsPersistentData>()),
      premiumBonuses(New<PremiumBonusesSystemPersistetData>()),
      costRebalance(New<CostRebalancePersistentData>()),
      video(New<VideoServicePersistentData>()),
      orders(New<OrderSystemPersistentData>()),
      orderBoosters(New<OrderBoostersPersistentModel>()),
      rankings(New<FakeRankingSystemPersistentModel>()),
      evolutionCostsMultiplier(New<EvolutionCostsMultiplierPersistentData>()),
      purchaseTiers(New<PurchaseTierSystemSaveModel>()),
      roulette(New<RoulettePersistentModel>()),
      constructionTime(New<ConstructionTimePersistentData>()) {}

// Makes the save of a player who starts from nothing in the given mode. The static tables supply
// the first island and, if they have order settings, the starting stars.
Ref<MarketSaveModel> MarketSaveModel::CreateInitialModel(const GalvoraGameStaticModelProvider& staticModel,
                                                         eParkModes mode) {
    const Ref<MarketSaveModel> save = New<MarketSaveModel>();
    save->mode = mode;
    // The constructor leaves this section and the next one out, so they are created here.
    save->researches = New<ResearchesPersistentModel>();
    save->tokenGeneratorsSlots = New<TokenGeneratorSlotsPersistenceModel>();
    // The same id serves as map key, as template id and, on the next line, as current island, so
    // currentIslandId points to an existing entry from the start.
    save->islands.Set(FirstIslandId, IslandSaveModel::CreateInitialModel(staticModel, FirstIslandId));
    save->currentIslandId = FirstIslandId;
    // The entry exists from the beginning, so a lookup finds 0 and not a missing key.
    save->statistics.Set("MANAGER_ISLAND_PROGRESS", 0);
    // The order settings may be absent, and then the stars keep the value that the orders section
    // was created with. With order_start_stars at 3, the save starts with 3 stars.
    if (const Ref<OrderSettingsGameStaticModel> orderSettings = staticModel.GetOrderSettingsStaticModel()) {
        save->orders->stars = orderSettings->order_start_stars;
    }
    return save;
}

// Turns a single-island save into a park save without changing the old one. Values that concern
// the whole park are carried over one by one: an old save with 3 watched campaign videos gives a
// new one with 3.
Ref<MarketSaveModel> MarketSaveModel::CreateFromOld(const SaveModel& old) {
    const Ref<MarketSaveModel> save = New<MarketSaveModel>();
    save->currentIslandId = FirstIslandId;
    save->timestamp = old.timestamp;
    save->finishVideoPowerUpTimestamp = old.finishVideoPowerUpTimestamp;
    save->videoPrizeToCollect = old.videoPrizeToCollect;
    save->videosWatchedForAdCampaign = old.videosWatchedForAdCampaign;
    // Statistics and active quests stay at park level in the new form as well, so they are not
    // passed down to the island.
    save->statistics = old.statistics;
    save->activeQuests = old.activeQuests;
    // The whole old save is handed on, so that the island can take its own values from it. The
    // result becomes the only island in the map, under the id already set as current.
    save->islands.Set(FirstIslandId, IslandSaveModel::CreateFromOld(old));
    return save;
}

} // namespace game::server
