#pragma once

#include "game/Game.h"

namespace engine {
class Camera;
}

namespace game {

class AudioSystem;
class BoostersSystem;
class CarSystem;
class CheckoutSystem;
class ClientSaleService;
class ClientSaleViewRotationService;
class DraftBoosterSystem;
class FairySystem;
class GalvoraUISystem;
class GameDailyPrizeUseCases;
class GeneralManagerController;
class IAdsUpgradeLevelsSystem;
class IBiGameEventSystem;
class ICollectionsSystem;
class ICostRebalanceService;
class ICurrenciesSystem;
class IDailyCountersSystem;
class IDailyFlagsService;
class IDateEventsCalendarSystem;
class IDialogService;
class IDraftSystem;
class IEpicResearchesUIService;
class IEventsCalendarSystem;
class IEvolutionCostsMultiplierSystem;
class IFakeRankingSystem;
class IGachaponService;
class IGeneratorManagersSystem;
class IInterstitialsService;
class IManagersEventsService;
class IMinigamesSystem;
class IMinigamesTicketsService;
class IOrderBoosterSystem;
class IOrderSystem;
class IParkModesSystem;
class IPerksSystem;
class IPiggyBankSystem;
class IPointsSystem;
class IPremiumBonusesSystem;
class IPrestigeService;
class IProfitsWorldViewSystem;
class IPurchaseTiersSystem;
class IResearchesSystem;
class IResourcesCacheService;
class IRotatingEventQuestsSystem;
class IRouletteSystem;
class ISeasonPassEventSystem;
class ISeasonPassQuestsService;
class ITimerSystem;
class ITokenEntitySystem;
class ITokenGeneratorSlotSystem;
class IVipCampaignService;
class IWeekdayEventsSystem;
class IWorldGlobeSystem;
class MarketAnalytics;
class MarketQuestSystem;
class MarketSystem;
class MoneyVanSystem;
class NoAdsItemsService;
class NoAdsQualitySealComboController;
class NoAdsSaleController;
class PathFindingSystem;
class PeopleSystem;
class PremiumResearchSystem;
class QualitySealController;
class RotatingEventsService;
class SceneObjectPool;
class SelectSystem;
class TutorialSystem;
class UINavigationSystem;
class UnitWalkSystem;
class VideoAdSystem;
class VideoDailyCounterSpinUseCases;
class VideoRewardChoiceService;
class VIPSystem;

/// The fixed orders in which the park's systems and modules are started, ticked and ended. Each order is part of the
/// game's behaviour, since later systems read what earlier ones have set up. `GameplaySystem` decides when they run.
class ParkSystems : public virtual Object {
public:
    static void Describe(Type<ParkSystems>& type);

    // The stages of a load, in their order. They run again after every evolution, journey and prestige reset.

    void InitializeFoundations(const Ref<Camera>& gameCamera);
    void InitializeModules();

    /// The save has been loaded, and the island's scenery is on its way.
    void InitializeWhileSceneryLoads();

    /// The scenery is there.
    void InitializePark(bool isNewUser);

    /// Lets the timed modules catch up with the time since the last save.
    void SimulateOffline(int seconds);

    void Tick(float deltaTime);

    /// Stops everyone where they stand, and the player's way to a ride, before the park is torn down.
    void StopWalking();

    /// Clears the island away, so that another state of it or another island can be loaded.
    void DisposeCurrentMarket();

    /// The scene is ending.
    void Dispose();

private:
    void InitializeInhabitants();
    void RepairMoney();
    void TickWorld(float step, float deltaTime);
    void TickModules(float step);
    void DespawnManagers();

    Inject<SceneObjectPool> _pool;
    Inject<PremiumResearchSystem> _premiumResearches;
    Inject<ITokenEntitySystem> _tokenEntities;
    Inject<NoAdsSaleController> _noAdsSale;
    Inject<ITimerSystem> _timers;
    Inject<IDraftSystem> _drafts;
    Inject<IPrestigeService> _prestige;
    Inject<IResearchesSystem> _researches;
    Inject<ITokenGeneratorSlotSystem> _tokenSlots;
    Inject<UnitWalkSystem> _unitWalk;
    Inject<SelectSystem> _selection;
    Inject<PathFindingSystem> _pathFinding;
    Inject<UINavigationSystem> _uiNavigation;
    Inject<IFakeRankingSystem> _fakeRanking;
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<IRotatingEventQuestsSystem> _rotatingEventQuests;
    Inject<IDateEventsCalendarSystem> _dateEventsCalendar;
    Inject<IEventsCalendarSystem> _eventsCalendar;
    Inject<ISeasonPassEventSystem> _seasonPasses;
    Inject<IGeneratorManagersSystem> _managers;
    Inject<ICurrenciesSystem> _currencies;
    Inject<IGachaponService> _gachapon;
    Inject<IDailyFlagsService> _dailyFlags;
    Inject<IVipCampaignService> _vipCampaign;
    Inject<ICollectionsSystem> _collections;
    Inject<IPiggyBankSystem> _piggyBank;
    Inject<IInterstitialsService> _interstitials;
    Inject<IWeekdayEventsSystem> _weekdayEvents;
    Inject<IManagersEventsService> _managersEvents;
    Inject<IPerksSystem> _perks;
    Inject<IMinigamesSystem> _minigames;
    Inject<IMinigamesTicketsService> _minigameTickets;
    Inject<IDailyCountersSystem> _dailyCounters;
    Inject<VideoDailyCounterSpinUseCases> _videoSpins;
    Inject<IPremiumBonusesSystem> _premiumBonuses;
    Inject<IOrderBoosterSystem> _orderBoosters;
    Inject<IPurchaseTiersSystem> _purchaseTiers;
    Inject<IRouletteSystem> _roulette;
    Inject<IDialogService> _dialogs;
    Inject<NoAdsItemsService> _noAdsItems;
    Inject<IAdsUpgradeLevelsSystem> _adsUpgrades;
    Inject<DraftBoosterSystem> _draftBoosters;
    Inject<GameDailyPrizeUseCases> _dailyPrizes;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<IEpicResearchesUIService> _epicResearchesUI;
    Inject<IProfitsWorldViewSystem> _profitsView;
    Inject<MarketSystem> _market;
    Inject<IOrderSystem> _orders;
    Inject<MarketQuestSystem> _quests;
    Inject<VideoAdSystem> _videoAds;
    Inject<IPointsSystem> _points;
    Inject<ISeasonPassQuestsService> _seasonPassQuests;
    Inject<QualitySealController> _qualitySeal;
    Inject<PeopleSystem> _people;
    Inject<VIPSystem> _vips;
    Inject<VideoRewardChoiceService> _videoRewardChoice;
    Inject<MarketAnalytics> _analytics;
    Inject<NoAdsQualitySealComboController> _noAdsQualitySealCombo;
    Inject<GeneralManagerController> _generalManager;
    Inject<FairySystem> _fairies;
    Inject<GalvoraUISystem> _ui;
    Inject<MoneyVanSystem> _moneyVans;
    Inject<BoostersSystem> _boosters;
    Inject<ClientSaleViewRotationService> _saleRotation;
    Inject<ClientSaleService> _clientSales;
    Inject<TutorialSystem> _tutorials;
    Inject<IWorldGlobeSystem> _worldGlobe;
    Inject<IEvolutionCostsMultiplierSystem> _evolutionCosts;
    Inject<ICostRebalanceService> _costRebalance;
    Inject<CarSystem> _cars;
    Inject<CheckoutSystem> _checkouts;
    Inject<AudioSystem> _audio;
    Inject<IBiGameEventSystem> _biGameEvents;
    Inject<IParkModesSystem> _parkModes;
};

} // namespace game
