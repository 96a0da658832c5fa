/*
 * Works out a tier's step from the spending since a given time, stores it and announces it, even
 * if unchanged.
 */
#include "game/features/offers/purchase_tiers/PurchaseTierController.h"

#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/purchase_tiers/PurchaseStaticModelsRepository.h"

namespace game {

DESCRIBE(PurchaseTierController) {
    INJECT(_repository, _purchases, _eventsEmitter, _serverTime);
}

void PurchaseTierController::CacheTier() {
    // With a time of 1000 and a duration of 600, spending since 400 counts.
    CacheTier(_serverTime->Time() - _repository->GetStaticModel(Id)->Duration());
}

void PurchaseTierController::CacheTier(int startTimestamp) {
    const int lowest = CurrentTierCached - _repository->GetStaticModel(Id)->Decrement();
    // From step 4 with a decrement of 1, spending worth step 1 gives max(1, 3) = 3; spending worth
    // step 6 gives 6 at once.
    CurrentTierCached = std::max(GetCurrentTier(startTimestamp), lowest);
    _eventsEmitter->OnTierCached(Id, CurrentTierCached);
}

int PurchaseTierController::GetCurrentTier(int startTimestamp) const {
    // Copied, as the record that lends the list is a temporary.
    const List<float> limits = _repository->GetStaticModel(Id)->TierLimits();
    const double spent = _purchases->GetAccumulatedPurchases(startTimestamp);
    const int firstUnreached = limits.FindIndex([&](double limit) { return spent < limit; });
    // With limits 5, 20 and 50, spending 20 gives 2, as a limit met exactly counts as reached.
    // Spending 50 leaves none unreached, so the count, 3, is returned.
    return firstUnreached < 0 ? limits.Count() : firstUnreached;
}

} // namespace game
