/*
 * Moves the park to an island and evolution, optionally raising managers and researches first.
 * GoToIsland checks the ids, loads the configuration and passes the move along as an action, which
 * runs once the research call has been answered; without a configuration it runs at once. Managers
 * are levelled step by step, whereas all research levels travel in one call as a JSON object of
 * ids and levels.
 */
#include "game/features/developer_tools/ParkEvolutionUtility.h"

#include "engine/core/JsonMapper.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/CallFactory.h"
#include "game/features/figures/PremiumResearchCalls.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"

namespace game {
namespace {

/// A ride's researches, in the order of the table.
enum RideResearch { PriceReduction, IncomeIncrease, SpeedIncrease, RideResearchCount };

std::optional<ParkConfiguration> TryRead(const std::string& text) {
    try {
        const Json json = Json::Parse(text);
        // Asks for the object first, so that a valid JSON file of another shape is refused here
        // and not left to the mapper to accept or reject.
        return json["RIDES_BONUS"].IsObject() ? std::optional(FromJson<ParkConfiguration>(json)) : std::nullopt;
    } catch (const JsonError&) {
        return std::nullopt;
    }
}

} // namespace

REGISTER(ParkConfiguration);
REGISTER(ParkConfiguration::RideBonus);
REGISTER(ParkConfiguration::GlobalBonus);

DESCRIBE(ParkEvolutionUtility) {
    INJECT(_marketStaticModelProvider, _marketSystem, _marketGameStaticModel, _premiumResearchSystem, _callFactory,
           _managersSystem);
}

void ParkEvolutionUtility::GoToIsland(const std::string& islandId, const std::string& evolutionId, bool applyConfigs) {
    if (!Exist(islandId, evolutionId)) {
        return;
    }
    const Ref<MarketEvolutionModel> evolution = _marketGameStaticModel->evolutions.At(evolutionId);
    // Copies the id and the evolution's reference, because the action may run on the server's
    // answer, after the parameters are gone.
    const auto go = [this, islandId, evolution] { PayNextIslandOrEvolution(islandId, *evolution); };
    const std::optional<ParkConfiguration> configuration = LoadParkConfiguration(islandId, evolutionId);
    if (applyConfigs && configuration) {
        ApplyConfig(*configuration, {this, go});
    } else {
        go();
    }
}

// The island is checked first, so when both ids are unknown only the island is logged. The callers
// look both up with At afterwards and rely on this check.
bool ParkEvolutionUtility::Exist(const std::string& islandId, const std::string& evolutionId) const {
    if (!_marketGameStaticModel->islandModels.Contains(islandId)) {
        Debug::LogError("No existe isla con id: " + islandId);
        return false;
    }
    if (!_marketGameStaticModel->evolutions.Contains(evolutionId)) {
        Debug::LogError("No existe evoluci\uFFFDn con id: " + evolutionId);
        return false;
    }
    return true;
}

std::optional<ParkConfiguration> ParkEvolutionUtility::LoadParkConfiguration(const std::string& islandId,
                                                                             const std::string& evolutionId) const {
    // Checked here too, since this method can be called without GoToIsland.
    if (!Exist(islandId, evolutionId)) {
        return std::nullopt;
    }
    // The ids only serve to find the indexes, and the file is found by those: a change of index in
    // the tables calls for a renamed file.
    const std::string name = fmt::format("{}-{}.json", _marketGameStaticModel->islandModels.At(islandId)->index,
                                         _marketGameStaticModel->evolutions.At(evolutionId)->evolutionIndex);
    const std::filesystem::path path = platform::Device::DataFolder() / ConfigurationsFolder / name;
    const std::optional<std::string> text = platform::files::Read(path);
    // A missing file is only a warning, while one that is there but cannot be read as a
    // configuration is an error below.
    if (!text) {
        Debug::LogWarning("No se encontr\uFFFD el archivo de configuraci\uFFFDn en la ruta: " + path.string());
        return std::nullopt;
    }
    std::optional<ParkConfiguration> configuration = TryRead(*text);
    if (!configuration) {
        Debug::LogError("Error al deserializar el archivo JSON: " + path.string());
    }
    return configuration;
}

// Only the researches take the action. The loop over the managers has ended by the time their call
// is sent.
void ParkEvolutionUtility::ApplyConfig(const ParkConfiguration& configuration, const Action<>& onComplete) {
    ApplyConfigForManagers(configuration);
    ApplyConfigForPremiumResearches(configuration, onComplete);
}

void ParkEvolutionUtility::ApplyConfigForManagers(const ParkConfiguration& configuration) {
    for (const auto& [managerId, target] : GetAllGeneratorManagerLevels(configuration.RIDES_BONUS)) {
        const Ref<IGeneratorManagerController> manager = _managersSystem->Find(managerId);
        // Stops at the target, or earlier if the manager can't level up further, and does nothing
        // for an unknown manager. It needs LevelUp to take effect before it returns, as the level
        // is read again on each turn. If two rides share a manager with targets 3 and 5, it ends
        // at 5 in either order, where its limits allow.
        while (manager && manager->Model()->Level() < target && manager->Model()->CanLevelUp()) {
            manager->LevelUp();
        }
    }
}

void ParkEvolutionUtility::ApplyConfigForPremiumResearches(const ParkConfiguration& configuration,
                                                           const Action<>& onComplete) {
    Levels levels = GetAllRidePremiumResearchLevels(configuration.RIDES_BONUS);
    levels.AddRange(GetGlobalBonusPremiumResearchLevels(configuration.GLOBAL_BONUS));
    Json levelsById = Json::MakeObject();
    for (const auto& [researchId, level] : levels) {
        // The first level for an id wins: a research listed with 4 and later with 2 is sent with
        // 4. Rides come before the global bonuses, so a ride's level goes first.
        if (!levelsById.Has(researchId)) {
            levelsById.Set(researchId, level);
        }
    }

    // Holds its own copy of the action, which has to last until the answer comes.
    const auto finish = [onComplete] { onComplete(); };
    const Ref<CallForceLevelHack> call = _callFactory->Create<CallForceLevelHack>();
    call->SetDict(levelsById.ToString());
    // Success and failure share one action, so whatever waits for the researches goes on either
    // way.
    call->Call({this, finish}, {this, finish});
}

void ParkEvolutionUtility::PayNextIslandOrEvolution(const std::string& islandId,
                                                    const MarketEvolutionModel& evolution) {
    // On the current island only the evolution is bought. For another island, the unlock itself
    // carries the evolution's index, so one call makes both steps.
    if (_marketSystem->CurrentIslandModel()->id == islandId) {
        _marketSystem->BuyEvolution(evolution.evolutionIndex, /*forceBuy=*/true);
    } else {
        _marketSystem->PayIslandUnlockCost(islandId, /*forceBuy=*/true, evolution.evolutionIndex);
    }
}

ParkEvolutionUtility::Levels
ParkEvolutionUtility::GetAllRidePremiumResearchLevels(const RideBonuses& rideBonuses) const {
    Levels levels;
    for (const auto& [rideId, bonus] : rideBonuses) {
        const List<std::string> ids =
            _premiumResearchSystem->GetResearchTemplatesIDsByCategory(eResearchCategory::SHOP, rideId);
        // The ids are matched by position, so a ride with fewer than three is left out whole
        // instead of getting levels on the wrong research. For ids a, b, c with price 1, income 2
        // and speed 3, the result is a 1, b 2, c 3; any further ids are ignored. RideBonus
        // declares these fields in the opposite order, so they are paired by name here.
        if (ids.Count() >= RideResearchCount) {
            levels.Add({ids[PriceReduction], bonus.levelUpPriceReductionLevel});
            levels.Add({ids[IncomeIncrease], bonus.incomeIncreaseLevel});
            levels.Add({ids[SpeedIncrease], bonus.speedIncreaseLevel});
        }
    }
    return levels;
}

ParkEvolutionUtility::Levels
ParkEvolutionUtility::GetGlobalBonusPremiumResearchLevels(const ParkConfiguration::GlobalBonus& bonus) {
    // The pairs are written out because the ids don't follow the field names:
    // islandPrestigeCostReductionLevel, for one, goes to ISLAND_MINIATURE.
    return {{"VIP_MONEY", bonus.vipMoneyLevel},
            {"ANIMATOR_BURGER", bonus.animatorBurgerLevel},
            {"ISLAND_MINIATURE", bonus.islandPrestigeCostReductionLevel},
            {"FUN_CASTLE", bonus.funCastlePrestigeMultiplierLevel}};
}

ParkEvolutionUtility::Levels ParkEvolutionUtility::GetAllGeneratorManagerLevels(const RideBonuses& rideBonuses) const {
    Levels levels;
    for (const auto& [rideId, bonus] : rideBonuses) {
        const Ref<GeneratorStaticModelBase> ride = _marketStaticModelProvider->GetGeneratorStaticModel(rideId);
        // Rides that the tables don't know, or that have no manager, add nothing. A manager of
        // several rides appears once for each, which ApplyConfigForManagers copes with.
        if (ride && !ride->generator_manager_associated.empty()) {
            levels.Add({ride->generator_manager_associated, bonus.managerLevel});
        }
    }
    return levels;
}

} // namespace game
