// Not built yet: the HUD's button for a weekday event. It is empty.

#include "game/features/weekday_events/ui/WeekdayEventMainMenuWidget.h"

namespace game {

REGISTER(WeekdayEventMainMenuWidget);

} // namespace game
