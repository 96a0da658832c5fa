/*
 * Answers questions about the park's static tables, reading them from one injected model and
 * changing nothing in them. Generators are spread over three tables, which are searched or merged
 * in a fixed order so that an id has one meaning throughout. The first request for a generator
 * also checks the construction milestones of all three tables. Islands lead to evolutions through
 * the evolution ids they list, while sales, boosters, vans and orders are mostly direct lookups.
 * Some failed lookups are logged and others just give null, so callers have to handle null in both
 * cases.
 */
#include "game/park/tables/GalvoraGameStaticModelProvider.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/boosters/BoosterStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(GalvoraGameStaticModelProvider) {
    INJECT(_gameStaticModel);
}

// The order of the tables settles duplicate ids: one that is both common and premium gives the
// common record. An id found in none of them gives null without a log.
Ref<GeneratorStaticModelBase> GalvoraGameStaticModelProvider::GetGeneratorStaticModel(const std::string& id) const {
    ValidateConstructionMilestonesOnce();
    if (const auto common = _gameStaticModel->generatorStaticModelsCommon.GetOr(id)) {
        return common;
    }
    if (const auto premium = _gameStaticModel->generatorStaticModelsPremium.GetOr(id)) {
        return premium;
    }
    return _gameStaticModel->generatorStaticModelsToken.GetOr(id);
}

// Builds a new map on each call, so a caller that needs it repeatedly does better to keep the
// result.
Map<std::string, Ref<GeneratorStaticModelBase>> GalvoraGameStaticModelProvider::GetAllGenerators() const {
    ValidateConstructionMilestonesOnce();
    Map<std::string, Ref<GeneratorStaticModelBase>> generators;
    for (const Ref<GeneratorStaticModelBase>& record : GetGeneratorRecords()) {
        // The first record with an id wins. As the records come in the order common, premium,
        // token, this agrees with GetGeneratorStaticModel.
        if (!generators.Contains(record->id)) {
            generators.Add(record->id, record);
        }
    }
    return generators;
}

// Counts generators of category SHOP from all three tables, each id once. The limit is inclusive:
// if three rides need evolutions 0, 2 and 5, level 2 gives 2.
int GalvoraGameStaticModelProvider::GetMaxAttractionRidesCount(int evolutionLevel) const {
    return GetAllGenerators().Values().CountIf([&](const auto& record) {
        return record->Category() == eGeneratorCategory::SHOP && record->min_evolution_needed <= evolutionLevel;
    });
}

// Joins the tables without removing duplicate ids. GetAllGenerators relies on this order to choose
// between them, so changing it changes which record wins.
List<Ref<GeneratorStaticModelBase>> GalvoraGameStaticModelProvider::GetGeneratorRecords() const {
    List<Ref<GeneratorStaticModelBase>> records;
    records.AddRange(_gameStaticModel->generatorStaticModelsCommon.Values());
    records.AddRange(_gameStaticModel->generatorStaticModelsPremium.Values());
    records.AddRange(_gameStaticModel->generatorStaticModelsToken.Values());
    return records;
}

void GalvoraGameStaticModelProvider::ValidateConstructionMilestonesOnce() const {
    // Sets the flag and tests its old value in one step, so the check runs on the first call only
    // and a faulty record is not logged again with each lookup.
    if (std::exchange(_constructionMilestonesValidated, true)) {
        return;
    }
    // Goes through the raw records, so one hidden behind a duplicate id is checked too. A failure
    // is only logged: the record stays in use and the loop carries on with the others.
    for (const Ref<GeneratorStaticModelBase>& record : GetGeneratorRecords()) {
        if (std::string error; !record->ValidateConstructionMilestones(error)) {
            Log::Error("#GENERATOR# Invalid construction milestone configuration for '" + record->id + "': " + error);
        }
    }
}

const RecordTable<IslandStaticModel>& GalvoraGameStaticModelProvider::GetIslandsModels() const {
    return _gameStaticModel->islandModels;
}

Ref<IslandStaticModel> GalvoraGameStaticModelProvider::GetIslandStaticModel(const std::string& id) const {
    return GetIslandsModels().GetOr(id);
}

// Compares the island's own index field, not its position in the table. Event islands take part in
// the search, and no match gives null.
Ref<IslandStaticModel> GalvoraGameStaticModelProvider::GetIslandStaticModelFromIndex(int index) const {
    return GetIslandsModels().Values().FindOrDefault([&](const auto& island) { return island->index == index; });
}

// Searches from evolution back to island, returning the first island whose list contains the id.
Ref<IslandStaticModel>
GalvoraGameStaticModelProvider::GetIslandStaticModelFromEvolutionId(const std::string& evolutionId) const {
    return GetIslandsModels().Values().FindOrDefault(
        [&](const auto& island) { return island->evolutions.Contains(evolutionId); });
}

Map<std::string, Ref<IslandStaticModel>> GalvoraGameStaticModelProvider::GetNoEventIslands() const {
    Map<std::string, Ref<IslandStaticModel>> chain;
    for (const auto& [id, island] : GetIslandsModels()) {
        if (!island->is_event_island) {
            chain.Add(id, island);
        }
    }
    return chain;
}

// Gives null both for an unknown id and for an event island, so the caller can't tell the two
// apart.
Ref<IslandStaticModel> GalvoraGameStaticModelProvider::GetNonEventIslandStaticModel(const std::string& islandId) const {
    const Ref<IslandStaticModel> island = GetIslandStaticModel(islandId);
    return island && !island->is_event_island ? island : nullptr;
}

std::string GalvoraGameStaticModelProvider::GetLastNoEventIsland() const {
    List<Ref<IslandStaticModel>> chain = GetNoEventIslands().Values();
    // The last island is the one with the highest index, whatever order the map gives. Indexes 0,
    // 2 and 1 sort to 0, 1, 2, and the id of the island with index 2 is returned. With no such
    // islands the answer is an empty string.
    chain.SortBy([](const auto& island) { return island->index; });
    return chain.IsEmpty() ? std::string() : chain.Last()->id;
}

Ref<MarketEvolutionModel> GalvoraGameStaticModelProvider::GetMarketEvolutionFor(const std::string& evolutionId) const {
    const Ref<MarketEvolutionModel> evolution = _gameStaticModel->evolutions.GetOr(evolutionId);
    if (!evolution) {
        Debug::LogError("No evolution found " + evolutionId + " --- ");
    }
    return evolution;
}

// The level is a position in the island's own list of evolutions, and evolution_start_index is not
// added to it. An unknown island or an empty list gives null silently, while a listed id that is
// absent from the evolutions table is logged by GetMarketEvolutionFor.
Ref<MarketEvolutionModel> GalvoraGameStaticModelProvider::GetEvolutionModelByLevel(const std::string& islandId,
                                                                                   int level) const {
    const Ref<IslandStaticModel> island = GetIslandStaticModel(islandId);
    if (!island || island->evolutions.IsEmpty()) {
        return nullptr;
    }
    return GetMarketEvolutionFor(ArrayUtils::SafeGet(island->evolutions, level));
}

const RecordTable<SaleInfoStaticModel>& GalvoraGameStaticModelProvider::SalesInfo() const {
    return _gameStaticModel->salesInfo;
}

const RecordTable<SaleStaticModel>& GalvoraGameStaticModelProvider::Sales() const {
    return _gameStaticModel->sales;
}

const RecordTable<SaleStaticModel>& GalvoraGameStaticModelProvider::ClientSales() const {
    return _gameStaticModel->clientSales;
}

const RecordTable<SaleItemStaticModel>& GalvoraGameStaticModelProvider::SalesItems() const {
    return _gameStaticModel->salesItems;
}

const RecordTable<SaleTierStaticModel>& GalvoraGameStaticModelProvider::SaleTiers() const {
    return _gameStaticModel->saleTiers;
}

// Looks through Sales() only, not ClientSales(). A sale can list several in-app ids, and if two
// sales share one, the first in table order is returned.
Ref<SaleStaticModel> GalvoraGameStaticModelProvider::GetSaleByInApp(const std::string& inAppId) const {
    return Sales().Values().FindOrDefault([&](const auto& sale) { return sale->in_apps.Contains(inAppId); });
}

// A missing booster is logged as an error and returned as null, whereas GetDraftBooster returns
// null without a log.
Ref<BoosterStaticModel> GalvoraGameStaticModelProvider::GetBooster(const std::string& id) const {
    const Ref<BoosterStaticModel> booster = _gameStaticModel->boosters.GetOr(id);
    if (!booster) {
        Debug::LogError("No booster with id " + id + " was found in the static mdoel");
    }
    return booster;
}

List<Ref<BoosterStaticModel>> GalvoraGameStaticModelProvider::GetBoostersByType(BoosterType type) const {
    return _gameStaticModel->boosters.Values().Where([&](const auto& booster) { return booster->type == type; });
}

Ref<DraftBoosterStaticModel> GalvoraGameStaticModelProvider::GetDraftBooster(const std::string& id) const {
    return _gameStaticModel->draftBoostersConfig.GetOr(id);
}

List<std::string> GalvoraGameStaticModelProvider::GetDraftBoostersTemplateIds() const {
    return _gameStaticModel->draftBoostersConfig.Keys();
}

List<Ref<DraftBoosterStaticModel>> GalvoraGameStaticModelProvider::GetDraftBoostersTemplateModels() const {
    return _gameStaticModel->draftBoostersConfig.Values();
}

Ref<MoneyVanStaticModel> GalvoraGameStaticModelProvider::GetMoneyVan(const std::string& id) const {
    const Ref<MoneyVanStaticModel> van = GetMoneyVanDictionary().GetOr(id);
    if (!van) {
        Debug::LogError("No money van static model with id " + id);
    }
    return van;
}

const RecordTable<MoneyVanStaticModel>& GalvoraGameStaticModelProvider::GetMoneyVanDictionary() const {
    return _gameStaticModel->MoneyVans();
}

// Treats the table as a single record: the first entry is used and further ones are ignored. The
// check for an empty table has to come before EntryAt(0), which needs an entry to read.
Ref<OrderSettingsGameStaticModel> GalvoraGameStaticModelProvider::GetOrderSettingsStaticModel() const {
    const RecordTable<OrderSettingsGameStaticModel>& settings = _gameStaticModel->orderSettings;
    return settings.IsEmpty() ? nullptr : settings.EntryAt(0).value;
}

void GalvoraStaticModelInstaller::InstallBindings(Container& container) {
    container.Bind<GalvoraGameStaticModelProvider>();
}

} // namespace game
