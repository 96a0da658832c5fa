#pragma once

#include "game/features/legendary_rides/ui/BuildLegendaryRideWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithListenedStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class IBuildLegendaryRideWidgetEventsListener : public virtual Object {
public:
    virtual void OnLegendaryRideAssignButtonClicked(const std::string& rideId) = 0;
    virtual void OnLegendaryRideInfoButtonClicked(const std::string& rideId) = 0;
};

/// A legendary ride in the build office: placed, ready to be placed, or still to be won.
class BuildLegendaryRideWidget
    : public WidgetWithListenedStates<IBuildLegendaryRideWidgetUIModel, IBuildLegendaryRideWidgetEventsListener> {};

class BuildLegendaryRideWidgetPool : public WidgetPool<BuildLegendaryRideWidget, IBuildLegendaryRideWidgetUIModel,
                                                       IBuildLegendaryRideWidgetEventsListener> {};

} // namespace game
