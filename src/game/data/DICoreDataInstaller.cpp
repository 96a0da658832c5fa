/*
 * Wires the game's core data into the dependency container. The registered core installer pulls in
 * the warehouses, the sales and the installers of the other features, then binds one call of its
 * own. The installer of the static and dynamic game models isn't in that list, so those models are
 * bound by installing it separately.
 */
#include "game/data/DICoreDataInstaller.h"

#include "game/data/arenas/Arena.h"
#include "game/data/authentication/AuthenticationSystems.h"
#include "game/data/buildings/BuildingsEventsDispatcher.h"
#include "game/data/characters/CharacterFactory.h"
#include "game/data/chests/ChestSystem.h"
#include "game/data/friends/FriendsSystem.h"
#include "game/data/gacha/GachaSpinSystem.h"
#include "game/data/inbox/CoreInBoxSystem.h"
#include "game/data/items/ItemSystem.h"
#include "game/data/model/GameDynamicModel.h"
#include "game/data/model/GameStaticModel.h"
#include "game/data/players/Player.h"
#include "game/data/progress/Progress.h"
#include "game/data/progress/StatisticsWarehouse.h"
#include "game/data/rankings/RankingController.h"
#include "game/data/sales/IncrementalSale.h"
#include "game/data/sales/Sale.h"
#include "game/data/sales/SalesCalls.h"
#include "game/data/seasons/SeasonSystem.h"
#include "game/data/user/CallResolveAttribution.h"
#include "game/data/user/FunnelSystem.h"
#include "game/modules/offers/sales/SalesSystem.h"
#include "game/server/CallFactory.h"

namespace game::data {

// Each model can be asked for by its own type or by its interfaces, and is made up front instead
// of on first use.
void DIGameDataInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<GameStaticModel>().Eager();
    container.BindWithInterfaces<GameDynamicModel>().Eager();
}

// Each warehouse is bound both as its concrete class and as the `IWarehouse` of what it holds, so
// users can depend on the interface alone. A new kind of data needs such a pair before its
// `IWarehouse` can be injected.
void DIWarehousesInstaller::InstallBindings(Container& container) {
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

// Unlike the warehouses above, the two for sales aren't marked eager.
void DISalesInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<SalesSystem>();
    container.Bind<SalesWarehouse, IWarehouse<ISale>>();
    container.Bind<IncrementalSalesWarehouse, IWarehouse<IIncrementalSale>>();
    container.Bind<SaleFactory>();
    container.Bind<IncrementalSaleFactory>();
    BindCalls<CallRefreshSales, CallRefreshIncrementalSales, CallPurchaseIncrementalSale>(container);
}

REGISTER(DICoreDataInstaller);

// Each installer adds its bindings to this same container, in the order of the lines.
void DICoreDataInstaller::InstallBindings(Container& container) {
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

} // namespace game::data
