#pragma once

#include "game/Game.h"

namespace game {

class IPurchaseStaticModelsRepository;
class IStoredPurchasesProvider;
class ServerTimeController;

/// Hears that a tier was worked out anew.
class IPurchaseTiersEventsEmitter : public virtual Object {
public:
    virtual void OnTierCached(const std::string& tierId, int cachedTier) = 0;
};

/// The step at which the player stands in one tier.
class PurchaseTierController : public virtual Object {
public:
    static void Describe(Type<PurchaseTierController>& type);

    explicit PurchaseTierController(std::string id) : Id(std::move(id)) {}

    /// Goes by what was spent within the tier's window, or since that time. It rises at once, but falls by steps.
    void CacheTier();
    void CacheTier(int startTimestamp);

    std::string Id;
    int CurrentTierCached = 0;

private:
    /// How many of the limits the spending has reached.
    int GetCurrentTier(int startTimestamp) const;

    Inject<IPurchaseStaticModelsRepository> _repository;
    Inject<IStoredPurchasesProvider> _purchases;
    Inject<IPurchaseTiersEventsEmitter> _eventsEmitter;
    Inject<ServerTimeController> _serverTime;
};

} // namespace game
