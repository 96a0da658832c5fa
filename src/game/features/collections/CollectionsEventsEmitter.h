/*
 * Separates the announcing of collection events from the code that causes them. Callers use the
 * interface, and the implementation behind it reaches the market's statistics and the UI.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GalvoraUISystem;
class ICollectionController;
class MarketSystem;

/// Tells the player, the statistics, the menus and the log what has happened to the collections.
class ICollectionsEventsEmitter : public virtual Object {
public:
    // The amount is the number of copies added, not the new total, since it is added onto a
    // running statistic.
    virtual void OnCollectibleAdded(const std::string& collectibleId, const std::string& collectionId, int amount) = 0;
    virtual void OnCollectionRewardClaimed(const ICollectionController& collection) = 0;
    // Carries no collection, so the player gets the same general error whichever claim failed.
    virtual void OnCollectionRewardFailed() = 0;
    virtual void OnCollectionFinalRewardClaimed() = 0;
    virtual void OnCollectionsReset() = 0;
};

class CollectionsEventsEmitter : public ICollectionsEventsEmitter {
public:
    static void Describe(Type<CollectionsEventsEmitter>& type);

    void OnCollectibleAdded(const std::string& collectibleId, const std::string& collectionId, int amount) override;
    void OnCollectionRewardClaimed(const ICollectionController& collection) override;
    void OnCollectionRewardFailed() override;
    void OnCollectionFinalRewardClaimed() override;
    void OnCollectionsReset() override;

private:
    // Shared by the events that alter what an open collection menu shows.
    void RefreshMenus();

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
