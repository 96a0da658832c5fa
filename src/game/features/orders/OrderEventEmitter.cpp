/*
 * Turns news about order slots and stars into a refresh of the orders board, a refresh of the
 * market's order building, or an event on the bus. The slot steps and added stars go on to the
 * bus, while spent stars and a larger capacity stay with the views.
 */
#include "game/features/orders/OrderEventEmitter.h"

#include "game/features/orders/ui/board/OrdersMenu.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(OrderEventEmitter) {
    INJECT(_uiSystem, _marketSystem, _bus);
}

void OrderEventEmitter::OnOrderSlotFinished(const std::string& slotId) {
    // The board is refreshed before the bus is told, so listeners that react to the event run
    // after it.
    RefreshBoard();
    _bus->Notify(OrderFinishedEvent{slotId});
}

void OrderEventEmitter::OnOrderSlotRewardsClaimed(const std::string& slotId) {
    RefreshBoard();
    _bus->Notify(OrderClaimedEvent{slotId});
}

void OrderEventEmitter::OnOrderSlotStart(const std::string& slotId) {
    RefreshBoard();
    _bus->Notify(OrderStartedEvent{slotId});
}

void OrderEventEmitter::OnStarsAdded(int stars) {
    RefreshBoard();
    _marketSystem->RefreshOrderBuilding();
    _bus->Notify(OrderStarsAddedEvent{});
}

void OrderEventEmitter::OnStarsSubstracted(int stars) {
    // Spending stars touches the building alone, with no event on the bus.
    _marketSystem->RefreshOrderBuilding();
}

void OrderEventEmitter::OnStarCapacityExpanded() {
    RefreshBoard();
    _marketSystem->RefreshOrderBuilding();
}

void OrderEventEmitter::RefreshBoard(bool fromCooldown) {
    OrdersMenu::RefreshIfOpen(*_uiSystem, fromCooldown);
}

} // namespace game
