#pragma once

#include "game/boot/saves/IslandSaveModel.h"

namespace game {

class CollectionsPersistentModel;
class ConstructionTimePersistentData;
class CostRebalancePersistentData;
class CurrenciesPersistentModel;
class CurrentQuestModel;
class DailyCountersPersistentModel;
class DailyFlagsPersistentModel;
class DateEventsCalendarPersistentModel;
class DraftBoostersPersistentModel;
class DraftsPersistentModel;
class EventsCalendarPersistentModel;
class EvolutionCostsMultiplierPersistentData;
class FakeRankingSystemPersistentModel;
class GachaponPersistentData;
class GeneratorManagersPersistentData;
class MinigamesTicketsPersistenceData;
class NoAdsGroupPersistentModel;
class OrderBoostersPersistentModel;
class OrderSystemPersistentData;
class PerksSystemPersistentData;
class PiggyBankPersistentModel;
class PremiumBonusesSystemPersistetData;
class ProgressGoalsEventExtraDataPersistentModel;
class ProgressGoalsExtraDataPersistentModel;
class PurchaseTierSystemSaveModel;
class QuestsExtraRewardsDataPersistentModel;
class ResearchesPersistentModel;
class RotatingEventQuestsPersistentModel;
class RotatingEventSaveModel;
class RoulettePersistentModel;
class SeasonPassQuestsPersistentData;
class SeasonPassSystemPersistentData;
class TokenGeneratorSlotsPersistenceModel;
class UpgradeAdsSaveModel;
class VideoServicePersistentData;
class VipCampaignPersistentModel;
class WeekdayEventsSystemPersistentModel;
enum class eParkModes;

using SavedQuests = Array<Ref<CurrentQuestModel>>;

/// The whole state of the player's park, as it is written to the save file and to the server's copy.
/// The members' names are the keys of saves that exist: add new ones, and rename none.
class MarketSaveModel : public virtual Object {
public:
    static constexpr const char* FirstIslandId = "main";

    static void Describe(Type<MarketSaveModel>& type);

    /// The records from `generatorManagers` on start empty rather than absent.
    MarketSaveModel();

    /// The park of a new player.
    static Ref<MarketSaveModel> CreateInitialModel(const GalvoraGameStaticModelProvider& staticModel, eParkModes mode);
    static Ref<MarketSaveModel> CreateFromOld(const SaveModel& old);

    eParkModes mode{};
    std::string currentIslandId;
    int timestamp = 0;         ///< When it was made, in server seconds.
    Array<std::string> claims; ///< Whose goods the park holds: see `Claims`.
    int secondsSetBack = 0;    ///< See `DeviceRecords`.

    // Only of converted saves; they move into `vipCampaign` at the load.
    int finishVideoPowerUpTimestamp = 0;
    bool videoPrizeToCollect = false;
    int videosWatchedForAdCampaign = 0;

    Map<std::string, double> statistics;
    std::optional<SavedQuests> activeQuests; ///< From before there were groups.
    std::optional<Map<std::string, SavedQuests>> activeQuestsByGroup;
    Map<std::string, Ref<IslandSaveModel>> islands;
    std::optional<std::string> test_flash_sales;
    int flashSaleEndTimestamp = 0;

    Ref<RotatingEventSaveModel> rotatingEventSaveModel;
    Ref<RotatingEventQuestsPersistentModel> rotatingEventQuests;
    Ref<DraftsPersistentModel> drafts;
    Ref<DraftBoostersPersistentModel> draftBoosters;
    Ref<PiggyBankPersistentModel> piggyBank;
    Ref<EventsCalendarPersistentModel> eventsCalendar;
    Ref<SeasonPassSystemPersistentData> seasonPasses;
    Ref<NoAdsGroupPersistentModel> noAdsItems;
    Ref<UpgradeAdsSaveModel> upgradeAds;
    Ref<ProgressGoalsExtraDataPersistentModel> progressGoalsExtraData;
    Ref<ProgressGoalsEventExtraDataPersistentModel> progressGoalsEventExtraData;
    Ref<QuestsExtraRewardsDataPersistentModel> questsExtraRewards;
    Ref<ResearchesPersistentModel> researches;
    int timedNoAdsFinishTimestamp = 0;
    int timedQualitySealFinishTimestamp = 0;
    int timedGeneralManagerFinishTimestamp = 0;
    int timedNoAdsQualitySealComboTimestamp = 0;
    Ref<TokenGeneratorSlotsPersistenceModel> tokenGeneratorsSlots;
    Ref<DateEventsCalendarPersistentModel> dateEventsCalendar;

    // The first two are always written empty; managers found in them mark a save that can be converted.
    Ref<GeneratorManagersPersistentData> generatorManagers;
    Ref<GeneratorManagersPersistentData> eventGeneratorManagers;
    Ref<GeneratorManagersPersistentData> generatorManagersV3;
    Ref<CurrenciesPersistentModel> currencies;
    Ref<GachaponPersistentData> gachapon;
    Ref<CollectionsPersistentModel> collections;
    Ref<DailyFlagsPersistentModel> dailyFlags;
    Ref<VipCampaignPersistentModel> vipCampaign;
    Ref<WeekdayEventsSystemPersistentModel> weekdayEvents;
    Ref<PerksSystemPersistentData> perks;
    Ref<MinigamesTicketsPersistenceData> minigamesTickets;
    Ref<DailyCountersPersistentModel> counters;
    Ref<SeasonPassQuestsPersistentData> seasonPassQuests;
    Ref<PremiumBonusesSystemPersistetData> premiumBonuses;
    Ref<CostRebalancePersistentData> costRebalance;
    Ref<VideoServicePersistentData> video;
    Ref<OrderSystemPersistentData> orders;
    Ref<OrderBoostersPersistentModel> orderBoosters;
    Ref<FakeRankingSystemPersistentModel> rankings;
    Ref<EvolutionCostsMultiplierPersistentData> evolutionCostsMultiplier;
    Ref<PurchaseTierSystemSaveModel> purchaseTiers;
    Ref<RoulettePersistentModel> roulette;
    Ref<ConstructionTimePersistentData> constructionTime;
};

/// The save from when the game had one island. It is still read, and converted.
class SaveModel : public virtual Object {
public:
    static void Describe(Type<SaveModel>& type);

    int evolution = 0;
    int currentArena = 0;
    int timestamp = 0;
    double money = 0;
    float elapsedTime = 0;
    int finishVideoPowerUpTimestamp = 0;
    bool videoPrizeToCollect = false;
    int videosWatchedForAdCampaign = 0;
    double moneyOnPockets = 0;
    Map<std::string, Ref<GeneratorSaveModel>> zones;
    double costMultiplier = 1;
    double evolutionMultiplier = 1;
    int shopsBuilded = 0;
    int customersServed = 0;
    Map<std::string, double> statistics;
    SavedQuests activeQuests{nullptr, nullptr, nullptr};
};

/// A fresh park was made: for a new player, an evolution or a prestige reset.
struct SaveModelCreatedEvent {
    Ref<MarketSaveModel> model;
};

/// The device's own record has been read, and is about to be weighed against the server's copy.
struct SaveModelLoadEvent {
    Ref<MarketSaveModel> model;
};

} // namespace game
