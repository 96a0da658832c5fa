/*
 * Declares the shop side of the collections, which keeps no state of its own: each call reads the
 * figure and the points anew.
 */
#pragma once

#include "game/Game.h"

namespace game {

class ICollectibleModel;
class ICollectionsSystem;
class ICurrenciesSystem;
class IRewardsUIService;

/// Sells a figure that the player lacks, for recycle points.
class CollectionsUseCases : public virtual Object {
public:
    static void Describe(Type<CollectionsUseCases>& type);

    bool CanPurchaseCollectible(const std::string& collectibleId) const;
    // Does nothing when CanPurchaseCollectible refuses, so callers need not check first.
    void PurchaseCollectible(const std::string& collectibleId);

private:
    // In recycle points, for one copy.
    int PriceOf(const ICollectibleModel& collectible) const;

    Inject<ICollectionsSystem> _collectionsSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IRewardsUIService> _rewardsUIService;
};

} // namespace game
