// Not built yet: the orders. Their record is handed back as it was loaded.

#include "game/features/orders/IOrderSystem.h"

namespace game {

namespace {

// The answers agree with each other: the system is inactive, there are no slots, no order is in
// progress, and both the stars and their capacity are 0.
class PendingOrderSystem : public IOrderSystem {
public:
    bool IsActive() const override { return false; }
    Ref<IOrderSettingsStaticModel> GetDefaultSettings() const override { return nullptr; }
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void SimulateOffline(int seconds) override {}
    void Dispose() override {}
    int GetStarsAmount() const override { return 0; }
    // The stars are dropped. GetStarsAmount stays at 0 and the kept record is not touched, so
    // after AddStars(5) it still gives back the stars it was loaded with.
    void AddStars(int stars) override {}
    Ref<OrderSystemPersistentData> GeneratePersistentData() override { return _record.Get(); }
    void LoadPersistentData(const Ref<OrderSystemPersistentData>& record) override { _record.Keep(record); }
    bool IsInCooldown() const override { return false; }
    // With a capacity of 0, a caller that divides stars by capacity must check for 0 first.
    int GetStarCapacity() const override { return 0; }
    List<Ref<IOrderSlotController>> OrderSlots() const override { return {}; }
    Ref<IOrderSlotController> GetOrderInProgressController() const override { return nullptr; }

private:
    KeptRecord<OrderSystemPersistentData> _record;
};

} // namespace

void OrderModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IOrderSystem>().To<PendingOrderSystem>();
}

DESCRIBE(OrderSystemPersistentData) {
    FIELDS(stars);
}

} // namespace game
