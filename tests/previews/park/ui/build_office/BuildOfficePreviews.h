/*
 * Feeds the build office menu and its two submenus with values set by hand: the public fields are
 * filled by the caller, and the const getters return them unchanged. The menu model holds its
 * submenus as interface references, so those are built separately and then assigned.
 */
#pragma once

#include "game/park/ui/build_office/IBuildOfficeMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

// Overrides nothing, so it can be created only as long as the interface has no pure virtual
// method.
class TestBuildOfficeStandardSubmenuUIModel : public IBuildOfficeStandardSubmenuUIModel {};

class TestBuildOfficeLegendarySubmenuUIModel : public IBuildOfficeLegendarySubmenuUIModel {
public:
    Ref<ILegendaryAssignWidgetUIModel> LegendaryAssignModel() const override { return legendaryAssignModel; }
    List<Ref<IBuildLegendaryRideWidgetUIModel>> RideModels() const override { return rideModels; }
    bool IsInsideEventIsland() const override { return isInsideEventIsland; }

    Ref<ILegendaryAssignWidgetUIModel> legendaryAssignModel;
    List<Ref<IBuildLegendaryRideWidgetUIModel>> rideModels;
    // Independent of the two members above; changing it neither fills nor clears them.
    bool isInsideEventIsland = false;
};

class TestBuildOfficeMenuUIModel : public IBuildOfficeMenuUIModel {
public:
    Ref<IBuildOfficeStandardSubmenuUIModel> StandardSubmenuModel() const override { return standardSubmenuModel; }
    Ref<IBuildOfficeLegendarySubmenuUIModel> LegendarySubmenuModel() const override { return legendarySubmenuModel; }

    Ref<IBuildOfficeStandardSubmenuUIModel> standardSubmenuModel;
    Ref<IBuildOfficeLegendarySubmenuUIModel> legendarySubmenuModel;
};

} // namespace game
