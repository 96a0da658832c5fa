/*
 * Composes the container's bindings for the game's data. DICoreDataInstaller is the registered
 * entry: it runs the installers of the single areas one after the other, among them the two
 * defined here for warehouses and for sales, and finally binds one call itself.
 * DIGameDataInstaller is not in that chain, so a game that wants the plain models has to install
 * it separately.
 */
#include "game/boot/start/DICoreDataInstaller.h"

#include "game/base/data/arenas/Arena.h"
#include "game/base/data/authentication/AuthenticationSystems.h"
#include "game/base/data/buildings/BuildingsEventsDispatcher.h"
#include "game/base/data/characters/CharacterFactory.h"
#include "game/base/data/chests/ChestSystem.h"
#include "game/base/data/friends/FriendsSystem.h"
#include "game/base/data/gacha/GachaSpinSystem.h"
#include "game/base/data/inbox/CoreInBoxSystem.h"
#include "game/base/data/items/ItemSystem.h"
#include "game/base/data/model/GameDynamicModel.h"
#include "game/base/data/model/GameStaticModel.h"
#include "game/base/data/players/Player.h"
#include "game/base/data/progress/Progress.h"
#include "game/base/data/progress/StatisticsWarehouse.h"
#include "game/base/data/rankings/RankingController.h"
#include "game/base/data/sales/IncrementalSale.h"
#include "game/base/data/sales/Sale.h"
#include "game/base/data/sales/SalesCalls.h"
#include "game/base/data/seasons/SeasonSystem.h"
#include "game/base/data/user/CallResolveAttribution.h"
#include "game/base/data/user/FunnelSystem.h"
#include "game/base/server/CallFactory.h"
#include "game/features/offers/sales/SalesSystem.h"
#include "game/features/store/InAppSystem.h"

namespace game {

void DIGameDataInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<GameStaticModel>().Eager();
    container.BindWithInterfaces<GameDynamicModel>().Eager();
}

void DIWarehousesInstaller::InstallBindings(Container& container) {
    // Each warehouse is bound under its own class and under the interface by which others ask for
    // it. TaskInitWarehouses, for example, injects IWarehouse<Building>, so dropping the second
    // type would leave that task without its warehouse.
    container.Bind<BuildingWarehouse, IWarehouse<Building>>().Eager();
    container.Bind<CharacterWarehouse, IWarehouse<Character>>().Eager();
    container.Bind<InventoryWarehouse, IWarehouse<Inventory>>().Eager();
    container.Bind<ItemWarehouse, IWarehouse<Item>>().Eager();
    container.Bind<PlayerWarehouse, IWarehouse<Player>>().Eager();
    container.Bind<ProgressWarehouse, IWarehouse<Progress>>().Eager();
    container.Bind<ArenasWarehouse, IWarehouse<Arena>>().Eager();
    container.Bind<StatisticsWarehouse, IWarehouse<Statistic>>().Eager();
    container.Bind<ChestWarehouse, IWarehouse<ChestModel>>().Eager();
}

void DISalesInstaller::InstallBindings(Container& container) {
    container.Bind<InAppSystem>();
    container.BindWithInterfaces<SalesSystem>();
    container.Bind<SalesWarehouse, IWarehouse<ISale>>();
    // The key is the interface IIncrementalSale, not the class IncrementalSale. TaskInitWarehouses
    // injects exactly this type and registers its IncrementalSale objects under it.
    container.Bind<IncrementalSalesWarehouse, IWarehouse<IIncrementalSale>>();
    container.Bind<SaleFactory>();
    container.Bind<IncrementalSaleFactory>();
    BindCalls<CallInApp, CallRefreshSales, CallRefreshIncrementalSales, CallPurchaseIncrementalSale>(container);
}

REGISTER(DICoreDataInstaller);

void DICoreDataInstaller::InstallBindings(Container& container) {
    // TaskInitWarehouses depends on two entries of this list: this one binds seven of the
    // warehouses that it fills, and DISalesInstaller binds the eighth, for incremental sales.
    container.Install<DIWarehousesInstaller>();
    container.Install<DIAuthenticationSystemInstaller>();
    container.Install<DICharacterInstaller>();
    container.Install<DIItemInstaller>();
    container.Install<DIPlayerInstaller>();
    container.Install<DIGachaInstaller>();
    container.Install<DIChestInstaller>();
    container.Install<DISalesInstaller>();
    container.Install<DISeasonsInstaller>();
    container.Install<DIInboxSystemInstaller>();
    container.Install<DIFriendSystemInstaller>();
    container.Install<DIRankingInstaller>();
    container.Install<DIBuildingsEventsDispatcher>();
    container.Install<FunnelSystemInstaller>();
    BindCalls<CallResolveAttribution>(container);
}

} // namespace game
