// Not built yet: the widgets of special and token rides. They are empty.

#include "game/features/legendary_rides/ui/SpecialRideWidgets.h"

#include "game/features/legendary_rides/ui/LegendaryRideProgressBarWidget.h"

namespace game {

REGISTER(SpecialRideBonusWidget);
REGISTER(SpecialRideSkinWidget);
REGISTER(SpecialRideBonusWidgetsPool);
REGISTER(SpecialRideSkinWidgetsPool);
REGISTER(LegendaryRideProgressBarWidget);

LegendaryRideProgressBarWidgetModel::LegendaryRideProgressBarWidgetModel(const Ref<ITokenEntityController>&)
    : ProgressBarUIModel(0, 1) {}

void LegendaryRideProgressBarWidget::SetAsMaxReached() {}

} // namespace game
