#pragma once

#include "game/features/boosters/drafts/DraftBoosterModel.h"

namespace game {

class DraftBoosterController;
class DraftBoosterSystem;
class InventoryService;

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
