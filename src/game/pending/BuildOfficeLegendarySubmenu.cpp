#include "game/ui/facilities/build_office/BuildOfficeLegendarySubmenu.h"

namespace game::ui {

REGISTER(BuildOfficeLegendarySubmenu);

void BuildOfficeLegendarySubmenu::PlayAssignedFX(const std::string& slotId) {}

} // namespace game::ui
