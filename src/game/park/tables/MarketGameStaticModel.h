/*
 * Declares the container of the game's static data, one RecordTable for each kind of record, and
 * the ways to read it. Describe binds the tables to the keys of the bundle, and once they are
 * filled callers either use a public table directly or go through a getter, which is the only way
 * to the private ones. Some tables, such as inApps and items, come from GameStaticModel and are
 * given their derived record types by the constructor. The class also serves as the season sales'
 * data reader through the two interfaces it implements. Results are Refs that may be null, so they
 * need a test before use.
 */
#pragma once

#include "game/base/data/model/GameStaticModel.h"
#include "game/features/offers/season_sales/IGameSeasonSaleStaticDataReader.h"

namespace game {

// Names are enough for the Ref and RecordTable declarations below, so including this header does
// not bring in the definitions of the records. Code that reads a record's fields has to include
// that record's own header. A new table needs its type declared here and its header included in
// the source file.
class AdsUpgradeLevelsStaticModel;
class BoosterStaticModel;
class ConversorGameGeneratorGemLevelUpStaticModel;
class ConversorGameStaticModel;
class DateEventStaticModel;
class DraftBoosterStaticModel;
class DucksMinigameGameStaticModel;
class FakeRankingBotGameStaticModel;
class FakeRankingGameStaticModel;
class GachaponGameStaticModel;
class GachaViewStaticModel;
class GalvoraDraftConfigurationStaticModel;
class GalvoraInAppStaticModel;
class GalvoraInGameStaticModel;
class GalvoraItemStaticModel;
class GalvoraSeasonPassEventStaticModel;
class GalvoraSeasonSaleStaticModel;
class GameCollectibleRarityStaticModel;
class GameCollectibleStaticModel;
class GameCollectionSettingsStaticModel;
class GameCollectionStaticModel;
class GameEvolutionCostsMultiplierStaticModel;
class GameResearchesSettingsStaticModel;
class GameResearchStaticModel;
class GameRouletteRewardStaticModel;
class GameRouletteTierStaticModel;
class GameTokenEntityStaticModel;
class GameVipCampaignRewardStaticModel;
class GeneratorManagerRarityStaticModel;
class GeneratorManagerStaticModel;
class GeneratorStaticModelCommon;
class GeneratorStaticModelPremium;
class GeneratorStaticModelToken;
class GlobalStaticModel;
class IslandStaticModel;
class ManagersEventGameStaticModel;
class MarketConfigurationStaticModel;
class MarketEvolutionModel;
class MinigameGameStaticModel;
class MinigameTicketsGameStaticModel;
class MoneyVanStaticModel;
class NoAdsSaleStaticModel;
class OrderBoosterGameStaticModel;
class OrderGameStaticModel;
class OrderSettingsGameStaticModel;
class OrderSlotGameStaticModel;
class PeopleTierStaticModel;
class PerkGameStaticModel;
class PiggyBankStaticModel;
class PiratesMinigameGameStaticModel;
class PremiumBonusGameStaticModel;
class PremiumCarStaticModel;
class PremiumResearchPricingStaticModel;
class PremiumResearchStaticModel;
class PurchaseTierGameStaticModel;
class QuestsExtraRewardsStaticModel;
class RepeatableEventStaticModel;
class RotatingEventQuestsGroupStaticModel;
class RotatingEventQuestStaticModel;
class RotatingEventRankingRewardStaticModel;
class RotatingEventRewardStaticModel;
class RotatingEventStaticModel;
class SaleInfoStaticModel;
class SaleItemStaticModel;
class SaleStaticModel;
class SaleTierStaticModel;
class SeasonPassRewardStaticModel;
class ShopSectionsStaticModel;
class WeekdayEventGameStaticModel;
class WeekdayEventRewardGameStaticModel;
class WeekdayEventScheduleGameStaticModel;

/// Every table of the game, as the data bundle fills them. A lookup of an id that its table lacks answers nothing.
class MarketGameStaticModel : public GameStaticModel,
                              public IGameSeasonSaleStaticDataReader,
                              public IGameSeasonSaleInAppStaticDataReader {
public:
    // A table added to this class stays empty until it is also listed there with its key.
    static void Describe(Type<MarketGameStaticModel>& type);

    // Sets the record types of the inherited tables, which Describe does not mention.
    MarketGameStaticModel();
    ~MarketGameStaticModel() override;

    // Hides the base method of the same name instead of overriding it, since the return type
    // differs. Through a GameStaticModel reference the caller gets the base's version and its
    // type.
    Ref<MarketConfigurationStaticModel> GetConfiguration() const;

    // The store.
    List<std::string> GetInApps() const override { return InApps(); }
    // Returns the first match only, and null if no purchase names that gacha.
    Ref<GalvoraInAppStaticModel> GetInAppByGacha(const std::string& gachaId) const;
    // Logs an unknown id, unlike most of the single-record getters further down that end in a
    // plain lookup.
    Ref<GalvoraItemStaticModel> GetItem(const std::string& id) const;

    /// The purchases that give an item, leaving out those that are only for testing.
    List<Ref<GalvoraInGameStaticModel>> FindIngamesByItemId(const std::string& itemId) const;
    // Collects the purchases of every item of that type, test purchases again left out. It walks
    // the items and, for each match, the purchases.
    List<Ref<GalvoraInGameStaticModel>> FindIngamesByItemType(const std::string& itemType) const;
    // The map is made anew for each call, so hold on to it when looping over the sales.
    Map<std::string, Ref<SeasonSaleStaticModel>> GetStaticSeasonSales() const override;
    // The ids only; pass one to GetGachaView for its record.
    List<std::string> GachaViews() const { return gachaViews.Keys(); }
    // An unknown id is logged unless showDebug is false, and gives null in both cases.
    Ref<GachaViewStaticModel> GetGachaView(const std::string& id, bool showDebug = true) const;

    // Whole tables.
    const RecordTable<AdsUpgradeLevelsStaticModel>& GetUpgradeAdsData() const { return _upgradeAdsStaticModels; }
    // These getters return a reference to the member, not a copy: it must not outlive this model,
    // and it shows whatever a later fill puts into the table.
    const RecordTable<MoneyVanStaticModel>& MoneyVans() const { return _moneyVans; }
    const RecordTable<PeopleTierStaticModel>& PeopleTiers() const { return _peopleTiers; }
    const RecordTable<RotatingEventStaticModel>& GetRotatingEvents() const { return _rotatingEvents; }
    // Returns a list of the records without their ids as keys, where the getters above give the
    // table itself.
    List<Ref<RotatingEventRewardStaticModel>> GetAllRotatingEventRewards() const;

    // Single records.
    Ref<AdsUpgradeLevelsStaticModel> GetAdsUpgradeLevelsStaticModel(const std::string& id) const;
    // A miss is silent here and in the getters that follow, up to GetSeasonSale.
    Ref<GalvoraDraftConfigurationStaticModel> GetDraftConfig(const std::string& id) const;
    Ref<PiggyBankStaticModel> GetPiggyBank(const std::string& id) const;
    Ref<ShopSectionsStaticModel> GetShopSectionStaticModelB(const std::string& id) const;
    Ref<QuestsExtraRewardsStaticModel> GetQuestsExtraRewardsStaticModel(const std::string& id) const;
    Ref<GameResearchStaticModel> GetGameResearchStaticModel(const std::string& id) const;
    Ref<GameResearchesSettingsStaticModel> GetGameResearchesSettingsStaticModel(const std::string& id) const;
    Ref<PremiumCarStaticModel> GetPremiumCarStaticModel(const std::string& id) const;
    Ref<DateEventStaticModel> GetDateEventStaticModel(const std::string& id) const;
    Ref<GachaponGameStaticModel> GetGachapon(const std::string& id) const;
    Ref<GalvoraSeasonSaleStaticModel> GetSeasonSale(const std::string& id) const;
    // From here to GetTokenEntity an unknown id is also logged as an error.
    Ref<RotatingEventStaticModel> GetRotatingEvent(const std::string& id) const;
    Ref<RotatingEventRewardStaticModel> GetRotatingEventReward(const std::string& id) const;
    // Ranking rewards have their own table and record type, so their ids are looked up apart from
    // those of GetRotatingEventReward.
    Ref<RotatingEventRankingRewardStaticModel> GetRotatingEventRankingReward(const std::string& id) const;
    Ref<FakeRankingGameStaticModel> GetFakeRankingSettings(const std::string& id) const;
    Ref<FakeRankingBotGameStaticModel> GetFakeRankingBot(const std::string& id) const;
    Ref<PeopleTierStaticModel> GetPeopleTier(const std::string& id) const;
    Ref<GameTokenEntityStaticModel> GetTokenEntity(const std::string& id) const;

    // The park.
    RecordTable<GeneratorStaticModelCommon> generatorStaticModelsCommon;
    // The three kinds of generator have separate record types and tables, so code that has only an
    // id must know the kind, or try each table in turn.
    RecordTable<GeneratorStaticModelPremium> generatorStaticModelsPremium;
    RecordTable<GeneratorStaticModelToken> generatorStaticModelsToken;
    RecordTable<IslandStaticModel> islandModels;
    // The only table declared here that chooses its own fill mode; the others take the default of
    // RecordTable. The choice decides what becomes of stages already loaded when another fill
    // arrives, so keep it when moving or copying the line.
    RecordTable<MarketEvolutionModel> evolutions{TableFill::ReplaceTable};
    RecordTable<BoosterStaticModel> boosters;
    RecordTable<PremiumCarStaticModel> premiumCars;
    RecordTable<GlobalStaticModel> globals;

    // Prices.
    RecordTable<ConversorGameStaticModel> conversors;
    RecordTable<ConversorGameGeneratorGemLevelUpStaticModel> conversorsGeneratorGemLevelUp;
    RecordTable<GameEvolutionCostsMultiplierStaticModel> evolutionCostsMultipliers;

    // Progression.
    RecordTable<PremiumResearchStaticModel> premiumResearches;
    RecordTable<PremiumResearchPricingStaticModel> premiumResearchesPricing;
    RecordTable<GameResearchStaticModel> researches;
    RecordTable<GameResearchesSettingsStaticModel> researchesSettings;
    // Also reached through GetTokenEntity, which adds a log entry on a miss.
    RecordTable<GameTokenEntityStaticModel> tokenEntities;
    RecordTable<GeneratorManagerStaticModel> generatorManagers;
    RecordTable<GeneratorManagerRarityStaticModel> generatorManagersRarities;
    RecordTable<ManagersEventGameStaticModel> managersEvents;
    RecordTable<PerkGameStaticModel> perks;
    RecordTable<OrderSlotGameStaticModel> orderSlots;
    RecordTable<OrderGameStaticModel> orders;
    RecordTable<OrderSettingsGameStaticModel> orderSettings;
    RecordTable<OrderBoosterGameStaticModel> orderBoosters;
    RecordTable<GameCollectionStaticModel> collections;
    RecordTable<GameCollectibleStaticModel> collectibles;
    RecordTable<GameCollectibleRarityStaticModel> collectibleRarities;
    RecordTable<GameCollectionSettingsStaticModel> collectionSettings;

    // Offers.
    RecordTable<SaleStaticModel> sales;
    // Same record type as sales but a separate table with its own key in the data. A search in one
    // does not cover the other.
    RecordTable<SaleStaticModel> clientSales;
    RecordTable<SaleInfoStaticModel> salesInfo;
    RecordTable<SaleTierStaticModel> saleTiers;
    RecordTable<SaleItemStaticModel> salesItems;
    RecordTable<NoAdsSaleStaticModel> noAdsSales;
    // GachaViews and GetGachaView read this table.
    RecordTable<GachaViewStaticModel> gachaViews;
    RecordTable<DraftBoosterStaticModel> draftBoostersConfig;
    RecordTable<PremiumBonusGameStaticModel> premiumBonuses;
    RecordTable<PurchaseTierGameStaticModel> purchaseTiers;
    RecordTable<GameVipCampaignRewardStaticModel> vipCampaignRewards;

    // Events.
    RecordTable<RepeatableEventStaticModel> repeatableEvents;
    RecordTable<DateEventStaticModel> dateEvents;
    // Holds the events themselves; their rewards are in seasonPassRewards, a table with a key of
    // its own.
    RecordTable<GalvoraSeasonPassEventStaticModel> seasonPasses;
    RecordTable<SeasonPassRewardStaticModel> seasonPassRewards;
    RecordTable<WeekdayEventGameStaticModel> weekdayEvents;
    // Schedules are kept apart from the events, so an event's record alone does not hold its
    // schedule's record.
    RecordTable<WeekdayEventScheduleGameStaticModel> weekdayEventsSchedules;
    RecordTable<WeekdayEventRewardGameStaticModel> weekdayEventsRewards;
    RecordTable<RotatingEventQuestsGroupStaticModel> rotatingEventQuestsGroupStaticModels;
    RecordTable<RotatingEventQuestStaticModel> rotatingEventQuestStaticModels;

    // Minigames.
    RecordTable<MinigameGameStaticModel> minigames;
    RecordTable<MinigameTicketsGameStaticModel> minigameTickets;
    RecordTable<PiratesMinigameGameStaticModel> piratesMinigame;
    RecordTable<DucksMinigameGameStaticModel> ducksMinigame;
    RecordTable<GachaponGameStaticModel> gachapon;
    RecordTable<GameRouletteTierStaticModel> rouletteTiers;
    RecordTable<GameRouletteRewardStaticModel> rouletteRewards;

private:
    // The tables from here on are private, and each has at least one getter above. A new one needs
    // both a getter and an entry in Describe to be of use.
    RecordTable<MoneyVanStaticModel> _moneyVans;
    // Offered in two ways: PeopleTiers for the whole table, and GetPeopleTier for one record with
    // a logged miss.
    RecordTable<PeopleTierStaticModel> _peopleTiers;
    RecordTable<QuestsExtraRewardsStaticModel> _questsExtraRewardsModels;
    RecordTable<ShopSectionsStaticModel> _shopSectionsStaticModels;
    // Keeps the derived type. GetSeasonSale passes it on, while GetStaticSeasonSales hands the
    // records out as their base type.
    RecordTable<GalvoraSeasonSaleStaticModel> _seasonSales;
    RecordTable<GalvoraDraftConfigurationStaticModel> _draftConfig;
    RecordTable<PiggyBankStaticModel> _piggyBanks;
    RecordTable<AdsUpgradeLevelsStaticModel> _upgradeAdsStaticModels;
    RecordTable<RotatingEventStaticModel> _rotatingEvents;
    RecordTable<RotatingEventRewardStaticModel> _rotatingEventRewards;
    // Filled from the key rotatingEventsSoloRewards, whose name does not mention rankings.
    RecordTable<RotatingEventRankingRewardStaticModel> _rotatingEventsRankingRewards;
    // Settings and bots are two tables with separate ids: GetFakeRankingSettings reads this one
    // and GetFakeRankingBot the next.
    RecordTable<FakeRankingGameStaticModel> _fakeRankingSettings;
    RecordTable<FakeRankingBotGameStaticModel> _fakeRankingBots;
};

} // namespace game
