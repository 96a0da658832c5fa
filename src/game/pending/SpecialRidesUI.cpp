/*
 * Registers the ride widgets and gives the progress bar a model that doesn't read its token
 * controller.
 */
#include "game/ui/events/special_rides/LegendaryRideProgressBarWidget.h"
#include "game/ui/facilities/special_rides/SpecialRideWidgets.h"

namespace game::ui {

REGISTER(SpecialRideBonusWidget);
REGISTER(SpecialRideSkinWidget);
REGISTER(SpecialRideBonusWidgetsPool);
REGISTER(SpecialRideSkinWidgetsPool);
REGISTER(LegendaryRideProgressBarWidget);

// The base gets the same 0 and 1 for every ride.
LegendaryRideProgressBarWidgetModel::LegendaryRideProgressBarWidgetModel(const Ref<ITokenEntityController>&)
    : ProgressBarUIModel(0, 1) {}

void LegendaryRideProgressBarWidget::SetAsMaxReached() {}

} // namespace game::ui
