/*
 * Lists what the park's save holds and makes its root object, either for a fresh park or from a
 * one-island save. Both ways start from the constructor, which creates part of the records, then
 * fill in the rest and add one island under `FirstIslandId`, whose content `IslandSaveModel`
 * builds. The header only forward-declares the record types, so their full definitions are
 * included here, where they are created.
 */
#include "game/boot/saves/MarketSaveModel.h"

#include "game/base/services/daily/IDailyCountersSystem.h"
#include "game/base/services/daily/IDailyFlagsService.h"
#include "game/boot/saves/IslandSaveModel.h"
#include "game/features/boosters/drafts/DraftBoosterPersistentGeneratorService.h"
#include "game/features/boosters/drafts/GalvoraDraftPersistentGeneratorService.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/features/offers/no_ads/NoAdsItemsPersistentGeneratorService.h"
#include "game/features/offers/piggy_bank/PiggyBankPersistenceService.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/OrderSettingsGameStaticModel.h"
#include "game/features/quests/CurrentQuestModel.h"
#include "game/features/quests/QuestsExtraRewardsSubcontroller.h"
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
#include "game/park/construction/ConstructionTimePersistentData.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/progress_goals/ProgressGoalsExtraDataModel.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

namespace game {

// This list decides what is saved: a member that is not named here is lost at the next load. The
// island and generator lists are in `IslandSaveModel.cpp`.
DESCRIBE(MarketSaveModel) {
    FIELDS(mode, currentIslandId, timestamp, claims, secondsSetBack, finishVideoPowerUpTimestamp, videoPrizeToCollect,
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

// These are the keys of the old format. `elapsedTime` and `costMultiplier` are listed with the
// others, but neither conversion carries them over.
DESCRIBE(SaveModel) {
    FIELDS(evolution, currentArena, timestamp, money, elapsedTime, finishVideoPowerUpTimestamp, videoPrizeToCollect,
           videosWatchedForAdCampaign, moneyOnPockets, zones, costMultiplier, evolutionMultiplier, shopsBuilded,
           customersServed, statistics, activeQuests);
}

// The records declared before `generatorManagers`, from `rotatingEventSaveModel` to
// `dateEventsCalendar`, are not created here and stay null until something sets them. A new record
// that readers expect to find needs a line in this list.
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

// `timestamp` is left at 0, as the save has not been written yet.
Ref<MarketSaveModel> MarketSaveModel::CreateInitialModel(const GalvoraGameStaticModelProvider& staticModel,
                                                         eParkModes mode) {
    const Ref<MarketSaveModel> save = New<MarketSaveModel>();
    save->mode = mode;
    // The constructor leaves these two null, so a fresh park has to create them itself.
    save->researches = New<ResearchesPersistentModel>();
    save->tokenGeneratorsSlots = New<TokenGeneratorSlotsPersistenceModel>();
    // The map key and the island's own id are the same string, and `currentIslandId` must name a
    // key of this map. Other islands have no entry yet.
    save->islands.Set(FirstIslandId, IslandSaveModel::CreateInitialModel(staticModel, FirstIslandId));
    save->currentIslandId = FirstIslandId;
    // The entry exists from the start, so a lookup finds 0 instead of falling back to its default
    // for an absent statistic.
    save->statistics.Set("MANAGER_ISLAND_PROGRESS", 0);
    // The order settings may be absent, and then the stars keep the value that the record was
    // created with. `orders` itself exists already, thanks to the constructor.
    if (const Ref<OrderSettingsGameStaticModel> orderSettings = staticModel.GetOrderSettingsStaticModel()) {
        save->orders->stars = orderSettings->order_start_stars;
    }
    return save;
}

// `mode` keeps its zero value, and `researches` and `tokenGeneratorsSlots` stay null, since the
// old format has nothing to fill them from.
Ref<MarketSaveModel> MarketSaveModel::CreateFromOld(const SaveModel& old) {
    const Ref<MarketSaveModel> save = New<MarketSaveModel>();
    save->currentIslandId = FirstIslandId;
    // The same time also becomes the island's `lastTimeVisited`, in the island's own conversion.
    save->timestamp = old.timestamp;
    save->finishVideoPowerUpTimestamp = old.finishVideoPowerUpTimestamp;
    save->videoPrizeToCollect = old.videoPrizeToCollect;
    save->videosWatchedForAdCampaign = old.videosWatchedForAdCampaign;
    save->statistics = old.statistics;
    // This gives the optional a value even when the old save had no quests: the array then holds
    // its three default null entries. `activeQuestsByGroup` stays without a value.
    save->activeQuests = old.activeQuests;
    // The old format kept the island's values at its top level, so the whole old save is passed on
    // and the island picks out its share.
    save->islands.Set(FirstIslandId, IslandSaveModel::CreateFromOld(old));
    return save;
}

} // namespace game
