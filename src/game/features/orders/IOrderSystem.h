#pragma once

#include "game/pending/PendingRecord.h"

namespace game {

/// A place for one order.
class IOrderSlotController : public virtual Object {
public:
    virtual bool CanStart() const = 0;
    virtual int GetStartCost() const = 0;
    virtual bool IsStarted() const = 0;
    virtual bool IsFinished() const = 0;
};

/// How visitors leave the stars that pay for orders.
class IOrderSettingsStaticModel : public virtual Object {
public:
    virtual float ClientStarChance() const = 0;
    virtual int ClientStarAmount() const = 0;
};

class OrderSystemPersistentData : public PendingRecord {
public:
    static void Describe(Type<OrderSystemPersistentData>& type);

    int stars = 0;
};

/// The board of orders.
class IOrderSystem : public virtual Object {
public:
    virtual bool IsActive() const = 0;
    virtual Ref<IOrderSettingsStaticModel> GetDefaultSettings() const = 0;
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOffline(int seconds) = 0;
    virtual void Dispose() = 0;
    virtual int GetStarsAmount() const = 0;
    virtual void AddStars(int stars) = 0;
    virtual Ref<OrderSystemPersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<OrderSystemPersistentData>& record) = 0;
    virtual bool IsInCooldown() const = 0;
    virtual int GetStarCapacity() const = 0;
    virtual List<Ref<IOrderSlotController>> OrderSlots() const = 0;
    virtual Ref<IOrderSlotController> GetOrderInProgressController() const = 0;
};

/// Binds the orders.
struct OrderModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
