/*
 * Keeps a record of what the player has paid and when, and a controller for each purchase tier. A
 * purchase that succeeds reaches the listener, which stamps it with the server's time and adds it
 * to the system's list through IStoredPurchasesProvider. The same list answers how much was spent
 * since a given moment. Initialize builds the controllers from the ids of the static models, and
 * it has to run before saved data is loaded, because loading fills only controllers that already
 * exist.
 */
#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/purchase_tiers/PurchaseStaticModelsRepository.h"
#include "game/features/offers/purchase_tiers/PurchaseTierController.h"

namespace game {

DESCRIBE(PurchaseEntrySaveModel) {
    // `id` holds the in-app id of the purchase, not an id of the entry itself.
    FIELDS(id, price, timestamp);
}

DESCRIBE(PurchaseTierSaveModel) {
    FIELDS(Id, CurrentTierCached);
}

DESCRIBE(PurchaseTierSystemSaveModel) {
    FIELDS(purchaseEntries, purchaseTiers);
}

/// An offer that was taken, and the money that it brought.
struct PurchaseEntry {
    std::string inAppId;
    double price = 0;
    int timestamp = 0;
};

/// Keeps the purchases, and a controller for each tier of the table.
class PurchaseTiersSystem : public IPurchaseTiersSystem, public IStoredPurchasesProvider {
public:
    static void Describe(Type<PurchaseTiersSystem>& type);

    void Initialize() override;
    // Drops the purchases but leaves the tier controllers, which stay until Initialize clears
    // them.
    void Dispose() override { _purchases.Clear(); }
    void Tick(float deltaTime) override {}
    int GetTierSelected(const std::string& tierId) const override;
    void LoadPersistentData(const Ref<PurchaseTierSystemSaveModel>& record) override;
    Ref<PurchaseTierSystemSaveModel> GeneratePersistentData() const override;
    void CacheTier(const std::string& tierId) override;
    void CacheTier(const std::string& tierId, int startTimestamp) override;

    void AddPurchase(const std::string& inAppId, double price, int timestamp) override;
    double GetAccumulatedPurchases(int startTimestamp) const override;

private:
    Inject<Container> _container;
    Inject<IPurchaseStaticModelsRepository> _repository;
    // Duplicates are not merged, so a purchase added twice counts twice in the sum.
    List<PurchaseEntry> _purchases;
    Map<std::string, Ref<PurchaseTierController>> _tiers;
};

DESCRIBE(PurchaseTiersSystem) {
    INJECT(_container, _repository);
}

void PurchaseTiersSystem::Initialize() {
    // Both are emptied first, so that a second call does not build on old entries. Purchases held
    // until then are gone, so saved data must be loaded after this and not before.
    _purchases.Clear();
    _tiers.Clear();
    for (const std::string& id : _repository->GetStaticModelIds()) {
        _tiers.Add(id, _container->Create<PurchaseTierController>(id));
    }
}

// Reads the cached value and calculates nothing. An unknown tier id answers 0, which a caller
// can't tell from a tier whose cached value is 0.
int PurchaseTiersSystem::GetTierSelected(const std::string& tierId) const {
    const Ref<PurchaseTierController> tier = _tiers.GetOr(tierId);
    return tier ? tier->CurrentTierCached : 0;
}

void PurchaseTiersSystem::LoadPersistentData(const Ref<PurchaseTierSystemSaveModel>& record) {
    if (!record) {
        return;
    }
    // The saved purchases replace those held, so loading twice does not double the sums.
    _purchases.Clear();
    for (const PurchaseEntrySaveModel& saved : record->purchaseEntries) {
        AddPurchase(saved.id, saved.price, saved.timestamp);
    }
    for (const PurchaseTierSaveModel& saved : record->purchaseTiers) {
        // A saved tier whose id has no controller is skipped, and the next save, which is written
        // from _tiers, no longer holds it. A controller with no saved entry keeps its present
        // value.
        if (const Ref<PurchaseTierController> tier = _tiers.GetOr(saved.Id)) {
            // Assigned directly and not through CacheTier, so the saved value stands as it was.
            tier->CurrentTierCached = saved.CurrentTierCached;
        }
    }
}

Ref<PurchaseTierSystemSaveModel> PurchaseTiersSystem::GeneratePersistentData() const {
    const auto record = New<PurchaseTierSystemSaveModel>();
    for (const PurchaseEntry& purchase : _purchases) {
        // The values are matched by position: in-app id, price, timestamp.
        record->purchaseEntries.Add({purchase.inAppId, purchase.price, purchase.timestamp});
    }
    for (const auto& [id, tier] : _tiers) {
        record->purchaseTiers.Add({id, tier->CurrentTierCached});
    }
    return record;
}

// An unknown tier id is ignored, here and in the overload below.
void PurchaseTiersSystem::CacheTier(const std::string& tierId) {
    if (const Ref<PurchaseTierController> tier = _tiers.GetOr(tierId)) {
        tier->CacheTier();
    }
}

void PurchaseTiersSystem::CacheTier(const std::string& tierId, int startTimestamp) {
    if (const Ref<PurchaseTierController> tier = _tiers.GetOr(tierId)) {
        tier->CacheTier(startTimestamp);
    }
}

void PurchaseTiersSystem::AddPurchase(const std::string& inAppId, double price, int timestamp) {
    _purchases.Add({inAppId, price, timestamp});
}

double PurchaseTiersSystem::GetAccumulatedPurchases(int startTimestamp) const {
    double spent = 0;
    for (const PurchaseEntry& purchase : _purchases) {
        // The start itself counts. With 5 paid at 100 and 3 paid at 200, a start of 100 gives 8, a
        // start of 200 gives 3 and a start of 201 gives 0.
        spent += purchase.timestamp >= startTimestamp ? purchase.price : 0;
    }
    return spent;
}

/// Enters each purchase at the server's time.
class PurchaseTiersEventsListener : public IPurchaseTiersEventsListener {
public:
    static void Describe(Type<PurchaseTiersEventsListener>& type);

    void OnPurchaseSucceed(const std::string& inAppId, double price) override {
        _purchases->AddPurchase(inAppId, price, _serverTime->Time());
    }

private:
    Inject<IStoredPurchasesProvider> _purchases;
    Inject<ServerTimeController> _serverTime;
};

DESCRIBE(PurchaseTiersEventsListener) {
    INJECT(_purchases, _serverTime);
}

/// Writes each caching to the log.
class PurchaseTiersEventsEmitter : public IPurchaseTiersEventsEmitter {
public:
    void OnTierCached(const std::string& tierId, int cachedTier) override {
        Log::Info(fmt::format("#purchase tier# tier {} cached with value {}", tierId, cachedTier));
    }
};

struct PurchaseTiersDomainInstaller {
    static void InstallBindings(Container& container) {
        // Binding the interfaces along with the class is what lets the listener above ask for
        // IStoredPurchasesProvider.
        container.BindWithInterfaces<PurchaseTiersSystem>();
        container.Bind<IPurchaseTiersEventsListener>().To<PurchaseTiersEventsListener>();
    }
};

struct PurchaseTiersServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IPurchaseStaticModelsRepository>().To<PurchaseStaticModelsRepository>();
        container.Bind<IPurchaseTiersEventsEmitter>().To<PurchaseTiersEventsEmitter>();
    }
};

/// The tiers have no use cases.
struct PurchaseTiersUseCasesInstaller {
    static void InstallBindings(Container& container) {}
};

void PurchaseTiersModuleInstaller::InstallBindings(Container& container) {
    container.Install<PurchaseTiersDomainInstaller>();
    container.Install<PurchaseTiersServicesInstaller>();
    container.Install<PurchaseTiersUseCasesInstaller>();
}

} // namespace game
