#pragma once

#include "game/ui/ISubMenuUIModel.h"

namespace game {

class IBuildLegendaryRideWidgetUIModel;
class ILegendaryAssignWidgetUIModel;

/// The page of the island's own rides, which reads the market by itself.
class IBuildOfficeStandardSubmenuUIModel : public ISubMenuUIModel {};

/// The page of the token rides and their slots.
class IBuildOfficeLegendarySubmenuUIModel : public ISubMenuUIModel {
public:
    virtual Ref<ILegendaryAssignWidgetUIModel> LegendaryAssignModel() const = 0;

    /// The highest level first, and among equals the most tokens.
    virtual List<Ref<IBuildLegendaryRideWidgetUIModel>> RideModels() const = 0;
    virtual bool IsInsideEventIsland() const = 0;
};

/// The two pages of the build office.
class IBuildOfficeMenuUIModel : public virtual Object {
public:
    virtual Ref<IBuildOfficeStandardSubmenuUIModel> StandardSubmenuModel() const = 0;
    virtual Ref<IBuildOfficeLegendarySubmenuUIModel> LegendarySubmenuModel() const = 0;
};

/// Serves the build office.
class IBuildOfficeMenuUIService : public virtual Object {
public:
    virtual Ref<IBuildOfficeMenuUIModel> GetMenuUIModel() const = 0;

    /// In place of the menu on top.
    virtual void OpenEvolutionsMenu() = 0;
    virtual void OpenLegendaryRideInfo(const std::string& rideId) = 0;
    virtual void RemoveLegendaryRideFromSlot(const std::string& slotId) = 0;

    /// Puts it in the first free slot, or asks which ride should make way.
    virtual void TryAssignLegendaryRide(const std::string& rideId) = 0;
};

} // namespace game
