/*
 * Binds the game's static tables to the keys of the data bundle and answers lookups in them. The
 * constructor names the derived record types of the inherited tables, Describe says which key
 * fills which of the class's own tables, and the getters read what was filled. Lookups by id give
 * a null Ref on a miss but differ in whether they also log it: some are silent, others go through
 * FindOrLog or write the error themselves. Searches by anything other than the id walk a whole
 * table.
 */
#include "game/park/tables/MarketGameStaticModel.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/boosters/drafts/DraftBoosterStaticModel.h"
#include "game/features/boosters/drafts/GalvoraDraftConfigurationStaticModel.h"
#include "game/features/collections/GameCollectibleRarityStaticModel.h"
#include "game/features/collections/GameCollectibleStaticModel.h"
#include "game/features/collections/GameCollectionSettingsStaticModel.h"
#include "game/features/collections/GameCollectionStaticModel.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/gachapon/GachaponGameStaticModel.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/legendary_rides/tokens/GameTokenEntityStaticModel.h"
#include "game/features/managers/GeneratorManagerRarityStaticModel.h"
#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers_event/ManagersEventGameStaticModel.h"
#include "game/features/managers_event/perks/PerkGameStaticModel.h"
#include "game/features/minigames/MinigameGameStaticModel.h"
#include "game/features/minigames/ducks/DucksMinigameGameStaticModel.h"
#include "game/features/minigames/pirates/PiratesMinigameGameStaticModel.h"
#include "game/features/minigames/tickets/MinigameTicketsGameStaticModel.h"
#include "game/features/offers/no_ads/NoAdsSaleStaticModel.h"
#include "game/features/offers/piggy_bank/PiggyBankStaticModel.h"
#include "game/features/offers/premium_bonuses/PremiumBonusGameStaticModel.h"
#include "game/features/offers/purchase_tiers/PurchaseTierGameStaticModel.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/SaleTierStaticModel.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/features/offers/vip_campaign/GameVipCampaignRewardStaticModel.h"
#include "game/features/orders/OrderBoosterGameStaticModel.h"
#include "game/features/orders/OrderGameStaticModel.h"
#include "game/features/orders/OrderSettingsGameStaticModel.h"
#include "game/features/orders/OrderSlotGameStaticModel.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/QuestsExtraRewardsStaticModel.h"
#include "game/features/researches/GameResearchStaticModel.h"
#include "game/features/researches/GameResearchesSettingsStaticModel.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rewards/spins/GalvoraSpinStaticModel.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestStaticModel.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGroupStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingBotGameStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingGameStaticModel.h"
#include "game/features/roulette/GameRouletteRewardStaticModel.h"
#include "game/features/roulette/GameRouletteTierStaticModel.h"
#include "game/features/season_pass/SeasonPassEventStaticModel.h"
#include "game/features/season_pass/SeasonPassRewardStaticModel.h"
#include "game/features/season_pass/calendars/DateEventStaticModel.h"
#include "game/features/season_pass/calendars/RepeatableEventStaticModel.h"
#include "game/features/shop/ShopSectionsStaticModel.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/features/videos/upgrades/AdsUpgradeLevelsStaticModel.h"
#include "game/features/weekday_events/WeekdayEventGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventRewardGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventScheduleGameStaticModel.h"
#include "game/park/currencies/GalvoraResourceStaticModel.h"
#include "game/park/currencies/conversion/ConversorGameGeneratorGemLevelUpStaticModel.h"
#include "game/park/currencies/conversion/ConversorGameStaticModel.h"
#include "game/park/currencies/costs/GameEvolutionCostsMultiplierStaticModel.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/globals/GlobalStaticModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/visitors/cars/PremiumCarStaticModel.h"
#include "game/park/visitors/people/PeopleTierStaticModel.h"
#include "game/park/visitors/vans/MoneyVanStaticModel.h"

namespace game {

namespace {

// Marks the purchases meant for testing. FindIngamesByItemId compares codes with it, and
// FindIngamesByItemType gets the same filter by calling that method.
constexpr const char* TestPurchaseCode = "TESTINAPP";

// Logs a miss but still returns the null Ref, so the caller has to test the result. Nothing
// remembers that an id was already reported: asking for a missing id ten times writes ten errors.
template <class Record>
Ref<Record> FindOrLog(const RecordTable<Record>& table, const std::string& id, const char* complaint) {
    const Ref<Record> record = table.GetOr(id);
    if (!record) {
        // The id is appended as it is, so each complaint has to end with its own separator. With
        // GetPeopleTier and the id gold the line ends in "found for ID gold".
        Debug::LogError(complaint + id);
    }
    return record;
}

} // namespace

DESCRIBE(MarketGameStaticModel) {
    // The tables in this list are read from keys equal to the member names. Renaming one of these
    // members therefore needs a FIELD_AS with the old name, or the table loses its data.
    FIELDS(globals, premiumResearches, tokenEntities, generatorManagers, generatorManagersRarities, collections,
           collectibles, collectibleRarities, collectionSettings, vipCampaignRewards, managersEvents, perks, minigames,
           minigameTickets, piratesMinigame, premiumBonuses, noAdsSales, conversors, conversorsGeneratorGemLevelUp,
           ducksMinigame, salesInfo, sales, saleTiers, repeatableEvents, seasonPasses, salesItems, gachaViews,
           premiumResearchesPricing, researches, researchesSettings, premiumCars, dateEvents, gachapon, rouletteTiers,
           rouletteRewards, orderSlots, orders, orderSettings, orderBoosters, evolutionCostsMultipliers, purchaseTiers);
    // From here on the key is spelled out because it differs from the member. Some keys end in _b
    // and others do not, even among related tables: the common and premium generators have the
    // ending, the token generators lack it. Copy a key from the data, not from its neighbour.
    FIELD_AS(generatorStaticModelsCommon, "generators_b");
    FIELD_AS(generatorStaticModelsPremium, "generatorsPremium_b");
    FIELD_AS(generatorStaticModelsToken, "generatorsToken");
    FIELD_AS(_upgradeAdsStaticModels, "upgradeAdsData");
    FIELD_AS(_moneyVans, "bonusCars_b");
    FIELD_AS(evolutions, "evolutions_b");
    // The data says scheduledEvents where the code says weekdayEvents. Schedules, events and
    // rewards are three separate tables under three separate keys.
    FIELD_AS(weekdayEventsSchedules, "scheduledEventsSchedules");
    FIELD_AS(weekdayEvents, "scheduledEventsEvents");
    FIELD_AS(weekdayEventsRewards, "scheduledEventsRewards");
    FIELD_AS(seasonPassRewards, "seasonPassesRewards");
    // Filled apart from sales, although both tables hold the same type of record.
    FIELD_AS(clientSales, "clientSales_b");
    FIELD_AS(boosters, "boosters_b");
    FIELD_AS(islandModels, "islands_b");
    FIELD_AS(_seasonSales, "seasonSales");
    FIELD_AS(_rotatingEvents, "rotatingEvents");
    FIELD_AS(_rotatingEventRewards, "rotatingEventsRewards");
    // The ranking rewards sit under a key that says Solo, while the key that says Ranking, two
    // lines further down, fills the settings of the fake ranking. The two are easily swapped.
    FIELD_AS(_rotatingEventsRankingRewards, "rotatingEventsSoloRewards");
    // The prefix is rotatingEvent in the singular, unlike that of the keys around it.
    FIELD_AS(_peopleTiers, "rotatingEventPeopleTiers");
    FIELD_AS(_fakeRankingSettings, "rotatingEventsRankingSettings");
    FIELD_AS(_fakeRankingBots, "rotatingEventsBots");
    FIELD_AS(_draftConfig, "drafts");
    FIELD_AS(draftBoostersConfig, "draftBoosters_b");
    FIELD_AS(_piggyBanks, "piggyBanks");
    FIELD_AS(_shopSectionsStaticModels, "shopSections_b");
    FIELD_AS(_questsExtraRewardsModels, "questsExtraRewards");
    FIELD_AS(rotatingEventQuestsGroupStaticModels, "questRotatingEventsQuestsGroups");
    FIELD_AS(rotatingEventQuestStaticModels, "questRotatingEventsQuests");
}

// These seven tables are inherited, so the base cannot know the game's record types. Each is named
// here, in the constructor, so that it is settled before any data is read. The casts in
// GetConfiguration and GetItem and the ValuesAs searches below count on it: a new cast of that
// kind to another derived type needs its Holds line here too.
MarketGameStaticModel::MarketGameStaticModel() {
    inApps.Holds<GalvoraInAppStaticModel>();
    inGames.Holds<GalvoraInGameStaticModel>();
    resources.Holds<GalvoraResourceStaticModel>();
    items.Holds<GalvoraItemStaticModel>();
    config.Holds<MarketConfigurationStaticModel>();
    spins.Holds<GalvoraSpinStaticModel>();
    quests.Holds<MarketQuestStaticModel>();
}

// Defaulted here and not in the header, where the record types are only declared. This file
// includes their full definitions.
MarketGameStaticModel::~MarketGameStaticModel() = default;

Ref<MarketConfigurationStaticModel> MarketGameStaticModel::GetConfiguration() const {
    // The base finds the record and this method only narrows its type, which works because the
    // constructor made config hold MarketConfigurationStaticModel.
    return GameStaticModel::GetConfiguration().As<MarketConfigurationStaticModel>();
}

Ref<GalvoraInAppStaticModel> MarketGameStaticModel::GetInAppByGacha(const std::string& gachaId) const {
    // The table is not keyed by gacha, so this walks the purchases and stops at the first match.
    // If two purchases name the same gacha, the second is never returned.
    return inApps.ValuesAs<GalvoraInAppStaticModel>().FindOrDefault(
        [&](const auto& inApp) { return inApp->gacha == gachaId; });
}

Ref<GalvoraItemStaticModel> MarketGameStaticModel::GetItem(const std::string& id) const {
    // Both steps can end in the same null test below: the lookup gives null for an unknown id, and
    // the cast relies on the type that the constructor gave the table.
    const Ref<GalvoraItemStaticModel> item = items.GetOr(id).As<GalvoraItemStaticModel>();
    if (!item) {
        // The miss is logged and the null is still returned, so callers have to test it.
        Log::Error("#Item# No static model found for item with ID: " + id);
    }
    return item;
}

List<Ref<GalvoraInGameStaticModel>> MarketGameStaticModel::FindIngamesByItemId(const std::string& itemId) const {
    // Tests every purchase on each call. If an item has two purchases and one carries the test
    // code, the list holds one entry; if only the test purchase names the item, the list is empty.
    return inGames.ValuesAs<GalvoraInGameStaticModel>().Where(
        [&](const auto& inGame) { return inGame->item == itemId && inGame->code != TestPurchaseCode; });
}

// Joins two tables: the type is known only to the item, and the purchase knows only the item's id.
// An unknown type gives an empty list, with nothing logged.
List<Ref<GalvoraInGameStaticModel>> MarketGameStaticModel::FindIngamesByItemType(const std::string& itemType) const {
    List<Ref<GalvoraInGameStaticModel>> found;
    for (const auto& [id, item] : items) {
        if (item->type == itemType) {
            // Each matching item costs a full pass over the purchases: 3 items of the type and 200
            // purchases make 600 tests, so keep the result instead of asking repeatedly. A
            // purchase names a single item, so it is added once as long as the item ids differ.
            found.AddRange(FindIngamesByItemId(item->id));
        }
    }
    return found;
}

// Builds a new map on each call because the caller wants the base type, SeasonSaleStaticModel, and
// the table holds the derived one. Adding to or removing from the result leaves the table as it
// was, but the Refs lead to the table's own records.
Map<std::string, Ref<SeasonSaleStaticModel>> MarketGameStaticModel::GetStaticSeasonSales() const {
    Map<std::string, Ref<SeasonSaleStaticModel>> seasonSales;
    for (const auto& [id, sale] : _seasonSales) {
        seasonSales.Add(id, sale);
    }
    return seasonSales;
}

Ref<GachaViewStaticModel> MarketGameStaticModel::GetGachaView(const std::string& id, bool showDebug) const {
    const Ref<GachaViewStaticModel> view = gachaViews.GetOr(id);
    // A caller for whom a missing view is normal passes false to keep the log quiet. The result is
    // null either way.
    if (!view && showDebug) {
        Debug::LogError("No gachaView with id " + id + " was found in the static mdoel");
    }
    return view;
}

List<Ref<RotatingEventRewardStaticModel>> MarketGameStaticModel::GetAllRotatingEventRewards() const {
    return _rotatingEventRewards.Values();
}

// This lookup and those after it, down to GetSeasonSale, report nothing on a miss. A caller that
// wants a trace of an unknown id has to log it.
Ref<AdsUpgradeLevelsStaticModel> MarketGameStaticModel::GetAdsUpgradeLevelsStaticModel(const std::string& id) const {
    return _upgradeAdsStaticModels.GetOr(id);
}

Ref<GalvoraDraftConfigurationStaticModel> MarketGameStaticModel::GetDraftConfig(const std::string& id) const {
    return _draftConfig.GetOr(id);
}

Ref<PiggyBankStaticModel> MarketGameStaticModel::GetPiggyBank(const std::string& id) const {
    return _piggyBanks.GetOr(id);
}

Ref<ShopSectionsStaticModel> MarketGameStaticModel::GetShopSectionStaticModelB(const std::string& id) const {
    return _shopSectionsStaticModels.GetOr(id);
}

Ref<QuestsExtraRewardsStaticModel>
MarketGameStaticModel::GetQuestsExtraRewardsStaticModel(const std::string& id) const {
    return _questsExtraRewardsModels.GetOr(id);
}

Ref<GameResearchStaticModel> MarketGameStaticModel::GetGameResearchStaticModel(const std::string& id) const {
    return researches.GetOr(id);
}

Ref<GameResearchesSettingsStaticModel>
MarketGameStaticModel::GetGameResearchesSettingsStaticModel(const std::string& id) const {
    return researchesSettings.GetOr(id);
}

Ref<PremiumCarStaticModel> MarketGameStaticModel::GetPremiumCarStaticModel(const std::string& id) const {
    return premiumCars.GetOr(id);
}

Ref<DateEventStaticModel> MarketGameStaticModel::GetDateEventStaticModel(const std::string& id) const {
    return dateEvents.GetOr(id);
}

Ref<GachaponGameStaticModel> MarketGameStaticModel::GetGachapon(const std::string& id) const {
    return gachapon.GetOr(id);
}

// Gives the derived record, with the game's own fields, where GetStaticSeasonSales gives the same
// sales as their base type.
Ref<GalvoraSeasonSaleStaticModel> MarketGameStaticModel::GetSeasonSale(const std::string& id) const {
    return _seasonSales.GetOr(id);
}

// From this getter to the end a miss is logged through FindOrLog. They are therefore a poor way to
// ask whether an id exists, since each negative answer leaves an error in the log.
Ref<RotatingEventStaticModel> MarketGameStaticModel::GetRotatingEvent(const std::string& id) const {
    return FindOrLog(_rotatingEvents, id, "#RotatingEvents# No static model found for rotating event with ID : ");
}

Ref<RotatingEventRewardStaticModel> MarketGameStaticModel::GetRotatingEventReward(const std::string& id) const {
    return FindOrLog(_rotatingEventRewards, id,
                     "#RotatingEvents# No static model found for rotating event reward with ID: ");
}

Ref<RotatingEventRankingRewardStaticModel>
MarketGameStaticModel::GetRotatingEventRankingReward(const std::string& id) const {
    // Searches the table filled from rotatingEventsSoloRewards; an id from the ordinary event
    // rewards belongs to GetRotatingEventReward instead.
    return FindOrLog(_rotatingEventsRankingRewards, id,
                     "#RotatingEvents# No static model found for rotating event ranking reward with ID: ");
}

Ref<FakeRankingGameStaticModel> MarketGameStaticModel::GetFakeRankingSettings(const std::string& id) const {
    return FindOrLog(_fakeRankingSettings, id, "#RotatingEvents# No static model found for ranking setting with ID: ");
}

Ref<FakeRankingBotGameStaticModel> MarketGameStaticModel::GetFakeRankingBot(const std::string& id) const {
    return FindOrLog(_fakeRankingBots, id, "#RotatingEvents# No static model found for bot with ID: ");
}

Ref<PeopleTierStaticModel> MarketGameStaticModel::GetPeopleTier(const std::string& id) const {
    return FindOrLog(_peopleTiers, id, "#PeopleTier# No People Tier found for ID ");
}

Ref<GameTokenEntityStaticModel> MarketGameStaticModel::GetTokenEntity(const std::string& id) const {
    // Reading tokenEntities directly with GetOr finds the same record without the log entry.
    return FindOrLog(tokenEntities, id, "#Token Entities# Did not find game static model for token entity ");
}

} // namespace game
