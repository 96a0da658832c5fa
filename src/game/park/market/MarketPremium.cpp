// General managers, golden gates and premium rides.

#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

// Answers what store purchases have brought the park and which sale to offer for a premium ride.
// Questions of ownership take a list of research ids from the island's static data and pass it to
// OwnsAnyResearch, which also weighs the running event. Questions about rides go through the
// generator controllers of the current island, so they need a loaded park. A sale is sought first
// among the active ones and then among the permanent ones.
bool MarketSystem::HasIslandGeneralManager(const std::string& island) const {
    const Ref<IslandModel> model = GetIslandModel(island);
    return model && OwnsAnyResearch(model->staticModel->general_manager);
}

bool MarketSystem::HasIslandGoldenGates(const std::string& islandId) const {
    // The static model is enough here, so an island that the player has not reached can be asked
    // about without the error that GetIslandModel logs.
    const Ref<IslandStaticModel> island = GetIslandStaticModel(islandId);
    return island && OwnsAnyResearch(island->golden_gate);
}

bool MarketSystem::OwnsAnyResearch(const List<std::string>& researchIds) const {
    // While an event runs, what was bought for another one does not count.
    const Ref<RotatingEventModel> event = GetRunningEvent();
    // One owned research is enough, and an empty list answers false.
    return researchIds.Any([&](const std::string& id) {
        const Ref<PremiumResearchDynamicModel> owned = _gameDynamicModel->GetPremiumResearch(id);
        // With event A running, a research with no event id or with A's counts, and one with B's
        // does not. With no event running, the event id is not looked at.
        return owned && (!event || owned->eventID.empty() || owned->eventID == event->data->id);
    });
}

List<Ref<GeneratorControllerPremium>> MarketSystem::GetAllGeneratorsPremiumInCurrentIsland() const {
    List<Ref<GeneratorControllerPremium>> rides;
    for (const auto& [zone, controller] : CurrentIslandModel()->generatorControllers) {
        // The cast gives null for a controller of another kind, which leaves only premium rides in
        // the list.
        if (const Ref<GeneratorControllerPremium> ride = controller.As<GeneratorControllerPremium>()) {
            rides.Add(ride);
        }
    }
    return rides;
}

List<Ref<GeneratorControllerPremium>> MarketSystem::GetGeneratorsPremiumNotBuiltInCurrentIsland() const {
    return GetAllGeneratorsPremiumInCurrentIsland().Where(
        [](const auto& ride) { return ride->Model()->CanBeBuilt() && !ride->Model()->IsBuilt(); });
}

Ref<SaleStaticModel> MarketSystem::GetSaleForPremiumGenerator(const std::string& generatorId) const {
    const Ref<GeneratorControllerPremium> ride = FindController(generatorId).As<GeneratorControllerPremium>();
    if (!ride) {
        return nullptr;
    }
    // An active sale goes before the permanent one, which is only the fallback.
    if (const Ref<SaleStaticModel> sale = FindCheapestActiveSale(generatorId)) {
        return sale;
    }
    const Ref<InAppStaticModel> ownPack = ride->GetAssociatedInApp();
    // A negative duration marks a sale as permanent. A ride without a pack of its own matches
    // none, so the answer is then empty.
    return _staticModelProvider->ClientSales().Values().FindOrDefault(
        [&](const auto& sale) { return ownPack && sale->duration < 0 && sale->in_apps.Contains(ownPack->id); });
}

Ref<SaleStaticModel> MarketSystem::FindCheapestActiveSale(const std::string& generatorId) const {
    const auto packOf = [this](const Ref<SaleStaticModel>& sale) {
        // Only the first pack of a sale is looked at, both to match the ride and to compare
        // prices.
        return _gameStaticModel->GetInApp(ArrayUtils::SafeGet(sale->in_apps, 0));
    };
    const auto sellsOnlyTheRide = [&](const Ref<SaleStaticModel>& sale) {
        const Ref<InAppStaticModel> pack = packOf(sale);
        if (!pack || pack->category_id != PREMIUM_GENERATOR_SALE_CATEGORY_INDEX) {
            return false;
        }
        const List<Ref<SaleItemStaticModel>> items = _saleService->GetSaleItemsByInApp(*pack).Keys();
        // A bundle that holds the ride and something else is turned down here. The count is tested
        // first, so First is not called on an empty list.
        return items.Count() == 1 && items.First()->Type() == SaleItemType::premium_generator &&
               items.First()->id == generatorId;
    };

    List<Ref<SaleStaticModel>> sales = _clientSaleService->GetActiveClientSales().Where(sellsOnlyTheRide);
    // The filter above has dropped sales without a pack, so packOf can be dereferenced here.
    sales.SortBy([&](const auto& sale) { return packOf(sale)->pseudoprice; });
    return sales.IsEmpty() ? nullptr : sales.First();
}

std::string MarketSystem::GetGeneratorIdOnIsland(const List<std::string>& generators) const {
    const int index = generators.FindIndex([this](const std::string& id) { return FindController(id) != nullptr; });
    // FindIndex gives -1 when none is on the island, and max turns that into 0, the first id. For
    // the ids A and B with only B on the island, the index is 1 and B is answered.
    return ArrayUtils::SafeGet(generators, std::max(index, 0));
}

} // namespace game
