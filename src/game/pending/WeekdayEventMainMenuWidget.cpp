// Not built yet: the HUD's button for a weekday event. It is empty.

#include "game/ui/events/weekday/WeekdayEventMainMenuWidget.h"

namespace game::ui {

REGISTER(WeekdayEventMainMenuWidget);

} // namespace game::ui
