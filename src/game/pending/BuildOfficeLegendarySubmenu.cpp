// Not built yet: the build office's page of token rides. It is empty.

#include "game/ui/facilities/build_office/BuildOfficeLegendarySubmenu.h"

namespace game::ui {

REGISTER(BuildOfficeLegendarySubmenu);

void BuildOfficeLegendarySubmenu::PlayAssignedFX(const std::string& slotId) {}

} // namespace game::ui
