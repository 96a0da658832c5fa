#pragma once

#include "game/Game.h"

namespace game {

/// An offer that was taken.
struct PurchaseEntrySaveModel {
    static void Describe(Type<PurchaseEntrySaveModel>& type);

    std::string id;
    double price = 0;
    int timestamp = 0;
};

/// The step at which one tier stands.
struct PurchaseTierSaveModel {
    static void Describe(Type<PurchaseTierSaveModel>& type);

    std::string Id;
    int CurrentTierCached = 0;
};

/// What the save keeps of the player's spending.
class PurchaseTierSystemSaveModel : public virtual Object {
public:
    static void Describe(Type<PurchaseTierSystemSaveModel>& type);

    List<PurchaseEntrySaveModel> purchaseEntries;
    List<PurchaseTierSaveModel> purchaseTiers;
};

/// Sorts the player by what they have lately spent, so that a sale can pick a price that fits.
class IPurchaseTiersSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;

    /// As it was last cached; 0 for an unknown id.
    virtual int GetTierSelected(const std::string& tierId) const = 0;

    virtual void LoadPersistentData(const Ref<PurchaseTierSystemSaveModel>& record) = 0;
    virtual Ref<PurchaseTierSystemSaveModel> GeneratePersistentData() const = 0;

    /// Counts the limits that the spending of the tier's window has reached. It rises at once, but falls by steps.
    virtual void CacheTier(const std::string& tierId) = 0;
    virtual void CacheTier(const std::string& tierId, int startTimestamp) = 0;
};

/// The history of the offers taken.
class IStoredPurchasesProvider : public virtual Object {
public:
    virtual void AddPurchase(const std::string& inAppId, double price, int timestamp) = 0;
    virtual double GetAccumulatedPurchases(int startTimestamp) const = 0;
};

/// Hears of every offer that was taken.
class IPurchaseTiersEventsListener : public virtual Object {
public:
    virtual void OnPurchaseSucceed(const std::string& inAppId, double price) = 0;
};

/// Binds the tiers of paying players.
struct PurchaseTiersModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
