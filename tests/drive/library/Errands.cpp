#include "drive/library/Errands.h"

#include "drive/library/ParkProbe.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace drive {

using namespace game;

namespace {

/// Discovery points that are kept for the next construction.
constexpr double PointsInReserve = 40;

double Points() {
    return ParkProbe::Service<ICurrenciesSystem>()->GetAmount("discovery_points");
}

// Managers.

Ref<IGeneratorManagerModel> ManagerOf(const GeneratorModelBase& ride) {
    const auto manager =
        ParkProbe::Service<IGeneratorManagersSystem>()->Find(ride.StaticModel()->generator_manager_associated);
    return manager ? manager->Model() : nullptr;
}

bool IsHeldBackByManager(const GeneratorModelBase& ride) {
    return ride.CanLevelUp() && ride.Level() >= ride.LevelLockedByManager();
}

Ref<GeneratorModelBase> RideWithManagerToPromote() {
    return ParkProbe::Service<MarketSystem>()->GetShopsBuilt().FindOrDefault([](const auto& ride) {
        const Ref<IGeneratorManagerModel> manager = ManagerOf(*ride);
        const double spare = Points() - (IsHeldBackByManager(*ride) ? 0 : PointsInReserve);
        return manager && manager->CanLevelUp() && manager->HasEnoughtFragmentsToLevelUp() &&
               manager->DiscoveryPointsLevelUpCost() <= spare && !ride->IsConstructionInProgress();
    });
}

bool PromoteManager(BotHands& hands) {
    const Ref<GeneratorModelBase> ride = RideWithManagerToPromote();
    return hands.PressAt(ride->id, ManagerOf(*ride)->IsUnlocked() ? "UpgradeManagerButton" : "HireManagerButton");
}

// Orders.

IOrderSystem& Orders() {
    return *ParkProbe::Service<IOrderSystem>();
}

bool IsOrderFinished() {
    return Orders().IsActive() && Orders().IsAnyOrderInProgress() &&
           Orders().GetOrderInProgressController()->IsFinished();
}

/// Points while they are short, and otherwise the chest of cards.
std::string WantedOrderSlot() {
    return Points() < PointsInReserve ? "RESEARCH" : "PRESTIGE";
}

bool CanTakeOrder() {
    return Orders().IsActive() && !Orders().IsAnyOrderInProgress() && !Orders().IsInCooldown() &&
           Orders().FindOrderSlot(WantedOrderSlot())->GetStartCost() <= Orders().GetStarsAmount();
}

} // namespace

List<Errand> FreeErrands() {
    return {
        {"manager", [] { return static_cast<bool>(RideWithManagerToPromote()); }, PromoteManager},
        {"claim order", IsOrderFinished,
         [](BotHands& hands) {
             return hands.Follow({"OrdersButton", Orders().GetOrderInProgressId() + "_ClaimButton"});
         }},
        {"take order", CanTakeOrder,
         [](BotHands& hands) {
             return hands.Follow({"OrdersButton", WantedOrderSlot() + "_TakeOrderButton"});
         }},
    };
}

} // namespace drive
