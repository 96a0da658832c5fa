#pragma once

#include "game/features/inventory/GalvoraItemType.h"

namespace game {

class GalvoraItemStaticModel;
class InventoryService;
class MarketGameStaticModel;
class SaveSystem;

/// The one timer that all no-ads items feed.
class NoAdsGroupModel {
public:
    bool IsActive() const { return remainingTime > 0; }
    double RemainingTime() const { return remainingTime; }

    // In seconds. None of these takes a negative time.
    void SetTime(double seconds) { remainingTime = seconds > 0 ? seconds : remainingTime; }
    void AddTime(double seconds) { remainingTime += std::max(seconds, 0.0); }
    void Tick(double seconds) { remainingTime = std::max(remainingTime - std::max(seconds, 0.0), 0.0); }
    void ApplyOfflineTimeElapsed(double seconds) { Tick(seconds); }

private:
    double remainingTime = 0;
};

/// The items that switch the ads off for a while.
class NoAdsItemsService : public virtual Object {
public:
    static void Describe(Type<NoAdsItemsService>& type);

    void Initialize();
    void Tick(float deltaTime) { GroupModel.Tick(deltaTime); }
    void SimulateOffline();
    void Dispose();

    bool IsAnyNoAdsItemActive() const { return GroupModel.IsActive(); }
    double GetNoAdsTemporaryRemainingTime() const { return GroupModel.RemainingTime(); }
    int GetNoAdsItemAmount(const std::string& itemId) const;

    /// Has the server use up one item, and then adds its time.
    void ConsumeNoAdsItem(const std::string& itemId, const Action<>& onConsumeSuccess = {});
    void OnNoAdsItemUse(const GalvoraItemStaticModel& item);

    // What is new to the player is marked in the inventory.
    /// Null for an id that is no such item.
    const InventoryItemModel* GetNoAdsItemModelById(const std::string& itemId) const {
        return _itemModels.Find(itemId);
    }
    bool IsNoAdsItemRecentlyAdquired(const std::string& itemId) const;
    void OnNoAdsItemPurchase(const std::string& itemId) { MarkAsRecent(itemId, true); }
    void ResetRecentlyAdquiredState();

    NoAdsGroupModel GroupModel;

private:
    void MarkAsRecent(const std::string& itemId, bool isRecent);

    Inject<InventoryService> _inventoryService;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<SaveSystem> _saveSystem;
    Map<std::string, InventoryItemModel> _itemModels;
};

/// Binds those items, and what saves their timer.
struct NoAdsItemsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
