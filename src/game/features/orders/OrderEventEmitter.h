/*
 * Declares the callbacks through which order code reports changes, and the implementation that
 * passes them on. Callers depend on the interface and need not know about the menu, the market or
 * the bus. The short reactions are written inline here, and those that need the full types of the
 * injected systems are in the source file. The board refreshes go through one private helper.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class IMessageBus;
class MarketSystem;

/// Hears all that happens to the orders.
class IOrderEventEmitter : public virtual Object {
public:
    virtual void OnCooldownFinish() = 0;
    virtual void OnOrderAssignedToSlot(const std::string& slotId) = 0;
    virtual void OnOrderAssignedToSlots() = 0;
    virtual void OnOrderCooldownActivated() = 0;
    virtual void OnOrderSlotCancel(const std::string& slotId) = 0;
    virtual void OnOrderSlotFinished(const std::string& slotId) = 0;
    virtual void OnOrderSlotRewardsClaimed(const std::string& slotId) = 0;
    virtual void OnOrderSlotStart(const std::string& slotId) = 0;
    virtual void OnStarsAdded(int stars) = 0;
    virtual void OnStarsSubstracted(int stars) = 0;
    virtual void OnStarCapacityExpanded() = 0;
};

/// Passes it on to the board, the building and the bus.
class OrderEventEmitter : public IOrderEventEmitter {
public:
    static void Describe(Type<OrderEventEmitter>& type);

    // The flag tells the menu that this refresh comes from the end of a cooldown; the other
    // callbacks leave it false.
    void OnCooldownFinish() override { RefreshBoard(/*fromCooldown=*/true); }
    // A single assignment draws nothing; the callback for the whole batch refreshes the board.
    void OnOrderAssignedToSlot(const std::string& slotId) override {}
    void OnOrderAssignedToSlots() override { RefreshBoard(); }
    void OnOrderCooldownActivated() override { RefreshBoard(); }
    void OnOrderSlotCancel(const std::string& slotId) override {}
    void OnOrderSlotFinished(const std::string& slotId) override;
    void OnOrderSlotRewardsClaimed(const std::string& slotId) override;
    void OnOrderSlotStart(const std::string& slotId) override;
    void OnStarsAdded(int stars) override;
    void OnStarsSubstracted(int stars) override;
    void OnStarCapacityExpanded() override;

private:
    void RefreshBoard(bool fromCooldown = false);

    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<IMessageBus> _bus;
};

} // namespace game
