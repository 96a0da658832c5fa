#include "game/ui/events/weekday/WeekdayEventMainMenuWidget.h"

namespace game::ui {

REGISTER(WeekdayEventMainMenuWidget);

} // namespace game::ui
