#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

MENU_OPENING(RideMenuWithManager, [](GalvoraUISystem& ui) {
    MarketSystem& market = support::ParkService<MarketSystem>();
    GeneratorModelBase& ride = *market.CurrentIslandModel()->GetShop(1);
    market.TryToLevelUpGenerator(ride.id, true, true, 0, 1);
    support::ParkService<IGeneratorManagersSystem>().Find("MANAGER_FERRIS_WHEEL")->AddFragments(1);
    ui.ShowRideMenu(ride);
});

} // namespace
} // namespace game
