#pragma once

#include "game/Game.h"

namespace game {

class DraftBoosterPersistentGeneratorService;
class GalvoraDraftPersistentGeneratorService;
class GalvoraGameStaticModelProvider;
class GameplaySystem;
class GeneralManagerController;
class GeneratorModelBase;
class GeneratorModelFactory;
class GeneratorSaveModel;
class IAdsUpgradeLevelsSystem;
class ICollectionsSystem;
class IConstructionTimeSystem;
class ICostRebalanceService;
class ICurrenciesSystem;
class IDailyCountersSystem;
class IDailyFlagsService;
class IDateEventsCalendarSystem;
class IEventsCalendarSystem;
class IEvolutionCostsMultiplierSystem;
class IFakeRankingSystem;
class IGachaponService;
class IGeneratorManagersSystem;
class IMinigamesSystem;
class IMinigamesTicketsService;
class IOrderBoosterSystem;
class IOrderSystem;
class IParkModesSystem;
class IPerksSystem;
class IPremiumBonusesSystem;
class IPrestigeService;
class IProgressGoalsExtraDataSystem;
class IPurchaseTiersSystem;
class IResearchesSystem;
class IRotatingEventQuestsSystem;
class IRouletteSystem;
class ISeasonPassEventSystem;
class ISeasonPassQuestsService;
class IslandModel;
class IslandSaveModel;
class IslandStaticModel;
class ITokenGeneratorSlotSystem;
class IVideoService;
class IVipCampaignService;
class IWeekdayEventsSystem;
class MarketModel;
class MarketQuestSystem;
class MarketSaveModel;
class MarketSystem;
class NoAdsItemsPersistentGeneratorService;
class NoAdsQualitySealComboController;
class NoAdsSaleController;
class PiggyBankPersistenceService;
class QualitySealController;
class RotatingEventsService;
class RestartManager;
class ServerTimeController;

/// Turns the live park into its save record, and a record into a live park. The orders in which the modules are asked
/// matter: some read what others have just loaded.
class SaveService : public virtual Object {
public:
    static void Describe(Type<SaveService>& type);

    /// Empty while no park has been loaded.
    Ref<MarketSaveModel> GenerateSaveModel();

    /// Builds the park and gives it to the market. The record is first mended to fit the present tables. A module that
    /// cannot take its record gets that of the other copy of the save, and failing that starts afresh.
    Ref<MarketModel> LoadSaveModel(MarketSaveModel& save, const Ref<MarketSaveModel>& otherCopy = nullptr);
    List<std::string> refusedRecords; ///< Those of the last load, each with its reason.

    static void LoadActiveQuestsSaveModel(MarketModel& market, MarketSaveModel& save);
    void LoadVipCampaignSaveModel(MarketSaveModel& save);

private:
    /// In server seconds. The park stands still from when the player left until the restart that pays for it.
    int ParkTime() const;

    Ref<IslandSaveModel> SaveIsland(const IslandModel& island);
    Ref<IslandSaveModel> SaveEvolvedIsland(const IslandModel& island) const;
    void SaveModules(MarketSaveModel& save);

    template <class Record, class Module>
    void Load(MarketSaveModel& save, Ref<Record> MarketSaveModel::*record, Module&& module);
    void LoadModulesBeforeIslands(MarketSaveModel& save);
    Ref<IslandModel> LoadIsland(IslandSaveModel& saved);
    Ref<GeneratorModelBase> LoadGenerator(const GeneratorSaveModel& saved, const Ref<IslandModel>& island);
    void LoadConstruction(const std::string& islandId, const std::string& zoneId, const GeneratorSaveModel& saved,
                          GeneratorModelBase& generator);
    void LoadModulesAfterIslands(MarketSaveModel& save);

    Inject<RestartManager> _restartManager;
    Inject<ServerTimeController> _serverTimeController;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _gameStaticModelProvider;
    Inject<GeneratorModelFactory> _generatorModelFactory;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<GalvoraDraftPersistentGeneratorService> _draftPersistentGeneratorService;
    Inject<DraftBoosterPersistentGeneratorService> _draftBoosterPersistentGeneratorService;
    Inject<PiggyBankPersistenceService> _piggyBankPersistentGeneratorService;
    Inject<NoAdsItemsPersistentGeneratorService> _noAdsItemsPersistentGeneratorService;
    Inject<IAdsUpgradeLevelsSystem> _adsUpgradeSystem;
    Inject<IParkModesSystem> _parkModesSystem;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraDataSystem;
    Inject<MarketQuestSystem> _questSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<QualitySealController> _qualitySealController;
    Inject<GeneralManagerController> _generalManagerController;
    Inject<NoAdsQualitySealComboController> _noAdsQualitySealComboController;
    Inject<IEventsCalendarSystem> _eventsCalendarSystem;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IPrestigeService> _prestigeService;
    Inject<IRotatingEventQuestsSystem> _rotatingEventQuestsSystem;
    Inject<IResearchesSystem> _researchesSystem;
    Inject<ITokenGeneratorSlotSystem> _tokenGeneratorSlotSystem;
    Inject<IDateEventsCalendarSystem> _dateEventsCalendarSystem;
    Inject<IGeneratorManagersSystem> _generatorManagersSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IGachaponService> _gachaponService;
    Inject<ICollectionsSystem> _collectionsSystem;
    Inject<IDailyFlagsService> _dailyFlagsService;
    Inject<IVipCampaignService> _vipCampaignService;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IPerksSystem> _perksSystem;
    Inject<IMinigamesTicketsService> _minigamesTicketsService;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IDailyCountersSystem> _dailyCountersSystem;
    Inject<ISeasonPassQuestsService> _seasonPassQuestsService;
    Inject<IPremiumBonusesSystem> _premiumBonusesSystem;
    Inject<ICostRebalanceService> _costRebalanceService;
    Inject<IVideoService> _videoService;
    Inject<IOrderSystem> _orderSystem;
    Inject<IOrderBoosterSystem> _orderBoosterSystem;
    Inject<IFakeRankingSystem> _fakeRankingSystem;
    Inject<IEvolutionCostsMultiplierSystem> _evolutionCostsMultiplierSystem;
    Inject<IPurchaseTiersSystem> _purchaseTiersSystem;
    Inject<IRouletteSystem> _rouletteSystem;
    Inject<IConstructionTimeSystem> _constructionTimeSystem;
    Ref<MarketSaveModel> _otherCopy; ///< Of the save that is being loaded.
};

/// Binds what turns the park into its save and back.
struct SaveInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
