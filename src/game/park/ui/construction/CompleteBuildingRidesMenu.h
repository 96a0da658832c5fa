#pragma once

#include "game/park/ui/statistics/IRideStatsWidgetUIModel.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class BuyButtonBasic;
class RideStatsWidgetPool;

/// The island's rides that are under construction.
class ICompleteBuildingRidesMenuUIModel : public virtual Object {
public:
    /// The gems that finish them all; it falls as time passes.
    virtual int CompleteCost() const = 0;
    virtual List<Ref<IRideStatsWidgetUIModel>> Rides() const = 0;
};

class ICompleteBuildingRidesMenuUIService : public virtual Object {
public:
    virtual Ref<ICompleteBuildingRidesMenuUIModel> GetMenuUIModel() = 0;
    virtual void NavigateToRide(const std::string& navigationType, const std::string& id) = 0;
    /// Tells the player when the gems fall short.
    virtual void CompleteRides(const ICompleteBuildingRidesMenuUIModel& model) = 0;
};

/// Offers to finish the constructions that hold an evolution up. It closes by itself once there are none.
class CompleteBuildingRidesMenu : public MarketMenu, public IRideStatsWidgetEventsListener {
public:
    static void Describe(Type<CompleteBuildingRidesMenu>& type);

    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }
    void OnSearchButtonClicked(const std::string& navigationType, const std::string& id) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostHide() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshCost();
    void OnCompleteClicked() { _menuService->CompleteRides(*_model); }

    Inject<ICompleteBuildingRidesMenuUIService> _menuService;
    Ref<BuyButtonBasic> _completeButton;
    Ref<RideStatsWidgetPool> _rideStatsWidgetPool;
    Ref<ICompleteBuildingRidesMenuUIModel> _model;
    bool _isClosing = false;
};

} // namespace game
