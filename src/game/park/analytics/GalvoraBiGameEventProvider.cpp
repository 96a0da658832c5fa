#include "game/base/data/user/UserModel.h"
#include "game/base/server/game_events/BiGameEventModel.h"
#include "game/base/server/game_events/BiGameEventSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventDynamicModel.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/videos/IVideoService.h"
#include "game/park/analytics/GalvoraBiGameEventGameInstaller.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ICurrencyController.h"
#include "game/park/currencies/IPremiumCurrencyController.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// A game event with what the park adds to it.
class GalvoraBiGameEventModel : public BiGameEventModel {
public:
    static void Describe(Type<GalvoraBiGameEventModel>& type) {
        type.StoreAs("Nuvaro.Galvora.Game.BiGameEvent.GalvoraBiGameEventModel");
        FIELDS(current_generator_managers, multipliers, counters);
    }

    Map<std::string, Array<float>> current_generator_managers; ///< The level and the bonus of each.
    Map<std::string, double> multipliers;
    Map<std::string, double> counters;
};
REGISTER(GalvoraBiGameEventModel);

/// Describes the player's situation for the game events. Before the park has been loaded there is little to tell.
class GalvoraBiGameEventProvider : public IBiGameEventModelProvider {
public:
    static constexpr const char* MAX_ISLAND_INDEX_FOR_UNIQUE_TRACK = "max_island_index_for_unique_track";
    static constexpr const char* MAX_EVOLUTION_INDEX_FOR_UNIQUE_TRACK = "max_evolution_index_for_unique_track";
    static constexpr const char* UNIQUE_EVENTS_TO_CHECK_BLOCK = "unique_events_to_check_block";

    static void Describe(Type<GalvoraBiGameEventProvider>& type);

    std::string GetCurrentGoal() override;
    List<std::string> GetCurrentSubGoals() override;
    bool GetNoAds() override { return _videoService->HasPermanentNoAds(); }
    int GetAdsViewed() override { return _videoService->TotalVideosWatched(); }
    List<std::string> GetPlayerTags() override { return {_userModel->player_tag_1()}; }
    int GetVariant() override;
    Map<std::string, double> GetCurrentResources() override;
    Ref<BiGameEventModel> CreateDataModelBase() override;
    bool ShouldStoreUniqueEvent(const std::string& name) override;

private:
    static constexpr int NoIndexLimit = 99;

    void OnInject() override { _biGameEventSystem->SetDataProvider(this); }
    Ref<IslandModel> Island() const { return _marketSystem ? _marketSystem->CurrentIslandModel() : nullptr; }
    Map<std::string, Array<float>> GetManagers() const;
    Map<std::string, double> GetMultipliers() const;
    Map<std::string, double> GetCounters() {
        return {{"ad_revenue", _videoService->AdRevenue()}, {"ads_viewed", static_cast<double>(GetAdsViewed())}};
    }

    Inject<IBiGameEventSystem> _biGameEventSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<UserModel> _userModel;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<IVideoService> _videoService;
    Inject<RotatingEventsService> _rotatingEvents;
};

DESCRIBE(GalvoraBiGameEventProvider) {
    INJECT(_biGameEventSystem, _marketSystem, _staticModel, _dynamicModel, _userModel, _currenciesSystem,
           _managersSystem, _videoService, _rotatingEvents);
}

std::string GalvoraBiGameEventProvider::GetCurrentGoal() {
    if (!Island()) {
        return {};
    }
    if (_rotatingEvents->hasEvent() && _marketSystem->IsCurrentIslandEventIsland()) {
        const Ref<RotatingEventModel> event = _rotatingEvents->eventController()->model;
        const auto prize = _staticModel->GetRotatingEventReward(event->staticModel->rewardToAdvertise);
        return fmt::format("ISLAND_EVENT_{}_{}", prize ? prize->internalId : "", event->data->id);
    }
    return GalvoraProgressGoalsAdapter::GetEvolutionGoalID(_marketSystem->GetCurrentIndexIslandPark(),
                                                           Island()->evolution);
}

List<std::string> GalvoraBiGameEventProvider::GetCurrentSubGoals() {
    if (!Island()) {
        return {};
    }
    const auto isBuiltRide = [](const auto& generator) {
        return generator->IsAttractionRide() && generator->IsBuilt();
    };
    return {std::to_string(Island()->zones.Values().CountIf(isBuiltRide))};
}

int GalvoraBiGameEventProvider::GetVariant() {
    if (!Island()) {
        return 0;
    }
    const std::string islandId = _marketSystem->GetLastNonEventIslandUnlockedId();
    return _marketSystem->HasReachedIsland(islandId) ? _marketSystem->GetIslandModel(islandId)->currentArena : 0;
}

Map<std::string, double> GalvoraBiGameEventProvider::GetCurrentResources() {
    Map<std::string, double> resources;
    const auto note = [&](const std::string& id, double amount) {
        if (amount > 0) {
            resources.Set(id, amount);
        }
    };
    if (Island()) {
        note(CurrencyIds::Money, Round(Island()->money));
    }
    for (const auto& currency : _currenciesSystem->Controllers()) {
        note(currency->CurrencyType(), currency->GetAmount());
    }
    for (const auto& currency : _currenciesSystem->PremiumControllers()) {
        note(currency->CurrencyType(), currency->GetPremiumAmount());
    }
    return resources;
}

Map<std::string, Array<float>> GalvoraBiGameEventProvider::GetManagers() const {
    Map<std::string, Array<float>> managers;
    for (const Ref<IGeneratorManagerController>& controller : _managersSystem->Managers()) {
        if (const Ref<IGeneratorManagerModel> manager = controller->Model(); manager->IsUnlocked()) {
            managers.Set(manager->StaticModel()->Id(), {static_cast<float>(manager->Level()), manager->BonusValue()});
        }
    }
    return managers;
}

Map<std::string, double> GalvoraBiGameEventProvider::GetMultipliers() const {
    const Ref<IslandModel> island = Island();
    if (!island) {
        return {};
    }
    const double total = island->TotalProductionPerMinute();
    const double permanent = island->TotalProductionPerMinuteWithoutDraftBoostersWithoutVideo();
    const double bare = island->TotalProductionPerMinuteNoBonusAtAll();
    const double evolved = island->TotalProductionPerMinuteNoBonusAtAllWithEvolution();
    return {{"mult", total / bare},
            {"goal_mult", total / evolved},
            {"perm_mult", permanent / bare},
            {"goal_perm_mult", permanent / evolved},
            {"brand_bonus", _marketSystem->GetMarketMultiplier()}};
}

Ref<BiGameEventModel> GalvoraBiGameEventProvider::CreateDataModelBase() {
    const Ref<GalvoraBiGameEventModel> record = New<GalvoraBiGameEventModel>();
    record->ads_viewed = GetAdsViewed();
    record->noads = GetNoAds();
    record->player_tags = GetPlayerTags();
    record->current_resources = GetCurrentResources();
    record->current_subgoals = GetCurrentSubGoals();
    record->current_goal = GetCurrentGoal();
    record->current_generator_managers = GetManagers();
    record->multipliers = GetMultipliers();
    record->counters = GetCounters();
    return record;
}

bool GalvoraBiGameEventProvider::ShouldStoreUniqueEvent(const std::string& name) {
    if (!Island() || !Split(_dynamicModel->GetVariableString(UNIQUE_EVENTS_TO_CHECK_BLOCK), ',').Contains(name)) {
        return true;
    }
    return Island()->staticModel->index <=
               _dynamicModel->GetVariableLong(MAX_ISLAND_INDEX_FOR_UNIQUE_TRACK, NoIndexLimit) &&
           _marketSystem->CurrentEvolutionModel()->evolutionIndex <=
               _dynamicModel->GetVariableLong(MAX_EVOLUTION_INDEX_FOR_UNIQUE_TRACK, NoIndexLimit);
}

void GalvoraBiGameEventGameInstaller::InstallBindings(Container& container) {
    container.Bind<IBiGameEventModelProvider>().To<GalvoraBiGameEventProvider>().Eager();
}

} // namespace game
