/*
 * Exposes order and booster actions as methods without parameters, with their arguments taken from
 * the component's own fields. A slot id, a booster id or a number of stars is set first, and then
 * a method hands it to the order system or the booster use cases. The two list getters supply the
 * ids that exist.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/orders/IOrderBoosterSystem.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/features/orders/boosters/OrderBoostersUseCases.h"

namespace game {

/// Lets a developer drive the orders by hand, on the slot and the booster that its fields name.
class OrderShortcuts : public Component {
public:
    static void Describe(Type<OrderShortcuts>& type);

    void StartOrderSlot() { _orderSystem->StartOrderSlot(_orderSlotId); }
    void FinishOrderSlot() { _orderSystem->FinishOrderSlot(_orderSlotId); }
    // The callbacks are left empty, since nothing here waits for the result.
    void ClaimOrderSlotRewards() { _orderSystem->ClaimOrderSlotRewards(_orderSlotId, {}, {}); }
    void CancelOrderSlot() { _orderSystem->CancelOrderSlot(_orderSlotId); }
    // The two refresh methods differ only in the flag that they pass to the order system.
    void RefreshOrderSlotsNoCooldown() { _orderSystem->RefreshOrderSlots(false); }
    void RefreshOrderSlotsWithCooldown() { _orderSystem->RefreshOrderSlots(true); }
    void AddStars() { _orderSystem->AddStars(_starsAmount); }
    void ReduceWithVideo() { _orderSystem->AddReduceTimeWithVideo(_orderSlotId, {}, {}); }
    void PrintSystemInfo() { Debug::Log(_orderSystem->ToString()); }
    void TryPurchaseBooster() { _orderBoostersUseCases->PurchaseOrderBooster(_orderBoosterId, {}); }

    List<std::string> GetOrderSlotIds() const { return _orderSystem->SlotKeys(); }
    List<std::string> GetOrderBoosterIds() const;

private:
    Inject<IOrderSystem> _orderSystem;
    Inject<IOrderBoosterSystem> _orderBoostersSystem;
    Inject<OrderBoostersUseCases> _orderBoostersUseCases;

    // Empty until it is set, and passed on without a check by the slot methods.
    std::string _orderSlotId;
    int _starsAmount = 0;
    std::string _orderBoosterId;
};

DESCRIBE(OrderShortcuts) {
    INJECT(_orderSystem, _orderBoostersSystem, _orderBoostersUseCases);
    // The fields and methods are registered by name, so a new shortcut has to be added to these
    // lists as well.
    FIELDS(_orderSlotId, _starsAmount, _orderBoosterId);
    METHODS(StartOrderSlot, FinishOrderSlot, ClaimOrderSlotRewards, CancelOrderSlot, RefreshOrderSlotsNoCooldown,
            RefreshOrderSlotsWithCooldown, AddStars, ReduceWithVideo, PrintSystemInfo, TryPurchaseBooster);
}

List<std::string> OrderShortcuts::GetOrderBoosterIds() const {
    // The ids keep the order in which the booster system returns its models; no models give an
    // empty list.
    List<std::string> ids;
    for (const Ref<IOrderBoosterStaticModel>& booster : _orderBoostersSystem->FindOrderBoosterStaticModels()) {
        ids.Add(booster->Id());
    }
    return ids;
}

} // namespace game
