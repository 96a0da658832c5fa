#pragma once

#include "game/features/legendary_rides/ui/LegendaryAssignWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// The ride that wants a slot, and the slots that it could take.
class ILegendaryRideSwapMenuUIModel : public virtual Object {
public:
    virtual std::string RideId() const = 0;
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual std::string SwapInfo() const = 0;
    virtual Ref<ILegendaryAssignWidgetUIModel> LegendaryAssignModel() const = 0;
};

/// Serves the swap menu.
class ILegendaryRideSwapMenuUIService : public virtual Object {
public:
    virtual Ref<ILegendaryRideSwapMenuUIModel> GetMenuUIModel(const std::string& rideId) const = 0;
    virtual void SwapLegendaryRide(const std::string& newRideId, const std::string& slotId) = 0;
};

/// Asks which ride is to make room, when every slot is taken.
class LegendaryRideSwapMenu : public MarketMenu,
                              public ILegendaryAssignWidgetEventsListener,
                              public ILegendaryAssignSlotWidgetEventsListener {
public:
    static void Describe(Type<LegendaryRideSwapMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    void SetData(const std::string& rideId);
    void Refresh() override;

    void OnLegendarySwapSlotButtonClicked(const std::string& slotId) override;
    void OnLegendaryRemoveFromSlotButtonClicked(const std::string& slotId) override {}

protected:
    void InitializeInternal() override;
    void PreShow() override;

private:
    Inject<ILegendaryRideSwapMenuUIService> _menuService;
    Ref<LegendaryAssignWidget> _legendaryAssignWidget;
    Ref<Image> _rideImage;
    Ref<Label> _infoLabel;
    Ref<ILegendaryRideSwapMenuUIModel> _model;
};

} // namespace game
