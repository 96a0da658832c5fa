/*
 * Fills the container of the park scene. InstallBindings passes one container through four private
 * steps, and each step adds to what the earlier ones have bound. Three kinds of entry go in:
 * objects that already stand in the scene, which arrive through the Ref fields; classes bound by
 * type, which the container builds itself; and installers, which bring the bindings of a whole
 * module. The steps return nothing and share their results through the container, so the fields
 * must be set before the first step runs.
 */
#include "engine/scene/Scene.h"
#include "game/base/data/goals/GoalSystem.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/cameras/CameraZoomController.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ProgressGoalsSystem.h"
#include "game/base/server/calls/BoostCalls.h"
#include "game/base/server/calls/CallSpinLaunch.h"
#include "game/base/server/calls/UserCalls.h"
#include "game/base/services/daily/DailyCountersSystem.h"
#include "game/base/services/support/HelpshiftCoreInstaller.h"
#include "game/base/services/timers/TimerSystem.h"
#include "game/boot/maintenance/GalvoraWebCallEventsHandler.h"
#include "game/boot/park/DailyFlagsModuleInstaller.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/park/GeneralUISettingsInstaller.h"
#include "game/boot/park/ParkActivity.h"
#include "game/boot/park/ParkSystems.h"
#include "game/boot/park/ServerCalendar.h"
#include "game/boot/saves/SaveService.h"
#include "game/features/boosters/drafts/DraftBoosterInstaller.h"
#include "game/features/boosters/drafts/DraftBoosterPersistentGeneratorService.h"
#include "game/features/boosters/drafts/IDraftSystem.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/collections/ICollectionsSystem.h"
#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"
#include "game/features/developer_tools/ParkEvolutionUtility.h"
#include "game/features/figures/PremiumResearchCalls.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/figures/ui/EpicResearchCamera.h"
#include "game/features/figures/ui/GachaShopCamera.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/features/inventory/InventoryService.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/ducks/DucksGameplayModuleInstaller.h"
#include "game/features/minigames/pachinko/GalvoraPachinkoInstaller.h"
#include "game/features/minigames/pirates/PiratesGameplayModuleInstaller.h"
#include "game/features/minigames/pirates/PiratesUIModuleInstaller.h"
#include "game/features/minigames/tickets/IMinigamesTicketsService.h"
#include "game/features/offers/interstitials/IInterstitialsService.h"
#include "game/features/offers/no_ads/DiNoAdsSaleInstaller.h"
#include "game/features/offers/no_ads/NoAdsItemsService.h"
#include "game/features/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/review/IReviewSystem.h"
#include "game/features/offers/sales/DiOffersServiceInstaller.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleInstaller.h"
#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/quests/IQuestRewardsService.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestSystemFormatter.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestCalls.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/rewards/spins/GachaExtraMoneyUseCases.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/props/FairySystem.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/features/roulette/IRouletteSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/calendars/IDateEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/IEventsCalendarSystem.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/tutorials/dialogs/DialogPopup.h"
#include "game/features/tutorials/dialogs/IDialogService.h"
#include "game/features/videos/IVideoService.h"
#include "game/features/videos/VideoPrizeCalls.h"
#include "game/features/videos/upgrades/IAdsUpgradeLevelsSystem.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/world_map/IWorldGlobeSystem.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/analytics/GalvoraBiGameEventGameInstaller.h"
#include "game/park/analytics/GameAnalyticsCustomDimensionsService.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/bonuses/BonusesSystem.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/MoneyEventsEmitter.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/generators/GalvoraGeneratorServicesInstaller.h"
#include "game/park/generators/decorations/GeneratorDecorationsService.h"
#include "game/park/generators/model/GeneratorModelFactory.h"
#include "game/park/generators/toilets/ToiletSystem.h"
#include "game/park/globals/GlobalsSystem.h"
#include "game/park/market/MarketDecorationService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/points/IPointsSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/selection/SelectSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/view/VisualCollectionLoader.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/cars/CarTraffic.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/park/visitors/people/PeopleServicesInstallers.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vip/CarVIPController.h"
#include "game/park/visitors/vip/InvestorCalls.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/park/visitors/vip/VideoRewardChoiceService.h"
#include "game/park/visitors/vip/VipVideoService.h"
#include "game/park/visitors/walking/PathFindingSystem.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// The park's composition root: binds its systems and runs every module's installer, in an order that they rely on.
class DIGameplayInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIGameplayInstaller>& type);

    // Scene objects and core systems go in first, then the server calls, then the modules. An
    // installer in the last two steps that looks something up while it binds can therefore already
    // find, for instance, the UI system or the market system. Moved to an earlier step, it would
    // lose that footing; moved to a later one, it may come too late for those that count on it.
    void InstallBindings(Container& container) override {
        InstallPark(container);
        InstallCalls(container);
        InstallModules(container);
        InstallEconomyAndMinigames(container);
    }

private:
    // The steps are const: they change the container that they are given, not the installer's own
    // fields.
    void InstallPark(Container& container) const;
    void InstallCalls(Container& container) const;
    void InstallModules(Container& container) const;
    void InstallEconomyAndMinigames(Container& container) const;

    // Objects that exist before the bindings do. The installer hands them over and creates none of
    // them, so a class that injects CarSystem, for example, gets the very one that this field
    // refers to.
    Ref<GameplaySystem> _gameplaySystem;
    Ref<SceneObjectPool> _gameplayPool;
    Ref<GalvoraUISystem> _uiSystem;
    Ref<UINavigationSystem> _uiNavigationSystem;
    Ref<CheckoutSystem> _checkoutSystem;
    Ref<CarSystem> _carSystem;
    Ref<MarketSystem> _marketSystem;
    Ref<MoneyVanSystem> _moneyVanSystem;
    Ref<ToiletSystem> _toiletSystem;
    // Not bound by this class itself: DialogInstaller receives it by reference.
    Ref<DialogPopup> _dialogPopup;
    Ref<EpicResearchCamera> _epicResearchCamera;
    Ref<GachaShopCamera> _gachaShopCamera;
    // Never put into the container here. It goes to GeneratorManagersModuleInstaller alone, at the
    // end of InstallModules.
    Ref<Node> generatorManagerPoolContainer;
    // Serves twice: it is bound itself, and it leads to the zoom controller, which has no field of
    // its own.
    Ref<CameraMovementController> cameraMovementController;
};

// Listed with FIELDS and not with INJECT, because the installer needs these references in order to
// fill the container and cannot wait to be served by it. The two lists together name each Ref of
// the class; a new Ref has to be added to one of them as well.
DESCRIBE(DIGameplayInstaller) {
    FIELDS(_gameplaySystem, _gameplayPool, _uiSystem, _uiNavigationSystem, _checkoutSystem, _carSystem, _marketSystem,
           _moneyVanSystem, _toiletSystem, _dialogPopup, generatorManagerPoolContainer, cameraMovementController);
    FIELDS(_epicResearchCamera, _gachaShopCamera);
}

void DIGameplayInstaller::InstallPark(Container& container) const {
    // These installers run before the first single binding of the park, so what they bind is
    // already there for the rest of this step and for the three steps after it.
    container.Install<GalvoraBiGameEventGameInstaller>();
    container.Install<GalvoraGeneratorServicesInstaller>();
    container.Install<GalvoraStaticModelInstaller>();
    container.Install<GalvoraPeopleServicesInstaller>();
    // Bound through its interface: classes should ask for IGameAnalyticsCustomDimensionsService,
    // since this line does not offer the concrete class under its own name.
    container.Bind<IGameAnalyticsCustomDimensionsService>().To<GameAnalyticsCustomDimensionsService>();

    container.BindInstance(cameraMovementController);
    // Looked up through the movement controller, so the two components must sit on the same scene
    // object, and cameraMovementController must not be null. An error in the scene's setup shows
    // up here, while binding, and not at the first zoom.
    container.BindInstance(cameraMovementController->GetComponent<CameraZoomController>());
    container.BindInstance(_gameplaySystem);
    container.Bind<ParkSystems>();
    container.Bind<ParkActivity>();
    // Eager has the object built even if no other class asks for it, which suits systems that must
    // run from the start. The plain bindings around these four leave creation to the first
    // request, so dropping Eager could mean that a system never starts.
    container.Bind<PeopleSystem>().Eager();
    container.Bind<VideoRewardChoiceService>().Eager();
    container.Bind<VIPSystem>().Eager();
    container.Bind<PathFindingSystem>().Eager();
    // The id tells this pool from any other SceneObjectPool. A class that wants it has to ask with
    // the same GameplayId, and not by type alone.
    container.BindInstance(_gameplayPool).WithId(SceneObjectPool::GameplayId);
    container.BindInstance(_marketSystem);
    container.Bind<ParkEvolutionUtility>();
    container.Bind<MarketAnalytics>();
    container.Bind<SelectSystem>();
    // GalvoraWebCallEventsHandler injects this same object to open the maintenance menu. The
    // handler is bound eagerly in the next step, so the UI system has to be in the container by
    // then.
    container.BindInstance(_uiSystem);
    container.BindInstance(_uiNavigationSystem);
    container.BindInstance(_checkoutSystem);
    container.BindInstance(_carSystem);
    container.BindInstance(_moneyVanSystem);
    container.BindInstance(_toiletSystem);

    container.Install<TutorialInstaller>();
    // Binding by type only records what to build, so the order of these lines among themselves
    // does not matter. What counts is that they are all in place before something resolves them.
    container.Bind<MarketDecorationService>();
    container.Bind<MarketQuestSystem>();
    container.Bind<MarketQuestsHelper>();
    container.Bind<MarketQuestSystemFormatter>();
    container.Bind<UnitWalkSystem>();
    container.Bind<CarTraffic>();
    container.Bind<MoneyEventsEmitter>();
    container.Bind<MoneyVanEventsEmitter>();
    container.Bind<PremiumResearchSystem>();
    container.Bind<PremiumResearchesBackup>();
    // The factory is bound, not the controller: a class injects CarController::Factory and makes
    // as many controllers as it needs. The same goes for CarVIPController, which has a factory of
    // its own.
    container.Bind<CarController::Factory>();
    container.Bind<CarVIPController::Factory>();
    container.Bind<GeneratorModelFactory>();
}

void DIGameplayInstaller::InstallCalls(Container& container) const {
    // The type list is the registration, so a new kind of call has to be added to one of these two
    // lists unless another installer binds it. The split into nine types and five has no effect on
    // the outcome; both lists go to the same container.
    BindCalls<CallLevelUpPremium, CallDroneKill, CallConsumeBoost, CallClaimVideoPrize, CallClaimVideoGacha,
              CallMultiplyEarnings, CallRefreshSession, CallForceLevelHack, CallSpinLaunch>(container);
    BindCalls<CallVIPGemsClaim, CallCalculateVIPGems, CallQuestsClaim, CallQuestsRefresh, CallQuestsPurge>(container);
    // Bound with its interfaces so that it can be found as IInitializable, whose Initialize makes
    // the bus subscription, and as IWebCallEngineEventsHandler. Eager matters too: the handler
    // only reacts to events, so no other class need ever ask for it, and unbuilt it would hear
    // nothing.
    container.BindWithInterfaces<GalvoraWebCallEventsHandler>().Eager();
}

void DIGameplayInstaller::InstallModules(Container& container) const {
    // Both cameras go in ahead of the first installer of this step, so each module below can rely
    // on them even while it binds.
    container.BindInstance(_epicResearchCamera);
    container.BindInstance(_gachaShopCamera);
    // Each Install adds its module's bindings to this same container before the next line runs.
    // The list is therefore a sequence and not a set: before sorting or regrouping it, check what
    // an installer resolves while it binds.
    container.Install<GoalsInstaller>();
    container.Install<HelpshiftCoreInstaller>();
    container.Install<RotatingEventsInstaller>();
    container.Install<ServerCalendarInstaller>();
    container.Install<PeopleTierInstaller>();
    container.Install<FairyInstaller>();
    container.Install<GalvoraSaleInstaller>();
    container.Install<GalvoraInGameInstaller>();
    container.Install<GalvoraInAppInstaller>();
    container.Install<VideoInstaller>();
    container.Install<InventoryInstaller>();
    container.Install<TimeWarpInstaller>();
    container.Install<TimerModuleInstaller>();
    container.Install<EventsCalendarModuleInstaller>();
    container.Install<QuestsGameInstaller>();
    container.Install<SeasonPassModuleInstaller>();
    container.Install<SeasonPassGameInstaller>();
    container.Install<DateEventsInstaller>();
    container.Install<ModesModuleInstaller>();
    container.Install<PrestigeModuleInstaller>();
    // A single class without an installer, bound directly between the modules. Its dependencies
    // are looked up when it is built, so it could stand elsewhere in the step.
    container.Bind<VipVideoService>();
    container.Install<ProgressGoalsModuleInstaller>();
    container.Install<GalvoraProgressGoalsInstaller>();
    container.Install<ProgressGoalsExtraDataInstaller>();
    container.Install<VisualCollectionLoaderModuleInstaller>();
    container.Install<ResearchesModuleInstaller>();
    container.Install<SaveInstaller>();
    container.Install<GlobalsModuleInstaller>();
    container.Install<GeneralUISettingsInstaller>();
    // Used as an installer despite its name: it goes through Install like the modules around it
    // and must offer the same interface as they do.
    container.Install<GeneratorManagersUISettings>();
    container.Install<RotatingEventQuestsModuleInstaller>();
    container.Install<TokenEntitiesModuleInstaller>();
    container.Install<TokenGeneratorSlotModuleInstaller>();
    container.Install<BonusesInstaller>();
    container.Install<GachaponModuleInstaller>();
    container.Bind<GeneratorDecorationsService>();
    container.Bind<SpendPremiumResourceAdapter>();
    container.Bind<GalvoraSpinsAdapter>();
    container.Bind<GachaExtraMoneyUseCases>();
    container.Bind<LocalGachaPrizeModelService>();
    // Must come before the Install below. The container creates that installer from its type
    // alone, which leaves no place for an argument, so the node is passed through a static setter.
    // Being static, the value outlives this call: each run has to set it again, or the installer
    // would work with the node of an earlier scene.
    GeneratorManagersModuleInstaller::SetPoolContainer(generatorManagerPoolContainer);
    container.Install<GeneratorManagersModuleInstaller>();
}

void DIGameplayInstaller::InstallEconomyAndMinigames(Container& container) const {
    // By now the container holds the scene objects, the server calls and the modules of
    // InstallModules, such as saves and bonuses, so the installers from here on may build on them.
    container.Install<CurrenciesModuleInstaller>();
    container.Install<CollectionsModuleInstaller>();
    container.Install<DailyFlagsModuleInstaller>();
    container.Install<VipCampaignModuleInstaller>();
    container.Install<InterstitialsModuleInstaller>();
    container.Install<WeekdayEventsModuleInstaller>();
    container.Install<ManagersEventsModuleInstaller>();
    container.Install<PerksModuleInstaller>();
    // The general minigame and ticket modules are installed ahead of the single games. Pirates
    // comes as two installers, gameplay before UI; ducks has one here, and pachinko follows
    // further down. A new game belongs after the general modules as well.
    container.Install<MinigamesModuleInstaller>();
    container.Install<MinigamesTicketsModuleInstaller>();
    container.Install<DucksGameplayModuleInstaller>();
    container.Install<PiratesGameplayModuleInstaller>();
    container.Install<PiratesUIModuleInstaller>();
    container.Install<ConversorsModuleInstaller>();
    container.Install<ConstructionTimeModuleInstaller>();
    container.Install<DailyCountersModuleInstaller>();
    container.Install<PremiumBonusesModuleInstaller>();
    container.Install<ReviewModuleInstaller>();
    container.Install<CostRebalancerModuleInstaller>();
    container.Bind<GemsProgressUseCases>();
    container.Install<GalvoraPachinkoInstaller>();
    container.Install<WorldGlobeModuleInstaller>();
    container.Install<PointsModuleInstaller>();
    container.Install<OrderModuleInstaller>();
    container.Install<OrderBoostersModuleInstaller>();
    container.Install<FakeRankingModuleInstaller>();
    container.Install<EvolutionCostsMultiplierModuleInstaller>();
    container.Install<PurchaseTiersModuleInstaller>();
    container.Install<RouletteModuleInstaller>();
    // Called as a static function and not through Install, because it takes the popup as an
    // argument. The reference is made by dereferencing _dialogPopup, so that field must be set in
    // the scene.
    DialogInstaller::InstallBindings(container, *_dialogPopup);

    // These need nothing of the others while they bind.
    container.Install<GalvoraDraftInstaller>();
    // The installers of this group can change places with one another. A module belongs here only
    // as long as its installer resolves nothing while it binds; once it does, it has to move
    // above, behind whatever it resolves.
    container.Install<DraftBoosterInstaller>();
    container.Install<NoAdsItemsInstaller>();
    container.Install<AdsUpgradeLevelsInstaller>();
    container.Install<PiggyBankInstaller>();
    container.Install<DailyPrizesModuleInstaller>();
    container.Install<DiNoAdsSaleInstaller>();
    container.Install<DiOffersServiceInstaller>();
    container.Install<GalvoraSeasonSaleInstaller>();
    container.Install<ResourcesCacheInstaller>();
    container.Install<EpicResearchesUIInstaller>();
    container.Install<NewQuestRotatingEventMenuInstaller>();
    // Closes the list without depending on that place: what it needs is resolved when it is built,
    // by which time the bindings of all four steps are available.
    container.Bind<VideoDailyCounterSpinUseCases>();
}

} // namespace game
