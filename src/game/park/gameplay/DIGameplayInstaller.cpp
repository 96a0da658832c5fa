/*
 * Fills the park's dependency container in four steps: the park's own systems, the server calls,
 * the feature modules, and then the economy and minigames. Systems that live in the scene reach it
 * as fields and are bound as ready instances, while the other types are bound by type for the
 * container to build. Larger features bring their own installer, which is run on the same
 * container. The order of the lines is part of the behaviour, so a new binding belongs after those
 * it relies on.
 */
#include "engine/scene/Scene.h"
#include "game/data/goals/GoalSystem.h"
#include "game/events/calendars/IDateEventsCalendarSystem.h"
#include "game/events/calendars/IEventsCalendarSystem.h"
#include "game/events/daily/DailyCountersSystem.h"
#include "game/events/daily/DailyFlagsModuleInstaller.h"
#include "game/events/rotating/FairySystem.h"
#include "game/events/rotating/IRotatingEventQuestsSystem.h"
#include "game/events/rotating/RotatingEventsService.h"
#include "game/events/season_pass/ISeasonPassEventSystem.h"
#include "game/events/season_pass/ISeasonPassQuestsService.h"
#include "game/events/timers/TimerSystem.h"
#include "game/events/weekday/IWeekdayEventsSystem.h"
#include "game/frameworks/hacks/ParkEvolutionUtility.h"
#include "game/kernel/cameras/CameraMovementController.h"
#include "game/kernel/cameras/CameraZoomController.h"
#include "game/kernel/cameras/EpicResearchCamera.h"
#include "game/kernel/cameras/GachaShopCamera.h"
#include "game/minigames/core/IMinigamesSystem.h"
#include "game/minigames/ducks/DucksGameplayModuleInstaller.h"
#include "game/minigames/gachapon/IGachaponService.h"
#include "game/minigames/pachinko/GalvoraPachinkoInstaller.h"
#include "game/minigames/pirates/PiratesGameplayModuleInstaller.h"
#include "game/minigames/pirates/PiratesUIModuleInstaller.h"
#include "game/minigames/ranking/IFakeRankingSystem.h"
#include "game/minigames/roulette/IRouletteSystem.h"
#include "game/minigames/tickets/IMinigamesTicketsService.h"
#include "game/modules/offers/interstitials/IInterstitialsService.h"
#include "game/modules/offers/no_ads/DiNoAdsSaleInstaller.h"
#include "game/modules/offers/piggy_bank/IPiggyBankSystem.h"
#include "game/modules/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/modules/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/modules/offers/review/IReviewSystem.h"
#include "game/modules/offers/sales/DiOffersServiceInstaller.h"
#include "game/modules/offers/sales/SaleService.h"
#include "game/modules/offers/spins/GachaExtraMoneyUseCases.h"
#include "game/modules/offers/spins/GalvoraSpinsAdapter.h"
#include "game/modules/offers/spins/LocalGachaPrizeModelService.h"
#include "game/modules/offers/spins/VideoDailyCounterSpinUseCases.h"
#include "game/modules/offers/video/IVideoService.h"
#include "game/modules/offers/vip_campaign/IVipCampaignService.h"
#include "game/modules/progression/construction/IConstructionTimeSystem.h"
#include "game/modules/progression/managers/IGeneratorManagersSystem.h"
#include "game/modules/progression/managers_events/IManagersEventsService.h"
#include "game/modules/progression/orders/IOrderBoosterSystem.h"
#include "game/modules/progression/orders/IOrderSystem.h"
#include "game/modules/progression/park_modes/IParkModesSystem.h"
#include "game/modules/progression/perks/IPerksSystem.h"
#include "game/modules/progression/points/IPointsSystem.h"
#include "game/modules/progression/prestige/IPrestigeService.h"
#include "game/modules/progression/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/modules/progression/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/modules/progression/researches/IResearchesSystem.h"
#include "game/modules/progression/token_entities/ITokenEntitySystem.h"
#include "game/modules/progression/token_slots/ITokenGeneratorSlotSystem.h"
#include "game/modules/shared/ads_upgrades/IAdsUpgradeLevelsSystem.h"
#include "game/modules/shared/bonuses/BonusesSystem.h"
#include "game/modules/shared/collections/ICollectionsSystem.h"
#include "game/modules/shared/daily_prizes/GameDailyPrizeUseCases.h"
#include "game/modules/shared/drafts/DraftBoosterPersistentGeneratorService.h"
#include "game/modules/shared/drafts/IDraftSystem.h"
#include "game/modules/shared/game_events/GalvoraBiGameEventGameInstaller.h"
#include "game/modules/shared/game_events/GemsProgressUseCases.h"
#include "game/modules/shared/globals/GlobalsSystem.h"
#include "game/modules/shared/inventory/InventoryService.h"
#include "game/modules/shared/no_ads_items/NoAdsItemsService.h"
#include "game/modules/shared/ui_settings/GeneralUISettingsInstaller.h"
#include "game/modules/shared/ui_settings/GeneratorManagersUISettings.h"
#include "game/modules/shared/world_globe/IWorldGlobeSystem.h"
#include "game/park/analytics/GameAnalyticsCustomDimensionsService.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/MoneyEventsEmitter.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/gameplay/GameplaySystem.h"
#include "game/park/gameplay/ParkSystems.h"
#include "game/park/generators/GalvoraGeneratorServicesInstaller.h"
#include "game/park/generators/decorations/GeneratorDecorationsService.h"
#include "game/park/generators/model/GeneratorModelFactory.h"
#include "game/park/generators/research/PremiumResearchSystem.h"
#include "game/park/generators/research/PremiumResearchesBackup.h"
#include "game/park/generators/toilets/ToiletSystem.h"
#include "game/park/market/MarketDecorationService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/pools/SceneObjectPool.h"
#include "game/park/pools/VisualCollectionLoader.h"
#include "game/park/selection/SelectSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/time_warps/TimeWarpService.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/park/visitors/people/PeopleServicesInstallers.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vip/CarVIPController.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/park/visitors/vip/VideoRewardChoiceService.h"
#include "game/park/visitors/vip/VipVideoService.h"
#include "game/park/visitors/walking/PathFindingSystem.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"
#include "game/quests/dialogs/DialogInstaller.h"
#include "game/quests/market/IQuestRewardsService.h"
#include "game/quests/market/MarketQuestSystem.h"
#include "game/quests/market/MarketQuestSystemFormatter.h"
#include "game/quests/market/MarketQuestsHelper.h"
#include "game/quests/tutorial/TutorialSystem.h"
#include "game/server/CallFactory.h"
#include "game/server/GalvoraWebCallEventsHandler.h"
#include "game/server/ProgressGoalsSystem.h"
#include "game/server/calls/CallSpinLaunch.h"
#include "game/server/calls/ParkCalls.h"
#include "game/server/calls/UserCalls.h"
#include "game/server/in_game/GalvoraInGameAdapter.h"
#include "game/server/saves/SaveService.h"
#include "game/services/support/HelpshiftCoreInstaller.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/events/rotating/INewQuestRotatingEventMenuService.h"
#include "game/ui/facilities/epic_researches/IEpicResearchesUIService.h"
#include "game/ui/hud/navigation/UINavigationSystem.h"
#include "game/ui/shop/rewards/IResourcesCacheService.h"

namespace game::park {

/// The park's composition root: binds its systems and runs every module's installer, in an order that they rely on.
class DIGameplayInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIGameplayInstaller>& type);

    // The steps share one container, so what an earlier step has bound is there when a later one
    // runs. Moving a binding from one step to another therefore changes its place in the overall
    // order, even if the order within each step looks the same.
    void InstallBindings(Container& container) override {
        InstallPark(container);
        InstallCalls(container);
        InstallModules(container);
        InstallEconomyAndMinigames(container);
    }

private:
    // The steps are `const`: they read the scene references and never reassign them. What they
    // produce goes into the container.
    void InstallPark(Container& container) const;
    void InstallCalls(Container& container) const;
    void InstallModules(Container& container) const;
    void InstallEconomyAndMinigames(Container& container) const;

    // From here on, the fields refer to objects that exist before the bindings are made. This
    // class creates none of them and only passes them on, so they must be filled before
    // `InstallBindings` runs.
    Ref<GameplaySystem> _gameplaySystem;
    Ref<SceneObjectPool> _gameplayPool;
    Ref<GalvoraUISystem> _uiSystem;
    Ref<UINavigationSystem> _uiNavigationSystem;
    Ref<CheckoutSystem> _checkoutSystem;
    Ref<CarSystem> _carSystem;
    Ref<MarketSystem> _marketSystem;
    Ref<MoneyVanSystem> _moneyVanSystem;
    Ref<ToiletSystem> _toiletSystem;
    // This camera and the next are the two references that a scene may leave out; see
    // `OPTIONAL_FIELDS`.
    Ref<EpicResearchCamera> _epicResearchCamera;
    Ref<GachaShopCamera> _gachaShopCamera;
    // Not bound in the container. It goes straight to the installer of the generator managers.
    Ref<Node> generatorManagerPoolContainer;
    // Also the way to the zoom controller, which has no field of its own.
    Ref<CameraMovementController> cameraMovementController;
};

DESCRIBE(DIGameplayInstaller) {
    // A new scene reference must be listed here or among the optional fields as well as declared
    // in the class. The names have to match the members exactly, with or without the leading
    // underscore.
    FIELDS(_gameplaySystem, _gameplayPool, _uiSystem, _uiNavigationSystem, _checkoutSystem, _carSystem, _marketSystem,
           _moneyVanSystem, _toiletSystem, generatorManagerPoolContainer, cameraMovementController);
    // Kept apart so that a scene without these cameras is still accepted. Code that uses them has
    // to allow for their absence.
    OPTIONAL_FIELDS(_epicResearchCamera, _gachaShopCamera);
}

// Two kinds of binding are mixed here. `BindInstance` hands over an object that exists already,
// while `Bind` names a type and leaves its creation to the container. Changing a scene system from
// the first to the second would give its users a different object from the one in the scene.
void DIGameplayInstaller::InstallPark(Container& container) const {
    // These four installers run ahead of the park's own bindings, and so before every other line
    // of the whole installation.
    container.Install<GalvoraBiGameEventGameInstaller>();
    container.Install<GalvoraGeneratorServicesInstaller>();
    container.Install<GalvoraStaticModelInstaller>();
    container.Install<GalvoraPeopleServicesInstaller>();
    // Bound under its interface, so users must ask for `IGameAnalyticsCustomDimensionsService`,
    // not for the class.
    container.Bind<IGameAnalyticsCustomDimensionsService>().To<GameAnalyticsCustomDimensionsService>();

    container.BindInstance(cameraMovementController);
    // The zoom controller is looked up as a component beside the movement controller. The movement
    // controller is dereferenced here, so it can't be left empty, and both components must sit on
    // the same node.
    container.BindInstance(cameraMovementController->GetComponent<CameraZoomController>());
    container.BindInstance(_gameplaySystem);
    container.Bind<ParkSystems>();
    // `Eager` marks the systems that have to exist even if nobody asks for them. Without it, a
    // type that works on its own would wait for its first user. It is set on this line and the
    // next three.
    container.Bind<PeopleSystem>().Eager();
    container.Bind<VideoRewardChoiceService>().Eager();
    container.Bind<VIPSystem>().Eager();
    container.Bind<PathFindingSystem>().Eager();
    // Bound with an id, which tells this pool from any other `SceneObjectPool`. A user has to ask
    // with the same `GameplayId`; asking by type alone is a different request.
    container.BindInstance(_gameplayPool).WithId(SceneObjectPool::GameplayId);
    // The scene's own market, the same object for everyone who injects it.
    // `QuestProgressFxUseCases`, for one, looks up its views to find where a flight starts.
    container.BindInstance(_marketSystem);
    container.Bind<ParkEvolutionUtility>();
    container.Bind<MarketAnalytics>();
    container.Bind<SelectSystem>();
    // The scene systems from here to the toilets are again ready instances. Their fields are all
    // listed as required, so none of them has a branch for a missing object.
    container.BindInstance(_uiSystem);
    container.BindInstance(_uiNavigationSystem);
    container.BindInstance(_checkoutSystem);
    container.BindInstance(_carSystem);
    container.BindInstance(_moneyVanSystem);
    container.BindInstance(_toiletSystem);

    // From here to the end of the step, the container creates the objects. Their dependencies come
    // by injection, so a constructor argument added to one of them needs no change here, as long
    // as its type is bound.
    container.Bind<TutorialSystem>();
    container.Bind<MarketDecorationService>();
    container.Bind<MarketQuestSystem>();
    container.Bind<MarketQuestsHelper>();
    container.Bind<MarketQuestSystemFormatter>();
    container.Bind<UnitWalkSystem>();
    container.Bind<MoneyEventsEmitter>();
    container.Bind<MoneyVanEventsEmitter>();
    container.Bind<PremiumResearchSystem>();
    container.Bind<PremiumResearchesBackup>();
    // Binds the factory and not the controller. A user gets something that makes controllers on
    // demand, where a binding of `CarController` itself would offer a controller directly. The VIP
    // cars on the next line follow the same pattern.
    container.Bind<CarController::Factory>();
    container.Bind<CarVIPController::Factory>();
    container.Bind<GeneratorModelFactory>();
}

// Kept apart from the systems because the calls are bound as a group, by one helper, and not line
// by line.
void DIGameplayInstaller::InstallCalls(Container& container) const {
    // The list of types is the whole registration: a new call of this kind is added to the
    // template arguments, and the helper treats it like the others. Leaving one out still
    // compiles, since nothing here checks that the list is complete.
    BindCalls<CallLevelUpPremium, CallDroneKill, CallConsumeBoost, CallClaimVideoPrize, CallClaimVideoGacha,
              CallMultiplyEarnings, CallRefreshSession, CallForceLevelHack, CallSpinLaunch>(container);
    // Bound under its interfaces as well as its own type, so code that knows only an interface can
    // reach it. It is eager because a handler of events has to be present before the first event,
    // and nobody may ask for it by then.
    container.BindWithInterfaces<GalvoraWebCallEventsHandler>().Eager();
}

// Most lines run an installer, which may bind many types, while the few plain `Bind` lines add a
// single type that needs no installer. Both kinds take their place in the same sequence, so
// sorting the list by kind or by name would change the order of installation.
void DIGameplayInstaller::InstallModules(Container& container) const {
    // The two optional cameras are passed on without a check, so what is bound is whatever the
    // scene has supplied.
    container.BindInstance(_epicResearchCamera);
    container.BindInstance(_gachaShopCamera);
    container.Install<GoalsInstaller>();
    container.Install<HelpshiftCoreInstaller>();
    container.Install<RotatingEventsInstaller>();
    container.Install<PeopleTierInstaller>();
    container.Install<FairyInstaller>();
    container.Install<GalvoraSaleInstaller>();
    container.Install<GalvoraInGameInstaller>();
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
    // A single service between two installers. It is bound at this point of the sequence, not
    // gathered with the other single bindings further down.
    container.Bind<VipVideoService>();
    container.Install<ProgressGoalsModuleInstaller>();
    container.Install<GalvoraProgressGoalsInstaller>();
    container.Install<ProgressGoalsExtraDataInstaller>();
    container.Install<VisualCollectionLoaderModuleInstaller>();
    container.Install<ResearchesModuleInstaller>();
    container.Install<SaveInstaller>();
    container.Install<GlobalsModuleInstaller>();
    container.Install<GeneralUISettingsInstaller>();
    // Run through `Install` like its neighbours, although its name doesn't end in `Installer`.
    // Binding it as a service would skip the bindings that it makes.
    container.Install<GeneratorManagersUISettings>();
    container.Install<RotatingEventQuestsModuleInstaller>();
    container.Install<TokenEntitiesModuleInstaller>();
    container.Install<TokenGeneratorSlotModuleInstaller>();
    container.Install<BonusesInstaller>();
    container.Install<GachaponModuleInstaller>();
    // The five bindings from here on are single classes without an installer of their own. They
    // are registered by their concrete types, so that is how their users have to ask for them.
    container.Bind<GeneratorDecorationsService>();
    container.Bind<SpendPremiumResourceAdapter>();
    container.Bind<GalvoraSpinsAdapter>();
    container.Bind<GachaExtraMoneyUseCases>();
    container.Bind<LocalGachaPrizeModelService>();
    // Must come before the installer on the next line. `Install` takes only a type, so there is no
    // instance to hand the node to, and it has to be passed through a static method first. With
    // the two lines swapped, the installer would run before this scene's container is set.
    GeneratorManagersModuleInstaller::SetPoolContainer(generatorManagerPoolContainer);
    container.Install<GeneratorManagersModuleInstaller>();
}

// Runs last, when the park, the calls and the other modules are in the container. A module that
// has to build on any of those can be added here without moving them.
void DIGameplayInstaller::InstallEconomyAndMinigames(Container& container) const {
    container.Install<CurrenciesModuleInstaller>();
    container.Install<CollectionsModuleInstaller>();
    container.Install<DailyFlagsModuleInstaller>();
    container.Install<VipCampaignModuleInstaller>();
    container.Install<InterstitialsModuleInstaller>();
    container.Install<WeekdayEventsModuleInstaller>();
    container.Install<ManagersEventsModuleInstaller>();
    container.Install<PerksModuleInstaller>();
    container.Install<MinigamesModuleInstaller>();
    container.Install<MinigamesTicketsModuleInstaller>();
    container.Install<DucksGameplayModuleInstaller>();
    // The gameplay part of this minigame goes in before its UI part. Keep the two in this order,
    // so that the UI can build on bindings that are there already.
    container.Install<PiratesGameplayModuleInstaller>();
    container.Install<PiratesUIModuleInstaller>();
    container.Install<ConversorsModuleInstaller>();
    container.Install<ConstructionTimeModuleInstaller>();
    container.Install<DailyCountersModuleInstaller>();
    container.Install<PremiumBonusesModuleInstaller>();
    container.Install<ReviewModuleInstaller>();
    container.Install<CostRebalancerModuleInstaller>();
    // A single binding among the installers, registered by its own type.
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
    container.Install<DialogInstaller>();

    // These need nothing of the others while they bind.
    container.Install<GalvoraDraftInstaller>();
    // This group can be reordered within itself, because its members ask for nothing while they
    // bind. An installer that does need another's bindings should go above the group, at a place
    // that fits its needs.
    container.Install<DraftBoosterInstaller>();
    container.Install<NoAdsItemsInstaller>();
    container.Install<AdsUpgradeLevelsInstaller>();
    container.Install<PiggyBankInstaller>();
    container.Install<DailyPrizesUseCasesInstaller>();
    container.Install<DiNoAdsSaleInstaller>();
    container.Install<DiOffersServiceInstaller>();
    container.Install<ResourcesCacheInstaller>();
    container.Install<EpicResearchesUIInstaller>();
    container.Install<NewQuestRotatingEventMenuInstaller>();
    // The last binding of the whole installation. Anything that has to see the complete container
    // belongs after this line.
    container.Bind<VideoDailyCounterSpinUseCases>();
}

} // namespace game::park
