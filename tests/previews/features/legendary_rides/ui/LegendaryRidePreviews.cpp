/*
 * Registers the five preview models of the legendary rides by type; a further model needs its own
 * line here.
 */
#include "previews/features/legendary_rides/ui/LegendaryRidePreviews.h"

namespace game {

REGISTER(TestLegendaryAssignSlotWidgetUIModel);
REGISTER(TestLegendaryAssignWidgetUIModel);
REGISTER(TestBuildLegendaryRideWidgetUIModel);
REGISTER(TestLegendaryRideSwapMenuUIModel);
REGISTER(TestLegendaryRideEventWidgetUIModel);

} // namespace game
