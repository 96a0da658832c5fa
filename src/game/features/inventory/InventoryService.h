#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class InventoryEventsEmitter;
class MarketGameDynamicModel;
class MarketGameStaticModel;
class WaitingService;
struct GalvoraItemType;

/// The player's consumable items, which the server keeps. An item id is that of its row in the table.
class InventoryService : public virtual Object {
public:
    static constexpr const char* ITEMS_USED_STATISTIC = "ITEMS_USED";
    static constexpr const char* ITEMS_EARNED_STATISTIC = "ITEMS_EARNED";

    static void Describe(Type<InventoryService>& type);

    void Initialize() {}
    void Dispose() {}

    /// Waits for the server behind the waiting popup. The caller applies the item's effect when called back. A failure
    /// shows the error popup instead.
    void UseItem(const std::string& itemId, int amount, const Action<>& OnConsumeSuccess = {});

    /// Tells of an item that the server has used up by itself, as it does with a time warp that is bought.
    void OnItemUsed(const std::string& itemId);

    int GetItemsAmountById(const std::string& itemId) const;
    int GetItemsAmountByType(const GalvoraItemType& type) const;
    int GetItemsAmount() const;
    int GetItemEarned() const;
    int GetItemsUsed() const;

private:
    int GetStatistic(const std::string& id) const;

    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<CallFactory> _callFactory;
    Inject<InventoryEventsEmitter> _eventsEmitter;
    Inject<WaitingService> _waitingService;
};

/// Binds the items.
struct InventoryInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
