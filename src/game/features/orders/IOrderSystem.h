#pragma once

#include "game/features/orders/OrderSlotController.h"

namespace game {

/// What the save keeps of the orders.
class OrderSystemPersistentData : public virtual Object {
public:
    static void Describe(Type<OrderSystemPersistentData>& type);

    Map<std::string, Ref<OrderSlotPersistentData>> slots;
    int stars = 0;
    float cooldown = 0;
};

/// The board of orders. Visitors fill a vault with stars; the stars start one order at a time; a finished order pays,
/// and after a cooldown the board offers new ones. An id is a slot's.
class IOrderSystem : public virtual Object {
public:
    using SlotFilter = std::function<bool(IOrderSlotController&)>;

    /// Keeps the record for `Initialize`.
    virtual void LoadPersistentData(const Ref<OrderSystemPersistentData>& record) = 0;
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOffline(int seconds) = 0;
    virtual void Dispose() = 0;
    virtual Ref<OrderSystemPersistentData> GeneratePersistentData() = 0;

    /// The switch is on and the park has come far enough. Otherwise the clocks stand still.
    virtual bool IsActive() const = 0;
    virtual Ref<IOrderSettingsStaticModel> GetDefaultSettings() const = 0;
    virtual std::string ToString() const = 0;

    // The slots, in the order of their table.
    virtual Map<std::string, Ref<IOrderSlotController>> OrderSlots() const = 0;
    virtual List<std::string> SlotKeys() const = 0;
    virtual Ref<IOrderSlotController> FindOrderSlot(const std::string& id) const = 0;
    virtual List<Ref<IOrderSlotController>> FindOrderSlots(const SlotFilter& matches) const = 0;
    /// Deals new orders to all of them.
    virtual void RefreshOrderSlots(bool activateCooldown) = 0;
    virtual void ForceOrderToSlot(const std::string& id, const std::string& orderId) = 0;

    // An order is in progress from its start to its claim.
    virtual bool IsAnyOrderInProgress() const = 0;
    virtual std::string GetOrderInProgressId() const = 0;
    virtual Ref<IOrderSlotController> GetOrderInProgressController() const = 0;
    /// Whether the order in progress is finished.
    bool HasOrderToClaim() const;
    /// Whether none is in progress, and the stars suffice for one.
    bool HasOrderToStart() const;
    virtual bool StartOrderSlot(const std::string& id) = 0;
    virtual float GetOrderSlotFinishRemainingTime(const std::string& id) const = 0;
    virtual bool FinishOrderSlot(const std::string& id) = 0;
    /// The stars are not returned.
    virtual bool CancelOrderSlot(const std::string& id) = 0;
    /// Succeeds as soon as all is paid, before the rewards are shown. After a failure the order is still finished.
    virtual void ClaimOrderSlotRewards(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) = 0;
    virtual bool IsClaiming() const = 0;

    // A video shortens the work. Times are in seconds.
    virtual bool CanReduceSlotTimeWithVideo(const std::string& id) const = 0;
    virtual void AddReduceTimeWithVideo(const std::string& id, const Action<>& onSuccess, const Action<>& onFail) = 0;
    virtual float GetAddedVideoTimer() const = 0;
    virtual float GetVideoCooldown() const = 0;

    // The cooldown only hides the orders: it refuses nothing.
    virtual bool IsInCooldown() const = 0;
    virtual float GetCooldownTime() const = 0;
    virtual bool CanReduceCooldownWithVideo() const = 0;
    virtual void ReduceCooldownWithVideo(const Action<>& onSuccess, const Action<>& onFail) = 0;
    virtual void DeactivateCooldown() = 0;

    // The vault.
    virtual int GetStarsAmount() const = 0;
    virtual int GetStarCapacity() const = 0;
    virtual float GetStarFillRate() const = 0;
    bool IsVaultFull() const { return GetStarsAmount() >= GetStarCapacity(); }
    /// What does not fit is lost.
    virtual void AddStars(int stars) = 0;
    virtual void FillStarsToFullCapacity() = 0;

    // Its levels, which count from 1.
    virtual int GetStarCapacityLevel() const = 0;
    virtual bool IsCapacityAtMaxLevel() const = 0;
    virtual bool CanExpandStarCapacity() const = 0;
    virtual int GetNextExpandCapacity() const = 0;
    virtual int GetExpandStarCapacityCost() const = 0;
    virtual std::string GetExpandStarCapacityResource() const = 0;
    virtual void ExpandStarCapacity(const Action<>& onSuccess, const Action<>& onFail) = 0;
};

/// Binds the orders.
struct OrderModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
