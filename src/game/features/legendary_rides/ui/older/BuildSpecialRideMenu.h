#pragma once

#include "game/features/legendary_rides/ui/older/BuildSpecialRideWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class ParallaxEffect;

/// The rides that the player may see.
class IBuildSpecialRideMenuModel : public virtual Object {
public:
    /// The highest level first, and then the most tokens.
    virtual List<Ref<IBuildSpecialRideWidgetModel>> RideModels() const = 0;
};

/// Serves the choice of a ride.
class IBuildSpecialRideMenuService : public virtual Object {
public:
    virtual Ref<IBuildSpecialRideMenuModel> GetMenuModel() const = 0;
    virtual void ShowRideInfoPopup(const std::string& rideId) = 0;
    virtual void SelectRide(const std::string& slotId, const std::string& rideId) = 0;
};

/// Lets the player choose the ride for an empty slot.
class BuildSpecialRideMenu : public MarketMenu, public IBuildSpecialRideWidgetEventsListener {
public:
    static void Describe(Type<BuildSpecialRideMenu>& type);

    void SetSlotId(const std::string& slotId) { _slotId = slotId; }
    void SetData(const Ref<IBuildSpecialRideMenuModel>& model);
    void Refresh() override;

    void OnInfoButtonClicked(const std::string& rideId) override { _menuService->ShowRideInfoPopup(rideId); }
    void OnSelectButtonClicked(const std::string& rideId) override { _menuService->SelectRide(_slotId, rideId); }

protected:
    void InitializeInternal() override;
    void PreShow() override;

private:
    Inject<IBuildSpecialRideMenuService> _menuService;
    Ref<ScrollRect> _scrollView;
    Ref<BuildSpecialRideWidgetsPool> _widgetsPool;
    Ref<ParallaxEffect> _parallax;
    Ref<IBuildSpecialRideMenuModel> _model;
    std::string _slotId;
};

} // namespace game
