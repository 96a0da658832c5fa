/*
 * Offers the park's systems one read-only entry to the static tables. Whole tables are returned by
 * reference and belong to the injected model, single records come as shared references that may be
 * null, and filtered or merged results are new containers the caller may change freely. The
 * methods are const, and the only state of the provider's own is a flag for the one-time milestone
 * check.
 */
#pragma once

#include "game/base/data/model/RecordTable.h"

namespace game {

class BoosterStaticModel;
class DraftBoosterStaticModel;
class GeneratorStaticModelBase;
class IslandStaticModel;
class MarketEvolutionModel;
class MarketGameStaticModel;
class MoneyVanStaticModel;
class OrderSettingsGameStaticModel;
class SaleInfoStaticModel;
class SaleItemStaticModel;
class SaleStaticModel;
class SaleTierStaticModel;
// A scoped enum declared without an underlying type uses int, so the full definition has to keep
// int as well.
enum class BoosterType;

/// The questions that the park's systems ask of its tables. A lookup that finds nothing answers nothing.
class GalvoraGameStaticModelProvider : public virtual Object {
public:
    static void Describe(Type<GalvoraGameStaticModelProvider>& type);

    // Generators: the common ones, then the premium ones, then the token rides.
    Ref<GeneratorStaticModelBase> GetGeneratorStaticModel(const std::string& id) const;
    // One entry for each id; where tables share an id, the earlier table in the order above wins.
    Map<std::string, Ref<GeneratorStaticModelBase>> GetAllGenerators() const;

    /// The rides, of all islands, that can be built at an evolution.
    int GetMaxAttractionRidesCount(int evolutionLevel) const;

    // Islands and evolutions.
    const RecordTable<IslandStaticModel>& GetIslandsModels() const;
    Ref<IslandStaticModel> GetIslandStaticModel(const std::string& id) const;
    // Null when no island carries this index. Event islands are searched as well.
    Ref<IslandStaticModel> GetIslandStaticModelFromIndex(int index) const;
    Ref<IslandStaticModel> GetIslandStaticModelFromEvolutionId(const std::string& evolutionId) const;

    /// The chain of islands.
    Map<std::string, Ref<IslandStaticModel>> GetNoEventIslands() const;
    // Null for an event island, even though its id exists.
    Ref<IslandStaticModel> GetNonEventIslandStaticModel(const std::string& islandId) const;
    // The id of the non-event island with the highest index, or an empty string if there are none.
    std::string GetLastNoEventIsland() const;
    // Logs an error and returns null when the id is unknown.
    Ref<MarketEvolutionModel> GetMarketEvolutionFor(const std::string& evolutionId) const;

    /// The level is clamped to the island's evolutions.
    Ref<MarketEvolutionModel> GetEvolutionModelByLevel(const std::string& islandId, int level) const;

    // Sales.
    const RecordTable<SaleInfoStaticModel>& SalesInfo() const;
    const RecordTable<SaleStaticModel>& Sales() const;
    const RecordTable<SaleStaticModel>& ClientSales() const;
    const RecordTable<SaleItemStaticModel>& SalesItems() const;
    const RecordTable<SaleTierStaticModel>& SaleTiers() const;
    Ref<SaleInfoStaticModel> GetSaleInfo(const std::string& templateId) const { return SalesInfo().GetOr(templateId); }
    Ref<SaleStaticModel> GetSale(const std::string& templateId) const { return Sales().GetOr(templateId); }
    // Sales and client sales are separate tables, so an id present only in Sales() gives null
    // here, and the reverse holds for GetSale.
    Ref<SaleStaticModel> GetClientSale(const std::string& templateId) const { return ClientSales().GetOr(templateId); }
    Ref<SaleItemStaticModel> GetSaleItem(const std::string& id) const { return SalesItems().GetOr(id); }
    Ref<SaleTierStaticModel> GetSaleTier(const std::string& id) const { return SaleTiers().GetOr(id); }
    // Searches the sales one by one, since they are keyed by template id and not by in-app id.
    Ref<SaleStaticModel> GetSaleByInApp(const std::string& inAppId) const;

    // Boosters, vans and orders.
    Ref<BoosterStaticModel> GetBooster(const std::string& id) const;
    List<Ref<BoosterStaticModel>> GetBoostersByType(BoosterType type) const;
    Ref<DraftBoosterStaticModel> GetDraftBooster(const std::string& id) const;
    List<std::string> GetDraftBoostersTemplateIds() const;
    List<Ref<DraftBoosterStaticModel>> GetDraftBoostersTemplateModels() const;
    Ref<MoneyVanStaticModel> GetMoneyVan(const std::string& id) const;
    const RecordTable<MoneyVanStaticModel>& GetMoneyVanDictionary() const;
    // The first entry of its table, or null if the table is empty.
    Ref<OrderSettingsGameStaticModel> GetOrderSettingsStaticModel() const;

private:
    // All records of the three tables in lookup order, duplicates included.
    List<Ref<GeneratorStaticModelBase>> GetGeneratorRecords() const;
    void ValidateConstructionMilestonesOnce() const;

    Inject<MarketGameStaticModel> _gameStaticModel;
    // Mutable because the const lookups set it when they run the check for the first time.
    mutable bool _constructionMilestonesValidated = false;
};

/// Binds the provider.
struct GalvoraStaticModelInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
