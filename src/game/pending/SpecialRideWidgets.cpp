// Not built yet: the widgets of special and token rides. They are empty.

#include "game/ui/facilities/special_rides/SpecialRideWidgets.h"

#include "game/ui/events/special_rides/LegendaryRideProgressBarWidget.h"

namespace game::ui {

REGISTER(SpecialRideBonusWidget);
REGISTER(SpecialRideSkinWidget);
REGISTER(SpecialRideBonusWidgetsPool);
REGISTER(SpecialRideSkinWidgetsPool);
REGISTER(LegendaryRideProgressBarWidget);

LegendaryRideProgressBarWidgetModel::LegendaryRideProgressBarWidgetModel(const Ref<ITokenEntityController>&)
    : ProgressBarUIModel(0, 1) {}

void LegendaryRideProgressBarWidget::SetAsMaxReached() {}

} // namespace game::ui
