#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/purchase_tiers/PurchaseTierGameStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(PurchaseEntrySaveModel) {
    FIELDS(id, price, timestamp);
}

DESCRIBE(PurchaseTierSaveModel) {
    FIELDS(Id, CurrentTierCached);
}

DESCRIBE(PurchaseTierSystemSaveModel) {
    FIELDS(purchaseEntries, purchaseTiers);
}

/// Keeps the purchases, and the cached step of each tier of the table.
class PurchaseTiersSystem : public IPurchaseTiersSystem, public IStoredPurchasesProvider {
public:
    static void Describe(Type<PurchaseTiersSystem>& type);

    void Initialize() override;
    void Dispose() override { _purchases.Clear(); }
    void Tick(float deltaTime) override {}
    int GetTierSelected(const std::string& tierId) const override { return _cachedTiers.GetOr(tierId); }
    void LoadPersistentData(const Ref<PurchaseTierSystemSaveModel>& record) override;
    Ref<PurchaseTierSystemSaveModel> GeneratePersistentData() const override;
    void CacheTier(const std::string& tierId) override;
    void CacheTier(const std::string& tierId, int startTimestamp) override;

    void AddPurchase(const std::string& inAppId, double price, int timestamp) override;
    double GetAccumulatedPurchases(int startTimestamp) const override;

private:
    Ref<PurchaseTierGameStaticModel> FindRecord(const std::string& tierId) const;
    int GetCurrentTier(const PurchaseTierGameStaticModel& record, int startTimestamp) const;

    Inject<MarketGameStaticModel> _staticModel;
    Inject<ServerTimeController> _serverTime;

    List<PurchaseEntrySaveModel> _purchases;
    Map<std::string, int> _cachedTiers;
};

DESCRIBE(PurchaseTiersSystem) {
    INJECT(_staticModel, _serverTime);
}

void PurchaseTiersSystem::Initialize() {
    _purchases.Clear();
    _cachedTiers.Clear();
    for (const std::string& id : _staticModel->purchaseTiers.Keys()) {
        _cachedTiers.Add(id, 0);
    }
}

void PurchaseTiersSystem::LoadPersistentData(const Ref<PurchaseTierSystemSaveModel>& record) {
    if (!record) {
        return;
    }
    _purchases = record->purchaseEntries;
    for (const PurchaseTierSaveModel& saved : record->purchaseTiers) {
        if (int* tier = _cachedTiers.Find(saved.Id)) {
            *tier = saved.CurrentTierCached;
        }
    }
}

Ref<PurchaseTierSystemSaveModel> PurchaseTiersSystem::GeneratePersistentData() const {
    const auto record = New<PurchaseTierSystemSaveModel>();
    record->purchaseEntries = _purchases;
    for (const auto& [id, tier] : _cachedTiers) {
        record->purchaseTiers.Add({id, tier});
    }
    return record;
}

void PurchaseTiersSystem::CacheTier(const std::string& tierId) {
    if (const Ref<PurchaseTierGameStaticModel> record = FindRecord(tierId)) {
        CacheTier(tierId, _serverTime->Time() - record->duration);
    }
}

void PurchaseTiersSystem::CacheTier(const std::string& tierId, int startTimestamp) {
    if (const Ref<PurchaseTierGameStaticModel> record = FindRecord(tierId)) {
        int& cached = _cachedTiers.GetOrAdd(tierId);
        cached = std::max(GetCurrentTier(*record, startTimestamp), cached - record->decrement);
        Log::Info(fmt::format("#purchase tier# tier {} cached with value {}", tierId, cached));
    }
}

void PurchaseTiersSystem::AddPurchase(const std::string& inAppId, double price, int timestamp) {
    _purchases.Add({inAppId, price, timestamp});
}

double PurchaseTiersSystem::GetAccumulatedPurchases(int startTimestamp) const {
    double spent = 0;
    for (const PurchaseEntrySaveModel& purchase : _purchases) {
        spent += purchase.timestamp >= startTimestamp ? purchase.price : 0;
    }
    return spent;
}

Ref<PurchaseTierGameStaticModel> PurchaseTiersSystem::FindRecord(const std::string& tierId) const {
    const Ref<PurchaseTierGameStaticModel> record = _staticModel->purchaseTiers.GetOr(tierId);
    if (!record) {
        Debug::LogError("Static model not found for purchase tier " + tierId);
    }
    return record;
}

int PurchaseTiersSystem::GetCurrentTier(const PurchaseTierGameStaticModel& record, int startTimestamp) const {
    const double spent = GetAccumulatedPurchases(startTimestamp);
    const int firstUnreached = record.tier_limits.FindIndex([&](double limit) { return spent < limit; });
    return firstUnreached < 0 ? record.tier_limits.Count() : firstUnreached;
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

void PurchaseTiersModuleInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<PurchaseTiersSystem>();
    container.Bind<IPurchaseTiersEventsListener>().To<PurchaseTiersEventsListener>();
}

} // namespace game
