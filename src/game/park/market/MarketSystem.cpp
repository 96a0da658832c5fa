// The market's life and lookups.

#include "game/park/market/MarketSystem.h"

#include "engine/scene/Scene.h"
#include "game/base/data/goals/IGoalsSystem.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/frameworks/achievements/IAchievementSystem.h"
#include "game/base/frameworks/statistics/StatisticsSystem.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/base/server/CallUserController.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/offers/review/IReviewSystem.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/construction/ConstructionTimeUseCases.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/MoneyEventsEmitter.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/currencies/costs/IEvolutionCostsMultiplierSystem.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorModelFactory.h"
#include "game/park/generators/model/ShopRatingSystem.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/generators/views/BuildAnimationController.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketDecorationService.h"
#include "game/park/model/MarketModel.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/view/MarketView.h"
#include "game/park/view/MarketVisualFeedbackSystem.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/checkouts/CheckoutSystem.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/walking/PathFindingSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

// Wires the market to its services, brings it to life on a model, ticks it, and finds islands,
// generators and income multipliers for the rest of the class. SetModel has to come before
// Initialize, and Initialize before Tick, since both use the model and Tick also uses the view
// found by Initialize. Most lookups start from the current island and answer null for an unknown
// id. Requests for pathfinding share one flag, which lets several changes wait for a single scan.
DESCRIBE(MarketSystem) {
    FIELDS(_visualFeedback, _buildAnimationController);
    // The scene may leave this out, so it needs a null check before use.
    OPTIONAL_FIELDS(_timerDisplay);

    INJECT(_gemSpending, _container, _messageBus, _gameStaticModel, _staticModelProvider, _gameDynamicModel,
           _userModel);
    INJECT(_currenciesSystem, _moneyEventsEmitter, _costRebalanceService, _costRebalanceListener,
           _evolutionCostsMultiplierSystem, _conversorsService);
    // The pool is asked for by id as well as by type.
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
    INJECT(_generatorModelFactory, _vaultUseCases, _premiumResearchSystem, _decorationService, _peopleSystem,
           _checkoutSystem, _carSystem, _pathFindingSystem);
    INJECT(_constructionTimeSystem, _constructionTimeUseCases, _tokenGeneratorSlotSystem, _researchesSystem,
           _bonusesSystem, _orderSystem, _progressGoalsAdapter, _progressGoalsExtraData, _draftBoosterSystem);
    INJECT(_marketQuestSystem, _tutorialSystem, _rotatingEventsService, _rotatingEventRankingService,
           _rotatingEventQuestsSystem, _clientSaleService, _saleService, _vipCampaignService, _reviewSystem,
           _spinsAdapter);
    INJECT(_uiSystem, _popupsSystem, _mainMenuUIService, _rewardsUIService);
    INJECT(_saveSystem, _serverTime, _callUserController, _biGameEvents, _achievementSystem, _statisticsProvider,
           _goalsSystem, _audioSystem, _customDimensionsService);
}

void MarketSystem::Initialize() {
    EnableCarSpawn();
    // Covers each island of the model and not just the current one, because shops can also be
    // looked up by island id.
    for (const auto& [id, island] : _model->islands) {
        island->CreateShopsCache();
    }

    _view = Scenes::FindComponent<MarketView>();
    // The view comes from the scene and not from the container, so it has to receive its services
    // before its Initialize runs.
    _container->InjectInto(*_view);
    _view->Initialize(_model);

    IslandModel& island = *CurrentIslandModel();
    // Kept on the island model, where GetMarketMultiplier reads it for an event island. Only the
    // current island's value is worked out here, so a change of its evolution needs this step
    // again.
    island.evolutionMultiplier = GetEvolutionsMultiplier(*island.staticModel, island.evolution);

    if (_timerDisplay) {
        // Hides the parent node, and with it whatever else hangs there.
        _timerDisplay->Parent()->SetActive(false);
    }
    _shopRatingSystem = New<game::ShopRatingSystem>();
    _shopRatingSystem->Initialize();
    _buildAnimationController->Initialize();
    // Sent once the view, the ratings and the build animations are set up, so that listeners can
    // use them.
    _messageBus->Notify(GameStartedEvent{});
    // Comes last, so a request left from before or raised during the start is dropped.
    _pendingPathfinding = false;
}

void MarketSystem::Tick(float deltaTime) {
    _model->elapsedTime += deltaTime;
    _constructionTimeSystem->Tick(deltaTime);
    // Only the current island's controllers are ticked; the other islands stand still here.
    for (const Ref<GeneratorControllerBase>& controller : CurrentIslandModel()->generatorControllers.Values()) {
        controller->Tick(deltaTime);
    }

    // Asked anew each tick, so the notification follows the balance without any purchase or income
    // having to report to it.
    if (CanBuildNewCommonGenerator()) {
        ShowManagerNotification();
    } else {
        HideManagerNotification();
    }

    _rotatingEventsService->Tick(deltaTime);
    _progressGoalsExtraData->Tick(deltaTime);
    _marketQuestSystem->Tick(deltaTime);
    // Stamped on each tick, so after the player leaves it holds the last moment spent on this
    // island.
    CurrentIslandModel()->lastTimeVisited = _serverTime->GetServerTimestamp();
    // The view goes last and shows what this tick has changed.
    _view->Tick(deltaTime);
}

void MarketSystem::RefreshPathfinding() {
    _pathFindingSystem->Manage();
    // A scan done now also settles any request that was put off.
    _pendingPathfinding = false;
}

void MarketSystem::CheckRefreshPathfinding() {
    if (_pendingPathfinding) {
        RefreshPathfinding();
    }
}

// Three purchases that pass false leave one flag set, and the next CheckRefreshPathfinding scans
// once for all of them.
void MarketSystem::RequestPathfinding(bool isImmediate) {
    if (isImmediate) {
        RefreshPathfinding();
    } else {
        _pendingPathfinding = true;
    }
}

bool MarketSystem::IsBuildAnimationOn() const {
    return _buildAnimationController->IsAnimating();
}

bool MarketSystem::IsAnyOpeningUnseen() const {
    return _buildAnimationController->IsAnyUnseen();
}

Ref<IslandModel> MarketSystem::GetIslandModel(const std::string& islandId) const {
    // Also covers a market without a model, and keeps At from being asked for a missing key.
    if (!HasReachedIsland(islandId)) {
        Debug::LogError("Accesing a non existing island");
        return nullptr;
    }
    return _model->islands.At(islandId);
}

Ref<IslandStaticModel> MarketSystem::GetIslandStaticModel(const std::string& islandId) const {
    return _staticModelProvider->GetIslandStaticModel(islandId);
}

bool MarketSystem::IsCurrentIslandEventIsland() const {
    return GetEventOfCurrentIsland() != nullptr;
}

// Works for any island, whether or not the player stands on it.
bool MarketSystem::IsEventIsland(const IslandModel& island) const {
    const Ref<RotatingEventModel> event = GetRunningEvent();
    return event && event->staticModel->islandID == island.id;
}

Ref<RotatingEventModel> MarketSystem::GetRunningEvent() const {
    // Tolerates a missing model or service, so event checks can be made before the park has
    // loaded.
    const bool hasEvent = _model && _rotatingEventsService && _rotatingEventsService->hasEvent();
    return hasEvent ? _rotatingEventsService->eventController()->model : nullptr;
}

Ref<RotatingEventModel> MarketSystem::GetEventOfCurrentIsland() const {
    const Ref<RotatingEventModel> event = GetRunningEvent();
    // A running event implies a model, as GetRunningEvent has tested it, so _model needs no check
    // of its own.
    return event && event->staticModel->islandID == _model->currentIslandId ? event : nullptr;
}

Ref<GeneratorModelBase> MarketSystem::GetGeneratorModel(const std::string& zone) const {
    if (const Ref<GeneratorModelBase> generator = FindModel(zone)) {
        return generator;
    }
    // Token rides are kept by the slot system and not among the island's zones, hence the second
    // search.
    const Ref<GeneratorControllerBase> tokenRide = _tokenGeneratorSlotSystem->FindGeneratorControllerToken(zone);
    return tokenRide ? tokenRide->Model() : nullptr;
}

Ref<GeneratorModelBase> MarketSystem::FindModel(const std::string& id) const {
    return CurrentIslandModel()->zones.GetOr(id);
}

Ref<GeneratorModelBase> MarketSystem::FindModel(const std::string& islandId, const std::string& generatorId) const {
    const Ref<IslandModel> island = GetIslandModel(islandId);
    // An island not yet reached gives null, after GetIslandModel has logged the error.
    return island ? island->GetShop(island->GetIndexOfShop(generatorId)) : nullptr;
}

Ref<GeneratorControllerBase> MarketSystem::FindController(const std::string& id) const {
    return CurrentIslandModel()->generatorControllers.GetOr(id);
}

Ref<GeneratorViewBase> MarketSystem::FindView(const std::string& id) const {
    const Ref<GeneratorControllerBase> controller = FindController(id);
    return controller ? controller->View() : nullptr;
}

double MarketSystem::GetMarketMultiplier(bool simulateResearchNextMultiplier) const {
    // Without a model the multiplier is 1, which leaves an amount unchanged.
    return _model ? GetMarketMultiplier(*CurrentIslandModel(), simulateResearchNextMultiplier) : 1;
}

double MarketSystem::GetMarketMultiplier(const IslandModel& island, bool simulateResearchNextMultiplier) const {
    // An event island counts only its own evolutions. Any other island gets the product of the
    // whole chain, so a player who goes back to an early island keeps the multiplier of the
    // furthest one.
    const double evolutions = IsEventIsland(island) ? island.evolutionMultiplier : GetIslandChainMultiplier();
    return evolutions * _premiumResearchSystem->GetResearchMultiplier(eResearchType::EVOLUTION_MULT, {},
                                                                      simulateResearchNextMultiplier);
}

double MarketSystem::GetPrevMarketMultiplier(bool simulateResearchNextMultiplier) const {
    const double multiplier = GetMarketMultiplier(simulateResearchNextMultiplier);
    // Takes the current evolution back out of the product: with evolutions of 2, 3 and 5 the
    // multiplier is 30, and 30 / 5 leaves 6. On an event island it is returned undivided.
    return IsCurrentIslandEventIsland() ? multiplier : multiplier / CurrentEvolutionModel()->multiplier;
}

double MarketSystem::GetEvolutionMultiplier(const std::string& islandId, int level) const {
    const Ref<MarketEvolutionModel> evolution = _staticModelProvider->GetEvolutionModelByLevel(islandId, level);
    // A level without a model gives 1, so it does not affect a product.
    return evolution ? evolution->multiplier : 1;
}

double MarketSystem::GetEvolutionsMultiplier(const IslandStaticModel& island, int lastEvolution) const {
    double multiplier = 1;
    // Both ends are included: with lastEvolution 2 and multipliers 1, 2 and 3 for levels 0 to 2,
    // the result is 6. The second test stops at the island's last evolution, and a lastEvolution
    // of -1 gives 1.
    for (int level = 0; level <= lastEvolution && level < island.evolutions.Count(); ++level) {
        multiplier *= GetEvolutionMultiplier(island.id, level);
    }
    return multiplier;
}

double MarketSystem::GetIslandChainMultiplier() const {
    // Dereferenced without a check, so the id has to be that of an island already reached.
    const IslandModel& furthest = *GetIslandModel(GetLastNonEventIslandUnlockedId());
    double multiplier = 1;
    // The islands before the furthest count in full, whatever evolution their own models hold. If
    // the furthest has index 2, islands 0 and 1 give all their evolutions here, and island 2 is
    // added below only up to its present one.
    for (int index = 0; index < furthest.staticModel->index; ++index) {
        const IslandStaticModel& passed = *_staticModelProvider->GetIslandStaticModelFromIndex(index);
        multiplier *= GetEvolutionsMultiplier(passed, passed.evolutions.Count() - 1);
    }
    return multiplier * GetEvolutionsMultiplier(*furthest.staticModel, furthest.evolution);
}

} // namespace game
