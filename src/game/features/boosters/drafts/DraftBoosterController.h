#pragma once

#include "game/base/data/items/ItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"

namespace game {

class DraftBoosterStaticModel;
class DraftBoosterSystem;
class GalvoraItemStaticModel;
class InventoryService;
class MarketGameStaticModel;

/// The timer of one multiplier in one park.
class DraftBoosterGroupModel : public virtual Object {
public:
    static constexpr const char* DefaultPark = "default";
    static constexpr const char* EventPark = "event";

    bool IsActive() const { return remainingTime > 0; }
    void CountDown(double seconds) { remainingTime = std::max(remainingTime - std::max(seconds, 0.0), 0.0); }

    std::string park = DefaultPark;
    float multiplier = 1;
    double remainingTime = 0; ///< In seconds.
};

/// One kind of booster: its rows of the tables, and whether it is new to the player.
struct DraftBoosterModel {
    float Multiplier() const;
    int Duration() const;
    std::string Icon() const;
    int ShopGroup() const;
    bool IsRecentlyAdquired() const { return inventoryItemModel.IsRecentlyAdquired(); }

    Ref<DraftBoosterStaticModel> StaticModel;
    Ref<GalvoraItemStaticModel> ItemStaticModel; ///< Empty when no item has its id.
    InventoryItemModel inventoryItemModel;
};

/// Looks up the rows of a kind of booster.
class DraftBoosterModelFactory : public virtual Object {
public:
    static void Describe(Type<DraftBoosterModelFactory>& type);

    DraftBoosterModel Create(const std::string& boosterId) const;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

class DraftBoosterController;

class IDraftBoosterEventsListener : public virtual Object {
public:
    virtual void OnBoosterUsed(DraftBoosterController& controller) = 0;
};

/// One kind of booster in the player's hands.
class DraftBoosterController : public virtual Object {
public:
    static void Describe(Type<DraftBoosterController>& type);
    explicit DraftBoosterController(DraftBoosterModel model) : _model(std::move(model)) {}

    const DraftBoosterModel& Model() const { return _model; }
    const std::string& DraftBoosterId() const { return _model.inventoryItemModel.modelId; }

    int GetBoosterAmount() const;
    bool IsBoosterAvailable() const { return GetBoosterAmount() > 0; }
    /// Its multiplier's timer in the current park; empty until such a booster has been used there.
    Ref<DraftBoosterGroupModel> GroupModel() const;
    bool IsBoosterActive() const;
    int GetBoosterDuration() const { return _model.Duration(); }
    std::string GetBoosterDurationFormatted() const;
    std::string GetBoosterIcon() const { return _model.Icon(); }

    bool IsBoosterRecentlyAdquired() const { return _model.IsRecentlyAdquired(); }
    void SetBoosterRecentlyAdquired(bool isRecent) { _model.inventoryItemModel.SetRecentlyAdquiredState(isRecent); }
    void OnBoosterPurchase() { SetBoosterRecentlyAdquired(true); }

    /// Adds its time to its multiplier's timer. The item has been consumed already.
    void UseBooster();

private:
    Inject<DraftBoosterSystem> _system;
    Inject<InventoryService> _inventoryService;
    Inject<IDraftBoosterEventsListener> _eventsListener;
    DraftBoosterModel _model;
};

} // namespace game
